namespace Client.contests.boss;

/// <summary>How far the player's damage has got, and what that tier brings.</summary>
public sealed class DamageAward : ContestItem
{
    private const int ClaimedQuality = 2;

    private readonly CaribBossModel pm;
    private readonly XButton getAward;
    private readonly List<Icon> iconList;

    public DamageAward(SceneObject node, CaribBossModel pm) : base(node)
    {
        this.pm = pm;
        iconList = Icons(Find("iconGroup")!, 128);
        pm.getAct4DamageAwardDone = GetAwardDone;
        getAward = OnTap("getAwardBtn", () => pm.GetAct4DamageAward(CaribBossModel.Activity));
        OnTap("watchAwardBtn", DamageReward.Show);
        Write("getAwardDone", DisStyle.GetQualityName(C.c("已领取"), ClaimedQuality));
        new ScrollText(Find("ruleTxt")!).SetText(TextData.GetTxt(TextData.DAMAGEAWARD));
    }

    internal static string NameOf(Param.Act4DamageAward? tier) => tier is { id: > 0 } ? Txt.Format(C.c("{0}级奖励"), tier.id) : "";

    public void Show()
    {
        var isClaimed = pm.data.damageStatus == AwardStage.Claimed;
        getAward.SetActive(!isClaimed);
        Find("getAwardDone")!.Active = isClaimed;

        var damage = pm.data.damage;
        var now = YuanyangData.act4DamageAward.LastOrDefault(tier => tier.damage <= damage);
        var next = YuanyangData.GetNextDamageLevel(damage);
        var from = now?.damage ?? 0;
        Write("damageTxt", Txt.Format(C.c("已造成伤害: {0} / {1}"), damage, next?.damage ?? from));
        GetChild<Bar>("Slider")!.Value = next is null ? 1 : (damage - from) / (float)Math.Max(1, next.damage - from);
        Write("txt1", NameOf(now));
        Write("txt2", NameOf(next));
        Write("t0", NameOf(now));
        Find("t1")!.Active = now is not { id: > 0 };
        getAward.SetMain(now is { id: > 0 });
        DisStyle.ShowAwardIcons(new AwardIconVo { iconList = iconList, items = ProtobufUtils.GetItems(now?.item ?? []) });
        new ScrollText(Find("historyTxt")!).SetText(Lines(pm.data.damageText));
    }

    private void GetAwardDone()
    {
        pm.data.damageStatus = AwardStage.Claimed;
        Show();
    }
}
