using System.Numerics;
using Client.battle.ships;
using Client.world.sea;
using Client.world.sea.fleets;
using Engine.device;

namespace Client.world.passage;

/// <summary>A fleet on the route, shown by its first ship. It sails on by itself until it reaches an end or is stopped.</summary>
public sealed class RoadRoleItem
{
    /// <summary>Places, lanes and speeds count in hundredths of the scene's units.</summary>
    public const int Unit = 100;

    private const int East = 2, West = 6, FirstBoat = 1;
    private const float ShipScale = 1.5f, BossScale = 2.5f;
    private const float BossY = 1.65f;   // its water is the farthest, behind the opponents who lie in wait
    private const float PortraitScale = .26f, PortraitDraught = .35f;   // its waterline lies lower than the sea picture's
    private const float FarWake = .5f;   // so close to the horizon a larger one would foam in the sky
    private const float PaintedScale = .62f, PaintedDraught = .2f, Waterline = -.42f;   // battles show ships larger, and stand them on the water
    private const float Afloat = .55f;   // a picture's middle above its lane, so that the hull of the nearest one is still in view
    private const float Solid = .8f;   // of a picture; the rest is air

    private readonly int totalLen;
    private readonly ShipBuffer buffer = new();
    private SceneObject? waveFace;          // null: the ship flies
    private Action? moveFunc, arriveFunc;   // null: not the player's fleet

    public RoadRoleItem(SceneObject parent, MapAb ab, down.EnterInfo info, int totalLen, Action? moveFunc = null, Action? arriveFunc = null)
    {
        this.info = info;
        this.totalLen = totalLen;
        this.moveFunc = moveFunc;
        this.arriveFunc = arriveFunc;
        var isBoss = WendrakeType.IsBoss(info.isWendrake);
        gameObject = new SceneObject("role_" + info.id, parent) { Position = new Vector3(info.x / (float)Unit, isBoss ? BossY : -info.y / (float)Unit, 0) };
        gameObject.Add<MonoFrameObject>().AddEventListener(MonoEvent.UPDATE, Step);

        if (!HasPicture(ab, info)) EngineLog.Warning($"The fleet {info.id} has no ship that can be shown: a boat stands in.");
        var type = HasPicture(ab, info) ? info.teamres[0].id : FirstBoat;
        var scale = isBoss ? BossScale : ShipScale;
        var middle = new Vector3(0, isBoss ? 0 : Afloat, 0);
        ShowShip(ab, type, scale, middle);

        var plateAt = middle + ab.GetFaceData(type).uiPos * scale * (isBoss ? .69f : .95f);   // above the pennants
        foreach (var sign in (SceneObject[])[new ShipNameUI(info, OnMouseDown, null, isPlayer).transform, buffer.transform])
        {
            sign.SetParent(gameObject);
            sign.Position = plateAt;
        }
        Log.C(info.name + "进入视野");
        UpdateInfo(info);
    }

    public static bool HasPicture(MapAb ab, down.EnterInfo fleet) => fleet.teamres is [var first, ..] && ab.HasShip(first.id);

    public SceneObject gameObject { get; }
    public down.EnterInfo info { get; private set; }
    public bool isMove { get; private set; }
    public bool isPlayer => arriveFunc is not null;
    public float x => gameObject.Position.X;
    public float y => gameObject.Position.Y;

    private void ShowShip(MapAb ab, int type, float scale, Vector3 middle)
    {
        var direction = info.dir == 1 ? East : West;
        var ship = ab.LoadShip(type, gameObject);
        ship.Name = "ship";
        ship.Position = middle;
        ship.Scale = new Vector3(scale, scale, 1);

        var face = ship.Find(direction.ToString())!;
        face.Name = "face";
        face.Get<Sprite>()!.Order = WendrakeType.IsBoss(info.isWendrake) ? SeaLayer.OrderAt(RoadEventItem.Line) - 1 : SeaLayer.OrderAt(y);
        if (!WendrakeType.IsBoss(info.isWendrake)) ShowPainted(face, type);
        face.Add(new Swell { Rise = .02f, Lean = 1.6f, Seconds = 3.4f, Phase = info.id % 7 / 7f });
        face.Active = true;

        waveFace = ship.Find("wave");
        if (waveFace is not null) ab.GetFaceData(type).PlaceWake(waveFace, direction);
        if (WendrakeType.IsBoss(info.isWendrake)) ShowPortrait(face, type);
        else waveFace?.Position -= new Vector3(0, PaintedDraught, 0);

        var picture = face.Get<Sprite>()!.Bounds;
        SeaTap.Give(face, new Vector2(picture.Width, picture.Height) * Solid, SeaLayer.Ships, OnMouseDown);
    }

    /// <summary>The sea's own picture belongs on a chart, and here all others are painted.</summary>
    private void ShowPainted(SceneObject face, int type)
    {
        if (new FightYYShipAb().LoadShip(type, isNear: info.dir == 1, isBattered: false) is not { } painted) return;
        face.Get<Sprite>()!.Picture = painted;
        face.Position = new Vector3(0, Waterline, 0);
        face.Scale = new Vector3(PaintedScale, PaintedScale, 1);
    }

    /// <summary>At a boss's size the sea's small picture would be soft.</summary>
    private void ShowPortrait(SceneObject face, int type)
    {
        if (Proxies.res.GetAb(ABNAME.SHIP_PIC)?.FindPicture($"{type:00}") is not { } portrait) return;
        face.Get<Sprite>()!.Picture = portrait;
        face.Scale = new Vector3(info.dir == 1 ? PortraitScale : -PortraitScale, PortraitScale, 1);
        waveFace?.Position -= new Vector3(0, PortraitDraught, 0);
        waveFace?.Scale *= FarWake;
    }

    /// <summary>The fleet stays where it is; its new speed and direction count from the next step.</summary>
    public void UpdateInfo(down.EnterInfo info)
    {
        this.info = info;
        Log.C(info.name + info.type switch { AOIType.TYPE_WATCH => "观战", AOIType.TYPE_FIGHT => "战斗", _ => "移动" });
        if (info.type is AOIType.TYPE_WATCH or AOIType.TYPE_FIGHT) Stop();
        else Move();
        buffer.ShowBuffer(info.type, info.sos);
    }

    public void Move() => SetMoving(true);
    public void Stop() => SetMoving(false);

    private void SetMoving(bool moves)
    {
        isMove = moves;
        waveFace?.Active = moves;
    }

    public void SetX(int x)
    {
        info.x = x;
        gameObject.Position = gameObject.Position with { X = x / (float)Unit };
    }

    private void Step(Event _)
    {
        if (!isMove) return;
        gameObject.Position += new Vector3(Clock.Delta * info.speed / Unit * info.dir, 0, 0);
        moveFunc?.Invoke();
        // An opponent may have stopped it in this very step.
        if (!isMove || !(info.dir == 1 && x * Unit > totalLen || info.dir == -1 && x < 0)) return;
        arriveFunc?.Invoke();
        Stop();
    }

    public void OnMouseDown() => Proxies.menu.ShowRoleInfo(info.id);

    public void Destory()
    {
        Log.C(info.name + "Destory");
        moveFunc = arriveFunc = null;
        gameObject.Destroy();
    }
}
