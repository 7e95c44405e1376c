using System.Numerics;
using System.Text.RegularExpressions;
using Client.boot;
using Client.boot.plat;
using Client.framework;
using Client.framework.gui;
using Client.framework.text;
using Client.ui;
using Client.ui.tips;
using Dravenholt.developing;
using Engine.Desktop.letters;
using Engine.device;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Protocol.texts;
using Pointer = Engine.input.Pointer;

namespace Tests.voyage;

/// <summary>Finds on the screen what needs no eye. While it lives, texts are measured with the real fonts.</summary>
internal sealed partial class Proofreader : IDisposable
{
    /// <summary>In design units: a letter's own margin may stand outside.</summary>
    private const float Slack = 4;

    /// <summary>A text stops shrinking when it is this much higher than its box.</summary>
    private const float ShrunkSlack = 1.15f;

    /// <summary>Whoever must lean forward to read it finds nothing beautiful.</summary>
    private const float SmallestLetter = 19.9f;

    /// <summary>At home in both scripts: 里斯本, 范德林.</summary>
    private const string OfBothScripts = "里台干准占托斗范栗征伙凶划杰后游采岳夸";

    private static readonly float[] Probes = [.1f, .5f, .9f];

    private readonly IRuler before = Device.Current.Ruler;

    public Proofreader() => Device.Current.Ruler = new FontRuler();

    private readonly HashSet<string> named = [], told = [];

    /// <summary>One line for each fault: the next row or second with the same one says nothing new.</summary>
    public SortedSet<string> Faults { get; } = [];

    /// <summary>Sample data is written in one language, so that in another one only its room can be judged.</summary>
    public bool IgnoresLanguage { get; init; }

    [GeneratedRegex(@"\{\w+\}|</?(color|size)\b")]
    private static partial Regex Unfilled { get; }

    /// <summary>Years and dates have no comma.</summary>
    [GeneratedRegex(@"(?<!\bIn )\d{4}(?!-\d)")]
    private static partial Regex BareThousands { get; }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number { get; }

    public void Dispose() => Device.Current.Ruler = before;

    public void Read()
    {
        var seen = Sight.Seen().Select(static it => it.Object).ToList();
        foreach (var it in seen)
            if (it.Get<Text>() is { IsOn: true, Value.Length: > 0 } text && FaultOf(text) is { } fault)
                Name($"{it.Path} {fault}: {text.Value.ReplaceLineEndings(" ")}");
        foreach (var it in seen)
            if (it.Get<ScrollView>() is { IsOn: true } list && !AnswersTheWheel(list)) Name($"{it.Path} is deaf to the wheel over {Pointer.Over?.Path}");
    }

    /// <summary>Lets the mouse rest on everything that answers, and reads each tooltip once.</summary>
    /// <param name="pass">Plays one frame that takes so many seconds.</param>
    public void ReadTooltips(Action<double> pass)
    {
        var canvas = Core.aniCanvas.gameObject;
        SceneObject[] panels = [canvas.Find("tips")!, canvas.Find("setTips")!];
        foreach (var (it, at) in Sight.Seen().Where(static seen => seen.Object.Get<TipsUsedBehaviour>() is not null)
                     .Select(static seen => (seen.Object, At: Vector2.Transform(seen.Object.Rect!.Area.Center, seen.Place)))
                     .Where(static seen => Pointer.AllAt(seen.At).FirstOrDefault() == seen.Object).ToList())
        {
            it.Get<TipsUsedBehaviour>()!.ShowTips!();
            var isNews = panels[0].Active && told.Add(Words());
            Tips.CloseItemTips();
            if (!isNews) continue;

            Touches.Move(Touches.Mouse, at);
            foreach (var seconds in (double[])[.1, .5, .04, .04, .04, .04, .04, .04]) pass(seconds);
            if (!panels[0].Active || panels[0].Position.Z <= Canvas.Hidden || Words().Length == 0) Name($"{it.Path} has nothing to say");
            foreach (var panel in panels.Where(static panel => panel.Active))
            {
                var (area, window) = (panel.Rect!.Area.Around(panel.LocalMatrix), canvas.Rect!.Area);
                if (area.X < window.X - 1 || area.Y < window.Y - 1 || area.Right > window.Right + 1 || area.Top > window.Top + 1)
                    Name($"The tooltip of {it.Path} leaves the window: {Words()}");
            }
            foreach (var text in Written())
                if (FaultOf(text) is { } fault) Name($"The tooltip of {it.Path} {fault}: {text.Value.ReplaceLineEndings(" ")}");
        }

        IEnumerable<Text> Written() => panels.SelectMany(static panel => panel.GetBelow<Text>()).Where(static text => text.Object.ActiveInTree && text.Value.Length > 0);
        string Words() => string.Join(' ', Written().Select(static text => text.Value));
    }

