using System.IO.Enumeration;
using Dravenholt.Studio;
using Dravenholt.Studio.Hand;
using Engine.view;
using Pack.atlas;

namespace Pack.steps;

/// <summary>
/// Pictures of the studio, drawn into the bundles that assets/art/bundles.txt names; and the ones in words.txt once more, in
/// English and under the same names, into that language's bundle.
/// </summary>
public sealed class ArtStep(string bundle, Language language, IReadOnlyList<ArtStep.Share> shares) : IPackStep
{
    /// <summary>A line of bundles.txt.</summary>
    public sealed record Share(string Atlas, string Family, string Prefix, double Density, string Pages, int Side, bool Halves, PageForm Form);

    private static readonly string[] AtStart = [.. Table.Lines("start.txt")], WithWords = [.. Table.Lines("words.txt")];

    private readonly Dictionary<Share, (Drawing Drawing, string Svg)[]> drawn = [];

    public string Bundle => bundle;

    public static IEnumerable<ArtStep> All()
    {
        var shares = Table.Read("bundles.txt", ' ', static line => (Bundle: line[0], Share:
            new Share(line[1], line[2], line[3] == "-" ? "" : line[3], double.Parse(line[4]), line[5], int.Parse(line[6]), line[7] == "yes", line[8] == "yes" ? PageForm.Blocks : PageForm.Exact)))
            .ToLookup(static line => line.Bundle, static line => line.Share);
        return [.. shares.Select(static bundle => new ArtStep(bundle.Key, Language.Traditional, [.. bundle])), new ArtStep("lang/en.assetbundle", Language.English, [.. shares.SelectMany(static bundle => bundle)])];
    }

    public void Inputs(Fingerprint inputs)
    {
        inputs.Add(AtlasWriter.Format);
        inputs.AddTool("Studio");
        inputs.AddFolder(Table.Folder, "*.txt");
        inputs.AddFolder(Table.Folder, "*.svg");
        inputs.AddFolder(Path.Combine(Repository.Assets("texts"), language.Code));
    }

    /// <summary>Drawings are text until they are painted, and text is quickly compared.</summary>
    public bool Foresee(Fingerprint contents)
    {
        contents.Add(AtlasWriter.Format);
        foreach (var share in shares)
        {
            contents.Add(share.ToString());
            foreach (var (drawing, svg) in Draw(share))
            {
                contents.Add($"{drawing.Name} {drawing.Alias} {drawing.Foot} {drawing.Edges}");
                contents.Add(svg);
                if (IsAtStart(share.Prefix + drawing.Name)) contents.Add("at start");
            }
        }
        return true;
    }

    public void Pack(BundleWriter bundle)
    {
        var drawings = from share in shares from one in Draw(share) select (Share: share, Plate: ToPlate(share, one.Drawing, one.Svg));
        foreach (var atlas in drawings.GroupBy(one => one.Share.Atlas))
        {
            var share = atlas.First().Share;
            AtlasWriter.Write(bundle, atlas.Key, atlas.Select(one => one.Plate).GroupBy(plate => PageOf(share, plate.Name)), share.Side, share.Halves, share.Form);
        }
    }

    private (Drawing Drawing, string Svg)[] Draw(Share share)
    {
        if (!drawn.TryGetValue(share, out var known))
            drawn[share] = known = [.. Catalogue.Family(share.Family, language).Where(drawing => language == Language.Traditional || HasWords(share, drawing)).AsParallel().AsOrdered().Select(drawing => (drawing, Finish(share, drawing)))];
        return known;
    }

    private static string Finish(Share share, Drawing drawing)
    {
        var (svg, hasWords) = drawing.Finish();
        if (hasWords && !HasWords(share, drawing)) throw new FormatException($"assets/art/words.txt lacks {share.Prefix}{drawing.Name}, which has words in it.");
        return svg;
    }

    private static bool HasWords(Share share, Drawing drawing) => IsIn(WithWords, share.Prefix + drawing.Name);

    private static string PageOf(Share share, string name) =>
        share.Pages switch { "each" => name, "name" => name.Split('_')[0], _ => IsAtStart(name) ? "at start" : "" };

    private static bool IsAtStart(string name) => IsIn(AtStart, name);

    private static bool IsIn(string[] patterns, string name) => Array.Exists(patterns, pattern => FileSystemName.MatchesSimpleExpression(pattern, name));

    private static Plate ToPlate(Share share, Drawing drawing, string svg) =>
        new(share.Prefix + drawing.Name, drawing.Width, drawing.Height, share.Density, svg, part => Dravenholt.Studio.Hand.Picture.Paint(svg, drawing.Width * share.Density, part.Pixels, part.Width, part.Height, part.Row))
        {
            Alias = drawing.Alias,
            Pivot = drawing.Foot is var (x, y) ? new((float)(x / drawing.Width), 1 - (float)(y / drawing.Height)) : new(.5f),
            Border = drawing.Edges is var (left, top, right, bottom) ? new Margins(left, top, right, bottom) : default,
        };
}
