using System.Diagnostics;
using Client.boot;
using Client.quests.tasks;
using Engine.Desktop.drawing;
using Engine.scene;
using Engine.view;
using Harbour.ready;
using Protocol.codes;

namespace Bench;

/// <summary>What the real program takes of the machine while its fleet sails on and nobody looks: its window has been put away.</summary>
public sealed class OutOfSight : IMeasure
{
    private const double Settling = 10, Watch = 20;   // seconds
    private static readonly (int Column, int Row) FarAway = (256, 45);   // off the last port of the Baltic

    public IEnumerable<Figure> Measure()
    {
        yield return new Figure("of a core, under sail and minimised", Passenger.Go("away", new Beginning(Ready.Trader))[0].Value, "%") { Limit = new(5) };
    }

    internal static int Play() => Passenger.Travel(Steps());

    private static IEnumerable<Func<bool>> Steps()
    {
        while (TaskNew.TurnNext()) yield return Passenger.For(.3);
        Proxies.map.GoTargetPoint(FarAway.Column, FarAway.Row, CampType.CAMP_N);
        yield return static () => Scenes.ActiveName == SceneName.Map && !Screen.IsCovered;
        yield return static () => !Painter.Newest!.IsStocking;   // that is the start's work, and waits while nobody looks

        // No desktop here would do it.
        using (var hand = Process.Start("xdotool", ["search", "--name", "^Dravenholt$", "windowunmap"])) hand.WaitForExit();
        yield return Passenger.For(Settling);
        using var me = Process.GetCurrentProcess();
        var (began, before) = (Stopwatch.GetTimestamp(), me.TotalProcessorTime);
        yield return Passenger.For(Watch);
        me.Refresh();
        Apart.Say("share", (me.TotalProcessorTime - before) / Stopwatch.GetElapsedTime(began) * 100);
    }
}
