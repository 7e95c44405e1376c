using Engine.input;

namespace Client.mainui.mail;

/// <summary>Announcements, letters and private messages: a list of rows on the left, the chosen one on the right.</summary>
public sealed class Mail : Panel
{
    private const int Notices = 0, Letters = 1, Whispers = 2;

    public static void Show() => Open(Letters, LayerDistance.Lv1);
    public static void ShowSysNotice(LayerDistance lv) => Open(Notices, lv);
    public static void ShowPrivateMsg(string name, string server) => Open(Whispers, LayerDistance.Lv1, new Partner(name, server));

    private static void Open(int tab, LayerDistance lv, Partner? partner = null)
    {
        var window = InitPanel<Mail>("mail", lv);
        (window.initTab, window.wanted) = (tab, partner);
    }

    private readonly MailModel pm = new();
    private readonly int[] tabLv2Dict = new int[3];   // the row chosen last under each tab
    private int initTab;
    private Partner? wanted;                          // null: no conversation waits for the list to get its row

    private MailBodyUI body;
    private TabGroup mainTab;
    private MailRows tab;
    private AboveButtons list;
    private XButton btnDelAll;

    private static down.PlayGame Me => Proxies.player.vo;

    protected override void InitFace()
    {
        SetTitle(C.c("公告", "mail"));
        mainTab = new TabGroup(Find("mainTab"), SelectMainTab, Find("mainTabTxtG"), Find("alertPoint"));
        mainTab.SetData([C.c("公告"), C.c("邮件"), C.c("私信")]);
        tab = new MailRows(Find("tabs"), SelectTab);
        list = new AboveButtons(Find("list"), Find("tabs"));
        btnDelAll = new XButton(Find("btnDelAll"), txtT: Find("btnDelAllTxt"));
        body = new MailBodyUI(Object, pm);

        // An answer counts only while its tab is the one in sight.
        pm.noticeDone = () => On(Notices, NoticeDone);
        pm.mailDone = () => On(Letters, MailDone);
        pm.mailReadDone = letter => On(Letters, () => body.ShowMail(letter));
        pm.msgDone = () => On(Whispers, MsgDone);
        pm.msgDelDone = () => On(Whispers, MsgDelDone);
        pm.msgReadDone = talk => On(Whispers, () => body.ShowPrivateMsg(talk));
        pm.checkOk = partner => On(Whispers, () => CheckRole(partner));
    }

    private void On(int shown, Action show)
    {
        if (isLiving && mainTab.selectIdx == shown) show();
    }

    protected override void OnLive()
    {
        // Answers that came after the last closing may be old by now.
        pm.ClearPool();
        if (initTab == Letters && Me.sysUnread == 0 && Me.roleUnread > 0) initTab = Whispers;
        mainTab.Select(initTab, must: true);
        Proxies.mail.AddEventListener(MailProxy.MAIL_UPDATE, UpdateMail);
        ShowUnRead();
        SetVisible(true);
    }

    protected override void OnDead()
    {
        wanted = null;
        Proxies.mail.RemoveEventListener(MailProxy.MAIL_UPDATE, UpdateMail);
        body.StopWaiting();
        pm.ClearPool();
    }

    private void UpdateMail(Event _)
    {
        pm.ClearLetters();
        if (mainTab.selectIdx == Letters) pm.OpenMail();
        else if (mainTab.selectIdx == Whispers) pm.OpenWhisper();
        ShowUnRead();
    }

    private void SelectMainTab(int idx)
    {
        tab.Clear();
        btnDelAll.SetActive(false);
        Find("mailAlertTxt").Active = idx == Letters;
        list.Reach(isRowEmpty: idx != Letters);
        switch (idx)
        {
            case Notices: body.ShowNoticeUI(); pm.Announcement(); break;
            case Letters: body.ShowMailUI(); pm.OpenMail(); break;
            default: body.ShowPrivateTo(); pm.OpenWhisper(); break;
        }
    }

    private void NoticeDone()
    {
        tab.Show([.. pm.noticeList!.Select(static notice => new MailRows.Row(notice.text, IsHighlighted: notice.highlight == 1))]);
        tab.Select(tabLv2Dict[Notices]);
    }

