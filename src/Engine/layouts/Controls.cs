/*
 * Builds the controls of a layout from scene objects: images, child objects and the behaviour that
 * runs them go onto an object that it is given. The settings come from the element, whose getters
 * throw a LayoutFault for a value that they can't read. Child and Part make the named pieces, and
 * Part also stretches them over their parent. Scroll returns its inner content, the other public
 * methods the object that they were given. Nothing is kept between calls.
 */
using System.Numerics;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Engine.layouts;

/// <summary>Elements that are made of several objects, and the names of their parts.</summary>
internal static class Controls
{
    /// <summary>A picture for each state (art, on), or a child "mark" that shows while it is on.</summary>
    public static SceneObject Toggle(Element e, SceneObject it)
    {
        Widgets.Paint(e, e.Make<Image>(it, "image"));
        var toggle = e.Make<Toggle>(it);
        Widgets.Control(e, toggle);
        // Only an "on" picture makes the toggle swap pictures; "art" is then the one for off.
        if (e.Picture("on") is { } on) (toggle.On, toggle.Off) = (on, e.Picture("art"));
        toggle.Set(e.Flag("chosen"));
        return it;
    }

    /// <summary>"fill" shows how much it is, "knob" stands at its end. The line is thin, so the finger may hit all that the knob covers on its way.</summary>
    public static SceneObject Slider(Element e, SceneObject it)
    {
        Widgets.Paint(e, e.Make<Image>(it, "image"));
        Part(it, "fill", e.Picture("fill"), e.Margins("inset"));
        var knob = Child(it, "knob");
        if (e.Picture("knob") is { } picture)
        {
            knob.Rect!.Size = picture.Size;
            knob.Add(new Image { Picture = picture });
            // Half of what the knob stands out above the line, as a negative margin, or 0 if it is
            // lower. A line of 200 x 10 with a knob of 30 x 40 gives y = -30 / 2 = -15 and x =
            // -15, so "reach" becomes 230 x 40.
            var beside = Vector2.Min(new Vector2(e.Width, e.Height) - picture.Size, default) / 2;
            beside.X = -picture.Size.X / 2;
            Part(it, "reach", inset: new Margins(beside.X, beside.Y, beside.X, beside.Y)).Add<TouchArea>();
        }
        var slider = e.Make<Slider>(it);
        Widgets.Control(e, slider);
        slider.HasWholeSteps = e.Flag("whole");
        slider.Min = e.Number("min", 0);
        slider.Max = e.Number("max", 1);
        slider.Value = e.Number("value", 0);
        return it;
    }

    /// <summary>"fill" grows with the value.</summary>
    public static SceneObject Bar(Element e, SceneObject it)
    {
        Widgets.Paint(e, it.Add<Image>()).IsSolid = false;
        Part(it, "fill", e.Picture("fill"), e.Margins("inset"));
        // Without a value a bar stands at 1, a slider at 0.
        it.Add<Bar>().Value = e.Number("value", 1);
        return it;
    }

    public static SceneObject Field(Element e, SceneObject it)
    {
        Widgets.Paint(e, e.Make<Image>(it, "image"));
        // Hint, letters and caret all lie in this masked view, so the inset keeps them off the
        // frame.
        var view = Part(it, "view", null, e.Margins("inset"));
        view.Add<Mask>();
        var lines = e.Flag("lines");
        // Two separate texts from the same attributes, so both look alike until the lines below
        // set them apart.
        var (letters, hint) = (Widgets.Write(e), Widgets.Write(e));
        // Words in "align" replace only their own axis: with lines, "right" alone still starts at
        // the top.
        letters.Align = hint.Align = e.Align("align", lines ? Align.TopLeft : Align.Left);
        letters.Wraps = hint.Wraps = lines;
        letters.HasMarkup = false;
        letters.MarkTint = new Color(.3f, .5f, .8f, .6f);
        letters.Value = "";
        hint.Value = e.Translate(e.Get("placeholder") ?? "");
        hint.Tint = e.Color("hint", letters.Tint.Fade(.5f));
        Part(view, "placeholder").Add(hint);
        Part(view, "txt").Add(letters);
        var caret = Child(view, "caret");
        caret.Add(new Image { Picture = Pictures.White, Tint = letters.Tint, HitTarget = false });
        caret.Active = false;

        var field = e.Make<TextField>(it);
        Widgets.Control(e, field);
        field.Limit = (int)e.Number("limit", 0);
        field.Takes = e.Choice("takes", Letters.Any);
        field.HasLines = lines;
        field.IsReadOnly = e.Flag("read-only");
        return it;
    }

