namespace Harbour.net;

/// <summary>One program that plays a captain, from a log-in to the next. Its links may break off: it comes back with what it knew.</summary>
internal sealed class Session(string roleid)
{
    public readonly string RoleId = roleid;

    /// <summary>Its connections to the port of its realm, and to the Caribbean's.</summary>
    public readonly Line Home = new(), Region = new();

    /// <summary>Null: it has no snapshot yet.</summary>
    public Known? Knows;

    /// <summary>What rooms had to tell it while it was away.</summary>
    public readonly List<object> Missed = [];

    public bool IsHere => Home.Link != null || Region.Link != null;

    public string Program => (Home.Link ?? Region.Link)?.Program ?? "";

    public Line LineOf(ILink link) => link.IsCaribbean ? Region : Home;

    /// <summary>Whoever asks at home has left the region, and counts anew at the next visit.</summary>
    public void Keep(ILink link, byte[] answer)
    {
        LineOf(link).Keep(answer);
        if (!link.IsCaribbean) Region.Answers.Clear();
    }

    /// <returns>Whether that was its last one.</returns>
    public bool Loses(ILink link)
    {
        if (LineOf(link).Link != link) return false;
        LineOf(link).Link = null;
        if (!IsHere) Knows?.IsBehind = true;
        return !IsHere;
    }
}

/// <summary>One connection of a program, over however many links. It counts its calls by itself.</summary>
internal sealed class Line
{
    /// <summary>More than a client asks before it has an answer.</summary>
    private const int AnswersKept = 16;

    /// <summary>Null: down.</summary>
    public ILink? Link;

    /// <summary>What the client was answered last, in that order. If the link has broken off, it may not have arrived.</summary>
    public readonly Queue<byte[]> Answers = [];

    public void Keep(byte[] answer)
    {
        Answers.Enqueue(answer);
        if (Answers.Count > AnswersKept) Answers.Dequeue();
    }
}
