namespace Client.mainui.mail;

/// <summary>Whom a conversation is with. A name alone may belong to another captain on each server.</summary>
public readonly record struct Partner(string name, string server)
{
    public static Partner Of(down.WhisperData row) => new(row.name, row.server);
    public static Partner Of(down.ReadWhisper talk) => new(talk.name, talk.server);
}

// Private messages.
public sealed partial class MailModel
{
    /// <summary>A row for each conversation. Null: not fetched.</summary>
    public List<down.WhisperData>? msgList { get; private set; }

    private readonly List<down.ReadWhisper> readMsgList = [];

    public Action msgDone, msgDelDone;
    public Action<Partner> writeDone;
    public Action<down.ReadWhisper> msgReadDone;

    /// <summary>There is such a player.</summary>
    public Action<Partner> checkOk;

    public void OpenWhisper()
    {
        if (msgList is not null) msgDone();
        else conn.Ask<down.OpenWhisper>(new up.OpenWhisper(), answer =>
        {
            msgList = answer.chatList;
            msgDone();
        });
    }

    public void ReadWhisper(Partner partner)
    {
        if (GetMsgRead(partner) is { } known) msgReadDone(known);
        else conn.Ask<down.ReadWhisper>(new up.ReadWhisper { name = partner.name, server = partner.server }, talk =>
        {
            // The server sends the newest first.
            talk.chatList.Reverse();
            var written = Partner.Of(talk);
            readMsgList.RemoveAll(known => Partner.Of(known) == written);
            readMsgList.Add(talk);
            if (written == partner) msgReadDone(talk);
            else
            {
                // The name was typed as somebody remembers it, and its row makes way for the captain's own.
                msgList?.RemoveAll(row => Partner.Of(row) == partner);
                checkOk(written);
            }
        });
    }

    public void WriteWhisper(Partner partner, string content) =>
        conn.Ask<down.WriteWhisper>(new up.WriteWhisper { name = partner.name, server = partner.server, msg = content }, answer =>
        {
            writeDone(partner);
            if (GetMsgRead(partner) is not { } talk) msgDone();
            else
            {
                talk.chatList.AddRange(answer.chatList);
                msgReadDone(talk);
            }
        });

    public void DeleteWhisper(Partner partner) =>
        conn.Ask<down.DeleteWhisper>(new up.DeleteWhisper { name = partner.name, server = partner.server }, _ =>
        {
            if (msgList?.Find(row => Partner.Of(row) == partner) is { } first) msgList.Remove(first);
            readMsgList.RemoveAll(talk => Partner.Of(talk) == partner);
            msgDelDone();
        });

    public void CheckRole(Partner partner) =>
        conn.Ask<down.UserFinder>(new up.UserFinder { name = partner.name, server = partner.server }, _ => checkOk(partner));

    /// <summary>A row at the end of the list, whether or not the partner has one.</summary>
    public void EnterRole(Partner partner) => msgList?.Add(new() { name = partner.name, server = partner.server, status = Read });

    private down.ReadWhisper? GetMsgRead(Partner partner) => readMsgList.Find(talk => Partner.Of(talk) == partner);
}