    /// <summary>"view" is what is seen, "view/content" holds what lies inside, "bar/thumb" shows where we are.</summary>
    public static SceneObject Scroll(Element e, SceneObject it)
    {
        var view = Part(it, "view");
        view.Add<Mask>();
        view.Add<TouchArea>();
        var content = new SceneObject("content", view);
        var rect = content.MakeRect();
        // Held by its top left corner, so content that is larger than the view reaches out to the
        // right and downwards.
        rect.Anchor = rect.Pivot = new Vector2(0, 1);
        rect.AnchoredPosition = default;
        var wide = e.Flag("sideways");
        // Unless it goes sideways, the content is just as wide as the element. The height is
        // always that of what lies inside, so the element must have been arranged before.
        rect.Size = new Vector2(wide ? Arranging.InnerSize(e).X : e.Width, Arranging.InnerSize(e).Y);
        if (e.Flag("grows")) content.Add(new Stack { Gap = e.Pair("gap")?.Y ?? 0, Pad = e.Margins("pad") });

        if (e.Picture("bar") is { } bar && !wide)   // it stands upright, beside the view
        {
            var beside = new SceneObject("bar", it);
            var place = beside.MakeRect();
            place.Size = new Vector2(bar.Size.X, e.Height);
            // Anchor and pivot are both the middle of the right edge, so the bar lies inside that
            // edge, over the view.
            place.Anchor = place.Pivot = new Vector2(1, .5f);
            place.AnchoredPosition = default;
            place.Fill(false, true);
            beside.Add(new Image { Picture = bar });
            beside.Add<ScrollBar>();
            var thumb = new SceneObject("thumb", beside);
            thumb.Add(new Image { Picture = e.Picture("thumb"), HitTarget = false });
            thumb.MakeRect().Size = new Vector2(bar.Size.X, 60);
            thumb.Rect!.Anchor = thumb.Rect.Pivot = new Vector2(.5f, 1);
            thumb.Rect.AnchoredPosition = default;
        }
        // "sideways" alone turns upright scrolling off; to have both, the layout must also say
        // upright="true".
        it.Add(new ScrollView { Sideways = wide, Upright = e.Flag("upright", !wide) });
        // Not the outer object: what is put into the result has to move with the content.
        return content;
    }

    public static SceneObject Stack(Element e, SceneObject it)
    {
        if (e.Has("art") || e.Has("color")) Widgets.Picture(e, it);
        // A gap of "8 4" means 8 between neighbours across and 4 between those below each other; a
        // single number serves for both.
        it.Add(new Stack { Gap = (e.Flag("across") ? e.Pair("gap")?.X : e.Pair("gap")?.Y) ?? 0, Pad = e.Margins("pad"), Across = e.Flag("across") });
        return it;
    }

    /// <summary>
    /// Makes the rect at once, which is why callers may use Rect! on the result.
    /// </summary>
    private static SceneObject Child(SceneObject parent, string name)
    {
        var child = new SceneObject(name, parent);
        child.MakeRect().AnchoredPosition = default;
        return child;
    }

    /// <summary>A part that is as large as its parent, less what the inset leaves free.</summary>
    private static SceneObject Part(SceneObject parent, string name, Picture? picture = null, Margins inset = default)
    {
        var part = Child(parent, name);
        // Unequal margins shift the middle by half their difference. Left 10, right 4, top 6,
        // bottom 2 in 100 x 50 give a shift of (3, -2) and a size of 86 x 42. Negative margins
        // make the part larger than its parent, as the slider's "reach" needs.
        part.Rect!.AnchoredPosition = new Vector2(inset.Left - inset.Right, inset.Bottom - inset.Top) / 2;
        part.Rect.Fill(inset: new Vector2(inset.Left + inset.Right, inset.Top + inset.Bottom));
        if (picture is not null) part.Add(new Image { Picture = picture, HitTarget = false });
        return part;
    }
}
