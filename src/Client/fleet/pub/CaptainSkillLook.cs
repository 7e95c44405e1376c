using Protocol.rules;

namespace Client.fleet.pub;

/// <summary>The catalogue of skills: those of one set on the left, all grades of the chosen one on the right.</summary>
public sealed class CaptainSkillLook : UIItem
{
    private const int spNum = 135, spNumR = 150;

    private readonly TabGroup skillTypeTab;
    private readonly RowList<CaptainSkillItem> itemList;
    private readonly RowList<KungfuItem> itemListR;

    public CaptainSkillLook(SceneObject node) : base(node)
    {
        itemList = new(node.At("items/view/content"), spNum, row => new CaptainSkillItem(row, selectHandler));
        itemListR = new(node.At("skillUI/view/content"), spNumR, static row => new KungfuItem(row));
        skillTypeTab = new TabGroup(node.At("tab"), SelectedTable);
        skillTypeTab.SetData([C.c("主船长技能"), C.c("副船长技能")]);
    }

    public void Show()
    {
        SetActive(true);
        if (skillTypeTab.IsSelectedNone()) skillTypeTab.Select(SkillSlots.MainTab);
    }

    public void SelectedTable(int idx)
    {
        List<Param.KungfuGuide> guides = [.. SkillData.skillGuideList.Where(guide => SkillSlots.Fits(guide, idx)).OrderBy(static guide => guide.order)];
        itemList.Show(guides, static (row, guide) => row.Show(guide));
        itemList.ToStart();
        selectHandler(itemList.Shown is [var first, ..] ? first : null);
    }

    /// <param name="item">Null: the tab has no skills.</param>
    private void selectHandler(CaptainSkillItem? item)
    {
        foreach (var row in itemList.Shown) row.transform.At("shineIcon").Active = row == item;
        List<Param.Kungfu> grades = [.. (item?.skill.kungfu ?? []).Select(SkillData.GetSkill).OfType<Param.Kungfu>()];
        itemListR.Show(grades, static (row, grade) => row.show(grade));
        itemListR.ToStart();
    }
}

/// <summary>One skill of the catalogue.</summary>
public sealed class CaptainSkillItem : UIItem
{
    public Param.KungfuGuide skill { get; private set; } = new();

    public CaptainSkillItem(SceneObject node, Action<CaptainSkillItem> SelectSkill) : base(node) => mouse.onClick = () => SelectSkill(this);

    public void Show(Param.KungfuGuide guide)
    {
        skill = guide;
        GetChild<Image>("icon")!.Picture = Proxies.res.GetRes(guide.resid);
        Write("txt", DisStyle.GetQualityName(guide.name, guide.quality));
    }
}

/// <summary>One grade of it.</summary>
public sealed class KungfuItem(SceneObject node) : UIItem(node)
{
    private readonly Icon icon = node.IconAt("icon");

    public void show(Param.Kungfu kungfu)
    {
        icon.Fill(kungfu);
        icon.ShowIntro(Txt.Format(C.c("{0}阶"), kungfu.grade));
        Write("nameTxt", DisStyle.GetQualityName(kungfu.name, kungfu.quality));
        Write("effectTxt", kungfu.intro);
    }
}
