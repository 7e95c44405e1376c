using Harbour.saves;
using ProtoBuf;

namespace Harbour.mail;

/// <summary>A letter of the harbour's. Clients write title and text themselves, from the number of the document and its values.</summary>
[ProtoContract]
public sealed record Letter([property: ProtoMember(1)] int Doc)
{
    private Letter() : this(0) { }

    [ProtoMember(2)] public down.ReadMail.Param? Param { get; init; }
    [ProtoMember(3, IsRequired = true)] public Award Award { get; init; } = new();

    /// <summary>Of document 0, which has no texts of its own.</summary>
    [ProtoMember(4)] public string Title { get; init; } = "";
    [ProtoMember(5)] public string Text { get; init; } = "";

    /// <summary>Unix seconds. 0: when it is sent.</summary>
    [ProtoMember(6)] public long Date { get; init; }

    [ProtoMember(7)] public int Id { get; init; }
    [ProtoMember(8)] public bool IsRead { get; set; }
    [ProtoMember(9)] public bool IsClaimed { get; set; }

    public bool HoldsSomething => !IsClaimed && !Award.IsEmpty;
}

/// <summary>A captain's letters, oldest first.</summary>
[ProtoContract, SavedAs("mailbox")]
public sealed class Mailbox
{
    [ProtoMember(1)] public List<Letter> letters = [];
    [ProtoMember(2)] public int lastId;
}
