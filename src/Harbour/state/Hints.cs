namespace Harbour.state;

/// <summary>The red dots are about to go out: each room lights its own.</summary>
public sealed record Hinting(Captain Captain, down.HintUpdate Hint) : CaptainsDeed(Captain);

/// <summary>One push carries the dots of all rooms, and a client takes "invite" from each. So no room sends one of its own.</summary>
public static class Hints
{
    public static void Push(Captain captain)
    {
        var hint = new down.HintUpdate();
        captain.Did(new Hinting(captain, hint));
        captain.TellAsItIs(hint);
    }
}
