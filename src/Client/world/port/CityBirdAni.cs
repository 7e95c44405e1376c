namespace Client.world.port;

/// <summary>Turns a bird from one heading to the next, round and round.</summary>
public sealed class CityBirdAni : Behaviour
{
    private static readonly (float Angle, float Seconds)[] Way =
    [
        (86, 1), (48, 2), (80, 2), (136, 3), (200, 1), (260, 3), (322, 2), (389, 1), (455, 2), (528, 1), (583, 1), (655, 2), (734, 1), (800, 3), (783, 3),
    ];

    private int next;

    protected override void OnStart() => Turn();

    private void Turn()
    {
        var (angle, seconds) = Way[next];
        // Two whole turns lie behind it: unwound at once they show nothing, flown they would be a spin backwards.
        if (next == 0) Object.Turn %= 360;
        next = (next + 1) % Way.Length;
        Object.TurnTo(angle, seconds).Ease(Easing.InOutSine).Then(Turn);
    }
}
