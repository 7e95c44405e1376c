using Client.battle.voyages;

namespace Client.mainui.mail;

/// <summary>
/// What the mail window has fetched, kept until the window drops it. News may drop it while a request is on its way, so
/// whoever is called back fetches a missing list anew. Conversations are in MailModel.Whispers.cs.
/// </summary>
public sealed partial class MailModel : Model
{
    /// <summary>Of a row's status.</summary>
    public const int Unread = 0, Read = 1;

    /// <summary>Null: not fetched.</summary>
    public List<down.Announcement.AnncData>? noticeList { get; private set; }
    public List<down.OpenMail.MailData>? mailList { get; private set; }

    private readonly List<down.ReadMail> readList = [];

    public Action noticeDone, mailDone, getAwardDone;
    public Action<down.ReadMail> mailReadDone;

    public void ClearPool()
    {
        noticeList = null;
        ClearLetters();
    }

    /// <summary>All but the announcements, which news don't change.</summary>
    public void ClearLetters()
    {
        (mailList, msgList) = (null, null);
        readList.Clear();
        readMsgList.Clear();
    }

    public void Announcement()
    {
        if (noticeList is not null) noticeDone();
        else conn.Ask<down.Announcement>(new up.Announcement(), answer =>
        {
            noticeList = [.. answer.datalist.OrderBy(static notice => notice.order)];
            noticeDone();
        });
    }

    public void OpenMail()
    {
        if (mailList is not null) mailDone();
        else conn.Ask<down.OpenMail>(new up.OpenMail(), answer =>
        {
            mailList = answer.mailList;
            foreach (var row in mailList) row.text = Proxies.mail.GetTitle(row.doc, row.text);
            mailDone();
        }, static () => Panel.CloseLv(LayerDistance.Lv1));
    }

    public void ReadMail(int mailId) => ReadMail(mailId, mailReadDone);

    private void ReadMail(int mailId, Action<down.ReadMail> done)
    {
        if (readList.Find(it => it.mailId == mailId) is { } known) done(known);
        else conn.Ask<down.ReadMail>(new up.ReadMail { mailId = mailId }, letter =>
        {
            letter.text = Proxies.mail.GetTitle(letter.doc, letter.text);
            letter.content = Proxies.mail.GetContent(letter.doc, letter.content, letter.param);
            readList.Add(letter);
            done(letter);
        });
    }

    public void GetMailAccessory(int mailId)
    {
        var rows = mailList;
        conn.Ask<down.GetMailAccessory>(new up.GetMailAccessory { mailId = mailId }, answer => Take(answer, rows, id => id == answer.mailId));
    }

    /// <param name="noRoom">Is told what the letters hold. The list doesn't say it, so they are read then.</param>
    public void GetMailAccessoryAll(Action<List<down.UpdateItem>> noRoom)
    {
        var rows = mailList;
        conn.AskQuietly<down.GetMailAccessoryAll>(new up.GetMailAccessoryAll(), answer => Take(answer, rows, static _ => true), refusal =>
        {
            if (refusal.status == Status.NoRoomForLetter && mailList?.FindAll(static row => row.accessoryStatus == AwardStage.Due) is { } full) Unpack(new(full), [], noRoom);
            else Errors.ShowGameError(refusal.status);
        });
    }

    private void Unpack(Queue<down.OpenMail.MailData> letters, List<down.UpdateItem> found, Action<List<down.UpdateItem>> done)
    {
        if (mailList is null) return;   // the window has closed, or news have come
        if (!letters.TryDequeue(out var row))
        {
            mailDone();
            done(found);
            return;
        }
        ReadMail(row.mailId, letter =>
        {
            row.status = Read;
            Unpack(letters, [.. found, .. letter.item], done);
        });
    }

    /// <summary>What still lies in it is taken out.</summary>
    public void DeleteMail(int mailId) => conn.Claim<down.DeleteMail>(new up.DeleteMail { mailId = mailId }, answer =>
    {
        CountCompasses();
        Remove([answer.mailId]);
    });

    public void DeleteMailAll() => conn.Ask<down.DeleteMailAll>(new up.DeleteMailAll(), answer => Remove(answer.mailIdList));

    /// <summary>A letter may hold some, of which no answer says anything.</summary>
    private static void CountCompasses() => new FubenModel().FubenUI();

    /// <param name="rows">The list as it was asked from. The window may have closed since, but what is taken counts as read.</param>
    private void Take(Record answer, List<down.OpenMail.MailData>? rows, Func<int, bool> isMeant)
    {
        var award = Proxies.player.UpdateAssets(answer);
        CountCompasses();
        var unread = Proxies.player.vo.sysUnread;
        foreach (var row in (mailList ?? rows)?.Where(it => isMeant(it.mailId)) ?? [])
        {
            if (row is { accessoryStatus: AwardStage.Due, status: Unread }) (row.status, unread) = (Read, unread - 1);
            row.accessoryStatus = AwardStage.Claimed;
        }
        Proxies.mail.ChangeUnRead(Math.Max(0, unread), Proxies.player.vo.roleUnread);
        foreach (var letter in readList.Where(it => isMeant(it.mailId))) letter.accessoryStatus = AwardStage.Claimed;
        Proxies.ani.ShowAward(award);
        getAwardDone();
        mailDone();
    }

    private void Remove(List<int> mailIds)
    {
        mailList?.RemoveAll(row => mailIds.Contains(row.mailId));
        readList.RemoveAll(letter => mailIds.Contains(letter.mailId));
        mailDone();
    }
}
