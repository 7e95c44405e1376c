namespace Client.caribbean.siege;

/// <summary>A town that pirates hold: their line, the one who is next, and how far others have got.</summary>
[Patchable]
public sealed class Siege : Panel
{
    public static void Show(int cityid) => InitPanel<Siege>("siege", LayerDistance.Lv1).cityid = cityid;

    private const int IconSize = 80;

    private readonly SiegeModel pm = new();
    private readonly AwardIconVo prize = new();
    private int cityid;
    private ShipFace[] haidaoImages = [];
    private ShipFace player0 = null!, player1 = null!;
    private MoneyLabel money = null!;
    private PageUI page = null!;
    private down.SiegeUI uiData = new();
    private down.SiegeUI.Pirate? currPirate;   // null: none is left

    protected override void InitFace()
    {
        haidaoImages = [.. Find("haidaoList").Children.Select(static picture => new ShipFace(picture.Get<Image>()!))];
        player0 = new ShipFace(GetChild<Image>("player0"));
        player1 = new ShipFace(GetChild<Image>("player1"));
        money = new MoneyLabel(Find("money"));
        prize.iconList = [.. Find("iconList").Children.Select(static frame => new Icon(frame, IconSize, IconSize))];
        page = new PageUI(Find("page"), () => UpdateRank(page.pagenum - 1), () => UpdateRank(page.pagenum + 1));
        _ = new XButton(Find("btn"), null, ClickAttack);
        _ = new XButton(Find("helpBtn"), null, ClickWatch);
    }

    protected override void OnLive()
    {
        currPirate = null;   // until the answer: the last one may be beaten, or of another town
        pm.SiegeUI(cityid, UIDone);
    }

    protected override void OnNewDay() => pm.SiegeUI(cityid, UIDone);

    private void UIDone(down.SiegeUI answer)
    {
        uiData = answer;
        var line = Find("haidaoList").Children;
        foreach (var (i, picture) in line.Index())
        {
            picture.Active = uiData.piratelist.ElementAtOrDefault(i) is { isKilled: false };
            if (picture.Active) haidaoImages[i].Show(uiData.piratelist[i].shipresid);
        }
        var next = uiData.piratelist.Take(line.Count).ToList().FindIndex(static pirate => !pirate.isKilled);
        if (next >= 0) Find("arrow").WorldPosition = Find("arrow").WorldPosition with { X = line[next].WorldPosition.X };
        ShowPirate(uiData.piratelist.ElementAtOrDefault(next));

        Write("cityTxt", CityData.GetCityById(cityid)?.name ?? "");
        Write("nameTxt0", DisStyle.GetMyName());
        Write("powerTxt0", Proxies.carib.GetMaxPower());
        if (Proxies.ship.GetHighestShip() is { } ship) player0.Show(ship.id);
        ShowAlert();
        UpdateRank(1);
        SetVisible(true);
    }

    private void ShowPirate(down.SiegeUI.Pirate? pirate)
    {
        currPirate = pirate;
        foreach (var part in (string[])["arrow", "player1", "pirate", "money"]) Find(part).Active = pirate is not null;
        prize.items = ProtobufUtils.GetItems(pirate?.item ?? []);
        DisStyle.ShowAwardIcons(prize);
        if (pirate is null) return;
        player1.Show(pirate.shipresid);
        Write("pirate/nameTxt1", FubenData.GetNpcName(pirate.fooId)?.name ?? "");
        Write("pirate/powerTxt1", pirate.power);
        Write("pirate/winNumTxt", Txt.Format(C.c("已有{0}人胜利"), pirate.winPeople));
        money.ShowMoney(pirate.cost);
    }

    private void ShowAlert()
    {
        static string Green(int percent) => Style.SetColor(Txt.Format("{0}%", percent), Style.extra);
        var isAlert = uiData.powerPercent != 0;
        Find("caidaida").Active = Find("caidaixiao").Active = isAlert;
        Write("pNumTxt", isAlert ? Txt.Format("{0}%", uiData.powerPercent) : "");
        Write("upTxt", isAlert
            ? Txt.Format(C.c("当前海盗处于警觉状态,战力提升{0} 每日0点降低{1}战力"), Green(uiData.powerPercent), Green(uiData.dayPercent))
            : "");
    }

    private void UpdateRank(int pagenum)
    {
        var rows = Find("rankItems").Children;
        page.UpdatePage(pagenum, (uiData.ranklist.Count + rows.Count - 1) / rows.Count);
        foreach (var (i, row) in rows.Index())
        {
            var entry = uiData.ranklist.ElementAtOrDefault(rows.Count * (pagenum - 1) + i);
            row.Active = entry is not null;
            if (entry is null) continue;
            RankMark.In(row).Show(entry.rank);
            Write($"rankItems/{i}/player", DisStyle.GetRoleName(entry.rolename, entry.server));
            Write($"rankItems/{i}/progress", Txt.Format("{0}/{1}", entry.num, uiData.piratelist.Count));
        }
    }

    private void ClickAttack()
    {
        if (currPirate is not null) pm.Siege(currPirate.id);
    }

    private void ClickWatch()
    {
        if (currPirate is not null) pm.SiegeWatch(currPirate.id, static fleet => SiegeQueue.Show(fleet.helperlist, fleet.masterList2));
    }
}
