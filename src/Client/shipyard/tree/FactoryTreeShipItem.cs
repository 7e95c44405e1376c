namespace Client.shipyard.tree;

/// <summary>A type in the tree. Until it can be built it is a shadow in the mist.</summary>
public sealed class FactoryTreeShipItem : UIItem
{
    private const string Grounds = "UI/船只树";
    private const int GroundOfTheBoat = 2;

    private readonly Action<Param.Ship> clickFunc;
    private readonly Image shipImage, mb;
    private readonly Text makerName;

    public Param.Ship ship { get; }
    public bool isLock { get; private set; }

    public FactoryTreeShipItem(SceneObject node, Param.Ship ship, Action<Param.Ship> clickFunc) : base(node)
    {
        this.ship = ship;
        this.clickFunc = clickFunc;
        shipImage = GetChild<Image>("face")!;
        mb = GetChild<Image>("mb")!;
        makerName = GetChild<Text>("maker/name")!;
        mb.Picture = Proxies.res.LoadSprite(Grounds, "船只树_" + (ship.id == ShipId.Boat ? GroundOfTheBoat : ship.quality - 1));
        GetChild<Image>("glow")!.Tint = Color.Parse(Style.GetQualityColor(ship.quality)).Fade(.55f);
        Write("ship", ship.name);
        Write("grade", Txt.Format(C.c("{0}阶", "badge"), ship.grade));
        new ShipFace(shipImage).Show(ship.id);
        shipImage.Object.Get<Swell>()!.Phase = ship.id * .37f;   // no two ride the same wave
        _ = new XButton(Find("btn")!, null, Click);
    }

    public void ShowOpen(bool has)
    {
        isLock = !has;
        Find("wu")!.Active = isLock;
        Find("glow")!.Active = has;
        shipImage.Tint = has ? Color.White : Color.Black;
        mb.Tint = has ? Color.White : Color.Parse("#8797B0");
    }

    /// <param name="owner">Null: nobody has built it yet.</param>
    /// <param name="leader">Null: nobody is on the way there.</param>
    public void ShowOwner(down.UpgradeTree.Owner? owner, down.UpgradeTree.RankInfo? leader)
    {
        var isRace = owner is null && leader is not null;
        Find("maker")!.Active = !isRace;
        Find("progress")!.Active = isRace;
        if (isRace) ShowLeader(leader!);
        else if (owner is null) makerName.Value = C.c("无", "person");
        else makerName.ShowRole(owner.name, owner.server, owner.titleId);
    }

    private void ShowLeader(down.UpgradeTree.RankInfo leader)
    {
        var intro = GetChild<Text>("progress/intro")!;
        intro.ShowRole(leader.name, leader.server, leader.titleId);
        intro.Value = C.c("<color=#A9BDD3>发明者</color> 无") + "\n" + Txt.Format(C.c("<color=#A9BDD3>领先者</color> 进度:{0}%"), leader.progress) + $"\n{intro.Value}";
    }

    private void Click()
    {
        if (isLock) Alert.ShowNotice(Txt.Format(C.c("需要先建造出{0}"), ShipData.GetShipById(ship.prev_id)?.name));
        else clickFunc(ship);
    }
}
