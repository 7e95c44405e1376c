using Harbour.folk;
using Harbour.ready;
using Harbour.saves;
using Harbour.world;
using ProtoBuf;

namespace Harbour.battle.boards;

/// <summary>What a captain has done in a lifetime.</summary>
[ProtoContract, SavedAs("career")]
public sealed class Career
{
    [ProtoMember(1)] public long profit;
    [ProtoMember(2)] public int battles;
    [ProtoMember(3)] public int rescues;

    /// <summary>In battles and rescues together.</summary>
    [ProtoMember(4)] public int victories;

    /// <summary>Battles count first, but who has only ever come to help has a name, too.</summary>
    public long Renown => ((long)battles << 32) + rescues;
}

/// <summary>Counts the players' careers, and makes up the folk's.</summary>
public sealed class Careers(CaptainDirectory directory) : IHears<Sold>, IHears<Fought>, IHears<CameToHelp>, IHears<MadeReady>
{
    /// <summary>To be read only.</summary>
    public static Career Of(Mariner mariner) => mariner.IsFolk ? Imagine(mariner, new()) : mariner.Peek<Career>() ?? new();

    public void Hear(Sold deed) => deed.Captain.Keeps<Career>().profit += deed.Profit;

    public void Hear(Fought deed)
    {
        if (deed.Against is not (BattleKind.Captain or BattleKind.Pirate)) return;
        var career = deed.Captain.Keeps<Career>();
        career.battles++;
        if (deed.HasWon) career.victories++;
    }

    public void Hear(CameToHelp deed)
    {
        var career = deed.Captain.Keeps<Career>();
        career.rescues++;
        if (deed.HasWon) career.victories++;
    }

    public void Hear(MadeReady deed) => Imagine(directory.Of(deed.Captain), deed.Captain.Keeps<Career>());

    /// <summary>About what it takes to reach that level, more or less.</summary>
    private static Career Imagine(Mariner mariner, Career career)
    {
        var chance = mariner.Chance("career");
        var level = mariner.Level;
        double Between(double least, double most) => least + (most - least) * chance.NextDouble();
        career.profit = (long)(Math.Pow(level, 4) * Between(4, 12)) + chance.Next(500);
        career.battles = 1 + (int)(level * level * Between(.03, .15));
        career.rescues = (int)(career.battles * Between(0, .25));
        career.victories = (int)((career.battles + career.rescues) * Between(.4, .9));
        return career;
    }
}
