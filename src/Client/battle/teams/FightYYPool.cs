using Client.battle.ships;

namespace Client.battle.teams;

/// <summary>Keeps the ship pictures and shells of the team battle's view for their next use, as long as the view lives.</summary>
public static class FightYYPool
{
    private static readonly List<FightYYShipFace> shipFaceList = [];
    private static readonly Stack<BallYY> misses = [], hits = [];
    private static SceneObject view = null!;
    private static FightYYShipAb? ab;

    /// <summary>A new view takes nothing over from the last one.</summary>
    public static void Begin(SceneObject newView)
    {
        Clear();
        view = newView;
    }

    /// <summary>Null: there is no picture of that type of ship.</summary>
    public static FightYYShipFace? GetFace(int type, bool isLeft)
    {
        if (shipFaceList.Find(face => face.Is(type, isLeft)) is not { } kept)
            return (ab ??= new FightYYShipAb()).GetFaceData(type) is { } data ? new FightYYShipFace(new FightShipFace(ab, data, isLeft, view)) : null;
        shipFaceList.Remove(kept);
        return kept;
    }

    public static void ReturnFace(FightYYShipFace face)
    {
        face.Reset();
        shipFaceList.Add(face);
    }

    public static BallYY GetBall(bool isMiss) => (isMiss ? misses : hits).TryPop(out var kept) ? kept : new BallYY(isMiss, view);

    public static void ReturnBall(BallYY ball)
    {
        ball.Reset();
        (ball.isMiss ? misses : hits).Push(ball);
    }

    public static void Clear()
    {
        ab = null;
        shipFaceList.Clear();
        misses.Clear();
        hits.Clear();
    }
}
