/*
 * Turns the XML of a layout into a tree of elements. Each file is read by its own Opening, and
 * Read sends every tag either to ReadKnown, for a known widget, or to ReadLayout, which opens the
 * file of that name one level deeper. A Gift carries attributes, text and children from the place
 * that names a layout into it, and records which of them were used. That record is complete only
 * after the inner file has been read, so ReadLayout looks at it last.
 */
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Engine.layouts;

/// <summary>
/// From the file to one tree of elements: other layouts are put in where they are named, rows are repeated, and what is written
/// in braces is filled in.
/// </summary>
internal sealed partial class Opening
{
    /// <summary>
    /// Stops a layout that names itself, directly or through others, before the stack runs out. The
    /// outermost has depth 0.
    /// </summary>
    private const int Deepest = 24;

    /// <summary>{name} or {name=what stands there otherwise}. {0} is no name but a place that code fills.</summary>
    [GeneratedRegex(@"\{([a-z]\w*)(?:=((?:[^{}]|\{[^{}]*\})*))?\}")]
    private static partial Regex Place { get; }

    /// <summary>What the place in a layout that names another one gives to it.</summary>
    private sealed class Gift
    {
        public readonly Dictionary<string, string> Values = [];
        /// <summary>
        /// Names that some place asked for, even if only in a "when" or "unless". What is missing
        /// here goes to the root element instead.
        /// </summary>
        public readonly HashSet<string> Used = [];
        public List<Element>? Inside;   // null: nobody named this layout
        /// <summary>
        /// Set by the tag even when nothing was given.
        /// </summary>
        public bool InsideTaken;
    }

    private readonly string file;
    private readonly string window;   // the layout that is opened, of which this one may be a part
    private readonly Gift gift;
    private readonly int depth;

    private Opening(string file, string window, Gift gift, int depth)
    {
        this.file = file;
        this.window = window;
        this.gift = gift;
        this.depth = depth;
    }

    /// <summary>
    /// The root has to yield exactly one element, or Single throws. The gift is empty here, so
    /// places fall back to what they say otherwise.
    /// </summary>
    public static Element Open(LayoutFile source) => new Opening(source.Path, Path.GetFileNameWithoutExtension(source.Path), new Gift(), 0).Read(source.Root).Single();

    /// <summary>
    /// Gives no element if a condition fails, and any number for "inside".
    /// </summary>
    private IEnumerable<Element> Read(XElement written)
    {
        var kind = written.Name.LocalName;
        if (kind == "inside")
        {
            gift.InsideTaken = true;
            // These were opened by the layout that wrote them, so their braces were filled from
            // its gift, not from this one.
            return gift.Inside ?? [];
        }
        if (written.Attribute("when") is { } when && !IsGiven(when.Value)) return [];
        if (written.Attribute("unless") is { } unless && IsGiven(unless.Value)) return [];
        return [Widgets.Known.ContainsKey(kind) ? ReadKnown(written, kind) : ReadLayout(written, kind)];
    }

    /// <summary>
    /// Attributes come before the children, because Repeat asks the element for its count.
    /// </summary>
    private Element ReadKnown(XElement written, string kind)
    {
        var element = new Element(kind, file, LineOf(written)) { Window = window, Text = Fill(OwnText(written)) ?? "" };
        foreach (var attribute in written.Attributes())
        {
            var name = attribute.Name.LocalName;
            if (name is "when" or "unless") continue;
            // An attribute whose place stays unfilled is left out, not set to "", so that a style
            // can still answer for it.
            if (Fill(attribute.Value, isName: name == "art") is { } value) element.Attributes.Set(name, value);
        }
        if (kind == "rows") Repeat(written, element);
        else ReadInner(written, element);
        Widgets.Complete(element, file, LineOf(written));
        return element;
    }

    private void ReadInner(XElement written, Element element)
    {
        foreach (var child in written.Elements())
        {
            // A capital letter marks a behaviour of the program, anything else an element.
            if (char.IsUpper(child.Name.LocalName[0])) element.Behaviours.Add(ReadBehaviour(child));
            else
                foreach (var inner in Read(child)) element.Add(inner);
        }
    }

