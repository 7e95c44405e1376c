using Harbour.battle.plunder;
using Harbour.battle.teams;
using Harbour.folk;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Protocol.data;

namespace Harbour.battle;

/// <summary>
/// Leads the players of a battle through its stages: playback, plunder, result. Each ends when they report it, when its time is
/// up, or at a log-in. A report at the wrong stage is ignored, since clients repeat them.
/// </summary>
public sealed class Settlement(
    Battles battles, Onlookers onlookers, Supplies supplies, Losses losses, Tidings tidings, Saves saves, Players players, CaptainDirectory directory, GameData tables,
    Calendar calendar) : IRoom, IHears<Beat>, IHears<LoggedOut>, IHears<LoggingIn>
{
    private static readonly TimeSpan LongestPlunder = TimeSpan.FromSeconds(20), LongestResult = TimeSpan.FromSeconds(30), FolkPicks = TimeSpan.FromSeconds(3);

    /// <summary>A link that only broke off is back with its client's next report by then.</summary>
    private static readonly TimeSpan ComingBack = TimeSpan.FromSeconds(3);

    public void PkAniEnd(Captain captain, up.PkAniEnd report)
    {
        if (Reported(captain) is not ({ stage: Stage.Playback } battle, var party)) return;
        party.hasWatched = true;
        if (battle.Present.All(static player => player.hasWatched)) EndPlayback(battle);
        else WaitLessForTheGone(battle);
    }

    public down.GoodsChoose GoodsChoose(Captain captain, up.GoodsChoose ask)
    {
        var battle = PlunderedBy(captain);
        TellHolds(battle, battle.plunder!.Take(ask.id, tables));
        return new();
    }

    public down.GoodsUndo GoodsUndo(Captain captain, up.GoodsUndo ask)
    {
        var battle = PlunderedBy(captain);
        TellHolds(battle, battle.plunder!.GiveBack(ask.id));
        return new();
    }

    public void ChooseEnd(Captain captain, up.ChooseEnd report)
    {
        if (Reported(captain) is ({ stage: Stage.Plunder } battle, { win: Verdict.Won })) EndPlunder(battle);
    }

    public void ShowExpEnd(Captain captain, up.ShowExpEnd report)
    {
        if (Reported(captain) is not ({ stage: Stage.Result } battle, var party)) return;
        captain.Tell(new down.ShowExpEnd());
        Leave(battle, party, hasSeenTheEnd: true);
    }

    public void Hear(Beat beat)
    {
        var now = calendar.Now.ToUnixTimeMilliseconds();
        bool IsDue(Battle battle) => battle.until <= now || battle.pickAt > 0 && battle.pickAt <= now;
        if (saves.Peek<OpenBattles>(beat.Realm)?.all.Exists(IsDue) != true) return;

        foreach (var battle in saves.Open<OpenBattles>(beat.Realm).all.FindAll(IsDue))
            if (battle.stage == Stage.Playback) EndPlayback(battle);
            else if (battle.pickAt > 0) PickForTheWinner(battle);
            else if (battle.stage == Stage.Plunder) EndUnattended(battle);
            else
                foreach (var party in battle.Present.ToList())
                {
                    CaptainOf(party).Tell(new down.ShowExpEnd());
                    Leave(battle, party, hasSeenTheEnd: false);
                }
    }

    public void Hear(LoggedOut deed)
    {
        if (battles.Open(deed.Captain) is var (battle, _)) WaitLessForTheGone(battle);
    }

    /// <summary>The snapshot has the whole outcome, and no push of the battle follows it.</summary>
    public void Hear(LoggingIn deed)
    {
        if (battles.Open(deed.Captain) is not var (battle, party)) return;
        party.hasLeft = true;
        // Who has called and gone would have been helped in a moment.
        battle.isRescued |= battle.IsCalling;
        if (battle.stage == Stage.Playback) EndPlayback(battle);
        if (battle.stage == Stage.Plunder) EndUnattended(battle);
        Leave(battle, party, hasSeenTheEnd: false);
    }

    /// <summary>Null: it is over. A client whose link broke off has missed that, and would stay in the battle for good.</summary>
    private (Battle Battle, Party Party)? Reported(Captain captain)
    {
        var open = battles.Open(captain);
        if (open is not (null or ({ stage: Stage.Result }, { hasMissedTheEnd: true }))) return open;
        captain.Tell(new down.ShowExpEnd());
        if (open is var (battle, party)) Leave(battle, party, hasSeenTheEnd: false);
        return null;
    }

    /// <summary>Whoever is still here and has nothing left to do doesn't sit the whole time out.</summary>
    private void WaitLessForTheGone(Battle battle)
    {
        bool IsAwaited(Party party) => battle.stage == Stage.Playback ? !party.hasWatched : battle.stage == Stage.Plunder && party.win == Verdict.Won;
        bool IsHere(Party party) => CaptainOf(party).IsHere;
        List<Party> awaited = [.. battle.Present.Where(IsAwaited)];
        if (awaited.Count > 0 && !awaited.Exists(IsHere) && battle.Present.Any(IsHere)) battle.until = Math.Min(battle.until, battles.In(ComingBack));
    }

    private void EndPlayback(Battle battle)
    {
        if (battle.IsCalling) onlookers.SendHelp(battle);
        battle.plunder = PlunderAfter(battle);
        Begin(battle, battle.plunder is null ? Stage.Result : Stage.Plunder);
        if (battle is { plunder: not null, Winner.IsPlayer: false }) battle.pickAt = battles.In(FolkPicks);
        WaitLessForTheGone(battle);

        foreach (var party in battle.Present)
        {
            var captain = CaptainOf(party);
            // All who sailed, since one at the highest level is shown as that.
            party.hasMissedTheEnd = !captain.IsHere;
            party.crew = captain.Crew.Sailing.ConvertAll(captain.Untold.AsUpdate);
            captain.ReleaseChanges();
            captain.Tell(new down.PkEnd
            {
                win = party.win, updateCaptain = [.. party.crew], isShowexp = true, zone = battle.account.zone, wuzi = supplies.Left(captain),
                bootyItem = party == battle.attacker ? battle.Spoils : [], isSelectbooty = battle.plunder is not null,
                fighter1 = battle.plunder?.HoldsOf(party.win).Shown(), fighter2 = battle.plunder?.HoldsOf(-party.win).Shown(),
            });
        }
    }

    /// <summary>Null: nobody may take anything, or there is nothing to take.</summary>
    private Plunder? PlunderAfter(Battle battle)
    {
        if (battle.Winner is not { } won || battle.isRescued && won == battle.attacker || MarinerOf(battle, won) is not { } winner) return null;
        if (MarinerOf(battle, battle.Other(won)) is not { } loser) return null;
        var isSpared = loser.Level <= tables.Setting("robbed_level") && (!loser.IsFolk || battle.account.zone == ZoneType.ZONE_TYPE_ROAD);
        return isSpared ? null : Plunder.Between(winner, loser, tables);
    }

    /// <summary>Running away saves no cargo, and who has won gets something for it.</summary>
    private void EndUnattended(Battle battle)
    {
        if (battle.plunder!.hauls.Count == 0) PickForTheWinner(battle);
        EndPlunder(battle);
    }

    private void PickForTheWinner(Battle battle)
    {
        TellHolds(battle, battle.Winner!.IsPlayer ? battle.plunder!.TakeAll(tables) : battle.plunder!.TakeOneOfEach(tables));
        // The loser gets to see what is gone.
        battle.pickAt = 0;
        battle.until = battles.In(FolkPicks);
    }

    private void TellHolds(Battle battle, List<down.Booty> changed)
    {
        foreach (var party in battle.Present)
            CaptainOf(party).TellAsItIs(new down.ChooseUpdate
            {
                fighter1 = battle.plunder!.HoldsOf(party.win).Shown(changed), fighter2 = battle.plunder.HoldsOf(-party.win).Shown(changed),
            });
    }

    private void EndPlunder(Battle battle)
    {
        var plunder = battle.plunder!;
        Begin(battle, Stage.Result);
        foreach (var party in battle.Parties)
            if (party.IsPlayer) plunder.HoldsOf(party.win).Stow(CaptainOf(party));
            else losses.Note(MarinerOf(battle, party)!, plunder.HoldsOf(party.win));
        foreach (var party in battle.Present)
        {
            party.hasMissedTheEnd |= !CaptainOf(party).IsHere;
            CaptainOf(party).Tell(new down.ChooseEnd { win = party.win, updateCaptain = [.. party.crew], updateGoods = plunder.Goods, updateTreasure = plunder.Treasure });
        }
    }

    private void Leave(Battle battle, Party party, bool hasSeenTheEnd)
    {
        party.hasLeft = true;
        if (!battle.Present.Any()) saves.Open<OpenBattles>(battle.realm).all.Remove(battle);
        var captain = CaptainOf(party);
        captain.Did(new BattleOver(captain, battle.kind, battle.key, MarinerOf(battle, battle.Other(party)), party.win)
        {
            HasAttacked = party == battle.attacker, WasOfTeams = battle.IsOfTeams, Plundered = battle.plunder?.Treasure ?? [], Drops = battle.drops,
        });
        tidings.Write(captain, battle, party, hasSeenTheEnd);
    }

    private void Begin(Battle battle, Stage stage)
    {
        battle.stage = stage;
        battle.until = battles.In(stage == Stage.Plunder ? LongestPlunder : LongestResult);
        battle.pickAt = 0;
    }

    private Battle PlunderedBy(Captain captain) => battles.Open(captain) switch
    {
        null => throw new Refusal(Status.NotInBattle),
        (_, { win: not Verdict.Won }) => throw new Refusal(Status.NotTheWinner),
        ({ stage: not Stage.Plunder }, _) => throw new Refusal(Status.ChoiceIsOver),
        var (battle, _) => battle,
    };

    private Captain CaptainOf(Party party) => players.Find(party.roleid)!;
    private Mariner? MarinerOf(Battle battle, Party party) => directory.Numbered(battle.realm, party.number);
}
