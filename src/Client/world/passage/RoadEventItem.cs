using System.Numerics;
using Client.world.sea;

namespace Client.world.passage;

/// <summary>An opponent who lies in wait on the route, out by the horizon.</summary>
public sealed class RoadEventItem
{
    public const float Line = 2;

    /// <summary>The cog is drawn as the first boat here.</summary>
    private const int Cog = 2, FirstBoat = 1;

    private readonly SceneObject gameObject;

    public RoadEventItem(SceneObject parent, down.EventInfo info)
    {
        this.info = info;
        if (info.shipresid == Cog) info.shipresid = FirstBoat;
        var name = NameOf(info) ?? "";
        gameObject = MonoWapper.GetView("roadOpponent", parent);
        gameObject.Name = name;
        gameObject.Position = new Vector3(info.x / (float)RoadRoleItem.Unit, Line, 0);

        var face = gameObject.Find("face")!;
        var sprite = face.Get<Sprite>()!;
        sprite.Picture = Proxies.res.GetAb(ABNAME.SHIP_PIC)?.FindPicture($"{info.shipresid:00}");
        sprite.Order = SeaLayer.OrderAt(Line);
        face.Add(new Btn2D { mouseDown = OnMouseDown });
        new BossNameUI(info, name, OnMouseDown).transform.SetParent(gameObject.Find("plate"), keepPlace: false);
    }

    public down.EventInfo info { get; }

    /// <summary>Null: the tables don't know this opponent.</summary>
    public static string? NameOf(down.EventInfo info) => info.foo == FooType.TYPE_NPC ? FubenData.GetNpcName(info.fooId)?.name : info.name;

    public void OnMouseDown() => Proxies.menu.ShowRoleInfo(info.id);

    public void Dispose() => gameObject.Destroy();
}
