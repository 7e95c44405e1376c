using Harbour.battle.teams;
using Harbour.data;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.siege;

/// <summary>The n-th of the ten who hold a town.</summary>
public readonly record struct Pirate(int Port, int Place)
{
    public const int InATown = 10;
    private const int Stride = 100;

    /// <summary>Unique over all towns: a client remembers a pirate's teams by it.</summary>
    public int Id => Port * Stride + Place;

    public bool IsLast => Place == InATown;

    /// <summary>Whether there is such a one is another question.</summary>
    public static Pirate Of(int id) => new(id / Stride, id % Stride);
}

/// <summary>Who holds the towns that aren't founded, how strong they are, and how far the folk have got against them.</summary>
public sealed class Garrisons(Teams teams, Colonies colonies, CaptainDirectory directory, GameData tables, HarbourTables own, Saves saves, Calendar calendar)
{
    private const int FirstTown = 45, LastTown = 52, FirstName = 131;
    private const int Besiegers = 13;

    private readonly IReadOnlyDictionary<string, float> numbers = own.Numbers("siege");

    public int AlertFall => Number("alert_fall");

    public int CostOf(Pirate pirate) => Number("cost") * pirate.Place;

    public int PrizeFor(Pirate pirate) => Number(pirate.IsLast ? "last_prize" : "prize");

    public down.Fighter SideOf(string realm, Pirate pirate)
    {
        var power = StrengthOf(pirate.Port) * (50L + 5 * pirate.Place) * (100 + AlertIn(realm, pirate.Port)) / 10_000;
        var half = (pirate.Place + 1) / 2;
        return teams.Band(NameOf(pirate), teams: half, stars: half, (int)power, colonies.LevelOf(pirate.Port));
    }

    /// <summary>In percent. It begins when the town is first asked about.</summary>
    public int AlertIn(string realm, int port)
    {
        var today = calendar.DayMark;
        if (saves.Peek<Alert>(realm) is not { } alert || alert.port != port)
        {
            alert = saves.Open<Alert>(realm);
            alert.port = port;
            alert.since = today;
        }
        return Math.Max(0, Number("alert") - AlertFall * Math.Max(0, today - alert.since));
    }

    /// <summary>They never beat the last.</summary>
    public IEnumerable<(Mariner Who, int Beaten)> FolkBefore(string realm, int port)
    {
        var dice = directory.Chance(realm, "siege", port);
        return [.. directory.FolkNear(realm, colonies.LevelOf(port), Besiegers).Select(folk => (folk, dice.Next(1, Pirate.InATown)))];
    }

    private Param.Name NameOf(Pirate pirate) => tables.name.Find(FirstName + pirate.Place - 1)!;

    private int StrengthOf(int port) => (int)float.Lerp(numbers["strength_first"], numbers["strength_last"], (port - FirstTown) / (float)(LastTown - FirstTown));

    private int Number(string name) => (int)numbers[name];

    [ProtoContract, SavedAs("alert of the pirates")]
    private sealed class Alert
    {
        [ProtoMember(1)] public int port;
        [ProtoMember(2)] public int since;   // the mark of the day on which it was laid open
    }
}
