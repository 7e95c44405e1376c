using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Vector3 = Microsoft.Xna.Framework.Vector3;

namespace Engine.Desktop.drawing;

/// <summary>The corners of a quad on the window, from the lower left one on, counter-clockwise.</summary>
internal readonly record struct Corners(Vector2 A, Vector2 B, Vector2 C, Vector2 D);

/// <summary>The part of a texture that a quad shows, from 0 to 1.</summary>
internal readonly record struct Part(float Left, float Top, float Right, float Bottom);

/// <summary>
/// Collects quads and sends them to the card together. Few textures alternate in a window (frames, letters, icons), so a
/// quad may join an earlier group when nothing that was drawn since lies under it.
/// </summary>
internal sealed class Batch(GraphicsDevice device)
{
    private const int MostQuads = 2048, MostGroups = 6;

    private sealed class Group
    {
        public Texture2D? Texture;
        public readonly VertexPositionColorTexture[] Vertices = new VertexPositionColorTexture[MostQuads * 4];
        public int Quads;
        public Vector2 Low, High;

        public bool Touches(Vector2 low, Vector2 high) => low.X < High.X && Low.X < high.X && low.Y < High.Y && Low.Y < high.Y;
    }

    private static readonly short[] Indices = MakeIndices();

    private readonly Group[] groups = [.. Enumerable.Range(0, MostGroups).Select(static _ => new Group())];
    private int used;

    /// <summary>How often the card was called in this frame, for the bench.</summary>
    public int Calls { get; set; }

    /// <summary>Applied before each call: it sets the shader's matrix and its state.</summary>
    public Action Apply { get; set; } = static () => { };

    public void Add(Texture2D texture, in Corners at, in Part part, Color top, Color bottom)
    {
        var low = Vector2.Min(Vector2.Min(at.A, at.B), Vector2.Min(at.C, at.D));
        var high = Vector2.Max(Vector2.Max(at.A, at.B), Vector2.Max(at.C, at.D));
        var group = GroupFor(texture, low, high);
        (group.Low, group.High) = group.Quads == 0 ? (low, high) : (Vector2.Min(group.Low, low), Vector2.Max(group.High, high));
        var corner = group.Quads++ * 4;
        var vertices = group.Vertices;
        Set(ref vertices[corner], at.A, bottom, part.Left, part.Bottom);
        Set(ref vertices[corner + 1], at.B, bottom, part.Right, part.Bottom);
        Set(ref vertices[corner + 2], at.C, top, part.Right, part.Top);
        Set(ref vertices[corner + 3], at.D, top, part.Left, part.Top);
    }

    public void Flush()
    {
        for (var i = 0; i < used; i++)
        {
            var group = groups[i];
            Apply();
            device.Textures[0] = group.Texture;   // after the shader, which clears it
            device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, group.Vertices, 0, group.Quads * 4,
                Indices, 0, group.Quads * 2, VertexPositionColorTexture.VertexDeclaration);
            Calls++;
            (group.Quads, group.Texture) = (0, null);
        }
        used = 0;
    }

    private Group GroupFor(Texture2D texture, Vector2 low, Vector2 high)
    {
        for (var i = used - 1; i >= 0; i--)
        {
            if (groups[i].Texture == texture && groups[i].Quads < MostQuads) return groups[i];
            if (groups[i].Touches(low, high)) break;
        }
        if (used == MostGroups) Flush();
        groups[used].Texture = texture;
        return groups[used++];
    }

    private static void Set(ref VertexPositionColorTexture vertex, Vector2 at, Color color, float u, float v)
    {
        vertex.Position = new Vector3(at.X, at.Y, 0);
        vertex.Color = color;
        vertex.TextureCoordinate.X = u;
        vertex.TextureCoordinate.Y = v;
    }

    private static short[] MakeIndices()
    {
        var indices = new short[MostQuads * 6];
        for (var quad = 0; quad < MostQuads; quad++)
            for (var i = 0; i < 6; i++) indices[quad * 6 + i] = (short)(quad * 4 + (i < 3 ? i : (i - 1) % 4));
        return indices;
    }
}
