using System.Text;
using Microsoft.Xna.Framework.Graphics;

namespace Nivra.Engine;

/// <summary>
/// The two looks of everything that is drawn, compiled from OpenGL text while the game runs: the container of the desktop version
/// holds plain text, so nobody needs a shader compiler. Most pixels are a texture times a colour; only grey, crumbling and
/// masked ones pay for more.
/// </summary>
static class Shader
{
    const string Corners = """
        uniform vec4 vs_uniforms_vec4[1];
        uniform vec4 posFixup;
        attribute vec4 a0; attribute vec4 a1; attribute vec4 a2; attribute vec4 a3;
        varying vec4 tint; varying vec4 look; varying vec4 place;
        void main()
        {
            tint = a2;
            look = a3;
            place = vec4(a1.xy, a0.xy);
            gl_Position = vec4(a0.xy * vs_uniforms_vec4[0].xy + vs_uniforms_vec4[0].zw, 0., 1.);
            gl_Position.y *= posFixup.y;
            gl_Position.xy += posFixup.zw * gl_Position.ww;
        }
        """;

    const string Start = """
        #ifdef GL_ES
        precision highp float;
        #endif
        uniform sampler2D ps_s0;
        varying vec4 tint; varying vec4 look; varying vec4 place;

        """;

    const string PlainPixels = "void main() { gl_FragColor = texture2D(ps_s0, place.xy, -.5 - look.z * 8.) * tint; }";

    // Smaller copies of textures are taken a little late: drawn lines stay crisp.
    // look: x grey, y crumbled away, z for pictures that are stretched in one direction, whose smaller copies would be too
    // blurred in the other, w flashed. The mask is found by the place on the canvas: two rows of a matrix, then the sprite's
    // rectangle in its picture; the last value of the first row is 1 for a mask, -1 for a hole, 0 for none.
    const string RichPixels = """
        uniform sampler2D ps_s1;
        uniform vec4 ps_uniforms_vec4[3];
        float random(vec2 at) { return fract(sin(dot(at, vec2(12.9898, 78.233))) * 43758.5453); }
        float cloud(vec2 at)
        {
            vec2 cell = floor(at), part = fract(at);
            part = part * part * (3. - 2. * part);
            return mix(mix(random(cell), random(cell + vec2(1., 0.)), part.x),
                mix(random(cell + vec2(0., 1.)), random(cell + vec2(1., 1.)), part.x), part.y);
        }
        void main()
        {
            vec4 color = texture2D(ps_s0, place.xy, -.5 - look.z * 8.);
            color = mix(color, vec4(color.a), look.w) * tint;
            color.rgb = mix(color.rgb, vec3(dot(color.rgb, vec3(.3, .59, .11))), look.x);
            if (look.y > 0.)
            {
                float left = cloud(place.zw * .035) * .6 + cloud(place.zw * .11) * .4 - look.y * 1.12 + .1;
                color.rgb = mix(color.rgb, vec3(1., .72, .3) * color.a, smoothstep(.1, .02, left));
                color *= smoothstep(0., .015, left);
            }
            vec4 row = ps_uniforms_vec4[0];
            if (row.w != 0.)
            {
                vec2 at = vec2(dot(row.xyz, vec3(place.zw, 1.)), dot(ps_uniforms_vec4[1].xyz, vec3(place.zw, 1.)));
                float inside = at.x < 0. || at.y < 0. || at.x > 1. || at.y > 1. ? 0.
                    : texture2D(ps_s1, mix(ps_uniforms_vec4[2].xy, ps_uniforms_vec4[2].zw, at)).a;
                color *= row.w > 0. ? inside : 1. - inside;
            }
            gl_FragColor = color;
        }
        """;

    public static Effect Plain(GraphicsDevice device) => Compile(device, Start + PlainPixels, 1);
    public static Effect Rich(GraphicsDevice device) => Compile(device, Start + RichPixels, 2, "across", "down", "shape");

    static Effect Compile(GraphicsDevice device, string pixels, int textures, params string[] values)
    {
        using var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        to.Write("MGFX"u8);
        to.Write((byte)11); // format version of MonoGame 3.8.6
        to.Write((byte)0); // OpenGL
        to.Write(string.GetHashCode(pixels)); // key of MonoGame's effect cache

        to.Write(values.Length > 0 ? 2 : 1);
        Buffer("vs_uniforms_vec4", 0, 1);
        if (values.Length > 0) Buffer("ps_uniforms_vec4", 1, values.Length);

        to.Write(2);
        Text(vertices: true, Corners);
        to.Write((byte)0); // textures
        to.Write((byte)1); to.Write((byte)0); // its buffer
        to.Write((byte)4);
        Attribute("a0", VertexElementUsage.Position, 0);
        Attribute("a1", VertexElementUsage.TextureCoordinate, 0);
        Attribute("a2", VertexElementUsage.Color, 0);
        Attribute("a3", VertexElementUsage.Color, 1);

        Text(vertices: false, pixels);
        to.Write((byte)textures);
        for (var i = 0; i < textures; i++)
        {
            // a 2D one in slot i, without a state of its own
            to.Write((byte)0); to.Write((byte)i); to.Write((byte)i); to.Write(false);
            to.Write("ps_s" + i); to.Write((byte)(1 + values.Length + i));
        }
        to.Write((byte)(values.Length > 0 ? 1 : 0));
        if (values.Length > 0) to.Write((byte)1);
        to.Write((byte)0); // attributes

        to.Write(1 + values.Length + textures);
        Parameter(EffectParameterClass.Vector, EffectParameterType.Single, "view", 1, 4);
        foreach (var name in values) Parameter(EffectParameterClass.Vector, EffectParameterType.Single, name, 1, 4);
        for (var i = 0; i < textures; i++)
            Parameter(EffectParameterClass.Object, EffectParameterType.Texture2D, "texture" + i, 0, 0);

        to.Write(1); to.Write("all"); to.Write(0); // a technique without annotations
        to.Write(1); to.Write(""); to.Write(0); // its pass
        to.Write(0); to.Write(1); // the two shaders
        to.Write(false); to.Write(false); to.Write(false); // no blend, depth or rasterizer state
        to.Write("MGFX"u8);
        return new Effect(device, bytes.ToArray());

        void Buffer(string name, int first, int count)
        {
            to.Write(name); to.Write((short)(16 * count)); to.Write(count);
            for (var i = 0; i < count; i++) { to.Write(first + i); to.Write((ushort)(16 * i)); }
        }

        void Text(bool vertices, string code)
        {
            to.Write(vertices); to.Write("game"); to.Write("main");
            var ascii = Encoding.ASCII.GetBytes(code);
            to.Write(ascii.Length); to.Write(ascii);
        }

        void Attribute(string name, VertexElementUsage usage, byte index)
        {
            to.Write(name); to.Write((byte)usage); to.Write(index); to.Write((short)0);
        }

        void Parameter(EffectParameterClass kind, EffectParameterType type, string name, byte rows, byte columns)
        {
            to.Write((byte)kind); to.Write((byte)type); to.Write(name); to.Write(""); to.Write(0);
            to.Write(rows); to.Write(columns); to.Write(0); to.Write(0);
            for (var i = 0; i < rows * columns; i++) to.Write(0f);
        }
    }
}
