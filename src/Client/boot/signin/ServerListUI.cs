using Client.boot.version;
using Engine.device;

namespace Client.boot.signin;

/// <summary>All game servers, the newest first, fifteen to a page; those with a captain of the player are marked.</summary>
public sealed class ServerListUI : Panel
{
    public const int PAGE_COUNT = 15;

    private const int Tallest = 800, RowHeight = 100, PagerHeight = 140;

    private readonly List<ServerListItem> itemList = [];
    private List<ServerUserChecker> servers = [];
    private PageUI page = null!;
    private TextField input = null!;
    private Action<ServerItem>? setServer;
    private int i;   // taps on what only testers know of

    public static void Show(SigninModel pm, Action<ServerItem> setServer) =>
        InitPanel<ServerListUI>("serverList", LayerDistance.Lv1).setServer = setServer;

    protected override void InitFace()
    {
        SetTitle(C.c("服务器列表"));
        page = new PageUI(Find("page"), PrevHandler, NextHandler, txtT: Find("pageTxt"));
        Find("changeTxt").Active = false;
        input = GetChild<TextField>("inputEnter");
        input.Object.Active = false;
        GetChild<Button>("btnEnter").Clicked = ClickEnter;
        GetChild<Button>("firstBtn").Clicked = FirstPage;
        GetChild<Button>("finalBtn").Clicked = FinalPage;
        Find("firstBtn").Active = Find("finalBtn").Active = Device.Current.Platform == PlatformKind.WindowsEditor;

        itemList.Add(new ServerListItem(Find("txtGroup").Children[0], Find("btnGroup").Children[0], Find("iconGroup").Children[0], ClickHandler));
        var data = Proxies.conf.versionData;
        Grow(Math.Min(data.datas.Count + data.test.Count, PAGE_COUNT));
    }

    protected override void OnLive()
    {
        InitShow();
        Proxies.servers.AddEventListener(Event.COMPLETE, UpdateList);
        SetVisible(true);
    }

    protected override void OnDead() => Proxies.servers.RemoveEventListener(Event.COMPLETE, UpdateList);

    private void InitShow()
    {
        servers = InOrder(Proxies.servers.List() ?? [.. Proxies.conf.versionData.datas.Index()
            .Select(static it => new ServerUserChecker(it.Index, "", it.Item, Proxies.conf.plat.name))]);
        ShowPage(1);
        // A handful of servers needs no pages.
        page.SetActive(page.pagecount > 1);
        rect.Height = Tallest - RowHeight * ((PAGE_COUNT - Math.Clamp(servers.Count, 1, PAGE_COUNT)) / 3) - (page.pagecount > 1 ? 0 : PagerHeight);
    }

    // The page stays: the player may be reading it.
    private void UpdateList(Event _)
    {
        Log.C("UpdateList");
        servers = InOrder(Proxies.servers.List() ?? []);
        ShowServers();
    }

    private static List<ServerUserChecker> InOrder(IEnumerable<ServerUserChecker> list) => [.. list.OrderByDescending(static it => it.server.idx)];

    private void ShowServers()
    {
        var shown = ObjectUtils.GetRangeList(servers, (page.pagenum - 1) * PAGE_COUNT, PAGE_COUNT);
        Grow(shown.Count);
        for (var at = 0; at < itemList.Count; at++)
        {
            if (at < shown.Count) itemList[at].Show(shown[at]);
            else itemList[at].Close();
        }
    }

    private void Grow(int count)
    {
        while (itemList.Count < count)
        {
            var item = itemList[0].Clone();
            item.Close();
            item.SetIdx(itemList.Count);
            itemList.Add(item);
        }
    }

    private void ShowPage(int number)
    {
        page.UpdatePage(number, Math.Max(1, (servers.Count + PAGE_COUNT - 1) / PAGE_COUNT));
        ShowServers();
    }

    private void PrevHandler() => ShowPage(page.pagenum - 1);
    private void NextHandler() => ShowPage(page.pagenum + 1);
    private void FirstPage() => ShowPage(1);
    private void FinalPage() => ShowPage(page.pagecount);

    private void ClickHandler(ServerListItem item)
    {
        setServer?.Invoke(item.server);
        Close();
    }

    /// <summary>Testers tap an invisible button five times and type their code. Without a code in the settings there is nothing to find.</summary>
    private void ClickEnter()
    {
        if (++i == 5) input.Object.Active = true;
        if (Settings.Current.TesterCode is { Length: > 0 } code && input.Value == code) ShowTest();
    }

    private void ShowTest()
    {
        var data = Proxies.conf.versionData;
        data.datas = [.. data.datas.Union(data.test)];
        Proxies.servers.CheckUser(Proxies.servers.currReg);
        Close();
    }
}
