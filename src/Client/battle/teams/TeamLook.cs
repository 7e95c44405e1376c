namespace Client.battle.teams;

/// <summary>How a team is found, named and pictured, wherever it is shown.</summary>
public static class TeamLook
{
    /// <summary>Null: the slot is empty, or names a team that isn't there.</summary>
    public static down.YuanyangTeam? In(List<int> masterList2, List<down.YuanyangTeam> helperlist, int slot)
    {
        var id = masterList2.ElementAtOrDefault(slot);
        return id == 0 ? null : helperlist.Find(team => team.id == id);
    }

    /// <summary>Of the player's own queue.</summary>
    public static down.YuanyangTeam? Own(int slot) => Proxies.carib.data is { } region ? In(region.masterList2, region.helperlist, slot) : null;

    public static string NameOf(down.YuanyangTeam team) =>
        team.foo == FooType.TYPE_NPC
            ? DisStyle.GetQualityName(FubenData.GetNpcName(team.fooId)?.name ?? Markup.Plain(team.rolename), team.quality)
            : DisStyle.GetRoleName(team.rolename, team.server);

    /// <summary>A team's name for narrow places: a player's server stands above it.</summary>
    public static string LinesOf(down.YuanyangTeam team) =>
        team.foo == FooType.TYPE_NPC || team.server.Length == 0 ? NameOf(team)
            : NarrowText.RoleLines(team.rolename, team.server);

    /// <summary>Empty: it has none.</summary>
    public static string FaceOf(down.YuanyangTeam team) => (team.foo == FooType.TYPE_NPC ? FubenData.GetNpcName(team.fooId)?.resid : null) ?? team.resid;

    public static string PowerOf(down.YuanyangTeam team) => Txt.Format("{0} {1}", C.c("战力"), team.power);

    /// <summary>Its face, in the frame of its quality.</summary>
    public static void ShowTeam(this Icon icon, down.YuanyangTeam team)
    {
        icon.ShowNone();
        icon.ShowQulity(team.quality);
        if (FaceOf(team) is { Length: > 0 } resid) icon.ShowRes(resid, team.rolename);
    }

    /// <summary>As many of its skills as there are icons.</summary>
    public static void ShowSkills(IEnumerable<Icon> icons, down.YuanyangTeam team)
    {
        var skills = team.kungfulist.Select(SkillData.GetSkill).OfType<Param.Kungfu>().ToList();
        foreach (var (i, icon) in icons.Index())
        {
            icon.SetActive(i < skills.Count);
            if (i < skills.Count) icon.ShowData(skills[i]);
        }
    }

    /// <summary>An icon whose picture leaves the frame's rim free.</summary>
    public static Icon Framed(SceneObject frame)
    {
        var size = (int)(frame.Rect!.Width * .87f);
        return new Icon(frame, size, size);
    }
}
