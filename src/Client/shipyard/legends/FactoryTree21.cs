using Engine.device;

namespace Client.shipyard.legends;

/// <summary>A legendary ship under the moon, with the name of its first builder or of whoever is nearest to it.</summary>
public sealed class FactoryTree21 : YardView
{
    /// <summary>Null: it hasn't been opened since the log-in.</summary>
    public static FactoryTree21? instance => Existing<FactoryTree21>();

    public static void Show()
    {
        Log.C("造船树21");
        Open<FactoryTree21>("factorytree21");
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private readonly Factory21Model pm = new();
    private bool change = true;
    private ShipFace face;
    private Text progressTxt;

    protected override void InitStart()
    {
        pm.doneFunc = InitDone;
        pm.progressDone = ProgressDone;
        face = new ShipFace(GetChild<Image>("legend/ship"));
        progressTxt = GetChild<Text>("legend/progressTxt");
        _ = new XButton(Find("exitBtn"), null, Close);
        _ = new XButton(Find("btn"), null, () => FactoryShip21.Show(change));
        _ = new XButton(Find("leftBtn"), null, ClickChange);
        _ = new XButton(Find("rightBtn"), null, ClickChange);
    }

    protected override void OnActive()
    {
        base.OnActive();
        pm.BoatyardYY(change);
    }

    private void InitDone(down.BoatyardYY answer)
    {
        var id = Factory21Model.ShipId(change);
        face.Show(id);
        GetChild<Image>("legend/shipname").Picture = Factory21Model.NameOf(change);
        Find("legend/wu").Active = !answer.historylist.Contains(id);

        var named = answer.owner ?? answer.leader;
        Write("legend/leaderTxt", named is null ? C.c("无", "person") : DisStyle.GetRoleName(named.rolename, named.server, false));
        Find("legend/ownern").Active = answer.owner is not null;
        Find("legend/leadern").Active = answer.owner is null;
        progressTxt.Object.Active = false;
        Find("legend").Active = true;
        if (answer.owner is null) pm.ComposeProgressYY(1, change);
    }

    private void ProgressDone(down.ComposeProgressYY answer)
    {
        if (answer.ranklist is not [var first, ..])
        {
            EngineLog.Warning($"No progress is shown for ship {answer.id}: its ranking is empty.");
            return;
        }
        progressTxt.Value = Txt.Format(C.c("进度:{0}%"), first.progress);
        progressTxt.Object.Active = true;
    }

    private void ClickChange()
    {
        change = !change;
        pm.BoatyardYY(change);
    }
}
