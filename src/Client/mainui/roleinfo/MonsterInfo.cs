namespace Client.mainui.roleinfo;

/// <summary>The card of a pirate who waits in the passage or on a voyage.</summary>
public sealed class MonsterInfo : Panel
{
    public static void Show(down.SceneWatch data) => InitPanel<MonsterInfo>("monsterInfo", LayerDistance.Lv1).ShowData(data);

    private down.SceneWatch data = new();

    protected override void InitFace()
    {
        _ = new XButton(Find("btn"), null, ClickBtn);
        SetVisible(true);
    }

    public void ShowData(down.SceneWatch data)
    {
        this.data = data;
        var row = FubenData.GetNpcName(data.fooId);
        Write("nameTxt", row?.name ?? Markup.Plain(data.name));
        Write("powerTxt", Txt.Format(C.c("战力:{0}"), data.power));
        Write("introTxt", row?.intro ?? "");
        GetChild<Image>("face").Picture = row is null ? null : Proxies.res.GetRes(row.resid);
    }

    public void ClickBtn() => Proxies.role.Rob(data.id);
}
