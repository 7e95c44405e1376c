namespace Client.boot;

/// <summary>Names of the sounds.</summary>
public static class SoundType
{
    public const string
        m1 = "中弹",
        m2 = "中弹（暴击）",
        m3 = "公海音乐",
        m4 = "副本音乐",
        m5 = "开炮",
        m6 = "战斗失败",
        m7 = "战斗胜利",
        m8 = "战斗音乐",
        m9 = "抢劫",
        m10 = "提交任务",
        m11 = "炮弹落水",
        m12 = "点击按钮（主界面）",
        m13 = "点击按钮（界面内）",
        m14 = "航行",
        m15 = "获得悬赏任务",
        m16 = "购买货物",
        m17 = "进入战斗",
        m18 = "bg",
        m19 = "yy";
}
