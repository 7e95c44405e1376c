using protobufdata;

namespace Protocol.data;

/// <summary>
/// The game's fixed data as one packed file holds it. Nobody changes it, so threads may share it;
/// client and harbour still load one each, as they would on two machines. Tables are called as their files are.
/// </summary>
public sealed class GameData(Param file)
{
    public Table<Param.Camp> camp { get; } = new(file.camp, row => row.id);
    public Table<Param.City> city { get; } = new(file.city, row => row.id);
    public Table<Param.Road> road { get; } = new(file.road, row => row.id);
    public Table<Param.Ship> ship { get; } = new(file.ship, row => row.id);
    public Table<Param.Level> level { get; } = new(file.level, row => row.level);
    public Table<Param.Goods> goods { get; } = new(file.goods, row => row.id);
    public Table<Param.Gcity> gcity { get; } = new(file.gcity, row => row.city);
    public Table<Param.Variable> variable { get; } = new(file.variable);
    public Table<Param.Vip> vip { get; } = new(file.vip, row => row.level);
    public Table<Param.Item> item { get; } = new(file.item, row => row.id);
    public Table<Param.Kungfu> kungfu { get; } = new(file.kungfu, row => row.id);
    public Table<Param.Compose> compose { get; } = new(file.compose, row => row.id);
    public Table<Param.Commando> commando { get; } = new(file.commando, row => row.id);
    public Table<Param.Upstar> upstar { get; } = new(file.upstar, row => row.quality);
    public Table<Param.Excite> excite { get; } = new(file.excite);
    public Table<Param.Name> name { get; } = new(file.name, row => row.id);
    public Table<Param.Fuben> fuben { get; } = new(file.fuben, row => row.id);
    public Table<Param.Strengthen> strengthen { get; } = new(file.strengthen, row => row.slevel);
    public Table<Param.Supgrade> supgrade { get; } = new(file.supgrade, row => row.slevel);
    public Table<Param.Text> text { get; } = new(file.text, row => row.id);
    public Table<Param.FubenTab> fuben_tab { get; } = new(file.fuben_tab, row => row.id);
    public Table<Param.Task> main_task { get; } = new(file.main_task, row => row.id);
    public Table<Param.Task> daily_task { get; } = new(file.daily_task, row => row.id);
    public Table<Param.Task> reward_task { get; } = new(file.reward_task, row => row.id);
    public Table<Param.Task> achievement { get; } = new(file.achievement, row => row.id);
    public Table<Param.Dialogset> dialogset { get; } = new(file.dialogset, row => row.id);
    public Table<Param.Dialog> dialog { get; } = new(file.dialog, row => row.id);
    public Table<Param.Btn> btn { get; } = new(file.btn, row => row.btn);
    public Table<Param.RoleNames> role_names { get; } = new(file.role_names);
    public Table<Param.DareAward> dare_award { get; } = new(file.dare_award);
    public Table<Param.Activity> activity { get; } = new(file.activity, row => row.id);
    public Table<Param.Sign> sign { get; } = new(file.sign, row => row.id);
    public Table<Param.Share> share { get; } = new(file.share, row => row.id);
    public Table<Param.Item> card { get; } = new(file.card, row => row.id);
    public Table<Param.CardCost> card_cost { get; } = new(file.card_cost, row => row.quality);
    public Table<Param.Formula> formula { get; } = new(file.formula, row => row.id);
    public Table<Param.Cardbag> cardbag { get; } = new(file.cardbag, row => row.id);
    public Table<Param.ItemVar> item_var { get; } = new(file.item_var);
    public Table<Param.GuideType> guide_type { get; } = new(file.guide_type, row => row.id);
    public Table<Param.GuideTable> guide_table { get; } = new(file.guide_table, row => row.id);
    public Table<Param.TipsTable> tips_table { get; } = new(file.tips_table, row => row.id);
    public Table<Param.TimeAward> time_award { get; } = new(file.time_award, row => row.id);
    public Table<Param.YuanyangOpen> yuanyang_open { get; } = new(file.yuanyang_open, row => row.id);
    public Table<Param.LevelAward> level_award { get; } = new(file.level_award, row => row.id);
    public Table<Param.ItemType> item_type { get; } = new(file.item_type, row => row.id);
    public Table<Param.StockClass> stock_class { get; } = new(file.stock_class, row => row.id);
    public Table<Param.FormulaMaterial> formula_material { get; } = new(file.formula_material, row => row.id);
    public Table<Param.YuanyangGcity> yuanyang_gcity { get; } = new(file.yuanyang_gcity, row => row.id);
    public Table<Param.Diaobao> diaobao { get; } = new(file.diaobao);
    public Table<Param.InvitecodeAward> invitecode_award { get; } = new(file.invitecode_award, row => row.id);
    public Table<Param.FriendAward> friend_award { get; } = new(file.friend_award, row => row.id);
    public Table<Param.YuanyangCompete> yuanyang_compete { get; } = new(file.yuanyang_compete, row => row.id);
    public Table<Param.CompeteCost> compete_cost { get; } = new(file.compete_cost, row => row.id);
    public Table<Param.FormulaJewel> formula_jewel { get; } = new(file.formula_jewel, row => row.id);
    public Table<Param.FormulaBadge> formula_badge { get; } = new(file.formula_badge, row => row.id);
    public Table<Param.Upcapacity> upcapacity { get; } = new(file.upcapacity, row => row.id);
    public Table<Param.TtPoint> tt_point { get; } = new(file.tt_point, row => row.id);
    public Table<Param.TtDiamond> tt_diamond { get; } = new(file.tt_diamond);
    public Table<Param.Task> title_task { get; } = new(file.title_task, row => row.id);
    public Table<Param.Title> title { get; } = new(file.title, row => row.id);
    public Table<Param.KungfuGuide> kungfu_guide { get; } = new(file.kungfu_guide, row => row.id);
    public Table<Param.CaptainCombo> captain_combo { get; } = new(file.captain_combo, row => row.id);
    public Table<Param.LostType> lost_type { get; } = new(file.lost_type, row => row.id);
    public Table<Param.KungfuType> kungfu_type { get; } = new(file.kungfu_type, row => row.id);
    public Table<Param.CaptainComboAdd> captain_combo_add { get; } = new(file.captain_combo_add, row => row.id);
    public Table<Param.Resolve> resolve { get; } = new(file.resolve, row => row.id);
    public Table<Param.FuseTab> fuse_tab { get; } = new(file.fuse_tab, row => row.id);
    public Table<Param.Fuse> fuse { get; } = new(file.fuse, row => row.id);
    public Table<Param.TaozhuangEffect> taozhuang_effect { get; } = new(file.taozhuang_effect, row => row.id);
    public Table<Param.Taozhuang> taozhuang { get; } = new(file.taozhuang, row => row.id);
    public Table<Param.ZhengbaGroup> zhengba_group { get; } = new(file.zhengba_group, row => row.id);
    public Table<Param.ZhengbaFinal> zhengba_final { get; } = new(file.zhengba_final, row => row.id);
    public Table<Param.Activity> yuanyang_activity { get; } = new(file.yuanyang_activity, row => row.id);
    public Table<Param.Act4AttackAward> act4_attack_award { get; } = new(file.act4_attack_award, row => row.itemsn);
    public Table<Param.Act4DamageAward> act4_damage_award { get; } = new(file.act4_damage_award, row => row.id);
    public Table<Param.Act4DrawPool> act4_draw_pool { get; } = new(file.act4_draw_pool, row => row.id);

    private readonly Dictionary<string, float> settings = Settings(file.variable);

    /// <summary>A setting of the table "variable" as a whole number. A missing one is a fault of the tables, which their check finds.</summary>
    public int Setting(string name) => (int)settings[name];

    /// <summary>Of two settings with one name the later holds.</summary>
    public static Dictionary<string, float> Settings(IEnumerable<Param.Variable> rows)
    {
        var settings = new Dictionary<string, float>();
        foreach (var row in rows) settings[row.name] = row.value;
        return settings;
    }

    public static GameData Load(string path) => new(DataFile.Read(path));
}
