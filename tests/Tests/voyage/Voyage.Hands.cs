using System.Numerics;
using System.Text.RegularExpressions;
using Client.framework.gui;
using Dravenholt.developing;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Tests.voyage;

// Eyes and fingers. Texts may be written in simplified Chinese, as the code has them; the player reads the traditional ones.
public sealed partial class Voyage
{
    private const double Patience = 10;   // seconds

    /// <summary>All that can be read now, from the back to the front.</summary>
    public IEnumerable<string> Shown => Sight.Texts();

    /// <summary>All texts and pictures of the window in front, but for what its clocks say.</summary>
    public string InFront => Clocks().Replace(string.Join('\n', Panel.Front!.Object.GetBelow<Graphic>().Where(static it => it.Object.ActiveInTree)
        .Select(static it => it is Text text ? text.Value : (it as Image)?.Picture?.Name)), "time");

    [GeneratedRegex(@"\d+(:\d\d)+")]
    private static partial Regex Clocks();

    public bool Shows(string text) => Wording.Forms(text) is var forms && Shown.Any(shown => forms.Any(shown.Contains));

    public Voyage Sees(string text, double within = Patience) => Until($"the player sees \"{text}\"", () => Shows(text), within);

    public Voyage SeesNoMore(string text, double within = Patience) => Until($"\"{text}\" is gone", () => !Shows(text), within);

    /// <summary>Taps what has this text, name or end of path ("btnG/2"), once nothing covers it, and lets the game answer.</summary>
    public Voyage Taps(string name, double within = Patience) => TapsAt(Reach(name, within).At);

    /// <summary>As people do who are used to double clicks: the second tap meets whatever lies there by then.</summary>
    public Voyage TapsTwice(string name) => Hammers(name, times: 2);

    /// <summary>Quick taps at one place.</summary>
    public Voyage Hammers(string name, int times = 10)
    {
        var at = Reach(name, Patience).At;
        for (var i = 0; i < times; i++) TapsAt(at);
        return this;
    }

    /// <param name="pixels">Of a window of 1920 × 1080, from its lower left corner.</param>
    public Voyage TapsAt(Vector2 pixels)
    {
        Touches.Down(Touches.Mouse, pixels);
        Touches.Up(Touches.Mouse, pixels);
        return Plays(Moment);
    }

    public Voyage Types(string field, string text)
    {
        Element(field).Get<TextField>()!.Value = text;
        return Plays(Moment);
    }

    public Voyage Presses(Key key)
    {
        Keys.Down(key);
        Keys.Up(key);
        return Plays(Moment);
    }

    /// <summary>Whether a tap would reach it now.</summary>
    public bool CanTap(string name) => Wording.Forms(name).Any(static form => Sight.Reach(form, out _) is not null);

    /// <summary>The element that a tap on that name would mean.</summary>
    public SceneObject Element(string name) => Reach(name, Patience).Object;

    /// <summary>The text of that element.</summary>
    public string Reads(string name) => Element(name).Get<Text>()!.Value;

    private (SceneObject Object, Vector2 At) Reach(string name, double within)
    {
        (SceneObject, Vector2)? found = null;
        Until($"\"{name}\" can be touched", () =>
        {
            var obstacles = "";
            foreach (var form in Wording.Forms(name))
            {
                if ((found = Sight.Reach(form, out var obstacle)) is not null) return null;
                obstacles += $"{form}: {obstacle}. ";
            }
            return obstacles;
        }, within);
        return found!.Value;
    }
}
