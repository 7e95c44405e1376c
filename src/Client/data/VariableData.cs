using System.Globalization;
using Protocol.data;

namespace Client.data;

/// <summary>The game's settings. One that the tables lack is a fault of the tables and stops whoever asks for it.</summary>
public static class VariableData
{
    public static IReadOnlyDictionary<string, float> variables { get; private set; } = new Dictionary<string, float>();

    public static void InitData(IReadOnlyList<Param.Variable> variable) => variables = GameData.Settings(variable);

    public static int GetTongbaoMoney() => Whole("tongbao_money");
    public static int SnumMax() => Whole("snum_max");
    public static int SnumPoints() => Whole("snum_points");
    public static int StockMax() => Whole("stock_max");
    public static int CostStock() => Whole("cost_stock");
    public static int NumStock() => Whole("num_stock");
    public static int CostLaba() => Whole("cost_laba");
    public static int HangInterval() => Whole("hang_interval");
    public static int CostTime() => Whole("cost_time");
    public static int NewbieLevel() => Whole("newbie_level");
    public static int PubNumCost() => Whole("pub_num_cost");
    public static int Demote() => Whole("demote");
    public static int Chat() => Whole("chat");
    public static int DareCdCost() => Whole("dare_cd_cost");
    public static int DareCd() => Whole("dare_cd");
    public static int RewardTaskCost() => Whole("reward_task_cost");
    public static int QuickFightLevel() => Whole("quick_fight_level");
    public static int AutoEquipLevel() => Whole("auto_equip_level");
    public static int FuliVipExp() => Whole("fuli_vip_exp");
    public static int PathfindAnim() => Whole("pathfind_anim");
    public static int WuziMax() => Whole("wuzi_max");
    public static int pubArmyCost() => Whole("pub_army_cost");
    public static int hirePriceMax() => Whole("hire_price_max");
    public static int hireCoef() => Whole("hire_coef");
    public static int ArmyTimeLimit() => Whole("army_time_limit");
    public static int NpcArmyTimeLimit() => Whole("npc_army_time_limit");
    public static int MaterialComboCost() => Whole("material_combo_cost");
    public static int BizMax() => Whole("biz_max");
    public static int DiaoSpd() => Whole("diao_spd");
    public static int CaribGovernorTax() => Whole("carib_governor_tax");
    public static int CaribGovernorProfit() => Whole("carib_governor_profit");
    public static int UpcapacitySameCost() => Whole("upcapacity_same_cost");
    public static int UpcapacityDiffCost() => Whole("upcapacity_diff_cost");
    public static int TiantiChangeCost() => Whole("tianti_change_cost");
    public static int CaribShipGrade() => Whole("carib_ship_grade");
    public static int CaribRoleLevel() => Whole("carib_role_level");
    public static int CaribSellForced() => Whole("carib_sell_forced");
    public static int XunRareNum() => Whole("xun_rare_num");
    public static int DiaoRareNum() => Whole("diao_rare_num");
    public static int UpcapacityMore() => Whole("upcapacity_more");
    public static int Robbed_level() => Whole("robbed_level");
    public static float Annul_a() => variables["annul_a"];
    public static float Zhengba_cost() => Whole("zhengba_cost");
    public static float Zhengba_x() => Whole("zhengba_x");
    public static float Hire_coef_max() => variables["hire_coef_max"];

    /// <summary>When the tournament begins by the player's own clock, such as 20:30.</summary>
    public static string Zhengba_start() =>
        Proxies.date.ConvertToLocalTime(0, 0, (int)Zhengba_start1()).ToString("HH:mm", CultureInfo.InvariantCulture);

    /// <summary>When the tournament begins by the server's, in seconds since midnight.</summary>
    public static float Zhengba_start1() => int.Parse(StartOfTournament[..2]) * 3600 + int.Parse(StartOfTournament[2..4]) * 60 + int.Parse(StartOfTournament[4..6]);

    /// <summary>HHMMSS; the check of the tables sees to the six digits.</summary>
    private static string StartOfTournament => variables["zhengba_start"].ToString(CultureInfo.InvariantCulture);

    private static int Whole(string name) => (int)variables[name];
}
