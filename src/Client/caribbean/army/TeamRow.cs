using Client.battle.teams;

namespace Client.caribbean.army;

/// <summary>A slot of anybody's queue, with all that there is to know of its team. The child "empty" stands there without one.</summary>
public abstract class TeamRow : UIItem
{
    private readonly Icon face;
    private readonly Icon[] skills;

    protected TeamRow(SceneObject node, int idx) : base(node)
    {
        face = TeamLook.Framed(Find("body/face")!);
        skills = [.. Find("body/skills")!.Children.Select(TeamLook.Framed)];
        Write("idxTxt", idx + 1);
    }

    /// <summary>Null empties it.</summary>
    public virtual void Show(down.YuanyangTeam? team)
    {
        Find("body")!.Active = team is not null;
        Find("empty")!.Active = team is null;
        if (team is null) return;
        face.ShowTeam(team);
        TeamLook.ShowSkills(skills, team);
        Write("body/nameTxt", TeamLook.LinesOf(team));
        Write("body/powerTxt", TeamLook.PowerOf(team));
        foreach (var (i, value) in new[] { team.lifemax, team.defense, team.attack, team.aSpd }.Index())
            Write($"body/prop{i + 1}Txt", value);
    }
}
