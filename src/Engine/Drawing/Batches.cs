/*
 * Gathers triangles in main memory and sorts them into few draw calls without changing what covers
 * what. For each item the caller runs Begin, then Add and Triangle, then End, and later Draw for
 * all of them together. End picks the batch that an item joins by comparing its rectangle with
 * those of earlier items. Vertices stay where Add put them; only the indices are reordered, by
 * following each batch's chain of items. Draw sets the counts back to zero, so a number returned
 * by Add holds only until then.
 */
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Nivra.Engine;

/// <summary>
/// Order and packing of the fields must agree with the offsets in Declaration: two pairs of floats
/// at 0 and 8, two colours at 16 and 20, together 24 bytes.
/// </summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
struct Vertex(Vector2 at, Vector2 uv, Color tint, Color look) : IVertexType
{
    public Vector2 At = at, Uv = uv;
    public Color Tint = tint, Look = look;

    public static readonly VertexDeclaration Declaration = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new(8, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0),
        new(16, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new(20, VertexElementFormat.Color, VertexElementUsage.Color, 1));

    readonly VertexDeclaration IVertexType.VertexDeclaration => Declaration;
}

/// <summary>What one draw call has in common. The frame is a number that the painter gives to a clip and a mask.</summary>
readonly record struct Style(Texture2D Texture, int Frame, bool Rich, bool Wraps);

/// <summary>
/// Collects triangles and draws them with few calls: a picture joins an earlier call of its style when nothing that was drawn
/// since lies beneath it. So a list of panels with icons and texts takes three calls, however long it is.
/// </summary>
sealed class Batches : IDisposable
{
    /// <summary>
    /// Indices have 16 bits, so vertex numbers must stay below 65,536. The array ends at 65,000,
    /// which leaves 5,000 places for what is still being added when this mark is passed.
    /// </summary>
    const int MostVertices = 60_000;

    /// <summary>How many pictures back a new one looks for company.</summary>
    const int Memory = 600;

    /// <summary>
    /// The sides are in the same space as the vertices. First and Count mark a run in the indices,
    /// and Next is the number of the following item in the same batch, or -1 at the end of the
    /// chain.
    /// </summary>
    struct Item
    {
        public float Left, Bottom, Right, Top;
        public int Batch, First, Count, Next;
    }

    struct Batch
    {
        public Style Style;
        public int FirstItem, LastItem;
    }

    readonly GraphicsDevice device;
    readonly Vertex[] vertices = new Vertex[MostVertices + 5000];
    ushort[] indices = new ushort[16_384], sorted = new ushort[16_384];
    Item[] items = new Item[512];
    Batch[] batches = new Batch[64];
    /// <summary>
    /// Items before firstFree are no longer compared with new ones. They all lie in batches up to
    /// freeFrom, so a new item may go into that batch or a later one, but not an earlier one.
    /// </summary>
    int vertexCount, indexCount, itemCount, batchCount, firstFree, freeFrom;
    DynamicVertexBuffer vertexBuffer;
    DynamicIndexBuffer indexBuffer;
    Item open;
    Style style;

    public Batches(GraphicsDevice device)
    {
        this.device = device;
        vertexBuffer = new(device, Vertex.Declaration, vertices.Length, BufferUsage.WriteOnly);
        indexBuffer = new(device, IndexElementSize.SixteenBits, sorted.Length, BufferUsage.WriteOnly);
    }

    public bool Empty => indexCount == 0;

    /// <summary>Nearly full: time to draw.</summary>
    public bool Full => vertexCount >= MostVertices;

    public void Begin(in Style next)
    {
        style = next;
        // The sides start reversed, so the first vertex sets all four.
        open = new()
        {
            Left = float.MaxValue, Bottom = float.MaxValue, Right = float.MinValue, Top = float.MinValue,
            First = indexCount, Next = -1,
        };
    }

    public void Triangle(int a, int b, int c)
    {
        if (indexCount + 3 > indices.Length) Array.Resize(ref indices, indices.Length * 2);
        indices[indexCount++] = (ushort)a;
        indices[indexCount++] = (ushort)b;
        indices[indexCount++] = (ushort)c;
    }

