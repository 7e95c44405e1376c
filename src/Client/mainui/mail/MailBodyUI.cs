using Engine.input;

namespace Client.mainui.mail;

/// <summary>The right side of the mail window: an announcement, a letter with what it holds, or a conversation.</summary>
public sealed class MailBodyUI : UIItem
{
    private const int IconSize = 84;
    private static readonly Color TitleInk = Color.Parse("#7C1F1A");

    private readonly MailModel pm;
    private readonly List<Icon> iconList;
    private readonly XButton delBtn, okBtn, privateBtn;
    private readonly TextField inputTitle, inputBar;
    private readonly SceneObject attachments, awardDoneTxt, empty, paper;
    private readonly ScrollView scroll;
    private readonly AutoScroll autoScroll;
    private readonly Text bodyTxt;
    private readonly float fullHeight;
    private readonly AboveButtons page;

    private readonly Dictionary<Partner, string> drafts = [];   // what is half written stays, though the window closes or another row is chosen
    private string sent = "";     // the line whose answer is on its way; the field still begins with it
    private Action? unlockCall;   // null: no claim waits for a larger depot

    /// <summary>Null: none is shown.</summary>
    public down.ReadMail? currMail { get; private set; }
    public Partner? currRole { get; private set; }

    public IEnumerable<Partner> HalfWrittenTo => drafts.Keys;

    public MailBodyUI(SceneObject root, MailModel pm) : base(root)
    {
        this.pm = pm;
        pm.getAwardDone = ShowAwardStatus;
        pm.writeDone = WriteDone;
        attachments = Find("attachments")!;
        awardDoneTxt = Find("awardDoneTxt")!;
        empty = Find("empty")!;
        iconList = [.. Find("attachments/iconGroup")!.Children.Select(static icon => new Icon(icon, IconSize, IconSize))];
        delBtn = new XButton(Find("delBtn")!);
        okBtn = new XButton(Find("okBtn")!, txtT: Find("okBtnTxt"));
        privateBtn = new XButton(Find("privateBtn")!, null, ClickPrivate);
        inputTitle = GetChild<TextField>("inputTitle")!;
        inputBar = GetChild<TextField>("inputBar")!;
        paper = Find("paper")!;
        inputTitle.Entered = _ => ClickPrivate();
        inputBar.Entered = Enter;
        inputBar.Changed = Keep;
        scroll = GetChild<ScrollView>("bodyTxt")!;
        bodyTxt = GetChild<Text>("bodyTxt/view/content/txt")!;
        autoScroll = scroll.Content.Owner.Add<AutoScroll>();
        fullHeight = scroll.Object.Rect!.Height;
        page = new AboveButtons(Find("page")!, paper, scroll.Object);
    }

    public void ShowNoticeUI() => Begin("btn/btn_21", C.c("立即前往"), C.c("暂无公告"));

    public void ShowMailUI()
    {
        Begin("mark/mail_system", C.c("领取"), C.c("暂无邮件"));
        okBtn.SetAction(GetAward);
        delBtn.SetAction(() => pm.DeleteMail(currMail!.mailId));
    }

    /// <summary>Asks for the name to write to.</summary>
    public void ShowPrivateTo()
    {
        Begin("mark/mail_player", C.c("发送"), C.c("写下对方的名字，就能给他写信"));
        okBtn.SetAction(SendMsg);
        delBtn.SetAction(() =>
        {
            inputBar.Value = "";
            pm.DeleteWhisper(currRole!.Value);
        });
        autoScroll.useAuto = empty.Active = true;
        page.Reach(isRowEmpty: false);
        AskName(true);
    }

    private void Begin(string sign, string okLabel, string whenEmpty)
    {
        empty.GetBelow<Text>().First().Value = whenEmpty;
        GetChild<Image>("sign")!.Picture = Proxies.res.LoadSprite(sign);
        okBtn.SetLabel(okLabel);
        ShowNone();
        autoScroll.useAuto = empty.Active = false;
    }

    public void ShowNone()
    {
        (currMail, currRole) = (null, null);
        delBtn.SetActive(false);
        okBtn.SetActive(false);
        inputBar.Object.Active = awardDoneTxt.Active = false;
        ShowAttachments(false);
        ShowLetter("", "");
        scroll.ToStart();
        empty.Active = true;
        page.Reach(isRowEmpty: true);
    }

    private void AskName(bool asks)
    {
        inputTitle.Release();
        inputTitle.IsReadOnly = !asks;
        inputTitle.Placeholder = asks ? C.c("请输入玩家名") : "";
        // A title has no frame.
        inputTitle.Object.Get<Image>()!.IsEnabled = asks;
        inputTitle.Object.Find("view/txt")!.Get<Text>()!.Tint = asks ? Color.White : TitleInk;
        privateBtn.SetActive(asks);
    }

    private void ShowLetter(string title, string text)
    {
        AskName(false);
        page.Reach(isRowEmpty: false);
        inputTitle.Value = title;
        bodyTxt.Value = text;
        empty.Active = false;
        paper.Active = title.Length > 0;
    }

    public void ShowNotice(down.Announcement.AnncData notice)
    {
        ShowLetter(notice.text, notice.content);
        scroll.ToStart();
        okBtn.SetActive(notice.btn != 0);
        page.Reach(isRowEmpty: notice.btn == 0);
        okBtn.SetAction(() => Proxies.menu.GuidMenu(notice.btn2));
    }

