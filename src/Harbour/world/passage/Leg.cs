using ProtoBuf;

namespace Harbour.world.passage;

/// <summary>A fleet's run along a route. Places are hundredths of a scene unit from the route's left end.</summary>
/// <param name="Since">When it was at From, in Unix milliseconds. 0: it lies still there.</param>
[ProtoContract(SkipConstructor = true)]
public sealed record Leg(
    [property: ProtoMember(1)] int From, [property: ProtoMember(2)] int To, [property: ProtoMember(3)] int Speed, [property: ProtoMember(4)] long Since)
{
    public bool IsUnderWay => Since != 0;

    public int At(DateTimeOffset now)
    {
        var sailed = IsUnderWay ? Math.Clamp((now.ToUnixTimeMilliseconds() - Since) * Speed / 1000, 0, Math.Abs(To - From)) : 0;
        return From + Math.Sign(To - From) * (int)sailed;
    }

    public Leg Halted(DateTimeOffset now) => this with { From = At(now), Since = 0 };
    public Leg Resumed(DateTimeOffset now) => this with { From = At(now), Since = now.ToUnixTimeMilliseconds() };
}
