using System.Numerics;
using Client.battle.hud;
using Client.battle.ships;
using Client.battle.shots;

namespace Client.battle.playback;

/// <summary>Plays the account of a ship battle back, act by act. It decides nothing: every number is the server's.</summary>
[Patchable]
public sealed class Fight : BattleView
{
    /// <summary>A ship that fights alone has the room to come nearer.</summary>
    private const float Alone = 1.25f;

    private readonly List<FightShip> ship1List = [], ship2List = [];
    private readonly FightActionModel actPm = new();
    private Delay delay = null!;
    private FightEffect eft = null!;
    private FightUI ui = null!;
    private FightBegin begin = null!;
    private bool hasEnded;

    /// <summary>Null: this scene has seen no battle yet.</summary>
    public static Fight? instance { get => field is { Object.IsDestroyed: false } ? field : null; private set; }

    public static void Show()
    {
        instance ??= Make<Fight>("module/fight");
        instance.hasEnded = false;
        instance.ShowBegin();
        var (near, far) = Sides;
        FightPool.Ab.Foresee(near, isNear: true);
        FightPool.Ab.Foresee(far, isNear: false);
    }

    private static (down.Fighter Near, down.Fighter Far) Sides => (Proxies.fight.pkData?.fighter1 ?? new(), Proxies.fight.pkData?.fighter2 ?? new());

    public static void Close() => instance?.Hide();

    /// <summary>Gives up the view and all that it has pooled. The next battle makes a new one.</summary>
    public static void Dispose()
    {
        instance?.Destroy();
        instance = null;
    }

    protected override void Init()
    {
        FightPool.Begin(Object);
        delay = new Delay(new SceneObject("delay", Object).Add<MonoFrameObject>());
        ui = new FightUI();
        begin = new FightBegin(BeginDone, delay);
        for (var i = 0; i < Formation.Slots; i++)
        {
            ship1List.Add(Find("ships/near" + i).Add<FightShip>().Init(isNear: true));
            ship2List.Add(Find("ships/far" + i).Add<FightShip>().Init(isNear: false));
        }
        eft = new FightEffect(ship1List, ship2List, ActDone, delay);
    }

    protected override void Play()
    {
        var data = Proxies.fight.pkData!;
        var (near, far) = Sides;
        ui.Active();
        ui.Show(near, far);
        ShowSea(data.zone);
        Place(near, ship1List);
        Place(far, ship2List);
        eft.nearId = near.id;
        actPm.SetAction(data.actionlist);
        begin.ShowAni();
    }

    private void ShowSea(int zone)
    {
        var isStormy = zone is ZoneType.ZONE_TYPE_ROAD or ZoneType.ZONE_TYPE_FUBTN;
        GetChild<Sprite>("sea/water").Picture = Pictures.Get(isStormy ? "scene/fight_storm" : Proxies.player.InCarib() ? "scene/fight_carib" : "scene/fight_calm");
        Find("sea/sun").Active = !isStormy;
        Find("sea/storm").Active = isStormy;
    }

    private static void Place(down.Fighter fighter, List<FightShip> row)
    {
        foreach (var slot in row) slot.Object.Active = false;
        var npc = fighter.foo == 1 ? FubenData.GetNpcName(fighter.fooId) : null;
        var count = fighter.shiplist.Count;
        foreach (var (i, ship) in fighter.shiplist.Take(row.Count).Index())
        {
            if (npc is not null && ship.captainDetail is { } captain) captain.name = npc.name;
            GetShipT(i, count, row).ShowShip(ship, count == 1 ? Alone : 1);
        }
    }

    public static FightShip GetShipT(int i, int count, List<FightShip> list) => list[Formation.SlotOf(i, count)];

    private void BeginDone()
    {
        foreach (var ship in ship1List.Concat(ship2List)) ship.ShowWave();
        Stage();
    }

    private void ActDone()
    {
        actPm.NextAct();
        Stage();
    }

    private void Stage()
    {
        for (; actPm.currAct is { } act; actPm.NextAct())
        {
            ShowRound(act.round);
            if (eft.ShowAct(act)) return;
        }
        Log.C("战斗完成了的");
        PKEnd();
    }

    private void ShowRound(int round) => ui.ShowRound(round);

    private void PKEnd()
    {
        hasEnded = true;
        Clock.Scale = 1;
        ui.ShowEnd();
        Proxies.fight.PkAniEnd(false);
    }

    protected override void Clear()
    {
        ui.Disable();
        foreach (var ship in ship1List.Concat(ship2List)) ship.Clear();
        eft.Clear();
        delay.ClearTimeOut();
        FightPool.HideTips();
    }

    // The server still waits for the end of the playback.
    protected override void Interrupted()
    {
        if (!hasEnded && Proxies.fight.pkData is not null) Proxies.fight.PkAniEnd(false);
    }

    protected override void Release()
    {
        ui.Dispose();
        FightPool.Clear();
    }
}
