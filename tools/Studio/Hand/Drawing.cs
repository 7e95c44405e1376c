namespace Dravenholt.Studio.Hand;

/// <summary>One picture of the game: its file name without an ending, its size, and the hand that draws it when it is wanted.</summary>
public sealed record Drawing(string Name, double Width, double Height, Func<string> Draw)
{
    /// <summary>Drawn by hand; null: the studio draws it.</summary>
    public string? File { get; init; }

    /// <summary>The point that stands where the game puts the picture, from the upper left corner; null: its middle.</summary>
    public (double X, double Y)? Foot { get; init; }

    /// <summary>Another name that the game may ask for; null: there is none.</summary>
    public string? Alias { get; init; }

    /// <summary>What keeps its size when the game stretches the picture; null: it keeps its proportions.</summary>
    public Edges? Edges { get; init; }

    /// <summary>What its words are written in.</summary>
    public Language Language { get; init; } = Language.Traditional;

    public string Svg => Finish().Svg;

    /// <summary>The picture as a part of a larger one.</summary>
    public string Inside()
    {
        if (File is null) return Draw();
        using var pixels = Picture.Pixels(Svg, width: Width * 2);
        return Picture.Embed(pixels, 0, 0, Width, Height);
    }

    /// <summary>A picture that nobody but its file knows: as large as its page.</summary>
    public static Drawing OfPage(string name, string file)
    {
        using var page = Picture.Pixels(System.IO.File.ReadAllText(file));
        return new(name, page.Width, page.Height, () => "") { File = file };
    }

    /// <summary>The whole picture, and whether the studio has written words into it.</summary>
    public (string Svg, bool HasWords) Finish() => File is null ? Language.Speak(() => Document(Width, Height, Draw)) : (System.IO.File.ReadAllText(File), false);
}

/// <summary>Nine-slice margins in units of the picture. What lies between them grows; they never do.</summary>
public sealed record Edges(int Left, int Top, int Right, int Bottom)
{
    /// <summary>"24 20 24 20": left, top, right, bottom.</summary>
    public static Edges? Read(IEnumerable<string> numbers) => numbers.Select(int.Parse).ToArray() is [var left, var top, var right, var bottom]
        ? new(left, top, right, bottom)
        : null;
}

/// <summary>A public static method that yields all drawings of one folder of the game's art.</summary>
[AttributeUsage(AttributeTargets.Method)] public sealed class FamilyAttribute(string folder) : Attribute { public string Folder => folder; }

/// <summary>A public static method that returns a whole picture for people to look at.</summary>
[AttributeUsage(AttributeTargets.Method)] public sealed class BoardAttribute : Attribute;
