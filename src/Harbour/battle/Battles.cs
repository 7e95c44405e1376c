using Harbour.battle.rules;
using Harbour.data;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using messages.down;
using Protocol.data;

namespace Harbour.battle;

/// <summary>
/// Where every battle begins. It is decided, paid and saved at once; <see cref="Settlement"/> then leads the players through
/// playback, plunder and result. Rooms learn of it by <see cref="BattleBegan"/> and <see cref="BattleOver"/>.
/// </summary>
public sealed class Battles(Saves saves, GameData tables, CaptainDirectory directory, Calendar calendar, Texts texts, Random chance)
{
    internal static readonly TimeSpan LongestPlayback = TimeSpan.FromMinutes(3);

    /// <summary>Those in which no player fights. Nothing of them is saved.</summary>
    private readonly List<Battle> folksOwn = [];

    /// <summary>Who doesn't win learns this part of it.</summary>
    private const int Consolation = 3;

    /// <summary>The captain attacks. Refuses while they are in a battle.</summary>
    /// <returns>How it went for the captain, and the account that was sent.</returns>
    public (Outcome Outcome, Pk Account) Begin(Captain captain, Encounter encounter)
    {
        RefuseIfFighting(captain);
        return Begin(directory.Of(captain), encounter);
    }

    /// <summary>One of the folk attacks the captain.</summary>
    public void Befall(Captain captain, Mariner raider)
    {
        RefuseIfFighting(captain);
        Begin(raider, Encounter.With(directory.Of(captain)));
    }

    /// <summary>One of the folk attacks another. Players can look on, and help, until somebody <see cref="End"/>s it.</summary>
    internal Battle BeginAmongFolk(Mariner attacker, Mariner defender, TimeSpan lasts, int seed)
    {
        var encounter = Encounter.With(defender);
        var first = Opponents.Of(attacker);
        var battle = Decided(attacker, encounter, first, encounter.Opponent, BattleRules.Fight(first, encounter.Opponent, seed, tables), []);
        battle.account.zone = ZoneType.ZONE_TYPE_SEA;
        battle.until = In(lasts);
        folksOwn.Add(battle);
        return battle;
    }

    internal List<Battle> AmongFolk(string realm) => folksOwn.FindAll(battle => battle.realm == realm);

    internal void End(Battle amongFolk) => folksOwn.Remove(amongFolk);

    public bool IsFighting(Captain captain) => PartyOf(captain, saves.Peek<OpenBattles>(captain.Realm)) is not null;

    public bool IsFighting(Mariner mariner) => PartyOf(mariner) is not null;

    public void RefuseIfFighting(Captain captain)
    {
        if (IsFighting(captain)) throw new Refusal(Status.Busy);
    }

    /// <summary>What a client plays back.</summary>
    public static Pk AccountOf(Fighter first, Fighter second, Outcome outcome) =>
        new() { fighter1 = first, fighter2 = second, actionlist = outcome.Acts, winId = outcome.Win switch { > 0 => first.id, < 0 => second.id, _ => 0 } };

    /// <summary>The fields type and sos of a fleet, as others see it.</summary>
    public (int Type, int Sos) StateOf(Mariner mariner) => PartyOf(mariner) is var (battle, party)
        ? (AOIType.TYPE_FIGHT, party == battle.defender && battle.IsCalling ? SosType.SOSING : SosType.CANNOT)
        : default;

    /// <summary>To be changed. Null: the captain is in no battle.</summary>
    internal (Battle Battle, Party Party)? Open(Captain captain) => IsFighting(captain) ? PartyOf(captain, saves.Open<OpenBattles>(captain.Realm)) : null;

    /// <summary>To be changed. Null: the mariner is in no battle. One of the folk's can only be changed if no player fights in it.</summary>
    internal (Battle Battle, Party Party)? Open(Mariner mariner) => mariner.Player is { } captain ? Open(captain) : PartyOf(mariner);

    /// <summary>To be read only. One of the folk is in a battle with a player as long as the player is.</summary>
    internal (Battle Battle, Party Party)? PartyOf(Mariner mariner)
    {
        bool IsMeant(Party party) => party.number == mariner.Number && !party.hasLeft;
        return Find(saves.Peek<OpenBattles>(mariner.Realm)?.all, IsMeant) ?? (mariner.IsFolk ? Find(AmongFolk(mariner.Realm), IsMeant) : null);
    }

