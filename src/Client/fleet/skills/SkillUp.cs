namespace Client.fleet.skills;

/// <summary>One grade of a skill: picture, name and what it does.</summary>
public sealed class SkillUp(SceneObject node) : UIItem(node)
{
    private readonly Icon icon = node.IconAt("icon");

    /// <param name="skill">Null: there is no higher grade.</param>
    public void Show(Param.Kungfu? skill)
    {
        icon.SetActive(skill is not null);
        icon.Fill(skill);
        icon.ShowIntro(skill is null ? null : Txt.Format(C.c("{0}阶"), skill.grade));
        Write("name", skill is null ? C.c("已达到最高等级！") : DisStyle.GetQualityName(skill.name, skill.quality));
        Write("intro", skill?.intro ?? "");
    }
}
