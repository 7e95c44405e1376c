namespace Client.world.passage;

/// <summary>The passage in small, from one camp to the other: where the own fleet is, and the boss while one sails here.</summary>
public sealed class RoadUI : UIItem
{
    /// <summary>Half the bar's width.</summary>
    private const float offsetX = 536;

    private readonly SceneObject ship, boss;
    private readonly RoadBossUI bossUI;
    private int len;
    private Tween? ani;   // null: the boss's marker has never moved

    public RoadUI(SceneObject node) : base(node)
    {
        (ship, boss) = (Find("ship")!, Find("boss")!);
        bossUI = new RoadBossUI(Find("bossUI")!);
    }

    public void SetRoad(Param.Road road)
    {
        Write("txt2", CampType.GetCampName(CampType.CAMP_N));
        Write("txt1", CampType.GetCampName(CampType.CAMP_W));
        len = road.length;
    }

    /// <param name="f">The fleet's place in the scene.</param>
    public void SetPos(float f, int dir)
    {
        ship.Active = true;
        ship.TurnOver = dir == 1 ? 180 : 0;
        ship.Position = ship.Position with { X = OnBar(f * RoadRoleItem.Unit) };
    }

    public void UpdateBoss(down.ActBossUpdate data)
    {
        ani?.Stop();
        boss.Active = data.x != Rules.BossIsAway;
        if (boss.Active)
        {
            var remaining = data.dir == -1 ? data.x : len - data.x;
            var (from, to) = (OnBar(data.x), data.dir * offsetX);
            boss.Position = ship.Position with { X = from };
            ani = Tween.Start(boss, data.speed == 0 ? 0 : remaining / data.speed, t => boss.Position = boss.Position with { X = float.Lerp(from, to, t) })
                .Ease(Easing.Linear);
        }
        bossUI.Show(data);
    }

    private float OnBar(float place) => (len == 0 ? 0 : Math.Clamp(place / len, 0, 1)) * 2 * offsetX - offsetX;
}
