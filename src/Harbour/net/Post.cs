using Harbour.data;

namespace Harbour.net;

/// <summary>A message that nobody asked for.</summary>
/// <param name="IsOwn">It speaks of its receiver, and gets that captain's totals and changes.</param>
/// <param name="IsEarly">It goes out before the answer.</param>
internal sealed record Push(string RoleId, object Record, bool IsOwn = false, bool IsEarly = false, ushort Status = Status.OK);

/// <summary>Who is played over which link, and the pushes that wait for the end of the turn.</summary>
public sealed class Post(Texts texts)
{
    /// <summary>The links of the one program that plays a captain.</summary>
    private sealed class Links
    {
        public ILink? Main, Caribbean;
    }

    private readonly Dictionary<string, Links> seats = [];

    /// <summary>Links of programs whose captain was taken over.</summary>
    private readonly HashSet<ILink> displaced = [];

    /// <summary>Null between turns.</summary>
    internal List<Push>? Waiting { get; set; }

    internal IReadOnlyCollection<string> Seated => seats.Keys;

    internal bool IsAnybodyHere => seats.Count > 0;

    internal bool IsHere(string roleid) => seats.ContainsKey(roleid);

    internal bool IsHere(string roleid, ILink link) => seats.TryGetValue(roleid, out var seat) && (seat.Main == link || seat.Caribbean == link);

    internal bool IsDisplaced(ILink link) => displaced.Contains(link);

    /// <summary>Lost if nobody plays that captain now.</summary>
    internal void Add(Push push) => (Waiting ?? throw new InvalidOperationException("Captains are told things inside a turn")).Add(push);

    /// <summary>The link that a client listens to. Null: nobody plays that captain.</summary>
    internal ILink? LinkOf(string roleid, bool inCaribbean) =>
        seats.TryGetValue(roleid, out var seat) ? (inCaribbean ? seat.Caribbean ?? seat.Main : seat.Main) : null;

    /// <summary>A log-in takes the captain from whoever has played until now.</summary>
    internal void TakeOver(string roleid, ILink link)
    {
        if (seats.GetValueOrDefault(roleid) is { } old && old.Main != link) Lose(roleid);
        displaced.Remove(link);
        seats[roleid] = new Links { Main = link };
    }

    /// <summary>Somebody else has taken the captain over.</summary>
    internal void Lose(string roleid)
    {
        if (!seats.Remove(roleid, out var seat)) return;
        seat.Main?.Send(Farewell);
        displaced.UnionWith(new[] { seat.Main, seat.Caribbean }.OfType<ILink>());
    }

    /// <summary>Whether this link gives the captain's orders. One that broke off comes back without a new log-in, if its place is free.</summary>
    /// <param name="saysHello">The program has only just begun, and may be about to log in.</param>
    internal bool Admits(string roleid, ILink link, bool inCaribbean, bool saysHello)
    {
        if (seats.GetValueOrDefault(roleid) is not { } seat) seat = new Links();
        else if (displaced.Contains(link)) return false;

        ref var place = ref link.IsCaribbean ? ref seat.Caribbean : ref seat.Main;
        if (link.IsCaribbean && !inCaribbean) return false;
        if (place != null && place != link)
        {
            // The program's old link may be dead without anybody knowing it. Shown the door, it knocks again, and still waits for lost answers.
            if (!saysHello) link.Close();
            return false;
        }
        place = link;
        seats[roleid] = seat;
        displaced.Remove(link);
        return true;
    }

    /// <returns>The captains whom nobody plays any more.</returns>
    internal List<string> Left(ILink link)
    {
        displaced.Remove(link);
        foreach (var seat in seats.Values)
        {
            if (seat.Main == link) seat.Main = null;
            if (seat.Caribbean == link) seat.Caribbean = null;
        }
        List<string> gone = [.. from seat in seats where seat.Value is { Main: null, Caribbean: null } select seat.Key];
        foreach (var roleid in gone) seats.Remove(roleid);
        return gone;
    }

    /// <summary>Runs over the screen of the program that was played until now.</summary>
    private byte[] Farewell =>
        BinaryCodec.PackAnswer(new ServerFrame(CMD.Fsa, new down.Fsa { type = 1, isChat = true, content = texts.Of("你的船已由他人掌舵。") }, Status.OK, 0));
}