    private void Name(string fault)
    {
        if (named.Add(Number.Replace(fault, "0"))) Faults.Add(fault);
    }

    private string? FaultOf(Text text)
    {
        var letters = Markup.Strip(text.Value);
        if (!IgnoresLanguage && string.Concat(letters.Where(IsForeign)) is { Length: > 0 } foreign) return $"has the {(IsEnglish ? "Chinese" : "simplified")} {foreign}";
        if (Unfilled.IsMatch(letters)) return "shows its template";
        if (IsEnglish && !IgnoresLanguage && BareThousands.IsMatch(letters)) return "has thousands without a comma";
        if (text.Object.Get<Mask>() is not null) return null;   // it is cut on purpose
        if (text.TearsWords) return "tears a word";
        var (needed, box) = (text.Extent, text.Object.Rect!.Size);
        var overflows = needed.X > box.X + Slack || text.LineCount > 1 && needed.Y > box.Y * (text.Shrinks ? ShrunkSlack : 1) + text.Size / 2;
        if (text.SmallestLetter < SmallestLetter && !overflows) return $"has letters of {text.SmallestLetter:0.#}";
        return overflows ? $"needs {needed:0} in a box of {box:0}" : null;
    }

    private static bool IsEnglish => C.IsEnglish;

    private static bool IsForeign(char letter) => IsEnglish ? Wordbook.IsChinese($"{letter}") || "，。！？：；、（）【】「」".Contains(letter) : IsSimplified(letter);

    private static bool IsSimplified(char letter) => Traditional.Of($"{letter}")[0] != letter && !OfBothScripts.Contains(letter);

    /// <summary>Wherever the pointer stands over it, unless another window is in the way.</summary>
    private static bool AnswersTheWheel(ScrollView list)
    {
        var reach = list.Reach * new Vector2(list.Sideways ? 1 : 0, list.Upright ? 1 : 0);
        if (reach.Length() < 1 || list.Object.GetAbove<Canvas>() is not { } canvas) return true;
        var (view, offset) = (list.View, list.Offset);
        foreach (var spot in Probes.SelectMany(static x => Probes.Select(y => new Vector2(x, y))))
        {
            var at = view.Owner.ToWorld(new Vector2(view.Area.X, view.Area.Y) + view.Size * spot);
            list.ToStart();
            Touches.Move(Touches.Mouse, Vector2.Transform(canvas.Object.ToLocal(at), canvas.ToPixels));
            Loop.Step();
            if (Pointer.Over is not { } over || WindowOf(over) != WindowOf(list.Object)) continue;
            Pointer.Scroll(new Vector2(0, -1));
            Loop.Step();
            if (list.Offset == default) return false;
        }
        list.Offset = offset;
        return true;
    }

    private static SceneObject? WindowOf(SceneObject it) => (it.GetAbove<Panel>() ?? (Behaviour?)it.GetAbove<FullScreenView>())?.Object;
}
