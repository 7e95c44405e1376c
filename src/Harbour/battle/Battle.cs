using Harbour.battle.plunder;
using Harbour.saves;
using messages.down;
using ProtoBuf;

namespace Harbour.battle;

internal enum Stage { Playback, Plunder, Result }

/// <summary>The battles of a realm that somebody hasn't left yet.</summary>
[ProtoContract, SavedAs("open battles")]
internal sealed class OpenBattles
{
    [ProtoMember(1)] public List<Battle> all = [];
}

/// <summary>A battle that is decided, on its way through the players' screens.</summary>
[ProtoContract]
internal sealed class Battle
{
    [ProtoMember(1)] public string realm = "";
    [ProtoMember(2)] public BattleKind kind;
    [ProtoMember(3)] public int key;
    [ProtoMember(4, IsRequired = true)] public Party attacker = new();
    [ProtoMember(5, IsRequired = true)] public Party defender = new();

    /// <summary>As the attacker gets it.</summary>
    [ProtoMember(6, IsRequired = true)] public Pk account = new();

    [ProtoMember(7)] public Stage stage;

    /// <summary>When the stage began, and when it ends by itself, in Unix milliseconds.</summary>
    [ProtoMember(17)] public long since;
    [ProtoMember(8)] public long until;

    /// <summary>What the attacker got of the encounter's drops.</summary>
    [ProtoMember(9)] public List<Booty> drops = [];

    /// <summary>Those of them that are the victor's spoils. Who attacks the world boss gets some even in defeat, from a window of its own.</summary>
    public List<Booty> Spoils => kind == BattleKind.WorldBoss ? [] : drops;

    /// <summary>Null: it hasn't begun, or there is none.</summary>
    [ProtoMember(10)] public Plunder? plunder;

    /// <summary>When one of the folk answers the defender's call. 0: there was no call.</summary>
    [ProtoMember(11)] public long helpAt;
    [ProtoMember(12)] public bool isRescued;

    /// <summary>When the folk, who have won, take their pick. 0: not their turn, or done.</summary>
    [ProtoMember(13)] public long pickAt;

    [ProtoMember(14)] public bool isReported;

    /// <summary>Of a team battle, whose account has only the two sides.</summary>
    [ProtoMember(15)] public List<down.Battle> duels = [];

    /// <summary>Unix seconds.</summary>
    [ProtoMember(16)] public long began;

    public bool IsOfTeams => account.fighter1!.helperlist.Count > 0;

    public Party[] Parties => [attacker, defender];

    /// <summary>The players who haven't left.</summary>
    public IEnumerable<Party> Present => Parties.Where(static party => party.IsPresent);

    /// <summary>By a player who may sail on while the other still watches.</summary>
    public bool HasBeenLeft => Parties.Any(static party => party.hasLeft);

    /// <summary>Null: a draw.</summary>
    public Party? Winner => Parties.FirstOrDefault(static party => party.win == Verdict.Won);

    public bool IsCalling => helpAt > 0 && !isRescued && stage == Stage.Playback;

    public Party Other(Party party) => party == attacker ? defender : attacker;

    public Fighter FighterOf(Party party) => party == attacker ? account.fighter1! : account.fighter2!;

    /// <summary>What a client is sent: the account, or that of the teams.</summary>
    public object PlaybackFor(Party party, bool isWatcher = false)
    {
        var told = AccountFor(party, isWatcher);
        if (!IsOfTeams) return told;
        return new PkYY
        {
            fighter1 = told.fighter1, fighter2 = told.fighter2, battlelist = duels, winId = told.winId, zone = told.zone, isRobbed = told.isRobbed,
            isPvp = told.isPvp, isQuick = isWatcher || !told.isPvp, isWatcher = isWatcher,
        };
    }

    /// <summary>Everybody finds themselves on the near side.</summary>
    public Pk AccountFor(Party party, bool isWatcher = false) => new()
    {
        fighter1 = FighterOf(party), fighter2 = FighterOf(Other(party)), actionlist = account.actionlist, winId = account.winId, zone = account.zone,
        isRobbed = !isWatcher && party == defender && party.win == Verdict.Lost,
        isPvp = account.isPvp, isSpeedUp = !account.isPvp, isWatcher = isWatcher,
    };
}

/// <summary>One side of a battle.</summary>
[ProtoContract, ProtoReserved(7, "told while the link was down")]
internal sealed class Party
{
    /// <summary>A mariner's. 0: nobody of the realm.</summary>
    [ProtoMember(1)] public int number;

    /// <summary>Empty: no player.</summary>
    [ProtoMember(2)] public string roleid = "";

    [ProtoMember(3)] public int win;

    /// <summary>Or has been told the end all the same.</summary>
    [ProtoMember(4)] public bool hasWatched;

    [ProtoMember(5)] public bool hasLeft;

    /// <summary>The captains as the end of the playback told them.</summary>
    [ProtoMember(6)] public List<CaptainInfo> crew = [];

    public bool IsPlayer => roleid != "";
    public bool IsPresent => IsPlayer && !hasLeft;
}