    private void MailDone()
    {
        if (pm.mailList is not { } letters)
        {
            pm.OpenMail();
            return;
        }
        tab.Show([.. letters.Select(static it => new MailRows.Row(it.text, IsRead: it.status != MailModel.Unread, HasDot: it.accessoryStatus == AwardStage.Due))]);
        var holdsSomething = letters.Exists(static it => it.accessoryStatus == AwardStage.Due);
        btnDelAll.SetActive(letters.Count > 0);
        SecondClick.Spare(btnDelAll.transform);
        btnDelAll.SetLabel(C.c(holdsSomething ? "批量领取" : "批量删除"));
        btnDelAll.SetAction(holdsSomething ? body.GetAwardAll : ClickDelAll);

        var shown = letters.FindIndex(it => it.mailId == body.currMail?.mailId);
        tab.Select(shown >= 0 ? shown : Math.Min(tabLv2Dict[Letters], letters.Count - 1));
    }

    private void MsgDone()
    {
        if (pm.msgList is not { } talks)
        {
            pm.OpenWhisper();
            return;
        }
        // The server doesn't list a conversation in which nothing was said yet.
        foreach (var unlisted in body.HalfWrittenTo.Except(talks.ConvertAll(Partner.Of))) pm.EnterRole(unlisted);
        var chosen = wanted is null ? talks.FindIndex(row => Partner.Of(row) == body.currRole) : -1;
        if (chosen < 0 && (wanted ?? body.currRole) is { } partner)
        {
            chosen = talks.Count;
            pm.EnterRole(partner);
        }
        wanted = null;
        tab.Show([.. talks.Select(static row => new MailRows.Row(Markup.Plain(row.name), IsRead: row.status != MailModel.Unread))]);
        if (chosen >= 0) tab.Select(chosen);
    }

    private void CheckRole(Partner found)
    {
        wanted = found;
        MsgDone();
    }

    private void MsgDelDone()
    {
        tab.Clear();
        body.ShowPrivateTo();
        MsgDone();
    }

    private void SelectTab(int idx)
    {
        idx = Math.Max(idx, 0);
        tabLv2Dict[mainTab.selectIdx] = idx;
        switch (mainTab.selectIdx)
        {
            case Notices when pm.noticeList?.ElementAtOrDefault(idx) is { } notice:
                body.ShowNotice(notice);
                break;
            case Letters when pm.mailList?.ElementAtOrDefault(idx) is { } letter:
                letter.status = MailModel.Read;
                tab.MarkRead(idx);
                pm.ReadMail(letter.mailId);
                break;
            case Whispers when pm.msgList?.ElementAtOrDefault(idx) is { } talk:
                ReadWhisper(Partner.Of(talk));
                break;
            default:
                body.ShowNone();
                break;
        }
        RefreshUnRead();
        ShowUnRead();
    }

    /// <summary>For a list that isn't fetched, the server's count stands.</summary>
    private void RefreshUnRead() => Proxies.mail.ChangeUnRead(
        pm.mailList?.Count(static it => it.status == MailModel.Unread) ?? Me.sysUnread,
        pm.msgList?.Count(static it => it.status == MailModel.Unread) ?? Me.roleUnread);

    // A partner may have two rows.
    private void ReadWhisper(Partner partner)
    {
        foreach (var (i, row) in pm.msgList!.Index().Where(it => Partner.Of(it.Item) == partner))
        {
            row.status = MailModel.Read;
            tab.MarkRead(i);
        }
        pm.ReadWhisper(partner);
    }

    private void ShowUnRead()
    {
        if (Proxies.player.InCarib()) return;
        mainTab.btns[Letters].ShowAlert(Me.sysUnread > 0);
        mainTab.btns[Whispers].ShowAlert(Me.sysUnread == 0 && Me.roleUnread > 0);
    }

    private void ClickDelAll() => Alert.Show(C.c("删除所有已读和已领取的邮件"), pm.DeleteMailAll);
}
