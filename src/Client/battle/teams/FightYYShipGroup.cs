using System.Numerics;

namespace Client.battle.teams;

/// <summary>A lane of the battle, and the team in it.</summary>
[Patchable]
public sealed class FightYYShipGroup
{
    /// <summary>A team that has the side to itself leaves its line: the ships come nearer and fan out, and so does their box.</summary>
    private static readonly Vector3[] Fanned = [new(2.6f, -.8f, 0), new(1.6f, 3.2f, 0), new(.8f, -4.4f, 0), new(-3, -2, 0), new(-3.2f, 2.6f, 0)];
    private const float Nearer = 1.7f, FannedDepth = 4;

    private readonly Vector3[] inLine;
    private readonly int ahead;
    private readonly FightYYShipItem[] shipList;
    private readonly List<FightYYShipItem> currList = [];   // those that still fight
    private readonly SceneObject lane, cube;
    private readonly Delay delay;
    private Vector3 box;

    public FightYYShipGroup(SceneObject lane, SceneObject cube, bool isLeft)
    {
        (this.lane, this.cube) = (lane, cube);
        delay = new Delay(lane.Add<MonoFrameObject>());
        inLine = [.. lane.Children.Select(static slot => slot.Position)];
        ahead = isLeft ? 1 : -1;
        shipList = [.. lane.Children.Select(slot => new FightYYShipItem(slot, delay, isLeft))];
    }

    /// <summary>Null: the lane is empty.</summary>
    public down.YuanyangTeam? data { get; private set; }

    public void ShowData(down.YuanyangTeam team, bool isAlone)
    {
        data = team;
        box = isAlone ? cube.Scale with { Y = FannedDepth } : cube.Scale;
        foreach (var (i, slot) in lane.Children.Index())
        {
            slot.Position = isAlone ? Fanned[i] * new Vector3(ahead, 1, 1) : inLine[i];
            slot.Scale = isAlone ? new Vector3(Nearer) : Vector3.One;
        }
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
    public Vector3 GetBeatPos() => cube.WorldPosition + box * new Vector3(XMath.GetRandom(-.5f, .5f), XMath.GetRandom(-.5f, .5f), 0);

    public void Close() => Array.ForEach(shipList, static slot => slot.Clear());

    public void Clear()
    {
        Close();
        currList.Clear();
        delay.ClearTimeOut();
        data = null;
    }
}
