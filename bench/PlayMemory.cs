using Client.battle.settlement;
using Client.boot;
using Client.framework.gui;
using Client.quests.tasks;
using Client.world.port;
using Client.world.sea;
using Engine.Desktop.drawing;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.view;
using Harbour.ready;

namespace Bench;

/// <summary>
/// The real program while somebody plays: out to sea, into a battle and back, twice. Nobody clears garbage first, so its memory is what
/// a player's system shows.
/// </summary>
public sealed class PlayMemory : IMeasure
{
    private const int Battles = 2;
    private const double Stay = 6;   // seconds at sea
    private const string Longest = "longest ";

    private static double frames, pauses;   // in milliseconds: the longest since somebody looked

    public IEnumerable<Figure> Measure() =>
        Passenger.Go("play", new Beginning(Ready.Veteran)).Select(static said => new Figure(said.Name, said.Value, said.Name.StartsWith(Longest) ? "ms" : "MB"));

    internal static int Play() => Passenger.Travel(Steps());

    private static IEnumerable<Func<bool>> Steps()
    {
        Watch(Clock.RealTime, GC.GetTotalPauseDuration());
        while (TaskNew.TurnNext()) yield return Passenger.For(.3);
        yield return static () => !Painter.Newest!.IsStocking;
        new CityModel().LeavePort();
        yield return static () => Scenes.ActiveName == SceneName.Map && !Screen.IsCovered && !TouchBlocks.Any;
        yield return Passenger.For(Stay);
        Say("at sea");
        for (var battle = 1; battle <= Battles; battle++)
        {
            yield return IsFighting;
            yield return static () => Panel.Front is FightRob or FightEndExp;
            Say($"at the end of battle {battle}");
            (frames, pauses) = (0, 0);
            yield return HasFought;
            yield return Passenger.For(Stay);
            Say($"at sea after battle {battle}");
            Apart.Say($"{Longest}frame on coming back", frames);
            Apart.Say($"{Longest}pause for garbage then", pauses);
        }
    }

    private static void Say(string where)
    {
        Apart.Say($"memory {where}, garbage and all", Environment.WorkingSet / 1e6);
        Apart.Say("of it, pictures", Painter.Newest!.TextureBytes / 1e6);
    }

    private static void Watch(double before, TimeSpan paused)
    {
        var (now, pause) = (Clock.RealTime, GC.GetTotalPauseDuration());
        (frames, pauses) = (Math.Max(frames, (now - before) * 1000), Math.Max(pauses, (pause - paused).TotalMilliseconds));
        MainThread.Post(() => Watch(now, pause));
    }

    private static bool IsFighting()
    {
        if (Proxies.fight.IsInFight) return true;
        var prey = Map._instance!.roleList.Where(static fleet => fleet.info.campid != Proxies.player.vo.campid).MinBy(static fleet => fleet.info.power);
        if (prey is not null && Clock.Frame % 60 == 0) Proxies.role.Rob(prey.info.id);
        return false;
    }

    private static bool HasFought()
    {
        if (Clock.Frame % 60 == 0 && Panel.Front is FightRob or FightEndExp) Panel.Front.ClickClose();
        return !Proxies.fight.IsInFight;
    }
}
