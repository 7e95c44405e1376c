using System.Xml;
using System.Xml.Linq;
using Engine.device;

namespace Engine.layouts;

/// <summary>
/// The look that layouts share, from styles.xml: &lt;label name="title" font="42"/&gt; is what a label says of itself when it has
/// style="title"; without a name it counts for all labels. A style may continue another with base="…".
/// </summary>
public static class Styles
{
    private static Dictionary<(string Kind, string Name), XElement>? all;   // null: not read yet
    private static readonly Dictionary<string, string> Colors = [];
    private static readonly Dictionary<view.Color, view.Color> Inks = [];
    private static readonly Dictionary<(string Kind, string Name), Dictionary<string, string>> Merged = [];
    private static string file = "";

    /// <summary>Null: no colour has this name.</summary>
    public static string? Color(string name)
    {
        Load();
        return Colors.GetValueOrDefault(name);
    }

    /// <summary>What letters of this colour are drawn with: a named colour that stands for="…" it, or else itself.</summary>
    internal static view.Color InkFor(view.Color asked)
    {
        Load();
        return Inks.TryGetValue(asked with { A = 1 }, out var ink) ? ink.Fade(asked.A) : asked;
    }

    /// <summary>All that a style says of an element, with what its bases and the style of the whole kind add.</summary>
    internal static Dictionary<string, string> For(Element element, string style)
    {
        var styles = Load();
        if (Merged.TryGetValue((element.Kind, style), out var said)) return said;
        if (style != "" && !styles.ContainsKey((element.Kind, style)))
            throw element.Fault($"There is no style \"{style}\" for <{element.Kind}>; add it to {Path.GetFileName(file)} or choose another.");

        List<XElement> chain = [];
        var name = style;
        while (name is not null && styles.TryGetValue((element.Kind, name), out var entry) && !chain.Contains(entry))
        {
            chain.Add(entry);
            name = entry.Attribute("base")?.Value;
        }
        if (styles.TryGetValue((element.Kind, ""), out var usual)) chain.Add(usual);
        said = [];
        foreach (var attribute in chain.Attributes()) said.TryAdd(attribute.Name.LocalName, attribute.Value);
        return Merged[(element.Kind, style)] = said;
    }

    /// <summary>Reads them anew at the next question.</summary>
    public static void Forget() => all = null;

    private static Dictionary<(string, string), XElement> Load()
    {
        if (all is not null) return all;
        var styles = new Dictionary<(string, string), XElement>();
        Colors.Clear();
        Inks.Clear();
        Merged.Clear();
        file = Path.Combine(Device.Current.AssetFolder, "styles.xml");
        all = styles;
        if (!File.Exists(file))
        {
            EngineLog.Warning($"There are no styles at {file}.");
            return styles;
        }
        foreach (var entry in XDocument.Load(file, LoadOptions.SetLineInfo).Root!.Elements())
        {
            var name = entry.Attribute("name")?.Value ?? "";
            if (entry.Name.LocalName == "color") ReadColor(name, entry);
            else if (!styles.TryAdd((entry.Name.LocalName, name), entry)) throw Fault(entry, $"<{entry.Name.LocalName}> has two styles \"{name}\"; keep one.");
            entry.Attribute("name")?.Remove();
        }
        return styles;
    }

    private static void ReadColor(string name, XElement entry)
    {
        var value = Colors[name] = entry.Attribute("value")?.Value ?? throw Fault(entry, "A colour needs a value.");
        foreach (var pure in entry.Attribute("for")?.Value.Split(' ') ?? []) Inks[view.Color.Parse(pure)] = view.Color.Parse(value);
    }

    private static LayoutFault Fault(XElement at, string problem) => new(file, ((IXmlLineInfo)at).LineNumber, problem);
}
