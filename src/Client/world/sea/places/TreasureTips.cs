namespace Client.world.sea.places;

/// <summary>Reminds of booty that is still aboard, until it is closed or the scene changes. A battle has the screen to itself. Newcomers are spared it.</summary>
public sealed class TreasureTips
{
    private readonly SceneObject? obj;   // null: there is nothing to remind of

    public TreasureTips()
    {
        var player = Proxies.player;
        if (player.vo.treasure.Count == 0 || player.IsNewbie()) return;
        if (Core.uiCanvas.gameObject.Find("treasureTips") is not null) return;   // one is enough
        obj = MonoWapper.GetView("module/treasureTips", Core.uiCanvas.gameObject);
        obj.ToBack();
        obj.Write("txt", Txt.Format(C.c("进入任意{0}城市以获得副本战利品"), CampType.GetCampName(player.vo.campid)));
        _ = new XButton(obj.Find("btn")!, clickHandler: () => Close(null));
        _ = new XButton(obj.Find("bg")!, clickHandler: SailHome);
        Proxies.scene.AddEventListener(SceneProxy.SCENE_CHANGED, Close);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_SHOW, GiveWay);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_CLOSE, GiveWay);
    }

    private static void SailHome()
    {
        if (CityData.GetFirstCity(Proxies.player.vo.campid) is { } home) Proxies.map.GoTargetCity(home);
    }

    private void GiveWay(Event _) => obj!.Active = !Proxies.fight.IsInFight;

    private void Close(Event? _)
    {
        Proxies.scene.RemoveEventListener(SceneProxy.SCENE_CHANGED, Close);
        Proxies.fight.RemoveEventListener(FightEvent.FIGHT_SHOW, GiveWay);
        Proxies.fight.RemoveEventListener(FightEvent.FIGHT_CLOSE, GiveWay);
        obj!.Destroy();
    }
}
