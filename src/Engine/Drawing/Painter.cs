/*
 * Walks the stage's layers and their nodes, sets the state for each visual and lets it draw, then
 * hands the collected triangles to the graphics card. Opacity, greyness and the frame number are
 * passed down the tree as arguments; World and the other drawing fields are set anew for each
 * visual. Frames live in a list for the whole drawing, and a style refers to them by number. Flush
 * sends out what has been collected, calling Prepare before each draw call. A fading visual of
 * several layers takes a detour through the flat target.
 */
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Nivra.Engine;

/// <summary>Draws the stage. Visuals hand it their pictures in their object's own space: origin at the pivot, y up.</summary>
public sealed partial class Painter : IDisposable
{
    /// <summary>Where drawing is cut off: by a rectangle of the canvas, and perhaps by a shape.</summary>
    readonly record struct Frame(Rect Clip, Mask? Mask, Matrix3x2 ToMask);

    /// <summary>
    /// The state below falls into three groups: what lasts as long as the painter, what Draw works
    /// out for its target, and what changes from visual to visual.
    /// </summary>
    readonly GraphicsDevice device;
    readonly Batches batches;
    readonly Glyphs glyphs;
    readonly Effect plain, rich;
    readonly EffectParameter plainView, richView, across, down, shape;
    readonly RasterizerState scissors = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    readonly List<Frame> frames = [];
    readonly Action<Style> prepare;
    RenderTarget2D? target, flat;
    Effect? applied;
    /// <summary>
    /// Together with applied, remembers what Prepare set last, so that it can skip equal settings
    /// within one flush.
    /// </summary>
    int preparedFrame;

    // How canvas pixels become device pixels.
    int width, height;
    float scale = 1;
    Vector2 middle;

    // What is being drawn.
    int frame;
    float opacity;
    bool glow;
    Color look;
    Style style;
    bool drawing;

    public Painter(GraphicsDevice device)
    {
        this.device = device;
        batches = new(device);
        glyphs = new(device);
        (plain, rich) = (Shader.Plain(device), Shader.Rich(device));
        (plainView, richView) = (plain.Parameters["view"], rich.Parameters["view"]);
        (across, down, shape) = (rich.Parameters["across"], rich.Parameters["down"], rich.Parameters["shape"]);
        prepare = Prepare;
    }

    /// <summary>From the space of the visual being drawn to the canvas.</summary>
    public Matrix3x2 World { get; private set; }

    /// <summary>Draws everything on the stage into a target, or into the window, as large as fits in.</summary>
    public void Draw(RenderTarget2D? into = null)
    {
        glyphs.Tidy();
        target = into;
        (width, height) = into is null
            ? (device.PresentationParameters.BackBufferWidth, device.PresentationParameters.BackBufferHeight)
            : (into.Width, into.Height);
        // The smaller ratio lets the whole stage fit. A stage of 800 by 600 in a window of 1600 by
        // 900 gets min(2, 1.5) = 1.5.
        scale = Math.Min(width / Stage.Width, height / Stage.Height);
        // The canvas origin lies on a whole pixel even when a side is odd: a width of 1281 gives
        // 640.
        middle = new(MathF.Floor(width / 2f), MathF.Floor(height / 2f));
        device.SetRenderTarget(into);
        device.Clear(Color.Black);
        frames.Clear();
        // Frame 0 is the whole canvas, and every layer starts from it.
        frames.Add(new(Stage.Canvas, null, default));
        var layers = Stage.Layers;
        Assets.DrawingSince = Environment.TickCount64;
        for (var i = 0; i < layers.Count; i++) DrawLayer(layers[i]);
        Flush();
        Assets.DrawingSince = null;
    }

    /// <summary>One sprite alone, filling a target.</summary>
    internal void Draw(Sprite sprite, RenderTarget2D into)
    {
        (width, height, scale, middle) = (into.Width, into.Height, 1, new(into.Width / 2f, into.Height / 2f));
        // Here one canvas unit is one pixel, and the origin is the middle of the target. Size,
        // scale and frames are overwritten; drawing the stage works them out again at its start.
        device.SetRenderTarget(into);
        device.Clear(Color.Transparent);
        frames.Clear();
        frames.Add(new(new(-middle.X, -middle.Y, width, height), null, default));
        (World, frame, opacity, look, glow) = (Matrix3x2.Identity, 0, 1, default, false);
        if (sprite.Picture.Texture is { } texture)
            Picture(texture, frames[0].Clip, Uv(sprite, new(0, 0, 1, 1)), Color.White);
        Flush();
    }

