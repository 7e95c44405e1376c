using System.Numerics;
using Client.world.sea;
using Engine.input;

namespace Client.battle.ships;

/// <summary>
/// A ship's picture in battle, the places on it, and how it recoils, shakes and sinks. The places were measured on a ship that
/// sails to the right; the far side's are mirrored. Each type is drawn at its own size, so nothing is scaled by its grade.
/// </summary>
public sealed class FightShipFace
{
    public const int Layer = -5;

    private const float Battered = .4f;     // below this share of its life a ship burns
    private const int Airship = 15;

    private readonly ShipFaceData faceData;
    private readonly Picture? whole, battered;
    private readonly Sprite sprite;
    private readonly SceneObject? waveFace;   // null: it leaves no wake
    private Action<Area>? mouseAct;

    public FightShipFace(FightYYShipAb ab, ShipFaceData faceData, bool isNear, SceneObject view)
    {
        (this.faceData, this.isNear) = (faceData, isNear);
        whole = ab.LoadShip(id, isNear, isBattered: false);
        battered = ab.LoadShip(id, isNear, isBattered: true);
        transform = new SceneObject("ship", view) { Active = false };
        var face = new SceneObject("face", transform);
        sprite = face.Add(new Sprite { Layer = Layer });
        face.Add<Btn2D>().mouseDown = () => mouseAct?.Invoke(sprite.Bounds.Around(face.WorldMatrix));
        if (id == Airship) return;
        waveFace = MonoWapper.GetView("fightWake", transform);
        waveFace.Name = "wave";
        waveFace.Scale = new Vector3(ahead * width / 2.6f, 1, 1);
    }

    public int id => faceData.shipid;
    public bool isNear { get; }
    public SceneObject transform { get; }

    /// <summary>1: its bow points to the right; -1: to the left.</summary>
    public int ahead => isNear ? 1 : -1;

    public float width => faceData.width;
    public Vector3 uiPos => At(faceData.uiPos.X, faceData.uiPos.Y);
    public Vector3 ui1Pos => At(faceData.ui1Pos.X, faceData.ui1Pos.Y);
    public Vector3 eftPos => At(faceData.fight.eftPos_Scale.x, faceData.fight.eftPos_Scale.y);
    public float eftScale => faceData.fight.eftPos_Scale.w;
    public Vector3 sufferPos => At(faceData.fight.sufferPos_Size.x, faceData.fight.sufferPos_Size.y);
    public Vector2 sufferSize => new(faceData.fight.sufferPos_Size.w, faceData.fight.sufferPos_Size.h);
    public List<Vector3> firePos => [.. faceData.fight.firePos_Scale.Select(muzzle => At(muzzle.x, muzzle.y))];

    private Vector3 At(float x, float y) => new(x * ahead, y, 0);

    public void Show(SceneObject parent, int order, Action<Area> tapped)
    {
        transform.SetParent(parent, keepPlace: false);
        sprite.Order = order;
        mouseAct = tapped;
        transform.Active = true;
    }

    public void ShowLife(int life, int lifemax) => sprite.Picture = life < Battered * lifemax ? battered : whole;

    public void ShowWave() => waveFace?.Active = true;

    public void FireAct() => Dip(-.04f, 4 / 15f);
    public void HitAct() => Dip(-.03f, 1 / 6f);

    private void Dip(float by, float seconds)
    {
        transform.StopMotions();
        transform.Position = At(0, by);
        transform.MoveTo(Vector3.Zero, seconds);
    }

    /// <summary>It reels three times and is gone within a second.</summary>
    public void DieAct()
    {
        transform.StopMotions();
        sprite.Object.Get<TapBox>()?.IsEnabled = false;
        transform.Position = At(0, -.04f);
        transform.Turn = 2 * ahead;
        Reel(0, -.03f, 1.5f, .1f).Then(Die1);
    }

    private void Die1() => Reel(0, 0, 1.8f, 7 / 30f).Then(Die2);

    private void Die2() => Reel(.04f, -.012f, 2.244f, 2 / 15f).Then(Die3);

    private void Die3()
    {
        const float seconds = 8 / 15f;
        Reel(.36f, -.14f, 4.07f, seconds);
        Tween.Start(transform, seconds, t => sprite.Tint = Color.White.Fade(1 - t));
        waveFace?.Active = false;
    }

    private Tween Reel(float x, float y, float turn, float seconds)
    {
        transform.TurnTo(turn * ahead, seconds);
        return transform.MoveTo(At(x, y), seconds);
    }

    public void Reset()
    {
        transform.StopMotions();
        sprite.Tint = Color.White;
        mouseAct = null;
        transform.Position = Vector3.Zero;
        transform.Turn = 0;
        transform.Active = false;
        sprite.Object.Get<TapBox>()?.IsEnabled = true;
    }
}
