namespace Client.mainui.news;

/// <summary>The ticker of the trade war. The camp that leads stands in the warmer colour.</summary>
public sealed class MainCampProfitUI : UIItem
{
    private static readonly Color winColor = new(1, .78f, .51f), loseColor = new(.8f, .8f, .69f);

    private readonly MainCampProfitModel pm;
    private readonly Queue<PlayerAni> list = [];   // toasts that are free again

    public MainCampProfitUI(SceneObject element) : base(element)
    {
        pm = new MainCampProfitModel(ProfitToast);
        GetChild<Button>("bg")!.Clicked = ClickHandler;
    }

    public void OnActive()
    {
        pm.OnActive();
        Proxies.player.AddEventListener(PlayerEvent.CAMP_PROFIT_UPDATE, CampProfitUpdate);
        CampProfitUpdate(null);
    }

    public void Disabled() => pm.Disabled();

    private void CampProfitUpdate(Event? _) => ProfitUpdate(Proxies.player.camp1Profit, Proxies.player.camp2Profit);

    private void ProfitToast(down.CampProfitToast toast)
    {
        GetPlayerAni().Show(toast);
        ProfitUpdate(toast.profit2, toast.profit1);   // crossed, as the server means them
    }

    private void ProfitUpdate(long camp1, long camp2)
    {
        Show("camp1Txt", camp1, camp1 > camp2);
        Show("camp2Txt", camp2, camp2 > camp1);
    }

    private void Show(string label, long profit, bool leads)
    {
        var text = GetChild<Text>(label)!;
        text.Value = Txt.Format("{0}", profit);
        text.Tint = leads ? winColor : loseColor;
    }

    private PlayerAni GetPlayerAni() => list.TryDequeue(out var free) ? free : Find("player")!.Clone().Add(new PlayerAni(list.Enqueue));

    private static void ClickHandler()
    {
        if (Proxies.player.IsNewbie()) Alert.ShowNotice(C.c("暂时不能查看贸易战，请先完成主线任务"));
        else Proxies.menu.ShowCampProfit();
    }
}
