using System.Numerics;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

/// <summary>Where something stands along one side of its area: 0 left or bottom, 1 right or top.</summary>
public readonly record struct Align(float X, float Y)
{
    public static readonly Align Center = new(.5f, .5f), Left = new(0, .5f), Right = new(1, .5f);
    public static readonly Align TopLeft = new(0, 1), Top = new(.5f, 1), TopRight = new(1, 1);
    public static readonly Align BottomLeft = new(0, 0), Bottom = new(.5f, 0), BottomRight = new(1, 0);

    public static implicit operator Vector2(Align align) => new(align.X, align.Y);
}

/// <summary>Which of its sides follow the text.</summary>
public enum Hug { Nothing, Width, Height, Both }

/// <summary>Letters on the interface. Its tint is their colour; markup inside the text is described at <see cref="Markup"/>.</summary>
public sealed partial class Text : Graphic
{
    private const float Dark = .36f, Ink = .29f;   // of a colour's brightness
    private static readonly Color Rubric = new(138 / 255f, 36 / 255f, 26 / 255f);
    private static readonly Color Dim = new(.62f, .66f, .71f);

    private string text = "";
    private float size = 26, lineSpacing = 1;
    private bool bold, wraps, shrinks, hasMarkup = true;
    private Color outlineColor = Color.Black;
    private float outline, spacing;

    private TextSetting? setting;   // null: something changed since the last drawing
    private Vector2 settingArea;

    public Text() => HitTarget = false;

    /// <summary>What is written.</summary>
    public string Value { get => text; set => Change(ref text, value ?? ""); }

    /// <summary>The letters' height in design units.</summary>
    public float Size { get => size; set => Change(ref size, value); }
    public bool Bold { get => bold; set => Change(ref bold, value); }

    /// <summary>Between two characters, in design units. It would tear words apart, so Latin letters get a quarter of it.</summary>
    public float Spacing { get => spacing; set => Change(ref spacing, value); }

    /// <summary>Between two lines, as a part of their usual distance.</summary>
    public float LineSpacing { get => lineSpacing; set => Change(ref lineSpacing, value); }

    /// <summary>Breaks lines at the end of its area.</summary>
    public bool Wraps { get => wraps; set => Change(ref wraps, value); }

    /// <summary>Writes smaller, down to six tenths, rather than beyond its area.</summary>
    public bool Shrinks { get => shrinks; set => Change(ref shrinks, value); }

    /// <summary>Off: tags are letters like any others.</summary>
    public bool HasMarkup { get => hasMarkup; set => Change(ref hasMarkup, value); }

    /// <summary>Width of the edge around the letters; 0: none.</summary>
    public float Outline { get => outline; set => Change(ref outline, value); }
    public Color OutlineColor { get => outlineColor; set => Change(ref outlineColor, value); }

    /// <summary>Its area grows and shrinks with what is written.</summary>
    public Hug Hugs { get; set; }

    public Align Align { get; set; } = Align.Center;

    /// <summary>Greyed with the control that it belongs to.</summary>
    internal bool IsDimmed { get; set; }

    /// <summary>Colours from the text's top to its bottom, in place of all others. Null: none.</summary>
    public (Color Top, Color Bottom)? Gradient { get; set; }

    /// <summary>As wide as the longest line is when nothing wraps.</summary>
    public float PreferredWidth => MathF.Ceiling(TextSetting.Set(text, hasMarkup, Letters, float.PositiveInfinity, lineSpacing).Size.X);

    /// <summary>As high as all lines are at the present width.</summary>
    public float PreferredHeight => HeightAt(Area.Width);

    public float HeightAt(float width) =>
        MathF.Ceiling(TextSetting.Set(text, hasMarkup, Letters, wraps && width > 0 ? width : float.PositiveInfinity, lineSpacing).Size.Y);

    /// <summary>How many lines there are now.</summary>
    public int LineCount => Setting.Lines.Count;

    /// <summary>How much room the letters take as they are set now, without empty lines at the end.</summary>
    internal Vector2 Extent => Setting.Size with { Y = Setting.Lines.Max(static line => line.Width > 0 ? line.Top + line.Height : 0) };