    public int Add(in Vertex vertex)
    {
        open.Left = Math.Min(open.Left, vertex.At.X);
        open.Right = Math.Max(open.Right, vertex.At.X);
        open.Bottom = Math.Min(open.Bottom, vertex.At.Y);
        open.Top = Math.Max(open.Top, vertex.At.Y);
        vertices[vertexCount] = vertex;
        return vertexCount++;
    }

    public void End(in Rect clip)
    {
        open.Count = indexCount - open.First;
        if (open.Count == 0) return;
        // An item wholly outside the clip gives its indices back. Its vertices keep their places,
        // but nothing refers to them.
        if (open.Right <= clip.X || open.Left >= clip.Right || open.Top <= clip.Y || open.Bottom >= clip.Top)
        {
            indexCount = open.First;
            return;
        }

        var lowest = freeFrom;
        // Raises lowest to the highest batch that holds an overlapping item. Rectangles that
        // merely touch don't overlap, and the search ends early once the last batch is reached, as
        // nothing can be higher.
        for (var i = itemCount - 1; i >= firstFree; i--)
        {
            ref var other = ref items[i];
            if (other.Batch <= lowest || other.Left >= open.Right || other.Right <= open.Left
                || other.Bottom >= open.Top || other.Top <= open.Bottom) continue;
            lowest = other.Batch;
            if (lowest == batchCount - 1) break;
        }
        // Joining the very batch that lies beneath is allowed, because a chain keeps the order of
        // adding. With a panel in batch 0 and its icon in batch 1, a second panel beside them
        // joins 0; the icon on it starts looking at 0 and joins 1.
        var at = Math.Max(lowest, 0);
        while (at < batchCount && batches[at].Style != style) at++;
        if (itemCount == items.Length) Array.Resize(ref items, items.Length * 2);
        open.Batch = at;
        items[itemCount] = open;
        if (at == batchCount)
        {
            if (batchCount == batches.Length) Array.Resize(ref batches, batches.Length * 2);
            batches[batchCount++] = new() { Style = style, FirstItem = itemCount };
        }
        else items[batches[at].LastItem].Next = itemCount;
        batches[at].LastItem = itemCount++;
        // The 601st remembered item empties the memory at once, which bounds the search in End.
        if (itemCount - firstFree > Memory) (firstFree, freeFrom) = (itemCount, batchCount - 1);
    }

    /// <summary>Hands everything collected to the graphics card, call by call.</summary>
    public void Draw(Action<Style> prepare)
    {
        if (batchCount > 0)
        {
            if (sorted.Length < indexCount)
            {
                Array.Resize(ref sorted, indices.Length);
                indexBuffer.Dispose();
                indexBuffer = new(device, IndexElementSize.SixteenBits, sorted.Length, BufferUsage.WriteOnly);
            }
            // Lays the runs of each batch end to end, so that one batch becomes one unbroken
            // stretch of the index buffer.
            var count = 0;
            for (var b = 0; b < batchCount; b++)
                for (var i = batches[b].FirstItem; i >= 0; i = items[i].Next)
                {
                    Array.Copy(indices, items[i].First, sorted, count, items[i].Count);
                    count += items[i].Count;
                }
            vertexBuffer.SetData(vertices, 0, vertexCount, SetDataOptions.Discard);
            indexBuffer.SetData(sorted, 0, count, SetDataOptions.Discard);
            device.SetVertexBuffer(vertexBuffer);
            device.Indices = indexBuffer;
            var from = 0;
            for (var b = 0; b < batchCount; b++)
            {
                var length = 0;
                for (var i = batches[b].FirstItem; i >= 0; i = items[i].Next) length += items[i].Count;
                // The device must have the batch's texture and state before its triangles are
                // drawn.
                prepare(batches[b].Style);
                device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, from, length / 3);
                from += length;
            }
        }
        (vertexCount, indexCount, itemCount, batchCount, firstFree, freeFrom) = (0, 0, 0, 0, 0, 0);
    }

    public void Dispose()
    {
        vertexBuffer.Dispose();
        indexBuffer.Dispose();
    }
}
