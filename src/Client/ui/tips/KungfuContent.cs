namespace Client.ui.tips;

/// <summary>A skill, and what its next level brings and asks for.</summary>
public sealed class KungfuContent : BaseContent
{
    private readonly Text? introTxt, introTxt2, title, nameTxt;
    private readonly Image? iconParent, icon;
    private readonly SceneObject? requireTitle;
    private readonly ItemContentElement r1, r2, r3;

    public KungfuContent(SceneObject node) : base(TipsContentType.kungfu, node)
    {
        introTxt = GetChild<Text>("introTxt");
        introTxt2 = GetChild<Text>("introTxt2");
        title = GetChild<Text>("title");
        nameTxt = GetChild<Text>("icon/nameTxt");
        iconParent = GetChild<Image>("icon");
        icon = GetChild<Image>("icon/icon");
        r1 = new(Find("r1")!);
        r2 = new(Find("r2")!);
        r3 = new(Find("r3")!);
        requireTitle = Find("requireTitle");
        if (requireTitle?.Get<Text>() is { } text) text.Value = C.c("学习要求");
    }

    public override void ShowContent(object? record)
    {
        if (record is not Param.Kungfu skill) return;
        nameStr = DisStyle.GetQualityName(skill.name, skill.quality);
        resid = skill.resid;
        quality = skill.quality;
        if (introTxt is not null) introTxt.Value = skill.intro;
        if (title is not null) title.Value = C.c(skill.next_id != 0 ? "下一等级" : "最大等级");

        foreach (var part in (SceneObject?[])[iconParent?.Object, introTxt2?.Object, requireTitle, r1.transform, r2.transform, r3.transform])
            if (part is not null) part.Active = skill.next_id != 0;
        if (skill.next_id != 0) ShowNext(skill, SkillData.GetSkill(skill.next_id) ?? new());
    }

    private void ShowNext(Param.Kungfu skill, Param.Kungfu next)
    {
        if (iconParent is not null) iconParent.Picture = QualityFrame.Of(next.quality);
        if (icon is not null) icon.Picture = next.resid.Length > 0 ? Proxies.res.GetRes(next.resid) : null;
        if (nameTxt is not null) nameTxt.Value = DisStyle.GetQualityName(next.name, next.quality);
        if (introTxt2 is not null) introTxt2.Value = next.intro;

        r1.Show(Phrases.Join("·", C.c("船长等级")), next.level > 0 ? Txt.Format("{0}", next.level) : "");
        var book = skill.book.FirstOrDefault();
        r2.Show(Phrases.Join("·", C.c("技能书", "tip")), book is null ? "" : Phrases.Pile(ProtobufUtils.GetName(ItemData.Shown(book.itemsn)), book.count));
        r3.Show(Phrases.Join("·", C.c("学习费用")), Txt.Format(C.c("{0}银币"), DisStyle.GetSimpleNum(skill.fee)));
    }
}