    internal bool TearsWords => Setting.TearsWords;

    /// <summary>The height of its smallest letters as they are set now.</summary>
    internal float SmallestLetter => Setting.Runs.Select(static run => run.Letters.Size).DefaultIfEmpty(size).Min();

    private Lettering Letters => new(size, bold, outline, outlineColor, IsInWords ? spacing / 4 : spacing);

    private bool IsInWords => spacing != 0 && text.AsSpan().IndexOfAnyInRange('\u2E80', '\uFFFF') < 0 && text.AsSpan().IndexOfAnyInRange('A', 'z') >= 0;

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        setting = null;
        if (Hugs != Hug.Nothing) FitNow();
    }

    internal void FitNow()
    {
        if (Hugs == Hug.Nothing || Object is null) return;
        var rect = Object.MakeRect();
        if (Hugs is Hug.Width or Hug.Both) rect.Width = PreferredWidth;
        if (Hugs is Hug.Height or Hug.Both) rect.Height = PreferredHeight;
    }

    private TextSetting Setting
    {
        get
        {
            var area = Object.Rect?.Size ?? default;
            if (setting is not null && (area == settingArea || !wraps && !shrinks)) return setting;
            settingArea = area;
            var wrapAt = wraps && area.X > 0 ? area.X : float.PositiveInfinity;
            setting = TextSetting.Set(text, hasMarkup, Letters, wrapAt, lineSpacing);
            for (var scale = .95f; shrinks && scale > .59f && !Fits(setting, area); scale -= .05f)
                setting = TextSetting.Set(text, hasMarkup, Letters, wrapAt, lineSpacing, scale);
            return setting;
        }
    }

    private static bool Fits(TextSetting text, Vector2 area) => !text.TearsWords && text.Size.X <= area.X + .5f && text.Size.Y <= area.Y * 1.15f + .5f;

    /// <summary>Only where something is written: beside a short text lies what it doesn't belong to.</summary>
    public override bool Hit(Vector2 local)
    {
        var (area, width) = (Area, Setting.Size.X);
        var left = area.X + (area.Width - width) * Align.X;
        return local.X > left && local.X < left + width && local.Y >= area.Y && local.Y <= area.Top;
    }

    public override void Draw(in Brush brush)
    {
        if (text.Length == 0) return;
        var area = Area;
        var set = Setting;
        var top = TopOf(area, set);
        if (Marked.From < Marked.To) DrawMarks(brush);
        foreach (var run in set.Runs)
        {
            var line = set.Lines[run.Line];
            var start = new Vector2(LeftOf(run.Line, area, set) + run.Start.X, top - run.Start.Y);
            var (upper, lower) = Colors(run, line, set.Size.Y);
            brush.Text(run.Text, start, run.Letters, upper, lower);
        }
    }

    private (Color Upper, Color Lower) Colors(in TextRun run, in TextLine line, float height)
    {
        if (IsDimmed) return (Dim, Dim);
        if (Gradient is { } gradient)
            return (Color.Mix(gradient.Top, gradient.Bottom, line.Top / height).Fade(Tint.A),
                Color.Mix(gradient.Top, gradient.Bottom, (line.Top + line.Height) / height).Fade(Tint.A));
        var color = layouts.Styles.InkFor(run.Color is { } own ? own.Fade(Tint.A) : Tint);
        if (run.Color is not null && Tint.Brightness < Dark) color = OnPaper(color);
        return (color, color);
    }

    /// <summary>Words that stand out on lacquer would be lost among letters of ink, so there their colours are inks, too: pale gold becomes the printers' red.</summary>
    private Color OnPaper(Color color) => color.Brightness < Dark ? color : color.Saturation switch
    {
        < .1f => Tint,
        < .35f => Rubric.Fade(color.A),
        _ => Color.Mix(Color.Black, color, Ink / color.Brightness).Fade(color.A),
    };

    private float LeftOf(int line, in Area area, TextSetting set) => area.X + (area.Width - set.Lines[line].Width) * Align.X;
    private float TopOf(in Area area, TextSetting set) => area.Y + area.Height * Align.Y + set.Size.Y * (1 - Align.Y);

    protected internal override void OnCloned() => setting = null;
}