    internal TimeSpan LengthOfPlayback(Battle battle) => PlaybackLength.Of(battle.account.actionlist, battle.duels, tables);

    internal long In(TimeSpan time) => (calendar.Now + time).ToUnixTimeMilliseconds();

    private static (Battle, Party)? PartyOf(Captain captain, OpenBattles? battles) => Find(battles?.all, party => party.IsPresent && party.roleid == captain.RoleId);

    private static (Battle, Party)? Find(List<Battle>? battles, Predicate<Party> isMeant)
    {
        foreach (var battle in battles ?? [])
            if (Array.Find(battle.Parties, isMeant) is { } party) return (battle, party);
        return null;
    }

    private (Outcome, Pk) Begin(Mariner attacker, Encounter encounter)
    {
        var first = Opponents.Of(attacker);
        return Begin(attacker, encounter, first, encounter.Opponent, BattleRules.Fight(first, encounter.Opponent, chance.Next(), tables), []);
    }

    /// <summary>A battle that has been decided.</summary>
    /// <param name="duels">Empty: one of ships, whose outcome has the acts.</param>
    internal (Outcome, Pk) Begin(Mariner attacker, Encounter encounter, Fighter first, Fighter second, Outcome outcome, List<down.Battle> duels)
    {
        var rival = encounter.Rival;
        var battle = Decided(attacker, encounter, first, second, outcome, duels);
        battle.account.zone = (attacker.Player ?? rival!.Player!).Seen.zone?.type ?? 0;
        battle.account.isPvp = !attacker.IsFolk && rival is { IsFolk: false };
        saves.Open<OpenBattles>(battle.realm).all.Add(battle);

        if (attacker.Player is { } captain && outcome.Win == Verdict.Won) battle.drops = TreasureHold.Take(captain, encounter.Drops);
        Enter(attacker, battle, battle.attacker);
        if (rival is not null) Enter(rival, battle, battle.defender);

        // After the accounts: a client that has one keeps back the notices that would give the end away.
        if (outcome.Win == Verdict.Won && battle.drops.Count < encounter.Drops.Count)
            attacker.Player?.TellAsItIs(new Fsa { type = NoticeType.Marquee, isChat = true, isFightend = true, content = texts.Of("宝物舱已满，装不下的归海了。先回港卸货吧。") });
        TellRooms(attacker, rival, battle, battle.attacker, 1 - outcome.OpponentsLifeLeft);
        if (rival is not null) TellRooms(rival, attacker, battle, battle.defender, 1 - outcome.LifeLeft);
        return (outcome, battle.AccountFor(battle.attacker));
    }

    private Battle Decided(Mariner attacker, Encounter encounter, Fighter first, Fighter second, Outcome outcome, List<down.Battle> duels) => new()
    {
        realm = attacker.Realm, kind = encounter.Kind, key = encounter.Key, duels = duels, began = calendar.Stamp, since = In(TimeSpan.Zero), until = In(LongestPlayback),
        attacker = new Party { number = attacker.Number, roleid = attacker.RoleId ?? "", win = outcome.Win },
        defender = new Party { number = encounter.Rival?.Number ?? 0, roleid = encounter.Rival?.RoleId ?? "", win = -outcome.Win },
        account = AccountOf(first, second, outcome),
    };

    private void Enter(Mariner who, Battle battle, Party party)
    {
        if (who.Player is not { } captain) return;
        // The result compares with the captains that the client has: it must not learn of the new ones before.
        captain.HoldChanges();
        var exp = Lesson(who.Level, battle.FighterOf(battle.Other(party)).roleLevel, party.win == Verdict.Won);
        captain.Grant(new Award { ShipExp = exp, CaptainExp = exp });
        captain.TellAsItIs(battle.PlaybackFor(party));
    }

    /// <summary>Who is sunk by somebody far above them learns no more than from an equal, or it would pay better than a victory.</summary>
    private int Lesson(int own, int theirs, bool hasWon)
    {
        var level = hasWon ? theirs : Math.Min(own, theirs);
        return tables.level.Find(Math.Clamp(level, 1, tables.level.Count))!.kill_exp / (hasWon ? 1 : Consolation);
    }

    private static void TellRooms(Mariner who, Mariner? rival, Battle battle, Party party, double damage)
    {
        if (who.Player is not { } captain) return;
        captain.Did(new BattleBegan(captain, battle.kind, battle.key, rival, party.win) { Damage = damage });
        captain.Did(new Fought(captain, battle.kind, party.win == Verdict.Won));
    }
}
