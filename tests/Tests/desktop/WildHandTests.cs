using System.Numerics;
using Engine.device;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Tests.engine;

namespace Tests.desktop;

/// <summary>
/// A child plays with each page: taps, drags, keys and the wheel, all at once, in a window that changes its size down to a
/// single pixel. Whatever opens by that, nothing may fail.
/// </summary>
public sealed class WildHandTests : EngineTest
{
    private static readonly Key[] AllKeys = Enum.GetValues<Key>();

    public static TheoryData<string> Cases => [.. GalleryCase.All.Select(static it => it.ToString())];

    [Theory, MemberData(nameof(Cases))]
    public void No_page_breaks_under_a_wild_hand(string name)
    {
        var errors = new HashSet<string>();
        void Note(LogLine line)
        {
            if (line.Kind == LogKind.Exception) lock (errors) errors.Add(line.Stack);
        }

        EngineLog.Received += Note;
        try
        {
            GalleryCase.All.Single(it => it.ToString() == name).Open(Time);
            Play(2);    // many pages tap their way to what they show
            var hand = new Random(name.Length);
            var painter = new NoPainter();
            for (var i = 0; i < 250; i++)
            {
                Do(hand);
                Time.Advance(TimeSpan.FromMilliseconds(hand.Next(5, 60)));
                Loop.Step();
                Painting.Draw(painter);
            }
            Loop.Reset();
        }
        finally { EngineLog.Received -= Note; }
        Assert.True(errors.Count == 0, string.Join("\n\n", errors));
    }

    private static void Do(Random hand)
    {
        var at = new Vector2(hand.Next(Screen.Width), hand.Next(Screen.Height));
        switch (hand.Next(12))
        {
            case 0 or 1 or 2:
                if (hand.Next(4) > 0) at = SomeControl(hand) ?? at;
                Touches.Down(Touches.Mouse, at);
                Touches.Up(Touches.Mouse, at);
                break;
            case 3: Touches.Down(Touches.Mouse, at); break;
            case 4 or 5: Touches.Move(Touches.Mouse, at); break;
            case 6: Touches.Up(Touches.Mouse, at); break;
            case 7: Pointer.Scroll(new Vector2(0, hand.Next(-9, 9))); break;
            case 8: Touches.Down(hand.Next(1, 3), at); break;
            case 9: Touches.Up(hand.Next(1, 3), at); break;
            case 10:
                var key = AllKeys[hand.Next(AllKeys.Length)];
                Keys.Down(key);
                if (hand.Next(3) > 0) Keys.Up(key);
                if (hand.Next(2) > 0) Keys.Type("<b>字😀");
                break;
            default:
                (int, int)[] sizes = [(1, 1), (1920, 1080), (640, 2000), (3000, 40), (1280, 720)];
                var (width, height) = sizes[hand.Next(sizes.Length)];
                Screen.Resize(width, height);
                break;
        }
    }

    /// <summary>The middle of one that the player sees. Null: there is none.</summary>
    private static Vector2? SomeControl(Random hand)
    {
        var all = Scenes.Roots.SelectMany(static root => root.GetBelow<Control>()).Where(static it => it.Object.ActiveInTree).ToArray();
        if (all.Length == 0 || all[hand.Next(all.Length)].Object is not { Rect: { } rect } it || it.GetAbove<Canvas>() is not { } canvas) return null;
        return Vector2.Transform(canvas.Object.ToLocal(it.ToWorld(rect.Area.Center)), canvas.ToPixels);
    }
}
