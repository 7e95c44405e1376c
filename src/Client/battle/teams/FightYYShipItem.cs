namespace Client.battle.teams;

/// <summary>A place in a team's line, and the ship in it.</summary>
public sealed class FightYYShipItem
{
    public const int fireCount = 3;

    private const float FirstShell = .5f, fireDelay = .3f;
    private const int MissesInFive = 2;

    private readonly List<BallYY> ballList = [];
    private readonly SceneObject deck;
    private readonly Delay delay;
    private readonly bool isLeft;
    private FightYYShipFace? face;   // null: the slot is empty

    public FightYYShipItem(SceneObject slot, Delay delay, bool isLeft)
    {
        this.delay = delay;
        this.isLeft = isLeft;
        deck = new SceneObject("deck", slot);
        deck.Add(new Swell { Rise = .05f, Lean = 1.1f, Seconds = XMath.GetRandom(4f, 5.5f), Phase = XMath.GetRandom(0f, 1f) });
    }

    /// <summary>Null: the slot is empty.</summary>
    public down.ShipDetail? data { get; private set; }

    /// <summary>Seconds after the order to fire.</summary>
    public static float LeavesAt(int shell) => FirstShell + fireDelay * shell;

    /// <returns>False: there is no picture of that type, and the slot stays empty.</returns>
    public bool Show(down.ShipDetail ship)
    {
        face = FightYYPool.GetFace(ship.id, isLeft);
        if (face is null)
        {
            Log.C($"The ship {ship.shipid} is of the unknown type {ship.id}.");
            return false;
        }
        data = ship;
        // Who lies further down is drawn later.
        face.Show(deck, order: (int)(-deck.Parent!.WorldPosition.Y * 100));
        return true;
    }

    public void Fire(FightYYShipGroup target)
    {
        FireDone();   // the last volley has long landed
        for (var i = 0; i < fireCount; i++)
        {
            var ball = FightYYPool.GetBall(isMiss: XMath.GetRandom(0, 5) < MissesInFive);
            ballList.Add(ball);
            ball.SetFireData(face!.Muzzle(i), face, target.GetBeatPos());
            delay.SetTimeOut(ball.Fire, LeavesAt(i));
        }
    }

    private void FireDone()
    {
        ballList.ForEach(FightYYPool.ReturnBall);
        ballList.Clear();
    }

    public void DieAct() => face?.DieAct();

    public void Clear()
    {
        FireDone();
        if (face is not null) FightYYPool.ReturnFace(face);
        face = null;
        data = null;
    }
}
