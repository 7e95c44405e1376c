namespace Client.battle.settlement;

/// <summary>One hold of one side in the plunder panel. The server knows its pieces by their ids.</summary>
public abstract class RobGroup(Action<BootyIcon> clickHandler)
{
    protected const int Picture = 100;

    protected abstract List<BootyIcon> iconList { get; }

    /// <summary>As the battle left it: so many places, and what lies in the first of them.</summary>
    protected void Fill(List<down.Booty> pieces, int places)
    {
        foreach (var (i, icon) in iconList.Index())
        {
            icon.OnClick = _ => clickHandler(icon);
            icon.SetActive(i < places);
            icon.booty = i < places ? pieces.ElementAtOrDefault(i) : null;
            icon.ShowBooty(icon.booty ?? new down.Booty());
        }
    }

    /// <param name="wasTaken">What lies there now may be given back.</param>
    public void Update(List<down.Booty> pieces, bool wasTaken)
    {
        foreach (var piece in pieces)
        {
            if (GetIcon(piece.id) is not { } icon) continue;
            icon.booty = piece.count != 0 ? piece : null;
            icon.ShowBooty(icon.booty ?? new down.Booty());
            icon.SetCanReturn(wasTaken && icon.booty is not null);
        }
    }

    /// <summary>Where it lies, or else the first free place. Null: there is none.</summary>
    private BootyIcon? GetIcon(int id) =>
        iconList.Find(icon => icon.booty?.id == id) ?? iconList.Find(static icon => icon.booty is null && icon.transform.Active);
}

/// <summary>The cargo: one place for each ship.</summary>
/// <param name="marks">Null: the opponent's side.</param>
public sealed class RobGoodsGroup(SceneObject icons, SceneObject captions, SceneObject? marks, SceneObject faceGroup, Action<BootyIcon> clickHandler)
    : RobGroup(clickHandler)
{
    protected override List<BootyIcon> iconList { get; } =
        [.. icons.Children.Select((icon, i) => new BootyIcon(icon, marks is not null, Picture, Picture, captions.Children[i], marks?.Children[i], faceGroup))];

    public void InitGoods(List<down.Booty> goods, int masterCount) => Fill(goods, masterCount);
}

/// <summary>The treasure: as many places as the hold has, to be scrolled.</summary>
public sealed class RobTreasureGroup(SceneObject scroll, bool isMy, Action<BootyIcon> clickHandler) : RobGroup(clickHandler)
{
    private const float spNum = 125;

    private readonly IconStrip<BootyIcon> strip =
        new(scroll, spNum, parts => new BootyIcon(parts.Frame, isMy, Picture, Picture, parts.Caption, parts.Mark, parts.Faces, parts.Front));

    protected override List<BootyIcon> iconList => strip.iconList;

    public void InitTreasure(List<down.Booty> treasure, int treasureNum)
    {
        strip.Show(Math.Max(0, treasureNum));
        Fill(treasure, treasureNum);
    }
}
