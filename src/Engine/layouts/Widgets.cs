using System.Globalization;
using System.Numerics;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Engine.layouts;

/// <summary>How what lies inside is laid out.</summary>
internal enum Flow { Over, Across, Down, Grid }

/// <summary>What the engine knows about an element of a layout.</summary>
/// <param name="Make">Gives the object its behaviours and answers the object that holds what lies inside. Null: nothing to give.</param>
/// <param name="Natural">The size it takes by itself, given the width at hand. Null: that of what lies inside.</param>
/// <param name="OnlyPlaces">Without a name it is no place in a path: what lies inside belongs to the nearest element above that is one.</param>
/// <param name="Stretches">Takes the room across a row or column when nothing else is said.</param>
/// <param name="Shares">Shares the room along a row, too.</param>
internal sealed record Widget(
    Func<Element, SceneObject, SceneObject>? Make = null, Func<Element, float, Vector2>? Natural = null,
    Flow Flow = Flow.Over, bool OnlyPlaces = false, bool Stretches = false, bool Shares = false);

/// <summary>The elements that every layout may use.</summary>
internal static class Widgets
{
    public static readonly Dictionary<string, Widget> Known = new()
    {
        ["group"] = new(OnlyPlaces: true, Stretches: true),
        ["row"] = new(Flow: Flow.Across, OnlyPlaces: true, Stretches: true),
        ["column"] = new(Flow: Flow.Down, OnlyPlaces: true, Stretches: true),
        ["grid"] = new(Flow: Flow.Grid, OnlyPlaces: true, Stretches: true),
        ["rows"] = new(Flow: Flow.Grid, OnlyPlaces: true, Stretches: true),
        ["space"] = new(Natural: static (_, _) => default, OnlyPlaces: true, Stretches: true),
        ["panel"] = new(Picture, OnlyPlaces: true, Stretches: true),
        ["picture"] = new(Picture, PictureSize, OnlyPlaces: true),
        ["label"] = new(Label, LabelSize, Stretches: true),
        ["button"] = new(Button, PictureSize),
        ["toggle"] = new(Controls.Toggle, PictureSize),
        ["slider"] = new(Controls.Slider, PictureSize, Stretches: true, Shares: true),
        ["bar"] = new(Controls.Bar, PictureSize, Stretches: true, Shares: true),
        ["field"] = new(Controls.Field, PictureSize, Stretches: true, Shares: true),
        ["scroll"] = new(Controls.Scroll, Stretches: true),
        ["stack"] = new(Controls.Stack, Flow: Flow.Down, Stretches: true),
        ["canvas"] = new(Natural: static (_, _) => new Vector2(Screen.DesignWidth, Screen.DesignHeight)),
        ["object"] = new(),
        ["sprite"] = new(Sprite),
        ["camera"] = new(Camera),
        ["scene"] = new(),
    };

    /// <summary>Text written inside a button is its caption, the child "txt".</summary>
    public static void Complete(Element element, string file, int line)
    {
        if (element.Kind != "button" || element.Text.Length == 0) return;
        var caption = new Element("label", file, line) { Window = element.Window, Text = element.Text };
        caption.Attributes.Set("name", "txt");
        caption.Attributes.Set("y", "0");   // a key's face lies a little above its middle
        caption.Attributes.Set("bottom", "4");
        if (element.Get("caption") is { } style) caption.Attributes.Set("style", style);
        element.Add(caption);
        element.Text = "";
    }

    public static SceneObject Picture(Element e, SceneObject it)
    {
        var image = Paint(e, e.Make<Image>(it));
        image.IsSolid = e.Flag("touch");
        return it;
    }

    public static Image Paint(Element e, Image image)
    {
        image.Picture = e.Picture("art") ?? (e.Has("color") ? Pictures.White : null);
        image.Tint = e.Color("color", Color.White);
        image.Look = e.Choice("look", Look.Plain);
        image.Mirrored = e.Flag("mirrored");
        image.KeepsShape = e.Flag("keeps-shape");
        return image;
    }

    private static Vector2 PictureSize(Element e, float room) => e.Picture("art")?.Size ?? default;

    private static SceneObject Label(Element e, SceneObject it)
    {
        var text = it.Add(Write(e));
        text.HitTarget = e.Flag("touch");
        // A scroll view can grow only with a text that does.
        text.Hugs = e.Choice("hugs", e.Parent is { Kind: "scroll" } around && around.Flag("grows") ? Hug.Height : Hug.Nothing);
        text.FitNow();
        return it;
    }

    public static Text Write(Element e) => new()
    {
        Value = e.Translate(e.Text),
        Size = Letters(e),
        Bold = e.Flag("bold"),
        Spacing = e.Number("spacing", 0),
        LineSpacing = e.Number("line-spacing", 1),
        Wraps = e.Flag("wraps"),
        Shrinks = e.Flag("shrinks"),
        Align = e.Align("align", Align.Left),
        Tint = e.Color("color", Color.White),
        Gradient = e.Colors("gradient"),
        Outline = e.Number("outline", 0),
        OutlineColor = e.Color("outline-color", Color.Black),
    };

    /// <summary>In units, or as a part of the label's height: font="44%".</summary>
    private static float Letters(Element e)
    {
        if (e.Get("font") is not { } font || !font.EndsWith('%')) return e.Number("font", 26);
        if (!float.TryParse(font[..^1], CultureInfo.InvariantCulture, out var percent))
            throw e.Wrong("font", font, "a size, or a part of the height such as 44%");
        return e.Height > 0 ? e.Height * (percent / 100) : 26;
    }

    private static Vector2 LabelSize(Element e, float room)
    {
        var text = Write(e);
        return new Vector2(text.PreferredWidth, text.HeightAt(room));
    }

    private static SceneObject Button(Element e, SceneObject it)
    {
        Paint(e, e.Make<Image>(it, "image"));
        Control(e, e.Make<Button>(it));
        return it;
    }

    /// <summary>With states="true" the pictures of the other states are named like the usual one, with "-hover", "-pressed" and "-disabled" behind it.</summary>
    public static void Control(Element e, Control control)
    {
        if (e.Flag("states") && e.Get("art") is { } art) control.Look = ControlLook.Of(art);
        control.Sinks = e.Number("sinks", 0);
        control.IsUsable = e.Flag("usable", true);
    }

    private static SceneObject Sprite(Element e, SceneObject it)
    {
        it.Add(new Sprite
        {
            Picture = e.Picture("art"), Tint = e.Color("color", Color.White), Mirrored = e.Flag("mirrored"),
            Layer = (int)e.Number("layer", 0), Order = (int)e.Number("order", 0),
        });
        return it;
    }

    private static SceneObject Camera(Element e, SceneObject it)
    {
        it.Add(new Camera
        {
            IsInterface = e.Flag("interface"), OrthographicSize = e.Number("zoom", view.Camera.DesignSize), ClearColor = e.Color("color", Color.Black),
        });
        return it;
    }
}
