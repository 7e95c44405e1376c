using Client.fleet;
using Client.fleet.captains;

namespace Client.caribbean.promotion;

/// <summary>Promotes captains to legends and true legends. For the player's own captain it shows title and badges.</summary>
public sealed class Caribcapacity : Panel
{
    public static void Show() => InitPanel<Caribcapacity>("carib/caribcapacity", LayerDistance.Lv1);

    private readonly CapacityModel pm = new();
    private readonly Listening listening = new();

    private CaptainContent content;
    private HeroCard face;
    private CapacityUI capacityUI;
    private MasterUI masterUI;
    private LegendTrueIntroUI legendTrueUI;

    /// <summary>By id and not by row: a promotion moves the captain up the list.</summary>
    private int selected;

    protected override void InitFace()
    {
        var introTxt = GetChild<Text>("introTxt");
        capacityUI = new CapacityUI(Find("capacity"), GetChild<Text>("alertTipsTxt"), introTxt, () => pm.UpCapacity(selected));
        masterUI = new MasterUI(Find("master"), introTxt);
        legendTrueUI = new LegendTrueIntroUI(Find("legendTrue"));
        content = new CaptainContent(Find("captain/view/content"), SelectCaptain);
        face = new HeroCard(Find("face"));
    }

    protected override void OnLive()
    {
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
        listening.To(Proxies.carib, ItemChanged, CaribProxy.RENEWED);
        listening.To(Proxies.captain, CaptainUpdate, CaptainProxy.CAPTAIN_UPDATE);
        selected = 0;
        CaptainUpdate(null);
        content.ToStart();
        SetVisible(true);
    }

    protected override void OnDead() => listening.Stop();

    private void ItemChanged(Event _) => Core.CallLater(UpdateItems);

    private void CaptainUpdate(Event? _)
    {
        content.ShowCaptain();
        UpdateItems();
    }

    private void UpdateItems()
    {
        var rows = content.itemList;
        if (rows.Count > 0) SelectCaptain(rows.FirstOrDefault(row => row.captain!.captainid == selected) ?? rows[0], true);
    }

    private void SelectCaptain(CaptainItem item, bool isMust)
    {
        var captain = item.captain!;
        if (captain.captainid == selected && !isMust) return;
        selected = captain.captainid;
        foreach (var row in content.itemList) row.Shine(row == item);

        var isMaster = captain.capacity == CapacityType.MASTER;
        face.Show(CapacityModel.BodyOf(captain), captain.quality, isMaster ? DisStyle.GetMyName() : ProtobufUtils.GetName(captain, html: true));
        masterUI.SetActive(isMaster);
        capacityUI.SetActive(!isMaster);
        legendTrueUI.SetActive(!isMaster);
        if (isMaster) masterUI.Show();
        else
        {
            capacityUI.Show(captain);
            legendTrueUI.Show(captain);
        }
    }
}
