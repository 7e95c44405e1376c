namespace Client.battle.teams;

/// <summary>Names some of the skills that a side uses in a round. The names fade by themselves.</summary>
[Patchable]
public sealed class FightYYKungfuUI(SceneObject node) : UIItem(node)
{
    private readonly List<FightYYKungfuUIItem> txtList = [.. node.Children.Select(static txt => new FightYYKungfuUIItem(txt))];

    public void Show(List<int> list)
    {
        ObjectUtils.Shuffle(list);
        foreach (var (item, skill) in txtList.Zip(list.Select(SkillData.GetSkill).OfType<Param.Kungfu>())) item.Show(skill);
    }

    public void Close() => txtList.ForEach(static item => item.Close());
}

public sealed class FightYYKungfuUIItem(SceneObject node) : UIItem(node)
{
    public void Show(Param.Kungfu skill)
    {
        Close();   // it springs up anew
        transform.Get<Text>()!.Value = DisStyle.GetQualityName(skill.name, skill.quality);
        SetActive(true);
    }

    public void Close() => SetActive(false);
}