    /// <summary>
    /// Makes a copy, since the written tree stays in LayoutFile and may be opened again with other
    /// values.
    /// </summary>
    private XElement ReadBehaviour(XElement written) =>
        new(written.Name, written.Attributes().Where(a => Fill(a.Value) is not null).Select(a => new XAttribute(a.Name, Fill(a.Value)!)));

    private void Repeat(XElement written, Element rows)
    {
        // A fraction is cut off, and 0 or less gives no rows.
        var count = (int)(rows.Number("count") ?? throw rows.Fault("<rows> needs a count."));
        for (var i = 0; i < count; i++)
        {
            // Counts what is written, behaviours included and before any condition is tried: one
            // child makes a "group", otherwise a "row".
            var row = new Element(written.Elements().Count() == 1 ? "group" : "row", file, LineOf(written)) { Window = window, Row = i };
            if (rows.Get("row") is { } height) row.Attributes.Set("height", height);
            if (rows.Get("between") is { } between) row.Attributes.Set("gap", between);
            // Read anew for each row, so that no two rows share elements.
            ReadInner(written, row);
            rows.Add(row);
        }
    }

    private Element ReadLayout(XElement written, string name)
    {
        var source = LayoutFile.Find(name) ?? throw new LayoutFault(file, LineOf(written),
            $"There is no element <{name}>; use one of {string.Join(", ", Widgets.Known.Keys.Order())}, or add a layout {name}.xml.");
        if (depth >= Deepest) throw new LayoutFault(file, LineOf(written), $"<{name}> lies inside itself.");

        var mine = new Gift { Inside = [] };
        // Filled from this layout's own gift before it is handed on, so braces mean what they mean
        // where they are written.
        foreach (var attribute in written.Attributes())
            if (Fill(attribute.Value) is { } value) mine.Values[attribute.Name.LocalName] = value;
        // Text between the tags wins over a "text" attribute.
        if (Fill(OwnText(written)) is { Length: > 0 } text) mine.Values["text"] = text;
        // Only collects; its children get their real parent when "inside" hands them out.
        var holder = new Element("group", file, LineOf(written));
        ReadInner(written, holder);
        mine.Inside.AddRange(holder.Inner);

        var element = new Opening(source.Path, window, mine, depth + 1).Read(source.Root).Single();
        if (mine.Inside.Count > 0 && !mine.InsideTaken)
            throw new LayoutFault(file, LineOf(written), $"<{name}> takes nothing inside; {name}.xml has no <inside/>.");
        // With title="Go" and width="80" for a layout that has {title} but no {width}, the title
        // fills its place and the width is set on the root.
        foreach (var (key, value) in mine.Values)
            if (!mine.Used.Contains(key)) element.Attributes.Set(key, value);
        element.Behaviours.AddRange(holder.Behaviours);
        return element;
    }

    private bool IsGiven(string place) => !string.IsNullOrEmpty(Fill(place));

    /// <summary>Null: all of it was a place that nobody filled; a name with such a hole in it names nothing.</summary>
    private string? Fill(string text, bool isName = false)
    {
        if (!text.Contains('{')) return text;
        var isOpen = false;
        // A given value goes in as it is and is not searched for braces; only the text after "="
        // is filled in turn.
        var filled = Place.Replace(text, match =>
        {
            var name = match.Groups[1].Value;
            gift.Used.Add(name);
            if (gift.Values.TryGetValue(name, out var value)) return value;
            if (match.Groups[2].Success) return Fill(match.Groups[2].Value) ?? "";
            isOpen = true;
            return "";
        });
        // If nobody gives {icon}, "{icon}" becomes null, while "big_{icon}" becomes "big_", or
        // null for a name. A value given as "" is no hole and stays "".
        return isOpen && (isName || filled.Length == 0) ? null : filled;
    }

    /// <summary>
    /// Takes the text directly in this tag, not that of its children, and drops indentation and
    /// empty lines, so only real line breaks remain.
    /// </summary>
    private static string OwnText(XElement written) =>
        string.Join("\n", string.Concat(written.Nodes().OfType<XText>().Select(static t => t.Value)).Split('\n')
            .Select(static l => l.Trim()).Where(static l => l.Length > 0));

    private static int LineOf(XElement written) => ((IXmlLineInfo)written).LineNumber;
}
