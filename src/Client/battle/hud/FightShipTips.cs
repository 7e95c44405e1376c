using System.Numerics;

namespace Client.battle.hud;

/// <summary>What a tap on a ship tells: its power, its life, its captain and their skills.</summary>
public sealed class FightShipTips : UIItem
{
    private const int SkillRows = 6;
    private const float RowHeight = 42, Head = 190, Margin = 20;

    public FightShipTips() : base(MonoWapper.GetView("Prefabs/other/tips/shipTips", Core.uiCanvas.gameObject)) =>
        _ = new XButton(Find("t0/closeBtn")!, null, () => SetActive(false));

    /// <summary>Null: no ship has been tapped yet.</summary>
    public down.ShipDetail? data { get; private set; }

    /// <param name="bounds">The ship's picture, in the world.</param>
    public void ShowData(down.ShipDetail ship, Area bounds)
    {
        data = ship;
        SetActive(true);
        // Above the battle's own interface, and below every window.
        transform.SiblingIndex = 1;
        ShowRow("t0", DisStyle.GetQualityName(ship.data?.name ?? "", ship.data?.quality ?? 0), ship.power);
        UpdateLife();
        ShowRow("captain", C.c("船长:"), ship.captainDetail is { } captain ? ProtobufUtils.GetName(captain, html: true) : C.c("无"));

        var skills = ship.captainDetail?.kungfulist ?? [];
        for (var i = 0; i < SkillRows; i++)
        {
            Find("skill" + i)!.Active = i < skills.Count;
            if (i >= skills.Count) continue;
            var name = SkillData.GetSkill(skills[i]) is { } skill ? DisStyle.GetQualityName(skill.name, skill.quality) : "";
            ShowRow("skill" + i, Txt.Format(C.c("技能{0}:"), i + 1), name);
        }
        rect!.Height = Head + RowHeight * Math.Min(SkillRows, skills.Count);
        SetPos(bounds);
    }

    public void UpdateLife()
    {
        if (transform.Active && data is not null) ShowRow("life", C.c("耐久:"), Txt.Format("{0}/{1}", data.life, data.lifemax));
    }

    private void ShowRow(string row, string title, object value)
    {
        Write(row, title);
        Write(row + "/txt", value);
    }

    /// <summary>To the right of the ship, or to its left where the window ends.</summary>
    private void SetPos(Area bounds)
    {
        var ship = bounds.Center * Screen.UnitsPerWorldUnit;
        var half = bounds.Width * Screen.UnitsPerWorldUnit / 2;
        var size = rect!.Size;
        var edge = Core.uiCanvas.gameObject.Rect!.Size / 2 - new Vector2(Margin);
        var side = ship.X + half + size.X > edge.X ? -1 : 1;
        transform.Position = new Vector3(ship.X + side * (half + size.X / 2), Math.Clamp(ship.Y, size.Y / 2 - edge.Y, edge.Y - size.Y / 2), 0);
    }

    public void Dispose() => transform.Destroy();
}
