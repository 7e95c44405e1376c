namespace Client.ui.icons;

public static partial class DisStyle
{
    /// <summary>Fills the row from its beginning; what finds no icon isn't shown.</summary>
    public static void ShowAwardIcons(AwardIconVo award)
    {
        for (var i = 0; i < award.iconList.Count; i++)
        {
            award.iconList[i].ShowNone();
            award.iconList[i].SetActive(false);
            Name(award, i, "");
        }
        (long Amount, string Resid, string Name)[] before =
        [
            (award.honor, ResidData.HONOR, "贸易经验"), (award.money, ResidData.MONEY, "银币"), (award.fqAndTb, ResidData.TB_OR_FQ, "金币"),
            (award.shelly, ResidData.SHELLY, "贝壳"), (award.pearl, ResidData.PEARL, "珍珠"), (award.starfish, ResidData.STARFISH, "海星"),
            (award.snum, ResidData.SNUM, "贸易许可证"), (award.fbnum, ResidData.FBNUM, "副本罗盘"),
        ], after = [(award.vipExp, ResidData.VIPEXP, "VIP经验"), (award.glory, ResidData.GLORY, "荣耀")];

        var next = 0;
        foreach (var (amount, resid, name) in before) ShowCurrency(amount, resid, name);
        foreach (var item in award.items) ShowItem(item);
        foreach (var (amount, resid, name) in after) ShowCurrency(amount, resid, name);

        void ShowCurrency(long amount, string resid, string name)
        {
            if (amount <= 0 || next >= award.iconList.Count) return;
            var icon = award.iconList[next];
            icon.SetActive(true);
            icon.ShowRes(resid);
            icon.ShowNum(amount);
            Name(award, next++, Phrases.Label(C.c(name)));
        }

        void ShowItem(down.UpdateItem item)
        {
            if (next >= award.iconList.Count) return;
            var icon = award.iconList[next];
            icon.SetActive(true);
            icon.ShowData(item);
            icon.ShowIntro(item.count > 0 ? item.count : "");
            Name(award, next++, ProtobufUtils.GetName(item, true));
        }
    }

    private static void Name(AwardIconVo award, int i, string name)
    {
        if (award.txtList is { } names && i < names.Count) names[i].Value = name;
    }
}
