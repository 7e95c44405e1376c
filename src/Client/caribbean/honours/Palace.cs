namespace Client.caribbean.honours;

/// <summary>The hall of fame: the true legends with those who raised them first, and the players whom their title has admitted.</summary>
public sealed class Palace : Panel
{
    private const int Captains = 0, Players = 1;
    private const string Day = "yyyy-M-d";

    public static void Show() => InitPanel<Palace>("carib/palace", LayerDistance.Lv1);

    private PalaceModel pm;
    private PageUI page;
    private TabBtn[] tabs;
    private List<Param.Upcapacity> legendTrueList;
    private int tabIdx;

    protected override void InitFace()
    {
        pm = new PalaceModel(this) { captainDone = CaptainDone, roleDone = RoleDone };
        page = new PageUI(Find("page"), () => Turn(-1), () => Turn(1)) { useloop = true };
        page.UpdatePage(1, 1);
        tabs = [new TabBtn(Find("captainBtn"), null, null), new TabBtn(Find("roleBtn"), null, null)];
        tabs[Captains].SetData(C.c("传奇船长"), ClickCaptainTab, Captains);
        tabs[Players].SetData(C.c("航海名人"), ClickRoleTab, Players);
        legendTrueList = CaptainData.GetCapacityList(CapacityType.LEGEND_TRUE);
    }

    protected override void OnLive() => pm.PalaceCaptain();

    private void ClickCaptainTab(TabBtn _) => pm.PalaceCaptain();

    private void ClickRoleTab(TabBtn _) => pm.PalacePlayer(1);

    private void CaptainDone()
    {
        page.UpdatePage(1, legendTrueList.Count);
        ShowCaptain();
    }

    private void RoleDone(down.PalacePlayer roleData)
    {
        if (roleData is { pagecount: > 0, brief: { } player }) ShowRole(roleData, player);
        else Alert.ShowNotice(C.c("目前没有玩家进入殿堂"));
    }

    private void Turn(int way)
    {
        var next = (page.pagenum - 1 + way + page.pagecount) % page.pagecount + 1;
        if (tabIdx == Players) pm.PalacePlayer(next);
        else
        {
            page.UpdatePage(next, page.pagecount);
            ShowCaptain();
        }
    }

    private void ShowCaptain()
    {
        var row = legendTrueList.ElementAtOrDefault(page.pagenum - 1) ?? new();
        var template = CaptainData.GetCommando(row.captainsn) ?? new();
        var holder = pm.GetCapacityData(row.id);
        Draw(Captains, template.bodyresid.Length > 0 ? template.bodyresid : ResidData.GetLead(template.sex), row.up_name,
            holder is null ? C.c("还未有玩家获得") : DisStyle.GetRoleName(holder.rolename, holder.server, color: false),
            holder is null ? "" : Txt.Format(C.c("{0} 首位获得"), TimeFormatter.Date(holder.ts, Day)), template.intro);
    }

    private void ShowRole(down.PalacePlayer data, down.UserBrief player)
    {
        page.UpdatePage(data.pagenum, data.pagecount);
        var name = Markup.Plain(player.name);
        var rank = YuanyangData.GetTitle(player.titleId)?.name ?? "";
        string[] life =
        [
            Txt.Format(C.c("{0}于{1}在{2}扬帆起航，往返于西北欧及加勒比进行海上贸易，累计财富{3}银币，在财富榜上排名第{4}。"),
                name, TimeFormatter.Date(data.create, Day), CampType.GetCampName(player.campid), data.profit, data.profitOrder),
            Txt.Format(C.c("在建立海上商业帝国的过程中，{0}共雇佣到{1}名金色船长和{2}名橙色船长。其麾下更拥有多达{3}艘8阶舰船。"),
                name, data.captainQ6, data.captainQ5, data.shipG8) + (data.shipG9 > 0 ? C.c("甚至拥有传说中的9阶幽灵船：飞翔的荷兰人号！") : ""),
            Txt.Format(C.c("这些船长和舰船组成了{0}帝国的庞大舰队，一支高达{1}战力，并在战力榜上排名第{2}的恐怖舰队!"), name, data.power, data.powerOrder),
            Txt.Format(C.c("{0}进入加勒比海后，凭借惊人的毅力在这片危机四伏的海域中或封爵位：{1}，名流千古！"), name, rank),
        ];
        Draw(Players, ResidData.GetLead(player.sex), name, rank, TimeFormatter.Date(data.ts, Day), string.Join("\r\n\r\n", life));
    }

    private void Draw(int tab, string portrait, string headline, string name, string time, string intro)
    {
        tabIdx = tab;
        foreach (var button in tabs) button.Select(button.idx == tab);
        GetChild<Image>("face").Picture = Proxies.res.GetRes(portrait);
        Write("nameG/titleTxt", headline);
        Write("nameTxt", name);
        Write("timeTxt", time);
        Write("introTxt/view/content/txt", intro);
        SetVisible(true);
    }
}

public sealed class PalaceModel(Panel window) : WindowModel(window)
{
    public required Action captainDone { get; init; }
    public required Action<down.PalacePlayer> roleDone { get; init; }

    private down.PalaceCaptain captainData = new();

    public void PalaceCaptain() => Ask<down.PalaceCaptain>(new up.PalaceCaptain(), answer =>
    {
        captainData = answer;
        captainDone();
    });

    public void PalacePlayer(int pagenum) => Ask(new up.PalacePlayer { pagenum = pagenum }, roleDone);

    /// <summary>Null: nobody has reached that promotion.</summary>
    public down.UpCapacityInfo? GetCapacityData(int id) => captainData.upCapacitylist.Find(info => info.upId == id);
}
