namespace Dravenholt.Studio.Kit;

public static class Families
{
    /// <summary>All parts of the interface.</summary>
    [Family("kit")]
    public static IEnumerable<Drawing> Kit() =>
        ((IEnumerable<Drawing>)[.. Frames.All, .. Panels.All, .. Buttons.All, .. Controls.All, .. Marks.All, .. Glyphs.All]).Select(piece =>
            piece with { Edges = Pieces.Slices.GetValueOrDefault(piece.Name) });
}
