using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Engine.layouts;

/// <summary>An element of a layout as it is written, with its styles behind it and, once arranged, its place.</summary>
internal sealed class Element(string kind, string file, int line)
{
    public string Kind => kind;
    public Widget Widget { get; } = Widgets.Known[kind];

    /// <summary>Null: code doesn't touch it.</summary>
    public string? Name => Get("name");

    /// <summary>The name of the layout that is shown, even if this element stands in another one that it uses.</summary>
    public string Window { get; init; } = "";

    public string Text = "";
    public Element? Parent;
    public readonly List<Element> Inner = [];
    public readonly Attributes Attributes = new();

    /// <summary>Behaviours of the program that are written inside, with their settings.</summary>
    public readonly List<XElement> Behaviours = [];

    /// <summary>Its number among the repeated rows; -1: it isn't one.</summary>
    public int Row = -1;

    /// <summary>From the layout's top left corner, once arranged. Y counts down.</summary>
    public float X, Y, Width, Height;

    /// <summary>The size that it takes by itself, and the width at hand for which that was found.</summary>
    public (float At, Vector2 Size) Measured = (float.NaN, default);

    private List<string>? lost;   // pictures that nobody has. Null: there are none
    private (string? Name, Dictionary<string, string>? Says) styled;   // null: not looked up yet

    public void Add(Element child)
    {
        child.Parent = this;
        Inner.Add(child);
    }

    public string Translate(string text) => text.Length > 0 ? Layouts.Translate(text, Window) : text;

    public LayoutFault Fault(string problem) => new(file, line, problem);

    /// <summary>Null: neither the layout nor a style says so.</summary>
    public string? Get(string attribute)
    {
        if (Attributes.Read(attribute) is { } value) return value;
        var style = Attributes.Read("style") ?? "";
        if (styled.Name != style) styled = (style, Styles.For(this, style));
        return styled.Says!.GetValueOrDefault(attribute);
    }

    public bool Has(string attribute) => Get(attribute) is not null;

    /// <summary>Said by the layout itself, not by a style.</summary>
    public bool IsOwn(string attribute) => Attributes.Find(attribute) is not null;

    public float? Number(string attribute) =>
        Get(attribute) is not { } text ? null :
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw Wrong(attribute, text, "a number");

    public float Number(string attribute, float usual) => Number(attribute) ?? usual;

    public bool Flag(string attribute, bool usual = false) => Get(attribute) switch
    {
        null => usual,
        "true" => true,
        "false" => false,
        var text => throw Wrong(attribute, text, "true or false"),
    };

    public Color Color(string attribute, Color usual) => Get(attribute) is { } text ? ToColor(attribute, text) : usual;

    /// <summary>"#RRGGBB" or a name from the styles; two of them run from top to bottom.</summary>
    public (Color Top, Color Bottom)? Colors(string attribute)
    {
        if (Get(attribute) is not { } text) return null;
        var parts = text.Split(' ');
        return (ToColor(attribute, parts[0]), ToColor(attribute, parts[^1]));
    }

    private Color ToColor(string attribute, string text) =>
        view.Color.TryParse(Styles.Color(text) ?? text, out var color) ? color : throw Wrong(attribute, text, "#RRGGBB, #RRGGBBAA or a colour of the styles");

    public float[]? Numbers(string attribute)
    {
        if (Get(attribute) is not { } text) return null;
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[parts.Length];
        for (var i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i])) throw Wrong(attribute, text, "numbers with blanks between them");
        return numbers.Length > 0 ? numbers : throw Wrong(attribute, text, "at least one number");
    }

    /// <summary>One number counts for both.</summary>
    public Vector2? Pair(string attribute) => Numbers(attribute) is { } n ? new Vector2(n[0], n[^1]) : null;

    /// <summary>One number for all sides, two for the sides and for above and below, or left, top, right, bottom.</summary>
    public Margins Margins(string attribute) => Numbers(attribute) switch
    {
        null => default,
        [var all] => new Margins(all, all, all, all),
        [var sides, var ends] => new Margins(sides, ends, sides, ends),
        [var left, var top, var right, var bottom] => new Margins(left, top, right, bottom),
        _ => throw Wrong(attribute, Get(attribute)!, "one, two or four numbers"),
    };

    public Align Align(string attribute, Align usual)
    {
        if (Get(attribute) is not { } text) return usual;
        if (text == "center" && attribute == "at") return ui.Align.Center;
        var (x, y) = (usual.X, usual.Y);
        foreach (var word in text.Split(' '))
            switch (word)
            {
                case "left": x = 0; break;
                case "center": x = .5f; break;
                case "right": x = 1; break;
                case "top": y = 1; break;
                case "middle": y = .5f; break;
                case "bottom": y = 0; break;
                case "wide" or "high" when attribute == "hold": break;
                default: throw Wrong(attribute, text, "left, center or right, and top, middle or bottom");
            }
        return new Align(x, y);
    }

    /// <summary>A new behaviour on the object: the engine's own, or the one of the program that the attribute names.</summary>
    public T Make<T>(SceneObject it, string attribute = "class") where T : Behaviour, new() =>
        it.Add(Get(attribute) is { } name ? BehaviourReader.Create<T>(this, name) : new T());

    public Picture? Picture(string attribute)
    {
        if (Get(attribute) is not { } name) return null;
        if (Pictures.Find(name) is { } picture) return picture;
        (lost ??= []).Add(name);
        return Pictures.Get(name);
    }

    public T Choice<T>(string attribute, T usual) where T : struct, Enum =>
        Get(attribute) is not { } text ? usual : Enum.TryParse<T>(text, true, out var choice) ? choice
            : throw Wrong(attribute, text, string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant());

    public LayoutFault Wrong(string attribute, string text, string expected) =>
        Fault($"<{kind}> has {attribute}=\"{text}\"; write {expected}.");

    public IEnumerable<LayoutFault> Lost() =>
        (lost ?? []).Distinct().Select(name => Fault($"There is no picture \"{name}\"; correct its name, or draw it."));

    /// <summary>What was written and never asked for: a slip of the pen.</summary>
    public IEnumerable<LayoutFault> Unread() =>
        Attributes.Unread.Where(static a => a != "style").Select(a => Fault($"<{kind}> knows no \"{a}\" here; remove it or correct its name."));
}
