using System.Numerics;
using Client.boot;
using Client.framework.gui;
using Dravenholt.developing;
using Engine.device;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Harbour.net;
using Protocol;

namespace Tests.voyage;

// A child at the keyboard.
public sealed partial class Voyage
{
    private static readonly string[] Scribbles = ["", "0", "-1", "7", "99999999999", "<color=red>字", "安妮"];

    private static readonly string[] WaysOut = ["取消", "closeBtn", "exitBtn", "tasknew", "okBtn", "body/blocker"];

    /// <summary>Taps, scrolls, types and goes back at random, while now and then an answer is refused.</summary>
    public Voyage PlaysWildly(int actions, Random hand)
    {
        for (var i = 0; i < actions; i++)
        {
            if (Device.Current.HasQuit || Proxies.scene.currScene == SceneName.Signin) LogsInAgain(closesWindows: false);
            var anywhere = new Vector2(hand.Next(Screen.Width), hand.Next(Screen.Height));
            switch (hand.Next(100))
            {
                case < 78: Touch(SomeControl(hand) ?? anywhere); break;
                case < 84: Touch(anywhere); break;
                case < 89: Keys.Down(Key.Back); Keys.Up(Key.Back); break;
                case < 92: Touches.Move(Touches.Mouse, anywhere); Pointer.Scroll(new Vector2(0, hand.Next(-9, 9))); break;
                case < 95: Scribble(hand); break;
                case < 97: RefuseOne(hand); break;
                default: Plays(hand.Next(1, 6)); break;
            }
            Plays(hand.Next(1, 8) / 30.0);
        }
        return this;
    }

    /// <summary>What a sensible player does then: waits, closes what is open, gives up booty and says no to all else, until the main screen takes taps.</summary>
    public Voyage FindsTheMainScreen()
    {
        Faults.Clear();
        if (Device.Current.HasQuit || Proxies.scene.currScene == SceneName.Signin) LogsInAgain();
        for (var tries = 0; tries < 200 && InTheWay() is not null; tries++)
        {
            Plays(1);
            if (Shows("丢弃") && CanTap("确定")) Taps("确定");
            else if (WaysOut.FirstOrDefault(CanTap) is { } way) Taps(way);
            else if (Panel.GetLivePanels().Count > 0) Presses(Key.Back);
        }
        return Until("the main screen takes taps", InTheWay, within: 1);
    }

    /// <summary>Null: nothing.</summary>
    private static string? InTheWay() =>
        Proxies.fight.IsInFight ? "a battle goes on"
        : TouchBlocks.Any ? "touches are blocked"
        : Panel.GetLivePanels() is [var open, ..] ? $"{open.GetType().Name} is open"
        : Sight.Reach("sysBtn", out var obstacle) is null ? $"its settings button is {obstacle}" : null;

    private static void Touch(Vector2 at)
    {
        Touches.Down(Touches.Mouse, at);
        Touches.Up(Touches.Mouse, at);
    }

    /// <summary>The middle of one that a finger reaches. Null: there is none.</summary>
    private static Vector2? SomeControl(Random hand)
    {
        var all = Scenes.Roots.SelectMany(ControlsIn).ToArray();
        hand.Shuffle(all);
        foreach (var it in all)
        {
            if (it.Rect is not { } rect || it.GetAbove<Canvas>() is not { Camera: not null } canvas) continue;
            var at = Vector2.Transform(canvas.Object.ToLocal(it.ToWorld(rect.Area.Center)), canvas.ToPixels);
            for (var hit = Pointer.AllAt(at).FirstOrDefault(); hit is not null; hit = hit.Parent)
                if (hit == it) return at;
        }
        return null;
    }

    private static IEnumerable<SceneObject> ControlsIn(SceneObject it) =>
        !it.Active || it.Position.Z <= Canvas.Hidden ? [] : it.Get<Control>() is null ? it.Children.SelectMany(ControlsIn) : it.Children.SelectMany(ControlsIn).Append(it);

    private static void Scribble(Random hand)
    {
        Keys.Type(Scribbles[hand.Next(Scribbles.Length)]);
        Keys.Down(Key.Enter);
        Keys.Up(Key.Enter);
    }

    /// <summary>One that has been asked lately, so that it is likely to be asked again.</summary>
    private void RefuseOne(Random hand)
    {
        var lately = Asked.TakeLast(10).Select(static packet => packet.cmd).Where(static cmd => cmd != CMD.PlayGame).ToArray();
        if (lately.Length > 0) Faults.Next(lately[hand.Next(lately.Length)], Faults.Kind.Refused, Status.Busy);
    }
}
