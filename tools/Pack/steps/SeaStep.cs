using System.Runtime.InteropServices;
using Dravenholt.Studio.Chart;
using Pack.atlas;

namespace Pack.steps;

/// <summary>The painted sea in tiles of 512, called 03x11 for column 3 and row 11.</summary>
public sealed class SeaStep(string bundle, string sea, Lazy<Terrain> terrain, SeaPalette palette) : IPackStep
{
    public string Bundle => bundle;

    public static IEnumerable<IPackStep> All() =>
    [
        new SeaStep("ab/europe", "europe", Families.Europe, SeaPalette.Europe),
        new SeaStep("ab/carib", "caribbean", Families.Caribbean, SeaPalette.Caribbean),
    ];

    public void Inputs(Fingerprint inputs)
    {
        inputs.Add(AtlasWriter.Format);
        inputs.AddTool("Studio/Chart");
        inputs.AddTool("Studio/Hand");
        inputs.AddTool("Tables/seas");
        inputs.AddFolder(Repository.Assets("art/map"), "*.txt");
    }

    /// <summary>A tile needs as long as its text would: only what it is made from is compared.</summary>
    public bool Foresee(Fingerprint contents)
    {
        Inputs(contents);
        return true;
    }

    public void Pack(BundleWriter bundle)
    {
        var source = new Fingerprint();
        Inputs(source);
        var painter = new SeaPainter(terrain.Value, palette);
        AtlasWriter.Write(bundle, "sea", from column in Enumerable.Range(0, SeaPainter.Columns) from row in Enumerable.Range(0, SeaPainter.Rows) select (Plate[])[Tile(painter, $"{sea} {source}", column, row)], SeaPainter.Tile, halves: true, PageForm.Photo);
    }

    private static Plate Tile(SeaPainter painter, string source, int column, int row) => new($"{column:00}x{row:00}", SeaPainter.Tile, SeaPainter.Tile, 1, $"{source} {column} {row}", part =>
    {
        using var tile = painter.Paint(column, row);
        var pixels = tile.GetPixelSpan().ToArray();
        for (var y = 0; y < part.Height; y++) Marshal.Copy(pixels, y * part.Width * 4, part.Pixels + y * part.Row, part.Width * 4);
    });
}