    /// <summary>A layer is drawn apart from its ancestors, but what they fade, cut off or turn grey holds for it too.</summary>
    void DrawLayer(Node layer)
    {
        // Starts at the parent, because Draw applies the layer's own opacity, greyness and clip
        // itself.
        var (shown, grey, at) = (1f, false, 0);
        Above(layer.Parent);
        Draw(layer, shown, grey, at);

        void Above(Node? node)
        {
            if (node is null) return;
            // The outermost ancestor goes first, since each frame is built upon the one around it.
            Above(node.Parent);
            shown *= node.Opacity;
            grey |= node.Grey;
            at = FrameOf(node, at);
        }
    }

    void Draw(Node node, float shown, bool grey, int at)
    {
        shown *= node.Opacity;
        // Less than about 1/255 can't be seen in a colour of 8 bits, so the whole branch is left
        // out.
        if (shown < .004f || !node.Active) return;
        grey |= node.Grey;
        at = FrameOf(node, at);
        if (at < 0) return;
        // The node's own visuals come before its children and so lie beneath them. Children with
        // an Order are passed over here.
        var components = node.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Visual { Visible: true, Whole: > 0 } visual) Draw(visual, shown, grey, at);
        var children = node.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].Order is null) Draw(children[i], shown, grey, at);
    }

    void Draw(Visual visual, float shown, bool grey, int at)
    {
        // Layers fade as one, everything else in each of its colours.
        if (visual.InLayers) shown *= visual.Color.A / 255f;
        if (shown < .004f) return;
        // Faded one by one, overlapping layers would show through each other. So they are drawn in
        // full on a clear target, with frame 0, and EndFlat applies the fading and the clip once
        // to the result.
        var faded = visual.InLayers && shown < .996f;
        if (faded) BeginFlat();
        World = visual.Node.World;
        (frame, opacity, glow) = (faded ? 0 : at, faded ? 1 : shown, visual.Shines);
        // R holds greyness, G the missing part of Whole, and A the flash. When all three are 0 and
        // there is no mask, Begin can take the plain effect.
        look = new Color(grey || visual.Grey ? 1f : 0f, 1 - visual.Whole, 0, visual.Flash);
        try { visual.Draw(this); }
        catch (Exception error)
        {
            // A visual that throws is hidden, so it doesn't fail again in each frame. The steps
            // after the catch still run: the open item is closed and the target is set back.
            Node.Report(visual.Node, error);
            visual.Visible = false;
        }
        EndItem();
        if (faded) EndFlat(at, shown);
    }

    /// <summary>The number of what cuts off the inside of an object; -1 when nothing of it is left.</summary>
    int FrameOf(Node node, int around)
    {
        if (around < 0) return -1;
        var mask = node.Get<Mask>();
        if (!node.Clips && mask is null) return around;
        // A copy of the surrounding frame, which then gets narrower. A mask inside another
        // replaces it, though the rectangle of the outer one still cuts.
        var next = frames[around];
        if (node.Clips) next = next with { Clip = next.Clip.Overlap(node.Opening) };
        if (mask is { Shape: not "" } && Matrix3x2.Invert(node.World, out var back))
        {
            var own = node.Bounds;
            // Without an area the shape covers nothing: an ordinary mask hides all, an inverted
            // one hides nothing.
            if (own.Width <= 0 || own.Height <= 0) return mask.Inverted ? around : -1;
            next = next with
            {
                Mask = mask,
                ToMask = back * Matrix3x2.CreateTranslation(-own.X, -own.Top)
                    * Matrix3x2.CreateScale(1 / own.Width, -1 / own.Height),
            };
            // Outside an ordinary mask nothing shows, so its bounds may cut too. An inverted mask
            // leaves its surroundings visible.
            if (!mask.Inverted) next = next with { Clip = next.Clip.Overlap(node.CanvasBounds) };
        }
        if (next.Clip.Width <= 0 || next.Clip.Height <= 0) return -1;
        // Equal frames in a row share a number. Styles compare that number, so a second one would
        // keep pictures from joining the same call.
        if (next == frames[^1]) return frames.Count - 1;
        frames.Add(next);
        return frames.Count - 1;
    }

    // ---- a figure of many layers fades as one picture ----

    void BeginFlat()
    {
        // What is waiting belongs to the former target and must be drawn there before the switch.
        Flush();
        if (flat is null || flat.Width != width || flat.Height != height)
        {
            flat?.Dispose();
            flat = new(device, width, height, false,
                SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
        }
        device.SetRenderTarget(flat);
        device.Clear(Color.Transparent);
    }

    void EndFlat(int at, float shown)
    {
        // The figure's triangles must land in the flat target before the other one is set again.
        Flush();
        device.SetRenderTarget(target);
        World = Matrix3x2.Identity;
        (frame, opacity, look, glow) = (at, shown, default, false);
        // Covers the whole target, measured in canvas units, so that each pixel of the flat
        // picture falls on the same pixel of the target.
        var size = new System.Numerics.Vector2(width, height) / scale;
        Picture(flat!, new(-middle.X / scale, (middle.Y - height) / scale, size.X, size.Y), new(0, 0, 1, 1), Tint(Color.White));
        EndItem();
        // Drawn at once, because the next fading figure clears and reuses the same texture.
        Flush();
    }

    // ---- from collected triangles to the graphics card ----

    void Flush()
    {
        EndItem();
        if (batches.Empty) return;
        // Letters and discs made since the last flush must be in their textures before triangles
        // read them.
        glyphs.Upload();
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = scissors;
        // Scale and shift from the canvas to the range -1 to 1, in agreement with ToDevice. With a
        // width of 1600, a scale of 1.5 and a middle of 800, the canvas x of 0 gives 0 and 400
        // gives .75.
        var view = new Vector4(2 * scale / width, 2 * scale / height, 2 * middle.X / width - 1, 1 - 2 * middle.Y / height);
        plainView.SetValue(view);
        richView.SetValue(view);
        (applied, preparedFrame) = (null, -1);
        batches.Draw(prepare);
    }

    void Prepare(Style next)
    {
        var effect = next.Rich ? rich : plain;
        // Refers straight into the list, so no frame may be added while this is in use.
        ref var cut = ref CollectionsMarshal.AsSpan(frames)[next.Frame];
        Texture2D? mask = null;
        if (next.Frame != preparedFrame)
        {
            // The clip's top becomes the smaller y, as device pixels count downwards. The result
            // is kept within the target, and its sides never get negative.
            var (low, high) = (ToDevice(new(cut.Clip.X, cut.Clip.Top)), ToDevice(new(cut.Clip.Right, cut.Clip.Y)));
            var (left, top) = ((int)MathF.Round(Math.Max(low.X, 0)), (int)MathF.Round(Math.Max(low.Y, 0)));
            device.ScissorRectangle = new(left, top,
                Math.Max((int)MathF.Round(Math.Min(high.X, width)) - left, 0),
                Math.Max((int)MathF.Round(Math.Min(high.Y, height)) - top, 0));
        }
        if (next.Rich)
        {
            // A mask whose sprite isn't found is drawn as if there were none, though its rectangle
            // still cuts.
            if (cut.Mask is { Found: { } sprite } shown)
            {
                mask = sprite.Picture.Texture;
                var m = cut.ToMask;
                // The last number tells the cases apart: 1 for a mask, -1 for an inverted one, and
                // 0, set below, for none.
                across.SetValue(new Vector4(m.M11, m.M21, m.M31, shown.Inverted ? -1 : 1));
                down.SetValue(new Vector4(m.M12, m.M22, m.M32, 0));
                shape.SetValue(Uv(sprite, new(0, 0, 1, 1)));
            }
            else across.SetValue(Vector4.Zero);
        }
        // The rich effect is applied each time because its parameters may have changed; the plain
        // one only after a switch.
        if (applied != effect || next.Rich) effect.CurrentTechnique.Passes[0].Apply();
        (applied, preparedFrame) = (effect, next.Frame);
        device.Textures[0] = next.Texture;
        device.SamplerStates[0] = next.Wraps ? SamplerState.LinearWrap : SamplerState.LinearClamp;
        if (!next.Rich) return;
        // Without a mask texture the second slot gets the picture itself, so nothing from an
        // earlier call stays bound there.
        device.Textures[1] = mask ?? next.Texture;
        device.SamplerStates[1] = SamplerState.LinearClamp;
    }

    /// <summary>Canvas to device pixels, whose y goes down.</summary>
    System.Numerics.Vector2 ToDevice(System.Numerics.Vector2 canvas) =>
        new(middle.X + canvas.X * scale, middle.Y - canvas.Y * scale);

    /// <summary>
    /// A target handed to Draw belongs to the caller and isn't released here. The flat one exists
    /// only if a layered visual has ever faded.
    /// </summary>
    public void Dispose()
    {
        batches.Dispose();
        glyphs.Dispose();
        flat?.Dispose();
        plain.Dispose();
        rich.Dispose();
        scissors.Dispose();
    }
}
