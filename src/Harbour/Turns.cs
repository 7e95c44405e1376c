using Harbour.net;
using Harbour.saves;
using Harbour.state;
using messages.down;
using Protocol.data;

namespace Harbour;

/// <summary>
/// All work on captains happens in turns, one at a time. When a turn ends well, its records are completed and encoded, its changes
/// saved, and only then is anything sent. When it throws, nothing has happened, in the file or in memory.
/// </summary>
public sealed class Turns(Saves saves, Post post, Deeds deeds, GameData tables)
{
    /// <summary>What clients will know once this turn is saved. It takes the place of what their sessions have.</summary>
    private readonly Dictionary<string, Known> learnt = [];

    private readonly HashSet<Captain> touched = [];

    /// <summary>A turn inside a turn is part of it.</summary>
    public T Take<T>(Func<T> work)
    {
        T result = default!;
        Take(() => { result = work(); });
        return result;
    }

    public void Take(Action work)
    {
        lock (saves.Lock)
        {
            if (post.Waiting != null) work();
            else Run(null, () => { work(); return null; }, _ => null);
        }
    }

    /// <summary>A turn that ends in an answer.</summary>
    /// <param name="envelop">The frame that carries the completed answer, and its link. Null: nobody waits for one.</param>
    internal object? Serve(Captain captain, Func<object?> work, Func<object?, (ILink, byte[])?> envelop) => Run(captain, () =>
    {
        var state = Touch(captain);
        if (post.SessionOf(captain.RoleId) is { Knows: null, IsHere: false }) learnt[captain.RoleId] = Known.From(state);    // it is asked without a link
        return work();
    }, envelop);

    internal PlayGame Touch(Captain captain)
    {
        var state = saves.Open<PlayGame>(captain.RoleId);
        touched.Add(captain);
        return state;
    }

    internal Changes Untold(Captain captain)
    {
        captain.Fleet.Refresh();
        return new Changes(Learning(captain), captain.State, tables);
    }

    internal void Hold(Captain captain, bool held)
    {
        Touch(captain);
        Learning(captain).IsHeld = held;
    }

    /// <summary>The client doesn't know how things stand, and is told nothing until it has its snapshot, or has come back with the old one.</summary>
    internal bool IsBehind(string roleid) => (learnt.GetValueOrDefault(roleid) ?? post.SessionOf(roleid).Knows) is null or { IsBehind: true };

    /// <summary>
    /// A program that had only lost its link hears what it has missed. How much of what it was told went down with the link, nobody
    /// knows, so all of that is told once more, and only then what is new.
    /// </summary>
    internal void ComeBack(Captain captain) => Take(() =>
    {
        var state = Touch(captain);
        var client = Learning(captain);
        client.IsBehind = false;
        client.Repeat(state).ForEach(captain.TellAsItIs);
        client.Unheard.ForEach(word => captain.Tell(Records.Decode(word.Kind, word.Body)));
        deeds.Tell(new CameBack(captain));
    });

    /// <summary>To be told once more to a client that comes back before it has spoken again. Who logs in instead has it in the snapshot.</summary>
    internal void Keep(Captain captain, object record) => Learning(captain).Unheard.Add((record.GetType(), Records.Encode(record)));

    private object? Run(Captain? served, Func<object?> work, Func<object?, (ILink, byte[])?> envelop)
    {
        var pushes = post.Waiting = [];
        try
        {
            var (answer, frames) = saves.Do(() =>
            {
                var answer = work();
                var changed = Reckon();
                foreach (var captain in touched.ToList()) Complete(captain, captain == served ? answer : null, changed.Contains(captain), pushes);
                return (answer, Encode(pushes, envelop(answer)));
            });
            foreach (var (roleid, now) in learnt) post.SessionOf(roleid).Knows = now;
            foreach (var (link, frame) in frames) link.Send(frame);
            return answer;
        }
        finally
        {
            post.Waiting = null;
            touched.Clear();
            learnt.Clear();
        }
    }

    /// <summary>Ship values follow whatever the turn has changed, and rooms that watch a captain's state have their look.</summary>
    private List<Captain> Reckon()
    {
        List<Captain> changed = [.. touched.Where(captain => saves.HasChanged<PlayGame>(captain.RoleId))];
        foreach (var captain in changed)
        {
            captain.Fleet.Refresh();
            deeds.Tell(new StateChanged(captain));
        }
        return changed;
    }

    private void Complete(Captain captain, object? answer, bool hasChanged, List<Push> pushes)
    {
        var state = captain.State;
        if (answer is PlayGame) learnt[captain.RoleId] = Known.From(state);

        var own = pushes.FindAll(push => push.IsOwn && push.RoleId == captain.RoleId).ConvertAll(static push => push.Record);
        if (answer is not (null or PlayGame)) own.Insert(0, answer);
        foreach (var record in own) Totals.Fill(record, state);

        var mayHaveNews = hasChanged || own.Count > 0 || learnt.ContainsKey(captain.RoleId);
        if (mayHaveNews && !IsBehind(captain.RoleId) && Learning(captain) is { IsHeld: false } client)
            pushes.AddRange(new Telling(client, state, tables, own).Complete().Select(record => new Push(captain.RoleId, record)));
    }

    private List<(ILink, byte[])> Encode(List<Push> pushes, (ILink, byte[])? answer)
    {
        IEnumerable<(ILink, byte[])> Frames(bool early) =>
            from push in pushes
            where push.IsEarly == early && !IsBehind(push.RoleId)
            let link = post.SessionOf(push.RoleId).LinkTo(caribbean: Berth.IsInCaribbean(saves.Peek<PlayGame>(push.RoleId)?.zone))
            where link != null
            select (link, BinaryCodec.PackAnswer(new ServerFrame(push.Record.GetType().Name, push.Record, push.Status, 0)));

        return answer is { } frame ? [.. Frames(early: true), frame, .. Frames(early: false)] : [.. Frames(early: true), .. Frames(early: false)];
    }

    /// <summary>A client that was last here before the harbour opened knows what stands in the saves.</summary>
    private Known Learning(Captain captain)
    {
        if (!learnt.TryGetValue(captain.RoleId, out var client))
            learnt[captain.RoleId] = client = post.SessionOf(captain.RoleId).Knows?.Copy() ?? Known.From(captain.State, isBehind: true);
        return client;
    }
}
