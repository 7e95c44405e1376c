using Client.fleet.captains;
using Protocol.rules;

namespace Client.fleet.skills;

/// <summary>One of a captain's two sets of skills, and whether it is at work. A skill leads to its upgrade, a free slot to the books.</summary>
public sealed class CaptainSkillUI : UIItem
{
    private readonly CaptainModel pm;
    private readonly Icon[] list;

    public CaptainSkillUI(SceneObject iconGroup, CaptainModel pm) : base(iconGroup)
    {
        this.pm = pm;
        list = [.. iconGroup.Children.Select(it => iconGroup.IconAt(it.Name))];
        foreach (var icon in list) icon.OnClick = ClickSkill;
    }

    public void Show(down.CaptainInfo captain, int idx)
    {
        if (idx is not (SkillSlots.MainTab or SkillSlots.ViceTab)) return;
        ShowSign(Proxies.ship.GetShip(captain.shipid) is { } ship ? ship.captain == captain.captainid == (idx == SkillSlots.MainTab) : null);

        List<Param.Kungfu> skills = [.. SkillSlots.Learnt(captain, idx).Select(SkillData.GetSkill).OfType<Param.Kungfu>()];
        foreach (var (i, icon) in list.Index())
        {
            icon.SetActive(i < Math.Max(skills.Count, SkillSlots.Count(captain)));
            icon.Fill(skills.ElementAtOrDefault(i));
            icon.ShowIntro(i < skills.Count ? Txt.Format(C.c("{0}阶"), skills[i].grade) : C.c("学习"), Align.Bottom);
        }
    }

    /// <param name="works">Null: the captain is ashore.</param>
    private void ShowSign(bool? works)
    {
        var around = transform.Parent!;
        around.Write("signTxt", works switch { true => C.c("生效"), false => C.c("不生效"), null => "" });
        around.At("imageSign0").Active = works == true;
        around.At("imageSign1").Active = works == false;
    }

    public void ClickSkill(Icon icon)
    {
        if (icon.data is Param.Kungfu skill) CaptainSkillUp.Show(pm, skill);
        else CaptainSkillStudy.Show(pm);
    }
}
