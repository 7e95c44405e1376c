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
    private const int MostQuads = 2048, MostGroups = 32;

    private sealed class Group
    {
        public Texture2D? Texture;
        public bool Hides;
        public VertexPositionColorTexture[] Vertices = new VertexPositionColorTexture[64 * 4];   // grows up to MostQuads
        public int Quads;
        public readonly Ground Ground = new();
    }

    /// <summary>Where a group has drawn: one bit for each field of a grid over the window.</summary>
    private sealed class Ground
    {
        private const int Fields = 128;

        private readonly UInt128[] rows = new UInt128[Fields];

        public void Clear() => Array.Clear(rows);

        public void Cover(in Patch patch)
        {
            for (var row = patch.Top; row <= patch.Bottom; row++) rows[row] |= patch.Columns;
        }

        public bool Touches(in Patch patch)
        {
            for (var row = patch.Top; row <= patch.Bottom; row++)
                if ((rows[row] & patch.Columns) != 0) return true;
            return false;
        }

        /// <summary>The fields that a rectangle lies on, in a window of this size.</summary>
        public static Patch Under(Vector2 low, Vector2 high, Vector2 window)
        {
            low = Vector2.Clamp(low / window * Fields, Vector2.Zero, new Vector2(Fields - 1));
            high = Vector2.Clamp(high / window * Fields, Vector2.Zero, new Vector2(Fields - 1));
            return new Patch((int)low.Y, (int)high.Y, UInt128.MaxValue << (int)low.X & UInt128.MaxValue >> Fields - 1 - (int)high.X);
        }
    }

    private readonly record struct Patch(int Top, int Bottom, UInt128 Columns);

    private static readonly short[] Indices = MakeIndices();

    private readonly Group[] groups = [.. Enumerable.Range(0, MostGroups).Select(static _ => new Group())];
    private int used;

    /// <summary>How often the card was called in this frame, for the bench.</summary>
    public int Calls { get; set; }

    /// <summary>Applied before each call: it sets the shader's matrix and its state. True: all that follows hides what lies below.</summary>
    public Action<bool> Apply { get; set; } = static _ => { };

    public void Add(Texture2D texture, in Corners at, in Part part, Color top, Color bottom, bool hides = false)
    {
        var low = Vector2.Min(Vector2.Min(at.A, at.B), Vector2.Min(at.C, at.D));
        var high = Vector2.Max(Vector2.Max(at.A, at.B), Vector2.Max(at.C, at.D));
        var patch = Ground.Under(low, high, new Vector2(device.Viewport.Width, device.Viewport.Height));
        var group = GroupFor(texture, patch, hides);
        group.Ground.Cover(patch);
        var corner = group.Quads++ * 4;
        if (corner == group.Vertices.Length) Array.Resize(ref group.Vertices, corner * 2);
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
            Apply(group.Hides);
            device.Textures[0] = group.Texture;   // after the shader, which clears it
            device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, group.Vertices, 0, group.Quads * 4,
                Indices, 0, group.Quads * 2, VertexPositionColorTexture.VertexDeclaration);
            Calls++;
            (group.Quads, group.Texture) = (0, null);
            group.Ground.Clear();
        }
        used = 0;
    }

    private Group GroupFor(Texture2D texture, in Patch patch, bool hides)
    {
        for (var i = used - 1; i >= 0; i--)
        {
            if (groups[i].Texture == texture && groups[i].Hides == hides && groups[i].Quads < MostQuads) return groups[i];
            if (groups[i].Ground.Touches(patch)) break;
        }
        if (used == MostGroups) Flush();
        (groups[used].Texture, groups[used].Hides) = (texture, hides);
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
