using System.Collections.Concurrent;
using Svg;

namespace Dravenholt.Studio.Hand;

/// <summary>
/// Outlines that were drawn in a drawing program and lie as SVG in a folder below their family's, such as captain/hair/bob.svg.
/// Only their shape counts: colours and lines are the studio's.
/// </summary>
public sealed class Stencil
{
    private static readonly ConcurrentDictionary<string, Stencil> Read = [];

    private readonly Dictionary<string, string> paths = [];

    /// <summary>How wide its page is.</summary>
    public double Width { get; }

    private Stencil(string file)
    {
        var page = SvgDocument.Open<SvgDocument>(Path.Combine(Table.Folder, file + ".svg"));
        Width = page.ViewBox.Width;
        foreach (var path in page.Descendants().OfType<SvgPath>())
        {
            if (path.ParentsAndSelf.Any(element => element.Transforms is { Count: > 0 }))
                throw new FormatException($"assets/art/{file}.svg: {path.ID} is moved or turned as a whole; let its points say where they are.");
            paths[path.ID] = path.PathData.ToString();
        }
    }

    public static Stencil Of(string file) => Read.GetOrAdd(file, static file => new(file));

    /// <summary>The outline with this id; empty where there is none.</summary>
    public string this[string id] => paths.GetValueOrDefault(id, "");
}
