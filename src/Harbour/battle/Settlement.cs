using Harbour.battle.plunder;
using Harbour.battle.teams;
using Harbour.folk;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Protocol.data;

namespace Harbour.battle;

/// <summary>
/// Leads the players of a battle through its stages: playback, plunder, result. Each ends when they report it, or when its time is
/// up. Clients repeat their reports until they hear how things stand.
/// </summary>
public sealed class Settlement(
    Battles battles, Onlookers onlookers, Supplies supplies, Losses losses, Tidings tidings, Saves saves, Players players, CaptainDirectory directory, GameData tables,
    Calendar calendar) : IRoom, IHears<Beat>, IHears<LoggedOut>, IHears<CameBack>, IHears<LoggingIn>
{
    private static readonly TimeSpan LongestPlunder = TimeSpan.FromSeconds(20), LongestResult = TimeSpan.FromSeconds(30), FolkPicks = TimeSpan.FromSeconds(3);

    /// <summary>What a slow client may take beyond the usual length of a playback.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    /// <summary>A link that only broke off is back by then.</summary>
    private static readonly TimeSpan ComingBack = TimeSpan.FromSeconds(3);

    public void PkAniEnd(Captain captain, up.PkAniEnd report)
    {
        if (Reported(captain) is not var (battle, party) || party.hasWatched) return;
        party.hasWatched = true;
        if (battle.stage != Stage.Playback) TellHowItStands(battle, party);
        else if (battle.Present.All(static player => player.hasWatched)) EndPlayback(battle);
        else SetEnd(battle);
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
        if (Reported(captain) is not ({ stage: Stage.Plunder } battle, { win: Verdict.Won })) return;
        // A client reports that the time has run out as if the player had ended the choice.
        if (battles.In(-TimeSpan.FromSeconds(Rules.SecondsToPlunder)) >= battle.since) EndUnattended(battle);
        else EndPlunder(battle);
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
                foreach (var party in battle.Present.ToList()) LetOut(battle, party);
    }

    public void Hear(LoggedOut deed)
    {
        if (battles.Open(deed.Captain) is var (battle, _)) SetEnd(battle);
    }

    public void Hear(CameBack deed)
    {
        if (battles.Open(deed.Captain) is not var (battle, _)) return;
        SetEnd(battle);
        // The battle's beginning may have gone down with the link: then this player watches nothing, and would be busy for minutes.
        if (battle.stage == Stage.Playback) battle.until = Math.Min(battle.until, battle.since + (long)(battles.LengthOfPlayback(battle) + Patience).TotalMilliseconds);
    }

    /// <summary>The snapshot has the whole outcome, and no push of the battle follows it. Whoever is still watching goes on with that.</summary>
    public void Hear(LoggingIn deed)
    {
        if (battles.Open(deed.Captain) is not var (battle, party)) return;
        // Who has called and gone would have been helped in a moment.
        battle.isRescued |= battle.IsCalling;
        var isFirst = !battle.HasBeenLeft;
        party.hasLeft = true;
        if (isFirst && battle.stage != Stage.Result && (battle.plunder ??= PlunderAfter(battle)) is not null) EndUnattended(battle);
        if (battle.stage == Stage.Playback && battle.Present.All(static player => player.hasWatched)) EndPlayback(battle);
        Leave(battle, party, hasSeenTheEnd: false);
    }

    /// <summary>Null: it is over. A client whose link broke off has missed that, and would stay in the battle for good.</summary>
    private (Battle Battle, Party Party)? Reported(Captain captain)
    {
        var open = battles.Open(captain);
        if (open is null) captain.Tell(new down.ShowExpEnd());
        return open;
    }

    private void TellHowItStands(Battle battle, Party party)
    {
        TellEnd(battle, party);
        if (battle is { stage: Stage.Result, plunder: not null }) TellChoice(battle, party);
    }

    /// <summary>Who is still watching hears how things stand when their client reports the end of that.</summary>
    private void Tell(Party party, object record)
    {
        if (party.hasWatched) CaptainOf(party).TellForSure(record);
    }

    /// <summary>
    /// When the stage ends by itself, as things stand now. Whoever is here and has nothing left to do waits for a sleeper no longer than a
    /// client needs, and for who is gone only a moment.
    /// </summary>
    private void SetEnd(Battle battle)
    {
        bool IsAwaited(Party party) => battle.stage == Stage.Playback ? !party.hasWatched : battle.stage == Stage.Plunder && party.win == Verdict.Won;
        bool IsPlaying(Party party) => CaptainOf(party).IsPlaying;
        var longest = battle.stage switch
        {
            Stage.Playback => battle.Present.Any(static party => party.hasWatched) ? battles.LengthOfPlayback(battle) + Patience : Battles.LongestPlayback,
            Stage.Plunder => battle.Winner!.IsPlayer ? LongestPlunder : 2 * FolkPicks,   // the loser gets to see what is gone
            _ => LongestResult,
        };
        battle.until = battle.since + (long)longest.TotalMilliseconds;
        List<Party> awaited = [.. battle.Present.Where(IsAwaited)];
        if (awaited.Count > 0 && !awaited.Exists(IsPlaying) && battle.Present.Any(IsPlaying)) battle.until = Math.Min(battle.until, battles.In(ComingBack));
    }

    private void Begin(Battle battle, Stage stage)
    {
        battle.stage = stage;
        battle.since = battles.In(TimeSpan.Zero);
        battle.pickAt = stage == Stage.Plunder && !battle.Winner!.IsPlayer ? battles.In(FolkPicks) : 0;
        SetEnd(battle);
    }

    private void EndPlayback(Battle battle)
    {
        if (battle.IsCalling) onlookers.SendHelp(battle);
        if (!battle.HasBeenLeft) battle.plunder = PlunderAfter(battle);
        Begin(battle, battle.plunder is null || battle.HasBeenLeft ? Stage.Result : Stage.Plunder);
        foreach (var party in battle.Present)
        {
            var captain = CaptainOf(party);
            // All who sailed, since one at the highest level is shown as that.
            party.crew = captain.Crew.Sailing.ConvertAll(captain.Untold.AsUpdate);
            captain.ReleaseChanges();
            party.hasWatched |= captain.IsPlaying;   // or has had the time for it
            TellHowItStands(battle, party);
        }
    }

    private void TellEnd(Battle battle, Party party) => Tell(party, new down.PkEnd
    {
        win = party.win, updateCaptain = [.. party.crew], isShowexp = true, zone = battle.account.zone, wuzi = supplies.Left(CaptainOf(party)),
        bootyItem = party == battle.attacker ? battle.Spoils : [], isSelectbooty = battle.stage == Stage.Plunder,
        fighter1 = battle.plunder?.HoldsOf(party.win).Shown(), fighter2 = battle.plunder?.HoldsOf(-party.win).Shown(),
    });

    private void TellChoice(Battle battle, Party party) => Tell(party, new down.ChooseEnd
    {
        win = party.win, updateCaptain = [.. party.crew], updateGoods = battle.plunder!.Goods, updateTreasure = battle.plunder.Treasure,
    });

    /// <summary>Null: nobody may take anything, or there is nothing to take.</summary>
    private Plunder? PlunderAfter(Battle battle)
    {
        if (battle.Winner is not { } won || battle.isRescued && won == battle.attacker || MarinerOf(battle, won) is not { } winner) return null;
        if (MarinerOf(battle, battle.Other(won)) is not { } loser) return null;
        var isSpared = loser.Level <= tables.Setting("robbed_level") && (!loser.IsFolk || battle.account.zone == ZoneType.ZONE_TYPE_ROAD);
        return isSpared ? null : Plunder.Between(winner, loser, tables);
    }

    /// <summary>Running away saves no cargo: players who haven't ended the choice themselves get whatever they have room for.</summary>
    private void EndUnattended(Battle battle)
    {
        if (battle.Winner!.IsPlayer || battle.plunder!.hauls.Count == 0) PickForTheWinner(battle);
        EndPlunder(battle);
    }

    private void PickForTheWinner(Battle battle)
    {
        TellHolds(battle, battle.Winner!.IsPlayer ? battle.plunder!.TakeAll(tables) : battle.plunder!.TakeOneOfEach(tables));
        battle.pickAt = 0;
    }

    private void TellHolds(Battle battle, List<down.Booty> changed)
    {
        foreach (var party in battle.Present)
            Tell(party, new down.ChooseUpdate
            {
                fighter1 = battle.plunder!.HoldsOf(party.win).Shown(changed), fighter2 = battle.plunder.HoldsOf(-party.win).Shown(changed),
            });
    }

    private void EndPlunder(Battle battle)
    {
        var plunder = battle.plunder!;
        foreach (var party in battle.Parties)
            if (party.IsPlayer) plunder.HoldsOf(party.win).Stow(CaptainOf(party));
            else losses.Note(MarinerOf(battle, party)!, plunder.HoldsOf(party.win));
        if (battle.stage == Stage.Playback) return;   // whoever still watches hears of it at the end of that
        Begin(battle, Stage.Result);
        foreach (var party in battle.Present) TellChoice(battle, party);
    }

    private void LetOut(Battle battle, Party party)
    {
        if (party.hasWatched) Tell(party, new down.ShowExpEnd());
        else
        {
            // Away until now. They will see how it ended, and go when they like.
            party.hasWatched = true;
            TellHowItStands(battle, party);
        }
        Leave(battle, party, hasSeenTheEnd: false);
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
