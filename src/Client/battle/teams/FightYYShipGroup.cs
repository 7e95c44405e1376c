using System.Numerics;

namespace Client.battle.teams;

/// <summary>A lane of the battle, and the team in it.</summary>
[Patchable]
public sealed class FightYYShipGroup
{
    private readonly FightYYShipItem[] shipList;
    private readonly List<FightYYShipItem> currList = [];   // those that still fight
    private readonly SceneObject cube;
    private readonly Delay delay;

    public FightYYShipGroup(SceneObject lane, SceneObject cube, bool isLeft)
    {
        (this.cube, delay) = (cube, new Delay(lane.Add<MonoFrameObject>()));
        shipList = [.. lane.Children.Select(slot => new FightYYShipItem(slot, delay, isLeft))];
    }

    /// <summary>Null: the lane is empty.</summary>
    public down.YuanyangTeam? data { get; private set; }

    public void ShowData(down.YuanyangTeam team)
    {
        data = team;
        if (team.life == 0) return;
        foreach (var (slot, ship) in shipList.Zip(team.shiplist))
            if (slot.Show(ship)) currList.Add(slot);
    }

    public void Fire(FightYYShipGroup target) => currList.ForEach(ship => ship.Fire(target));

    public void ShowLostAll() => ShowLost(currList.ConvertAll(static ship => ship.data!.shipid));

    public void ShowLost(List<int> lostList)
    {
        foreach (var ship in currList.FindAll(ship => lostList.Contains(ship.data!.shipid)))
        {
            ship.DieAct();
            currList.Remove(ship);
        }
    }

    /// <summary>Anywhere in its box.</summary>
    public Vector3 GetBeatPos() => cube.WorldPosition + cube.Scale * new Vector3(XMath.GetRandom(-.5f, .5f), XMath.GetRandom(-.5f, .5f), 0);

    public void Clear()
    {
        foreach (var slot in shipList) slot.Clear();
        currList.Clear();
        delay.ClearTimeOut();
        data = null;
    }
}
