using Engine.device;
using Protocol.data;

namespace Client.data;

/// <summary>Loads the game's fixed data once, when the client starts, and hands each table to the look-up that answers for it.</summary>
public sealed class DataProxy
{
    private const string Badwords = "badwords";

    /// <summary>"data", and once it is loaded the name of the file with its language.</summary>
    public static string resname { get; private set; } = "data";

    /// <summary>Both files, or a <see cref="DataFileException"/>; <see cref="Explain"/> tells the player.</summary>
    public void ProcessData()
    {
        resname = "data" + Proxies.lang.lang;
        DeCompress(Bytes(Proxies.res.GetAbPath(resname), resname));
        DeCompressBadWord(Bytes(Path.Combine(Device.Current.AssetFolder, "app", Badwords), Badwords));
    }

    /// <summary>Nothing is handed over unless all of it can be read.</summary>
    public void DeCompress(byte[] bytes)
    {
        var data = new GameData(DataFile.Read(bytes, resname));
        TaskData.InitData(data.main_task, data.daily_task, data.reward_task, data.achievement, data.time_award);
        ShipData.InitData(data.ship, data.compose);
        FormulaData.InitData(data.formula, data.card_cost, data.cardbag, data.formula_material);
        CityData.InitData(data.city, data.gcity, data.road, data.camp, data.yuanyang_gcity);
        RoadData.InitData(data.road);
        GoodsData.InitData(data.goods);
        VariableData.InitData(data.variable);
        LvData.InitData(data.level, data.level_award);
        ItemData.InitData(data.item, data.strengthen, data.supgrade, data.card, data.item_type, data.stock_class, data.resolve, data.fuse_tab, data.fuse, data.taozhuang, data.taozhuang_effect);
        CaptainData.InitData(data.commando, data.upstar, data.excite, data.upcapacity, data.captain_combo, data.captain_combo_add);
        SkillData.InitData(data.kungfu, data.kungfu_guide, data.kungfu_type);
        VipData.InitData(data.vip);
        DialogData.InitData(data.dialog, data.dialogset, data.btn);
        FubenData.InitData(data.fuben, data.fuben_tab, data.name);
        CampFightData.InitData(data.dare_award);
        RoleNameData.InitData(data.role_names);
        TextData.InitData(data.text);
        ActData.InitData(data.activity, data.sign);
        PlatData.InitData(data.share, data.item_var, data.friend_award, data.invitecode_award);
        HelpData.InitData(data.guide_type, data.guide_table, data.tips_table);
        YuanyangData.InitData(data.diaobao, data.compete_cost, data.formula_jewel, data.formula_badge, data.title, data.tt_point, data.tt_diamond, data.title_task, data.lost_type,
            data.zhengba_group, data.zhengba_final, data.yuanyang_compete, data.yuanyang_open, data.yuanyang_activity, data.act4_damage_award, data.act4_draw_pool, data.act4_attack_award);
    }

    public void DeCompressBadWord(byte[] bytes) => WordsData.InitData(DataFile.Read(bytes, Badwords).badwords_grelt);

    /// <summary>What a player reads when the game can't start, and what he can do.</summary>
    public static string Explain(DataFileException fault) => Txt.Format(C.c("游戏文件“{0}”缺失或已损坏，请重新安装游戏。"), fault.File);

    private static byte[] Bytes(string? path, string name)
    {
        try { return File.ReadAllBytes(path ?? throw new FileNotFoundException()); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { throw new DataFileException(name, e); }
    }
}