    public void ShowMail(down.ReadMail data)
    {
        if (currMail?.mailId != data.mailId) scroll.ToStart();
        currMail = data;
        ShowLetter(data.text, data.content);
        delBtn.SetActive(true);
        SecondClick.Spare(delBtn.transform);
        ShowAwardStatus();
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            iconList = iconList, items = data.item, honor = data.honor, money = data.money, feiqian = data.feiqian, tongbao = data.tongbao,
            pearl = data.pearl, vipExp = data.vipExp, shelly = data.shell, starfish = data.starfish, glory = data.glory,
        });
        ShowAttachments(iconList[0].transform.Active);
    }

    // They take their room from the text.
    private void ShowAttachments(bool show)
    {
        attachments.Active = show;
        scroll.Object.Rect!.Height = fullHeight - (show ? attachments.Rect!.Height : 0);
    }

    private void ShowAwardStatus()
    {
        if (currMail is null) return;
        okBtn.SetActive(currMail.accessoryStatus == AwardStage.Due);
        awardDoneTxt.Active = currMail.accessoryStatus == AwardStage.Claimed;
    }

    public void ShowPrivateMsg(down.ReadWhisper data)
    {
        if (currRole != Partner.Of(data))
        {
            currRole = Partner.Of(data);
            scroll.ToStart();
            inputBar.Value = drafts.GetValueOrDefault(Partner.Of(data), "");
        }
        ShowLetter(data.name, string.Join("\r\n", data.chatList.Select(Line)));
        delBtn.SetActive(true);
        okBtn.SetActive(true);
        inputBar.Object.Active = true;
    }

    private static string Line(down.WhisperData it)
    {
        var staff = it.gamemaster ? $"({C.c("客服")})" : "";
        var line = Phrases.Join(TimeFormatter.Date(it.createTime, "[yy-MM-dd HH:mm]") + staff, Markup.Plain($"{it.name}: {it.msg}").ReplaceLineEndings(" "));
        if (it.gamemaster) return Style.SetColor(line, Style.GM);
        return it.name == Proxies.player.vo.name ? line : Style.SetColor(line, Style.Private);
    }

    private void ClickPrivate()
    {
        if (inputTitle.Value.Length > 0) pm.CheckRole(new Partner(inputTitle.Value, Proxies.player.vo.server));
    }

    // The next line can be typed at once.
    private void Enter(string _)
    {
        inputBar.Focus();
        SendMsg();
    }

    // Unlike taps, keys come through while the answer is on its way: what is typed then is the next line.
    private void SendMsg()
    {
        if (inputBar.Value.Length == 0 || (sent.Length > 0 && Core.IsWaiting())) return;
        inputBar.Value = sent = inputBar.Value;   // the caret goes behind it, where the next line begins
        pm.WriteWhisper(currRole!.Value, sent);
    }

    private void Keep(string text)
    {
        if (currRole is not { } partner) return;
        if (text.Length > 0) drafts[partner] = text;
        else drafts.Remove(partner);
    }

    private void WriteDone(Partner partner)
    {
        if (partner != currRole) drafts.Remove(partner);
        else if (inputBar.Value.StartsWith(sent, StringComparison.Ordinal)) inputBar.Value = inputBar.Value[sent.Length..];
        sent = "";
    }

    private void GetAward()
    {
        var letter = currMail!;
        var excess = Excess(letter.item);
        if (excess > 0) AskForPlaces(excess, () => pm.GetMailAccessory(letter.mailId));
        else pm.GetMailAccessory(letter.mailId);
    }

    public void GetAwardAll() => pm.GetMailAccessoryAll(noRoom: things => AskForPlaces(Math.Max(1, Excess(things)), GetAwardAll));

    /// <summary>So many places are missing. What joins a stack needs none.</summary>
    private static int Excess(List<down.UpdateItem> things)
    {
        var needed = things.GroupBy(static thing => thing.itemsn).Sum(static alike =>
        {
            if (!ItemData.Shown(alike.Key).overlap) return alike.Sum(static thing => thing.count);
            return Proxies.item.GetItemCount(alike.Key) > 0 ? 0 : 1;
        });
        return needed + Proxies.item.GetStockList().Count - Proxies.player.vo.stockNum;
    }

    private void AskForPlaces(int excess, Action claim)
    {
        unlockCall = claim;
        var unLockNum = (int)MathF.Ceiling((float)excess / VariableData.NumStock());
        MoneyAlert.Show(Txt.Format(C.c("当前仓库格子不足,是否扩充{0}个格子"), VariableData.NumStock() * unLockNum), () => AddOk(unLockNum), null,
            C.c("确定"), VariableData.CostStock() * unLockNum, CurrencyType.TYPE_TONGBAO);
    }

    private void AddOk(int unLockNum)
    {
        Proxies.item.AddEventListener(ItemEvent.STOCKNUM_CHANGED, StockNumChanged);
        Proxies.item.StockUnlock(unLockNum);
    }

    private void StockNumChanged(Event? _)
    {
        var claim = unlockCall;
        StopWaiting();
        claim?.Invoke();
    }

    public void StopWaiting()
    {
        unlockCall = null;
        Proxies.item.RemoveEventListener(ItemEvent.STOCKNUM_CHANGED, StockNumChanged);
    }
}
