using Harbour.saves;
using Harbour.state;
using Harbour.time;

namespace Harbour.net;

/// <summary>What the harbour says to a message. Record null: nothing, unless somebody waits for an answer.</summary>
public readonly record struct Answer(ushort Status, object? Record);

/// <summary>Takes one message after the other, whichever link it comes on, and has it served by its room.</summary>
public sealed class GameServer(
    Saves saves, Turns turns, RoleIds roles, Players players, Calendar calendar, Handlers handlers, Post post, Helms helms, Faults faults, HarbourSettings settings)
{
    /// <summary>Where an answer goes. Link null: nowhere.</summary>
    private readonly record struct Asker(ILink? Link, string Command, ushort Cid)
    {
        public (ILink, byte[])? Envelop(Answer answer) => Link == null || Cid == 0 && answer.Record == null ? null
            : (Link, BinaryCodec.PackAnswer(new ServerFrame(Command, answer.Record ?? Empty(Command), answer.Status, Cid)));

        public Answer Gets(Answer answer)
        {
            if (Envelop(answer) is var (link, frame)) link.Send(frame);
            return answer;
        }
    }

    private bool hasBeaten;

    /// <summary>A frame from a socket. Whatever is wrong with it, the link lives on.</summary>
    public void Receive(ILink link, ReadOnlyMemory<byte> bytes)
    {
        try
        {
            var frame = BinaryCodec.UnpackPacket(bytes, RoleIds.Length);
            var command = frame.Command < CMD.ALL.Length ? CMD.ALL[frame.Command] : null;
            if (command == null || CMD.RequestType(command) == null)
            {
                settings.Log($"Dropped: no client sends command {frame.Command}");
                return;
            }

            var fault = faults.Take(command);
            if (fault?.Kind == Faults.Kind.ClosedSocket)
            {
                link.Close();
                return;
            }

            var asker = new Asker(fault?.Kind == Faults.Kind.NoAnswer ? null : link, command, frame.Cid);
            if (fault?.Kind == Faults.Kind.Refused) asker.Gets(new Answer(fault.Value.Status, Empty(command)));
            else Guarded(asker, () => Admit(link, frame, asker));
        }
        catch (InvalidDataException e)
        {
            settings.Log($"Dropped: {e.Message}");
        }
    }

    /// <summary>A request without a socket. What captains are told beside the answer goes out as ever.</summary>
    public Answer Ask(string roleid, object ask)
    {
        var asker = new Asker(null, ask.GetType().Name, 0);
        return Guarded(asker, () => Serve(CatchUp(roleid), ask, asker));
    }

    /// <summary>Settles what has come due for those who are there, and moves what they can see.</summary>
    public void Beat()
    {
        if (!saves.Lock.TryEnter()) return;    // a command is being served, which settles what it needs
        try
        {
            if (!hasBeaten) Prepare();
            if (post.Seated.Count > 0) turns.Take(() =>
            {
                // Somebody may have logged in at another game's harbour.
                foreach (var roleid in post.Seated.Where(roleid => !helms.Holds(roleid, post.SessionOf(roleid).Program))) post.End(roleid);
                calendar.Beat([.. post.Seated.Select(players.Find).OfType<Captain>().Where(static captain => captain.IsPlaying)]);
            });
        }
        catch (Exception e)
        {
            if (!Saves.IsLocked(e)) settings.Log($"A beat failed: {e}");
        }
        finally
        {
            saves.Lock.Exit();
        }
    }

    /// <summary>Settles what the realms have missed while the harbour was closed, contests and all. Otherwise the first log-in waits for that.</summary>
    private void Prepare()
    {
        hasBeaten = true;
        foreach (var realm in settings.Realms) turns.Take(() => calendar.CatchUpIfBegun(realm.Id));
    }

    public void Left(ILink link) => Guarded(new Asker(null, CMD.HeartBeat, 0), () =>
    {
        foreach (var roleid in post.Left(link))
            turns.Take(() => { if (players.Find(roleid) is { } captain) captain.Did(new LoggedOut(captain)); });
        return default;
    });

    private Answer Admit(ILink link, ClientFrame frame, Asker asker)
    {
        var (issued, captain, state) = saves.Do(() =>
        {
            var found = players.Find(frame.RoleId);
            return (roles.IsIssued(frame.RoleId), found, found?.Seen);
        });
        if (!issued)
        {
            settings.Log($"Dropped: {asker.Command} for a role that was never issued");
            return default;
        }
        if (captain == null || state == null || link.Realm is { } realm && realm != state.zoneId) throw new Refusal(Status.NoRole);

        object ask;
        try
        {
            ask = Records.Decode(CMD.RequestType(asker.Command)!, frame.Body);
        }
        catch (InvalidDataException e)
        {
            settings.Log($"{asker.Command} can't be read: {e.Message}");
            return asker.Gets(new Answer(Status.BadRequest, null));
        }

        // Clients beat as soon as they connect, and most are about to log in. Only one that is back has missed anything.
        if (asker.Command == CMD.HeartBeat && !link.IsBack) return asker.Gets(new Answer(Status.OK, null));

        var session = post.SessionOf(frame.RoleId);
        var logsIn = asker.Command == CMD.PlayGame && !link.IsCaribbean;
        // Whoever logs in last plays, and that is whose link was opened last: log-ins that were given up may still be under way.
        if (session.IsNewerThan(link) || !logsIn && !saves.Do(() => helms.Holds(frame.RoleId, link.Program)))
        {
            link.ShowOut();
            return default;
        }
        if (logsIn)
        {
            saves.Do(() => helms.Take(frame.RoleId, link.Program));
            post.Begin(frame.RoleId, link);
        }
        else if (link.IsCaribbean && !MayUseRegion(asker.Command, state.zone)) return asker.Gets(new Answer(Status.Busy, null));
        else
        {
            session.ComesOver(link);
            if (turns.IsBehind(frame.RoleId))
            {
                session.RepeatAnswers(link);
                turns.ComeBack(captain);
            }
            // Whoever waits for a lost word goes on saying these.
            else if (asker.Command is not (CMD.HeartBeat or CMD.PkAniEnd or CMD.ChooseEnd)) session.Knows!.Unheard.Clear();
        }

        // The new day is told to a client that is up to date. In a snapshot it stands already.
        CatchUp(frame.RoleId);
        return Serve(captain, ask, asker);
    }

    /// <summary>A client that missed the answer which sent it home has only the region's link to ask again.</summary>
    private static bool MayUseRegion(string command, down.Zone? zone) => command == CMD.ArrivePort || command != CMD.PlayGame && Berth.IsInCaribbean(zone);

    /// <summary>In a turn of its own: a refused command doesn't take the time back.</summary>
    private Captain CatchUp(string roleid) => turns.Take(() =>
    {
        var captain = players.Find(roleid) ?? throw new Refusal(Status.NoRole);
        calendar.CatchUp(captain);
        return captain;
    });

    private Answer Serve(Captain captain, object ask, Asker asker)
    {
        if (!handlers.Served.Contains(asker.Command)) return asker.Gets(new Answer(Status.NotYet, null));
        (ILink, byte[])? sent = null;
        var answer = turns.Serve(captain, () => handlers.Serve(asker.Command, captain, ask), record => sent = asker.Envelop(new Answer(Status.OK, record)));
        if (asker.Cid != 0 && sent is var (link, frame)) post.SessionOf(captain.RoleId).Keep(link, frame);
        return new Answer(Status.OK, answer);
    }

    /// <summary>The lock keeps answer and post of one command together and in order.</summary>
    private Answer Guarded(Asker asker, Func<Answer> work)
    {
        lock (saves.Lock)
        {
            try
            {
                return work();
            }
            catch (Refusal refusal)
            {
                return asker.Gets(new Answer(refusal.Status, refusal.Body ?? Empty(asker.Command)));
            }
            catch (Exception e)
            {
                settings.Log(Saves.IsLocked(e) ? $"{asker.Command} is refused: another program holds the saves" : $"{asker.Command} failed: {e}");
                return asker.Gets(new Answer(Saves.IsLocked(e) ? Status.Busy : Status.ServerFailed, Empty(asker.Command)));
            }
        }
    }

    private static object Empty(string command) => Activator.CreateInstance(CMD.AnswerType(command))!;
}
