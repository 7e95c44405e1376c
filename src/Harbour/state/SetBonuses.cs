using protobufdata;
using Protocol.codes;
using Protocol.data;

namespace Harbour.state;

/// <summary>What the sets of equipment aboard one ship give. It rounds as the tooltips do, so players get what they read.</summary>
internal sealed class SetBonuses
{
    private const int Flat = 1, OfTotal = 2, OfOwn = 3, ForEachLevel = 4, ForEachOrangePiece = 5, ForStars = 7, FromAnother = 8;
    private const int GoldCountsMore = 136;    // the effect whose second value says how much
    private const int WholeSet = 6;

    private readonly GameData tables;
    private readonly IReadOnlyList<Param.Item> pieces;
    private readonly List<(int Type, Param.TaozhuangEffect.Param Row, bool IsWhole)> reached = [];

    public SetBonuses(GameData tables, IReadOnlyList<Param.Item> pieces)
    {
        (this.tables, this.pieces) = (tables, pieces);
        var sets = new Protocol.rules.SetBonuses(tables.taozhuang, tables.taozhuang_effect);
        foreach (var (effect, aboard) in sets.InForce([.. pieces.Select(static piece => piece.id)]))
            reached.AddRange(effect.param.Select(row => (effect.type, row, aboard >= WholeSet)));
    }

    /// <summary>A ship's own values with all that sets add to these.</summary>
    /// <param name="stars">Of its main captain; 0 without one.</param>
    public Stats OnOwn(Stats own, int level, int stars)
    {
        var flat = own + Stats.Sum(All(Flat).Select(static row => Stats.Only(row.name, Nearest(row.value))));
        var raised = flat
            + Stats.Sum(All(OfOwn).Select(row => flat.Map(row.name, value => Nearest(row.value * value / 100))))
            + Stats.Sum(Best(ForStars).Select(row => Stats.Only(row.name, Nearest(row.value * stars / 100))));
        return raised
            + Stats.Sum(Best(ForEachLevel).Select(row => Stats.Only(row.name, Nearest(raised[row.name] * row.value * level) / 100)))
            + Stats.Sum(All(FromAnother).Select(row => Stats.Only(row.name2, Nearest(raised[row.name] * row.value) / 100)));
    }

    /// <summary>A ship's totals with the percentages that come last.</summary>
    public Stats OnTotal(Stats total)
    {
        var forPieces = reached.Where(static it => it.Type == ForEachOrangePiece).Select(it => ForPieces(it.Row.value, it.IsWhole)).DefaultIfEmpty().Max();
        return total + total.Percent(forPieces) + Stats.Sum(Best(OfTotal).Select(row => total.Map(row.name, value => Nearest(value * row.value) / 100)));
    }

    private int ForPieces(float each, bool isWholeSet)
    {
        var (fine, gold) = (pieces.Count(static it => it.quality >= QualityType.QUALITY5), pieces.Count(static it => it.quality == QualityType.QUALITY6));
        if (!isWholeSet) return Nearest(fine * each);
        var more = tables.taozhuang_effect.Find(GoldCountsMore)?.param.ElementAtOrDefault(1)?.value ?? 1;
        return Nearest((fine - gold) * each) + Nearest(more * (gold * each));
    }

    private IEnumerable<Param.TaozhuangEffect.Param> All(int type) => reached.Where(it => it.Type == type).Select(static it => it.Row);

    /// <summary>Of effects that tooltips mark as "唯一效果".</summary>
    private IEnumerable<Param.TaozhuangEffect.Param> Best(int type) =>
        All(type).GroupBy(static row => row.name).Select(static rows => rows.MaxBy(static row => row.value)!);

    private static int Nearest(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);
}
