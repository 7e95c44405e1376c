namespace Client.battle.boards;

/// <summary>How many of a captain's skills are of one quality.</summary>
public sealed class QualityVo(int quality)
{
    public int quality { get; } = quality;
    public int num { get; private set; }

    /// <summary>Null: none of that quality has been counted.</summary>
    public static QualityVo? GetVo(List<QualityVo> list, int quality) => list.Find(vo => vo.quality == quality);

    /// <summary>The best first. Empty places and unknown skills don't count.</summary>
    public static IEnumerable<QualityVo> Count(List<int> kungfulist)
    {
        var list = new List<QualityVo>();
        foreach (var skill in kungfulist.Where(static id => id != 0).Select(SkillData.GetSkill).OfType<Param.Kungfu>())
            if (GetVo(list, skill.quality) is { } vo) vo.num++;
            else list.Add(new QualityVo(skill.quality) { num = 1 });
        return list.OrderByDescending(static vo => vo.quality);
    }
}
