using System.Numerics;
using Client.mainui;

namespace Client.state.awards;

/// <summary>Where coins and things fly to, in the world: their places on the main screen, or its corners while it isn't to be seen.</summary>
public static class FlightGoals
{
    private const float FromTheEdge = 90;

    public static Vector3 Purse => Screen?.info.moneyCoin.WorldPosition ?? Corner(upper: true);
    public static Vector3 Depot => Screen?.GetDepotPos() ?? Corner(upper: false);
    public static Vector3 Activities => Screen?.GetActPos() ?? Corner(upper: false);

    /// <summary>Moves a thing on a canvas to a place in the world.</summary>
    public static Tween FlyTo(this SceneObject it, Vector3 goal, float seconds) =>
        it.MoveTo(new Vector3(it.Parent!.ToLocal(new Vector2(goal.X, goal.Y)), it.Position.Z), seconds);

    /// <summary>Null: it isn't to be seen.</summary>
    private static MainUI? Screen => MainUI.instance is { isActive: true } screen ? screen : null;

    private static Vector3 Corner(bool upper)
    {
        var canvas = Core.aniCanvas.gameObject;
        var corner = canvas.Rect!.Size / 2 - new Vector2(FromTheEdge);
        return new Vector3(canvas.ToWorld(corner with { Y = upper ? corner.Y : -corner.Y }), 0);
    }
}
