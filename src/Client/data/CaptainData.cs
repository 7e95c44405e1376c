using Protocol.data;

namespace Client.data;

/// <summary>The captains for hire, what raising them costs, and who sails well together.</summary>
public static class CaptainData
{
    public const int SKILL_MAX_NUM = 5;

    /// <summary>Captains up to this one never appear in the Caribbean's promotions.</summary>
    private const int LastWithoutPromotion = 60;

    public static Table<Param.Commando> commandoList { get; private set; } = Table<Param.Commando>.Empty;
    public static Table<Param.Upstar> upstarList { get; private set; } = Table<Param.Upstar>.Empty;
    public static Table<Param.Excite> exciteList { get; private set; } = Table<Param.Excite>.Empty;
    public static Table<Param.Upcapacity> upcapacity { get; private set; } = Table<Param.Upcapacity>.Empty;

    /// <summary>In the order in which they are shown.</summary>
    public static Table<Param.CaptainCombo> comboList { get; private set; } = Table<Param.CaptainCombo>.Empty;
    public static Table<Param.CaptainComboAdd> comboAddList { get; private set; } = Table<Param.CaptainComboAdd>.Empty;

    public static void InitData(IReadOnlyList<Param.Commando> commandoList, IReadOnlyList<Param.Upstar> upstar, IReadOnlyList<Param.Excite> excite,
        IReadOnlyList<Param.Upcapacity> upcapacity, IReadOnlyList<Param.CaptainCombo> captain_combo, IReadOnlyList<Param.CaptainComboAdd> captain_combo_add)
    {
        CaptainData.commandoList = new(commandoList, row => row.id);
        upstarList = new(upstar, row => row.quality);
        exciteList = new(excite);
        CaptainData.upcapacity = new(upcapacity, row => row.id);
        comboList = new(captain_combo.OrderBy(combo => combo.order));
        comboAddList = new(captain_combo_add);
    }

    public static Param.Commando? GetCommando(int id) => commandoList.Find(id);

    public static Param.Commando? GetCommando(string name) => commandoList.FirstOrDefault(captain => captain.name == name);

    /// <summary>The price of the next paid level for a captain who has had this many.</summary>
    public static Param.Excite? GetExcite(int num) => exciteList.FirstOrDefault(row => row.num is [var from, var to, ..] && from <= num && num <= to);

    public static Param.Upstar? GetUpStar(int quality) => upstarList.Find(quality);

    public static Param.Upcapacity? GetCapacity(int captainsn, int type) => upcapacity.FirstOrDefault(row => row.captainsn == captainsn && row.up_capacity == type);

    public static Param.Upcapacity? GetCapacityById(int id) => upcapacity.Find(id);

    public static List<Param.Upcapacity> GetCapacityList(int capacityType) =>
        [.. upcapacity.Where(row => row.up_capacity == capacityType && row.captainsn > LastWithoutPromotion)];
}
