using Client.framework.gui;
using Engine.frames;

namespace Gallery.round;

/// <summary>Something that the player does or waits for.</summary>
/// <param name="Attempt">Made before each frame. Null: it is done. Else what stands in the way.</param>
/// <param name="IsLong">It may take minutes, which pass in long frames.</param>
public sealed record Move(Func<Round, string?> Attempt, bool IsLong = false)
{
    /// <summary>A tap on what has this text, name or end of path.</summary>
    public static implicit operator Move(string name) => new(_ => Round.Tap(name));

    /// <summary>Within the next frame, as a tap would.</summary>
    public static Move Do(Action act) => Do(_ => MainThread.Post(act));

    public static Move Do(Action<Round> act) => new(round =>
    {
        act(round);
        return null;
    });

    public static Move Await(Func<bool> isSo) => new(_ => isSo() ? null : "it doesn't come to that", IsLong: true);
}

/// <summary>A window or scene, and the way there from the stop before, with all windows closed.</summary>
/// <param name="Window">The class of the window or full-screen view that the last move opens. Null: the stop is a scene.</param>
public sealed record Stop(string Name, Type? Window, Move[] Way)
{
    /// <summary>The stops after it count on its having been made, and on what it leaves open.</summary>
    public bool LeadsOn { get; init; } = Window is null;

    public static Stop Scene(string name, params Move[] way) => new(name, null, way);

    public static Stop At<T>(params Move[] way) where T : MonoWapper => new(typeof(T).Name, typeof(T), way);

    public static Stop At<T>(Action open, params Move[] way) where T : MonoWapper => At<T>([Move.Do(open), .. way]);

    /// <summary>For a window that is visited more than once.</summary>
    public Stop Of(string what) => this with { Name = $"{Name} of {what}" };

    /// <summary>The word is a part of its name. "" is one of all names.</summary>
    public bool IsCalled(string word) => Name.Contains(word, StringComparison.OrdinalIgnoreCase);

    public Stop AndOn() => this with { LeadsOn = true };
}
