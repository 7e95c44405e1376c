namespace Harbour.net;

/// <summary>One program that plays a captain, from a log-in to the next. Its links may break off: it comes back with what it knew.</summary>
/// <param name="began">The number of the link that has logged in. 0: that was before the harbour opened.</param>
internal sealed class Session(string roleid, int began = 0)
{
    /// <summary>More than a client asks before it has an answer.</summary>
    private const int AnswersKept = 16;

    public readonly string RoleId = roleid;

    /// <summary>Null: it has no snapshot yet.</summary>
    public Known? Knows;

    /// <summary>To the port of its realm, and to the Caribbean's. Null: down.</summary>
    private ILink? home, region;

    /// <summary>What it was answered last, in that order. If the link has broken off, it may not have arrived.</summary>
    private readonly Queue<byte[]> answers = [];

    private bool hasAskedInRegion;

    public bool IsHere => home != null || region != null;

    public string Program => (home ?? region)?.Program ?? "";

    /// <summary>The one that the client listens to. Null: nobody plays the captain.</summary>
    public ILink? LinkTo(bool caribbean) => (caribbean ? region : null) ?? home;

    /// <summary>It has logged in over a link that was opened later, and what comes over that one is too late.</summary>
    public bool IsNewerThan(ILink link) => began > link.Number;

    public void ComesOver(ILink link)
    {
        var old = PlaceOf(link);
        if (old == link) return;
        PlaceOf(link) = link;
        old?.Close();    // it is dead, whether the system knows it or not
        // Nobody opens a second one to where they ask, unless the first is lost.
        if (link.IsBack || link.IsCaribbean == hasAskedInRegion) Knows?.IsBehind = true;
    }

    /// <returns>Whether that was its last one.</returns>
    public bool Loses(ILink link)
    {
        if (PlaceOf(link) != link) return false;
        PlaceOf(link) = null;
        if (!IsHere) Knows?.IsBehind = true;
        return !IsHere;
    }

    /// <summary>Another program plays the captain now.</summary>
    public void End()
    {
        home?.ShowOut();
        region?.ShowOut();
    }

    public void Keep(ILink link, byte[] answer)
    {
        // Each connection counts its calls by itself, and whoever asks in the region asks nothing at home.
        if (link.IsCaribbean != hasAskedInRegion) answers.Clear();
        hasAskedInRegion = link.IsCaribbean;
        answers.Enqueue(answer);
        if (answers.Count > AnswersKept) answers.Dequeue();
    }

    /// <summary>The client passes over an answer that it has already, and takes a late one like any other.</summary>
    public void RepeatAnswers(ILink link)
    {
        if (link.IsCaribbean != hasAskedInRegion) return;
        foreach (var answer in answers) link.Send(answer);
    }

    private ref ILink? PlaceOf(ILink link) => ref link.IsCaribbean ? ref region : ref home;
}
