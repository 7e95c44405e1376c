using Harbour.saves;

namespace Harbour.net;

/// <summary>What the harbour says to a message. Record null: nothing, unless somebody waits for an answer.</summary>
public readonly record struct Answer(ushort Status, object? Record);

/// <summary>Takes one message after the other, whichever link it comes on, and has it served by its room.</summary>
public sealed class GameServer(Saves saves, RoleIds roles, Handlers handlers, Post post, Faults faults, HarbourSettings settings)
{
    /// <summary>A frame from a socket. Whatever is wrong with it, the link lives on.</summary>
    public void Receive(ILink link, ReadOnlyMemory<byte> bytes)
    {
        try
        {
            var frame = BinaryCodec.UnpackPacket(bytes, RoleIds.Length);
            var command = frame.Command < CMD.ALL.Length ? CMD.ALL[frame.Command] : null;
            if (command == null || CMD.RequestType(command) is not { } type) { settings.Log($"Dropped: no client sends command {frame.Command}"); return; }
            if (!saves.Do(() => roles.IsIssued(frame.RoleId))) { settings.Log($"Dropped: {command} for a role that was never issued"); return; }

            Serve(link, frame, command, type);
        }
        catch (InvalidDataException e)
        {
            settings.Log($"Dropped: {e.Message}");
        }
    }

    /// <summary>A request without a socket. What captains are told beside the answer goes out as ever.</summary>
    public Answer Ask(string roleid, object ask)
    {
        lock (post)
        {
            var answer = Handle(roleid, ask);
            post.Deliver();
            return answer;
        }
    }

    /// <summary>Work that no message asked for, such as a web request's or a timer's, when captains are told of it.</summary>
    public void Do(Action work)
    {
        lock (post)
        {
            try
            {
                saves.Do(work);
                post.Deliver();
            }
            finally
            {
                post.Forget();
            }
        }
    }

    public void Left(ILink link)
    {
        lock (post) post.Left(link);
    }

    private void Serve(ILink link, ClientFrame frame, string command, Type type)
    {
        var fault = faults.Take(command);
        if (fault?.Kind == Faults.Kind.ClosedSocket) { link.Close(); return; }

        // The lock keeps answers and post of one command together and in order.
        lock (post)
        {
            var answer = !post.Reaches(frame.RoleId, link, command) ? new Answer(Status.Busy, null)
                : fault?.Kind == Faults.Kind.Refused ? new Answer(fault.Value.Status, Empty(command))
                : Handle(frame, command, type);
            if (fault?.Kind != Faults.Kind.NoAnswer && (frame.Cid != 0 || answer.Record != null))
                link.Send(new ServerFrame(command, answer.Record ?? Empty(command), answer.Status, frame.Cid));
            post.Deliver();
        }
    }

    private Answer Handle(ClientFrame frame, string command, Type type)
    {
        object ask;
        try
        {
            ask = Records.Decode(type, frame.Body);
        }
        catch (InvalidDataException e)
        {
            settings.Log($"{command} can't be read: {e.Message}");
            return new Answer(Status.BadRequest, null);
        }
        return Handle(frame.RoleId, ask);
    }

    private Answer Handle(string roleid, object ask)
    {
        var command = ask.GetType().Name;
        if (!handlers.Served.Contains(command)) return new Answer(Status.NotYet, null);
        try
        {
            return new Answer(Status.OK, saves.Do(() => handlers.Serve(command, new Captain(roleid, saves, post), ask)));
        }
        catch (Refusal refusal)
        {
            post.Forget();
            return new Answer(refusal.Status, Empty(command));
        }
        catch (Exception e)
        {
            post.Forget();
            settings.Log($"{command} failed: {e}");
            return new Answer(Status.ServerFailed, Empty(command));
        }
    }

    private static object Empty(string command) => Activator.CreateInstance(CMD.AnswerType(command))!;
}
