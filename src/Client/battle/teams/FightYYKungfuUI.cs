namespace Client.battle.teams;

/// <summary>Names some of the skills that a side uses in a round. The names fade by themselves.</summary>
[Patchable]
public sealed class FightYYKungfuUI(SceneObject node) : UIItem(node)
{
    public void Show(List<int> list)
    {
        ObjectUtils.Shuffle(list);
        foreach (var (txt, skill) in transform.Children.Zip(list.Select(SkillData.GetSkill).OfType<Param.Kungfu>()))
        {
            txt.Active = false;   // it springs up anew
            txt.Get<Text>()!.Value = DisStyle.GetQualityName(skill.name, skill.quality);
            txt.Active = true;
        }
    }

    public void Close()
    {
        foreach (var txt in transform.Children) txt.Active = false;
    }
}
