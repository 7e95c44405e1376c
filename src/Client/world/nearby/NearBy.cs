using Client.world.sea;

namespace Client.world.nearby;

/// <summary>The fleets in sight on the open sea. It begins with those that the map shows, and follows who comes and goes.</summary>
public sealed class NearBy : Panel
{
    private const int spNum = 132;   // from one row to the next

    public static void Show() => InitPanel<NearBy>("nearbyship", LayerDistance.Lv1);

    private readonly List<ShipItem> shipList = [];
    private List<down.EnterInfo> AllEnterShip = [];
    private SceneObject content, baseRow;

    protected override void InitFace()
    {
        SetTitle(C.c("附近船只"));
        content = Find("ship/view/content");
        baseRow = Find("ship/view/content/row");
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Model.conn.AddEventListener(CMD.SceneAoi, ResultAoi);
        AllEnterShip = [.. InSight()];
        Show0();
        GetChild<ScrollView>("ship").ToStart();
    }

    protected override void OnDead() => Model.conn.RemoveEventListener(CMD.SceneAoi, ResultAoi);

    /// <summary>Nobody, outside the open sea.</summary>
    private static IEnumerable<down.EnterInfo> InSight() => Map._instance?.roleList.Select(static fleet => fleet.info) ?? [];

    private void ResultAoi(Event e)
    {
        var aoi = (down.SceneAoi)((RecvEvent)e).param;
        AllEnterShip = [.. AllEnterShip.Concat(aoi.enter).DistinctBy(static fleet => fleet.id).Where(fleet => !aoi.leave.Contains(fleet.id))];
        Show0();
    }

    private void Show0()
    {
        while (shipList.Count < AllEnterShip.Count)
        {
            var row = baseRow.Clone();
            row.Name += shipList.Count;
            row.Position = baseRow.Position with { Y = baseRow.Position.Y - spNum * shipList.Count };
            shipList.Add(new ShipItem(row));
        }
        for (var i = 0; i < shipList.Count; i++)
        {
            if (i < AllEnterShip.Count) shipList[i].Show(AllEnterShip[i]);
            else shipList[i].Close();
        }
        content.Rect!.Height = spNum * AllEnterShip.Count;
        Find("emptyTxt").Active = AllEnterShip.Count == 0;
    }
}
