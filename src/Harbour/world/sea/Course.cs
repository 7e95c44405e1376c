using System.Numerics;
using ProtoBuf;

namespace Harbour.world.sea;

/// <summary>A place on a sea map: the column from the left, the row from the top.</summary>
[ProtoContract]
public readonly record struct Cell([property: ProtoMember(1)] int X, [property: ProtoMember(2)] int Y)
{
    public Vector2 Point => new(X, Y);

    public static Cell Of(IReadOnlyList<int> pos) => pos is [var x, var y, ..] ? new(x, y) : default;
    public static Cell Near(Vector2 point) => new((int)MathF.Round(point.X), (int)MathF.Round(point.Y));

    public float To(Cell other) => Vector2.Distance(Point, other.Point);
}

/// <summary>A line, its start and its speed tell where a fleet is at any time. Nobody moves it, and nothing changes a course.</summary>
[ProtoContract(SkipConstructor = true)]
public sealed class Course(List<Cell> corners, DateTimeOffset began, int speed)
{
    /// <summary>Hundredths of a world unit, which speeds count, in a cell.</summary>
    private const float CellSize = 32;

    [ProtoMember(1)] private readonly List<Cell> corners = corners;    // at least one
    [ProtoMember(2, IsRequired = true)] private readonly long began = began.ToUnixTimeMilliseconds();
    [ProtoMember(3, IsRequired = true)] private readonly int speed = speed;

    public int Speed => speed;
    public Cell Start => corners[0];
    public Cell End => corners[^1];

    public TimeSpan Duration => TimeFor(corners.Zip(corners.Skip(1), static (from, to) => from.To(to)).Sum());
    public DateTimeOffset Ends => DateTimeOffset.FromUnixTimeMilliseconds(began) + Duration;

    public TimeSpan TimeFor(float cells) => TimeSpan.FromSeconds(cells * CellSize / Math.Max(1, speed));

    public Cell At(DateTimeOffset time) => Progress(time).At;

    /// <summary>The corners still to come. Empty: the fleet lies at the end.</summary>
    public List<Cell> Rest(DateTimeOffset time) => corners[Progress(time).Passed..];

    /// <summary>As much of it as has been sailed by then, with the fleet lying at the end of that.</summary>
    public Course Until(DateTimeOffset time)
    {
        var (passed, at) = Progress(time);
        return new Course([.. corners[..passed], at], DateTimeOffset.UnixEpoch, speed);
    }

    /// <summary>How far a cell lies from the line, in cells.</summary>
    public float Off(Cell cell) => corners.Zip(corners.Skip(1), (from, to) => Off(cell, from, to)).Append(cell.To(Start)).Min();

    /// <summary>A course that is read from the saves again is another object, and still this one.</summary>
    public bool IsSameAs(Course other) => began == other.began && corners.SequenceEqual(other.corners);

    /// <summary>A start that lies ahead was written before the clock was set back, in another session: by now the fleet has arrived.</summary>
    private (int Passed, Cell At) Progress(DateTimeOffset time)
    {
        var since = time.ToUnixTimeMilliseconds() - began;
        var left = since < 0 ? float.MaxValue : since / 1000f * speed / CellSize;
        for (var i = 1; i < corners.Count; i++)
        {
            var leg = corners[i - 1].To(corners[i]);
            if (left < leg) return (i, Cell.Near(Vector2.Lerp(corners[i - 1].Point, corners[i].Point, left / leg)));
            left -= leg;
        }
        return (corners.Count, End);
    }

    private static float Off(Cell cell, Cell from, Cell to)
    {
        var leg = to.Point - from.Point;
        var along = leg == default ? 0 : Math.Clamp(Vector2.Dot(cell.Point - from.Point, leg) / leg.LengthSquared(), 0, 1);
        return Vector2.Distance(cell.Point, from.Point + leg * along);
    }
}
