using System.Numerics;
using Client.battle.teams;

namespace Client.caribbean.army;

/// <summary>A mercenary's card: values or skills, and the fee or who has paid it.</summary>
public sealed class ArmyShopItem : UIItem
{
    private const string Lines = "{0}\n\r{1}\n\r{2}\n\r{3}\n\r";
    private const int Values = 0, SkillsInARow = 4;
    private const float SkillStep = 83;

    private readonly Icon face;
    private readonly List<Icon> skills;
    private readonly TabGroup tab;
    private readonly MoneyLabel money;
    private readonly XButton btn;

    public ArmyShopItem(SceneObject node, Action<down.YuanyangTeam> callback) : base(node)
    {
        face = TeamLook.Framed(Find("face")!);
        skills = [TeamLook.Framed(Find("kungfu/0")!)];
        money = new MoneyLabel(Find("money")!);
        btn = new XButton(Find("btn")!, null, () => callback(data!));
        Write("t1", Txt.Format(Lines, C.c("总耐久"), C.c("总攻击"), C.c("总防御"), C.c("总射速")));
        tab = new TabGroup(Find("tab")!, SelectTab);
        tab.SetData([C.c("属性"), C.c("技能")]);
        tab.Select(Values);
    }

    /// <summary>Null: the card is hidden.</summary>
    public down.YuanyangTeam? data { get; private set; }

    public void Show(down.YuanyangTeam? team)
    {
        data = team;
        SetActive(team is not null);
        if (team is null) return;
        face.ShowTeam(team);
        Write("nameTxt", TeamLook.NameOf(team));
        Write("powerTxt", team.power);
        Write("propTxt", Txt.Format(Lines, team.lifemax, team.attack, team.defense, team.aSpd));
        while (skills.Count < team.kungfulist.Count) skills.Add(NextSkill());
        TeamLook.ShowSkills(skills, team);
        Find("kungfu/emptyTxt")!.Active = team.kungfulist.Count == 0;

        var isHired = team.status == MercenaryStatus.Hired;
        Find("tag")!.Active = isHired;
        Write("t0", isHired ? Style.SetColor(C.c(team.foo == FooType.TYPE_NPC ? "已雇佣" : "雇佣者"), Style.extra) : "");
        Write("ownerTxt", isHired ? DisStyle.GetRoleName(team.hname, team.hserver) : "");
        btn.SetActive(!isHired);
        money.SetActive(!isHired);
        money.ShowVaule(team.price, team.currency);
    }

    private void SelectTab(int idx)
    {
        Find("t1")!.Active = Find("propTxt")!.Active = idx == Values;
        Find("kungfu")!.Active = idx != Values;
    }

    private Icon NextSkill()
    {
        var copy = skills[0].transform.Clone();
        copy.Position += new Vector3(skills.Count % SkillsInARow, -(skills.Count / SkillsInARow), 0) * SkillStep;
        return TeamLook.Framed(copy);
    }
}
