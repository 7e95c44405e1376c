using Client.net;
using Protocol;

namespace Gallery.framework;

/// <summary>
/// In the place of a game server: it answers each command with the record that was laid down for it, at the next frame, and
/// says nothing to the others. Windows ask it as they ask the real one.
/// </summary>
public sealed class Answers : ILink, ISession
{
    private readonly Dictionary<string, (object Record, ushort Status)> records = [];
    private ILinkOwner owner;

    /// <summary>What was asked and told, in order.</summary>
    public List<Packet> Asked { get; } = [];

    public static Answers Connect()
    {
        var answers = new Answers();
        Model.conn.OpenLink = (_, owner) =>
        {
            answers.owner = owner;
            return answers;
        };
        Model.conn.AddSocket("gallery", 1, "1", Connection.main);
        return answers;
    }

    /// <summary>The record's type names the command.</summary>
    public Answers With(object record, ushort status = 0)
    {
        records[record.GetType().Name] = (record, status);
        return this;
    }

    /// <summary>Tells what nobody asked for.</summary>
    public void Push(object record) => owner.Received(new RecvEvent(record.GetType().Name, record, 0, 0));

    /// <summary>Answers the last request of that command, which has waited until now.</summary>
    /// <param name="request">An earlier one.</param>
    public void Answer(object record, Packet? request = null)
    {
        var cmd = record.GetType().Name;
        owner.Received(new RecvEvent(cmd, record, 0, (request ?? Asked.Last(it => it.cmd == cmd)).cid));
    }

    ISession ILink.Session => this;
    void ILink.Connect() { }
    void ILink.Close() { }

    void ISession.Send(Packet packet, byte[] frame)
    {
        Asked.Add(packet);
        owner.Sent(packet);
        if (records.TryGetValue(packet.cmd, out var answer)) owner.Received(new RecvEvent(packet.cmd, answer.Record, answer.Status, packet.cid));
    }
}
