using Client.fleet;

namespace Client.mainui.roleinfo;

/// <summary>The first tab of a ship's card: its values, its captains and the best piece of each kind of equipment.</summary>
public sealed class ShipInfoBody : UIItem
{
    private const int VicePlaces = 3;

    private readonly Icon icon;
    private readonly Icon[] assCaps;
    private readonly FleetInfoIcon[] equipIcons;
    private readonly ShipFace face;
    private readonly ScrollText effect;

    public ShipInfoBody(SceneObject node) : base(node)
    {
        face = new ShipFace(GetChild<Image>("face")!);
        effect = new ScrollText(Find("effectContent")!);
        icon = new Icon(Find("icon")!, 150, 150) { OnClick = ClickCaptain };
        assCaps = [.. Enumerable.Range(1, VicePlaces).Select(i => new Icon(Find("icon" + i)!, 88, 88) { OnClick = ClickCaptain })];
        equipIcons = [.. Find("iconGroup")!.Children.Select((it, i) => new FleetInfoIcon(it, 92, 92, Find("iconTxtGroup")!.Children[i], Find("txtGroup")!.Children[i]))];
    }

    public void Show(down.ShipDetail ship)
    {
        var type = ship.data;
        face.Show(ship.id);
        Write("nameTxt", type is null ? "" : DisStyle.GetQualityName(type.name, type.quality));
        Write("lvTxt", Txt.Format(C.c("等级:{0}"), ship.level));
        Write("introTxt", ValuesOf(ship));
        effect.SetText(ComboEffects.GetEffectTxt(ship.captainDetail is { } main ? [main, .. ship.staffDetail] : ship.staffDetail));
        for (var i = 0; i < VicePlaces; i++) Find("lock" + i)!.Active = i >= (type?.staff_num ?? 0);
        ShowCaptains(ship);
        foreach (var (summary, group) in equipIcons.Zip(EquipGroup.Of(ship)))
        {
            Fill(summary, group.Best);
            summary.ShowNumIntro($"{group.Pieces.Count}/{group.Slots}");
        }
    }

    private void ShowCaptains(down.ShipDetail ship)
    {
        var main = ship is { captain: not 0, captainDetail.shipid: not 0 } ? ship.captainDetail : null;
        Fill(icon, main);
        Write("captainTxt", main is null ? "" : DisStyle.GetQualityName(ProtobufUtils.GetName(main, true), main.quality));

        // Those who have gone ashore leave no gap, unless every place is taken.
        var staff = ship.staffDetail.Take(ship.staff.Count).Where(it => it.shipid != 0 || ship.staff.Count >= VicePlaces).ToList();
        for (var i = 0; i < VicePlaces; i++) Fill(assCaps[i], staff.ElementAtOrDefault(i));
    }

    private static string ValuesOf(down.ShipDetail ship) => string.Join("\n",
        Txt.Format(C.c("耐久:{0}"), ship.lifemax),
        Txt.Format(C.c("攻击:{0}"), Txt.Format("{0}-{1}", ship.attack.ElementAtOrDefault(0), ship.attack.ElementAtOrDefault(1))),
        Txt.Format(C.c("防御:{0}"), ship.defense),
        Txt.Format(C.c("射速:{0}"), ship.aSpd),
        Txt.Format(C.c("载重:{0}"), ship.volume),
        Txt.Format(C.c("航速:{0}"), ship.speed));

    private static void Fill(Icon icon, object? record)
    {
        icon.ShowNone();
        icon.ShowData(record);
    }

    private static void ClickCaptain(Icon icon)
    {
        if (icon.data is down.CaptainInfo captain) CaptainInfo.Show0(captain);
    }
}
