using Client.boot;
using Client.data;
using Client.framework;
using Engine.input;
using Engine.ui;
using Harbour;
using Harbour.battle;
using Harbour.battle.teams;
using Harbour.folk;
using Harbour.ready;
using Protocol.codes;
using Protocol.data;

namespace Gallery.round;

// What takes more than a tap.
public static partial class Stops
{
    private static down.ShipDetail Flagship => Proxies.ship.GetShip(Proxies.player.vo.masterList[0])!;

    private static Move Arrives(string scene) => Move.Await(() => Proxies.scene.currScene == scene && !Screen.IsCovered && !TouchBlocks.Any);

    private static Move Passes(double seconds) => Move.Do(round => round.Play(seconds));

    /// <summary>A button that a player would scroll to first.</summary>
    private static Move Presses(string path) =>
        Move.Do(() => Core.uiCanvas.gameObject.GetBelow<Button>().First(button => button.Object.Path.EndsWith(path)).Clicked!());

    /// <summary>Made before the round, since a window's opening is timed.</summary>
    private static down.SceneWatch rival = null!;

    private static down.SceneWatch Rival()
    {
        rival.name = NameOf(1);
        return rival;
    }

    /// <summary>Captains for hire have names in every language, and so lend them to players.</summary>
    private static string NameOf(int player) => CaptainData.commandoList.ElementAt(player).name;

    private static List<down.Booty> Booty(params int[] items) => [.. items.Select(static (item, i) => new down.Booty { id = item, itemsn = item, count = 3 - i % 3 })];

    private static down.Act4BossDrawAni Draw() => new()
    {
        winRoleid = "1",
        ranklist = [.. Enumerable.Range(0, 80).Select(static i => new down.Act4BossDrawInfo { roleid = $"{i}", rolename = NameOf(i % 5), num = 1 })],
    };

    /// <summary>Three windows need what the veteran lacks: a combo, carracks to build a galleon from, and a skill that can be raised.</summary>
    internal static void Prepare(Captain captain, GameData tables)
    {
        fleet.FleetStage.BoardCombo(captain, tables);
        (captain.Fleet.Launch(8).level, captain.Fleet.Launch(8).level) = (30, 22);
        captain.State.captainlist.ForEach(static member => member.kungfulist = [member.kungfulist[0], 502]);
        captain.State.captainlist.Find(it => it.captainid == captain.Fleet.Queue[1].captain)!.capacity = CapacityType.EPIC;   // the longest names are earned
        rival = mainui.CardStage.Fleet(Ready.Veteran);
    }

    private static void Attack(Round round) => round.AtHarbour(captain => round.Home.Get<Battles>().Begin(captain, Weaker(round, captain)));

    private static void AttackWithTeams(Round round) => round.AtHarbour(captain => round.Home.Get<TeamBattles>().Begin(captain, Weaker(round, captain)));

    private static Encounter Weaker(Round round, Captain captain) =>
        Encounter.With(round.Home.Get<CaptainDirectory>().Folk(captain.Realm).Where(one => one.Camp != captain.State.campid)
            .MinBy(static one => Math.Abs(one.Power - 10_000))!);
}
