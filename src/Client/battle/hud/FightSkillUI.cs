using System.Numerics;
using Client.battle.shots;

namespace Client.battle.hud;

/// <summary>The names of the skills that a ship uses, one above the other.</summary>
public sealed class FightSkillUI(SceneObject slot) : UIItem(FightPool.Load(FightEftName.SKILL_UI, slot))
{
    private readonly List<FightSkillItem> items = [];

    public void ShowSkill(List<Param.Kungfu> skills)
    {
        SetActive(false);   // each name springs up anew
        while (items.Count < skills.Count) items.Add(new FightSkillItem(Find("canvas")!, items.Count));
        foreach (var (i, item) in items.Index()) item.Show(skills.ElementAtOrDefault(i));
        SetActive(true);
    }

    public void Close() => SetActive(false);
}

public sealed class FightSkillItem : UIItem
{
    private const float RowHeight = 80;

    public FightSkillItem(SceneObject parent, int idx) : base(FightPool.Load(FightEftName.SKILL_NAME, parent)) =>
        transform.Position = new Vector3(0, RowHeight * idx, 0);

    /// <summary>Null hides it.</summary>
    public void Show(Param.Kungfu? skill)
    {
        SetActive(skill is not null);
        if (skill is null) return;
        Write("txt", DisStyle.GetQualityName(skill.name, skill.quality));
        GetChild<Image>("icon")!.Picture = Proxies.res.GetRes(skill.resid);
    }
}
