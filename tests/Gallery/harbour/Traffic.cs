using Client.net;
using Protocol;

namespace Gallery.harbour;

/// <summary>All that went over the links of a harbour, and what a test does to them.</summary>
public sealed class Traffic
{
    private readonly Queue<Action> underWay = [];
    private bool isHeld;

    public List<Packet> Asked { get; } = [];
    public List<RecvEvent> Told { get; } = [];

    /// <summary>How long the harbour has worked on all of it. In the game it has threads of its own for that.</summary>
    public TimeSpan Serving { get; set; }

    /// <summary>Hears of a message just before the harbour does. Null: nobody listens.</summary>
    public Action<Packet>? Arriving { get; set; }

    /// <summary>Says what the client gets in the place of a frame. Null: the harbour's own.</summary>
    public Func<byte[], IEnumerable<byte[]>>? Spoil { get; set; }

    /// <summary>A link that is down doesn't come up.</summary>
    public bool IsOut { get; set; }

    /// <summary>What the harbour sends stays under way meanwhile, and is lost if its link is cut.</summary>
    public bool IsHeld
    {
        get => isHeld;
        set
        {
            isHeld = value;
            while (!isHeld && underWay.TryDequeue(out var arrive)) arrive();
        }
    }

    /// <summary>Those that are up.</summary>
    public List<ILink> Links { get; } = [];

    internal void Carry(Action arrive)
    {
        if (isHeld) underWay.Enqueue(arrive);
        else arrive();
    }
}
