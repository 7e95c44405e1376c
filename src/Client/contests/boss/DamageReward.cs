namespace Client.contests.boss;

/// <summary>All tiers of damage, each with its whole award.</summary>
public sealed class DamageReward : Panel
{
    private const int spNum = 150;

    public static void Show() => InitPanel<DamageReward>("carib/damageReward", LayerDistance.Lv2);

    protected override void InitFace()
    {
        new RowList<DamageRewardItem>(Find("item/view/content"), spNum, static row => new(row))
            .Show([.. YuanyangData.act4DamageAward.Where(static tier => tier.id != 0)], static (row, tier) => row.Show(tier));
        SetVisible(true);
    }
}

public sealed class DamageRewardItem(SceneObject node) : ContestItem(node)
{
    public void Show(Param.Act4DamageAward tier)
    {
        Write("txt", DamageAward.NameOf(tier));
        Write("txt2", Txt.Format(C.c("累计{0}伤害"), tier.damage));
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            iconList = Icons(Find("iconGroup")!, 100), items = ProtobufUtils.GetItems(tier.item),
            money = tier.money, feiqian = tier.feiqian, pearl = tier.pearl, starfish = tier.starfish, glory = tier.glory,
        });
    }
}
