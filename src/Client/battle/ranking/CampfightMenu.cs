namespace Client.battle.ranking;

/// <summary>The ways in which the camps measure themselves. Only the ranking match is open.</summary>
public sealed class CampfightMenu : Panel
{
    public static void Show() => InitPanel<CampfightMenu>("campfightMenu", LayerDistance.Lv1);

    protected override void InitFace()
    {
        _ = new XButton(Find("btn0"), null, Proxies.menu.ShowDare);
        foreach (var closed in (string[])["btn1", "btn2"])
        {
            _ = new XButton(Find(closed), null, static () => Alert.ShowNotice(C.c("该功能暂未开放")));
            foreach (var picture in Find(closed).GetBelow<Image>()) Style.SetGray(picture, true);
        }
        SetVisible(true);
    }

    protected override void OnLive() => ShowPoint();

    // It comes back without a new opening when the window over it closes, in which the award may have been claimed.
    protected override void OnActive()
    {
        base.OnActive();
        ShowPoint();
    }

    protected override void OnNewDay() => ShowPoint();

    private void ShowPoint() => Find("point0").Active = Proxies.player.vo.dareAwardStatus == AwardStage.Due;
}
