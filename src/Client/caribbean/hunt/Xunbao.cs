using Engine.input;

namespace Client.caribbean.hunt;

/// <summary>The treasure hunt of a port: each step brings a chest, a merchant or an opponent, to take on or to walk past.</summary>
[Patchable]
public sealed class Xunbao : FullScreenView
{
    /// <summary>Null: there was no hunt since the log-in.</summary>
    public static Xunbao? instance => Existing<Xunbao>();

    public static void Show(int cityid)
    {
        Open<Xunbao>("xunbao", view => view.cityid = cityid);
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private readonly XunbaoModel pm = new();
    private readonly Listening listening = new();
    private int cityid;
    private XunbaoScene scene;
    private List<XunbaoBox> boxList;
    private MoneyLabel stepPrice;
    private XButton goBtn;

    protected override void InitStart()
    {
        pm.uiDone = pm.refreshUI = Redraw;
        pm.uiRefused = Close;
        scene = new XunbaoScene(Object, pm.XunbaoAct);
        stepPrice = new MoneyLabel(Find("goBtn/money"));
        boxList = [.. Find("bg/boxG").Children.Select((marker, i) => new XunbaoBox(marker.Get<Image>()!, Find("bg/boxEftG").Children[i]))];
        goBtn = new XButton(Find("goBtn"), null, ClickGo);
        _ = new XButton(Find("bg/closeBtn"), null, Close);
        _ = new XButton(Find("bg/miBtnR"), null, () => Rare.Show(pm.data.cityid, true));
        foreach (var name in new[] { "miBtn0", "miBtn1", "miBtn2", "readmeBtn" })
            _ = new XButton(Find("bg/" + name), null, static () => AlertTxt.Show(C.c("掉落说明"), TextData.GetTxt(TextData.XUNBAO_RULE)));
    }

    protected override void OnActive()
    {
        base.OnActive();
        // A fight's end changes the event, and the region's manager only books its prize.
        listening.To(Model.conn, _ => pm.XunbaoUI(cityid), CMD.XunbaoEnd);
        listening.To(Proxies.scene, SceneChanged, SceneProxy.SCENE_CHANGED);
        pm.XunbaoUI(cityid);
    }

    protected override void OnNewDay() => pm.XunbaoUI(cityid);

    protected override void Disabled()
    {
        listening.Stop();
        scene.Clear();
        base.Disabled();
    }

    // A link in the chat may have sent the fleet away.
    private void SceneChanged(Event _)
    {
        if (Proxies.player.vo.zone is not { type: ZoneType.ZONE_TYPE_CITY } port || port.cityid != cityid) Close();
    }

    private void Redraw()
    {
        var data = pm.data;
        Write("numTxt", data.freeXunnum);
        Write("progressTxt", data.xunProgress);
        Write("boxTxt", Txt.Format("{0}/{1}", data.num, data.total));
        if (data.freeXunnum > 0) stepPrice.ShowMoney(data.xunMoney);
        else stepPrice.ShowTongbao(data.xunTongbao);
        foreach (var (i, box) in boxList.Index()) box.Show(i < data.rareNum);
        scene.Show(data);
        goBtn.SetMain(!Find("actBtn").Active);
        SecondClick.Spare(goBtn.transform);   // it would walk past what has just been found
    }

    private void ClickGo()
    {
        scene.WalkOn();
        pm.XunbaoGo();
    }
}

/// <summary>Stands for one of the port's rare treasures.</summary>
public sealed class XunbaoBox(Image marker, SceneObject glow)
{
    public void Show(bool isFound)
    {
        marker.Picture = Proxies.res.LoadSprite("UI/lang/寻宝", isFound ? "寻宝_10" : "寻宝_9");
        glow.Active = isFound;
    }
}
