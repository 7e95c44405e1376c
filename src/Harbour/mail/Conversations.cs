using Harbour.saves;
using ProtoBuf;

namespace Harbour.mail;

/// <summary>A captain's own copy of the private messages, the conversation with the latest line last.</summary>
[ProtoContract, SavedAs("conversations")]
public sealed class Conversations
{
    private const int Most = 50, MostLines = 100;

    [ProtoMember(1)] public List<Conversation> all = [];

    /// <summary>Null: nothing was said yet.</summary>
    public Conversation? With(string name) => all.Find(talk => talk.partner == name);

    public Conversation Add(string partner, down.WhisperData line)
    {
        var talk = With(partner) ?? new() { partner = partner };
        all.Remove(talk);
        all.Add(talk);
        talk.lines.Add(line);
        if (talk.lines.Count > MostLines) talk.lines.RemoveAt(0);
        // Those whom the owner never answered push out only each other, and nothing that is still unread.
        var alike = all.FindAll(other => other.IsAnswered == talk.IsAnswered);
        if (alike.Count > Most && alike.Find(other => other != talk && (talk.IsAnswered || !other.isUnread)) is { } oldest) all.Remove(oldest);
        return talk;
    }

    /// <summary>Nobody new can write until the owner has read some of it.</summary>
    public bool IsFullFor(string stranger) => With(stranger) is null && all.Count(static talk => talk.isUnread && !talk.IsAnswered) >= Most;
}

[ProtoContract]
public sealed class Conversation
{
    /// <summary>The name of a captain of the same realm.</summary>
    [ProtoMember(1)] public string partner = "";

    /// <summary>Oldest first.</summary>
    [ProtoMember(2)] public List<down.WhisperData> lines = [];

    [ProtoMember(3)] public bool isUnread;

    /// <summary>The owner has written, too.</summary>
    public bool IsAnswered => lines.Exists(line => line.name != partner);
}
