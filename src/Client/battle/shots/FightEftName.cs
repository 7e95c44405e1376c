namespace Client.battle.shots;

/// <summary>The layouts of what flies, bursts and is written in a battle.</summary>
public static class FightEftName
{
    public const string BALL = "炮弹", FIRE = "开火";
    public const string NORMAL_BEATEN = "被打普通", CRIT_BEATEN = "被打暴击", MISS_BEAT = "被打闪避", IDE_BEATEN = "被打死亡", NORMAL_BEATEN_YY = "被打普通远洋";
    public const string NORMAL_DAMAGE = "普通伤害字", CRIT_DAMAGE = "暴击字", LIFE = "回血字", CRIT = "暴击", MISS = "闪避";
    public const string CF = "嘲讽", ZL = "治疗", SHIELD = "光罩", ATKUP = "复仇之种", BIGSHILD = "不死圣盾", GUARD = "联合守卫", SNIPE = "致命狙击", TRUMP = "王牌克星";
    public const string CAPTAIN_UI = "captainName", SKILL_UI = "skillUI", SKILL_NAME = "skillName";
}
