using System.Numerics;

namespace Client.ui.icons;

/// <summary>
/// A thing in its quality's frame: goods, an item, a skill, a captain or a ship, with a caption for its number or strength.
/// Picture and card may lie in groups of their own, above all frames.
/// </summary>
public class Icon : UIItem
{
    /// <summary>Pictures that explain themselves when a finger rests on them.</summary>
    private static readonly Dictionary<string, int> Explained = new()
    {
        [ResidData.TB_OR_FQ] = TextData.TONGBAO, [ResidData.MONEY] = TextData.MONEY, [ResidData.SNUM] = TextData.SELL_NUM,
        [ResidData.FBNUM] = TextData.FB_NUM, [ResidData.SHELLY] = TextData.SHELLY, [ResidData.HONOR] = TextData.HONOR,
        [ResidData.PEARL] = TextData.PEARL, [ResidData.VIPEXP] = TextData.VIPEXP, [ResidData.STARFISH] = TextData.STARFISH,
        [ResidData.GLORY] = TextData.GLORY,
    };

    /// <summary>An empty place steps back, where a white tile would be the brightest thing in its window.</summary>
    private static readonly Color Vacant = Color.Parse("#5A739A60");

    private readonly Color? ownTint;            // the frame's, from its layout; null: there is no frame
    private readonly int resWidth, resHeight;   // both 0: the picture's own size
    private readonly Vector2 txtPos;
    private readonly IconCard? card;            // null: the icon has no place for one
    private bool gray, blueGray;
    private string currWhose = "";
    private Action<Icon>? onClick;

    /// <summary>The frame.</summary>
    public Image? img { get; }
    public Image face { get; }

    /// <summary>Null: it has no caption.</summary>
    public Text? txt { get; }

    /// <summary>The record that it shows. Null: none, or only a picture.</summary>
    public object? data { get; private set; }

    /// <summary>What a currency's picture tells. Null: nothing.</summary>
    public string? tips { get; private set; }

    public string? currResid { get; private set; }
    public int currQ { get; private set; }

    public Icon(SceneObject node, int resWidth = 0, int resHeight = 0, SceneObject? txtT = null, SceneObject? faceGroup = null, SceneObject? frontGroup = null) : base(node)
    {
        (this.resWidth, this.resHeight) = (resWidth, resHeight);
        img = node.Get<Image>();
        ownTint = img?.Tint;
        face = node.Find("face")?.GetOrAdd<Image>() ?? Layer("face", faceGroup ?? node, node);
        txt = (txtT ?? node.Find("txt") ?? node.Find("Text"))?.Get<Text>();
        if (txt is not null)
        {
            txt.Object.Active = txt.Wraps = false;
            txtPos = Place(txt);
            if (txt.Object.Parent == node) txt.Object.ToFront();
        }
        if (frontGroup is not null) card = new IconCard(node, frontGroup);
        face.Object.Active = false;
    }

    /// <summary>A picture that takes no taps, in the middle of another element but under a parent of its own.</summary>
    internal static Image Layer(string name, SceneObject parent, SceneObject over)
    {
        var layer = new SceneObject(name, parent);
        layer.MakeRect();
        layer.WorldPosition = new Vector3(over.ToWorld(over.Rect!.Area.Center), parent.WorldDepth);
        return layer.Add(new Image { HitTarget = false });
    }

    /// <summary>Taps on it call this. Null: nothing happens.</summary>
    public Action<Icon>? OnClick
    {
        get => onClick;
        set
        {
            onClick = value;
            UseClick();
        }
    }

    public override void OnClickHandler() => onClick?.Invoke(this);

    public void ShowData(object? record)
    {
        data = record;
        switch (record)
        {
            case Param.Goods goods: Show(goods.resid, goods.quality, hasTips: true); break;
            case Param.Kungfu skill: Show(skill.resid, skill.quality, hasTips: true); break;
            case Param.Commando captain: Show(captain.resid, captain.quality); break;
            case Param.Ship ship: Show(ship.resid, ship.quality); break;
            case down.CaptainInfo captain:
                ShowQulity(captain.quality);
                ShowRes(captain.resid, captain.name.Length > 0 ? captain.name : Proxies.player.vo.name);
                break;
            case down.UpdateItem item: ShowItem(item); break;
        }
    }

    private void Show(string resid, int quality, bool hasTips = false)
    {
        ShowQulity(quality);
        ShowRes(resid);
        if (hasTips) UseTips();
    }

    private void ShowItem(down.UpdateItem stack)
    {
        var item = ItemData.Shown(stack.itemsn);
        Show(item.resid, item.quality, hasTips: true);
        if (stack.strength is { } strength && Protocol.codes.ItemType.CanStrengthEquip(item.type)) ShowStrength(strength.slevel);
        else ShowIntro(stack.count < 2 ? "" : stack.count);
        card?.Show(item, currQ, transform.Active);
        Tint();
    }

    /// <param name="whose">The player's name, if it is the face of one.</param>
    public void ShowRes(string resid, string whose = "")
    {
        face.Object.Active = transform.Active;
        img?.Tint = ownTint!.Value;
        if (resid == currResid && whose == currWhose) return;
        (currResid, currWhose) = (resid, whose);
        face.Picture = Proxies.res.GetRes(resid);
        if (resWidth > 0 || resHeight > 0) face.Object.Rect!.Size = new Vector2(resWidth, resHeight);
        else face.NaturalSize();
        if (whose.Length > 0) PlayerFace.Show(face, resid, whose);
        else PlayerFace.Clear(face);
        if (!Explained.TryGetValue(resid, out var text)) return;
        tips = TextData.GetTxt(text);
        UseTips();
    }

    public void ShowQulity(int q)
    {
        currQ = q;
        img?.Picture = QualityFrame.Of(q);
        img?.Tint = q == 0 && currResid is null ? Vacant : ownTint!.Value;
    }

    public void ShowCard(Param.Item item)
    {
        card?.Show(item, currQ, transform.Active);
        Tint();
    }

    /// <summary>Null hides the caption.</summary>
    /// <param name="align">Null: a number stands in the lower right corner.</param>
    public void ShowIntro(object? value, Align? align = null)
    {
        if (txt is null) return;
        txt.Object.Active = value is not null;
        if (value is null) return;
        txt.Align = align ?? Align.BottomRight;
        txt.Value = Txt.Format("{0}", value);
        txt.Object.Position = new Vector3(txtPos, txt.Object.Position.Z);
    }

    public void ShowNum(long amount) => ShowIntro(currResid == ResidData.MONEY ? DisStyle.GetSimpleNum(amount) : amount);

    public void ShowStrength(int level)
    {
        if (txt is null) return;
        if (level == 0)
        {
            txt.Value = "";
            return;
        }
        txt.Align = Align.TopRight;
        txt.Object.Active = true;
        txt.Value = Style.SetBord(Style.SetColor(Txt.Format("+{0}", level), Style.strength));
    }

    public void SetGray(bool on)
    {
        gray = on;
        Tint();
    }

    public void SetBlue(bool on)
    {
        blueGray = on;
        Tint();
    }

    private void Tint()
    {
        var look = gray ? Look.Grey : blueGray ? Look.Blue : Look.Plain;
        face.Look = look;
        if (img is not null) img.Look = look;
        card?.SetLook(look);
    }

    public void ClearRes()
    {
        currResid = null;
        face.Picture = null;
        PlayerFace.Clear(face);
        face.Object.Active = false;
        ShowQulity(0);
        card?.Clear();
    }

    public virtual void ShowNone()
    {
        ClearRes();
        (data, tips) = (null, null);
        if (txt is not null) txt.Object.Active = false;
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        if (!show && txt is not null) txt.Object.Active = false;
        face.Object.Active = show && face.Picture is not null;
        card?.SetActive(show);
    }

    public override void ShowTips()
    {
        // The hook stays when an icon shows a captain or a ship next, of which there is nothing to tell here.
        if (data is Param.Goods or Param.Kungfu or down.UpdateItem) Tips.ShowTips(data, rect);
        else if (data is null && tips is { Length: > 0 }) Tips.ShowTips(tips, rect);
    }

    public override void CloseTips() => Tips.CloseItemTips();

    private static Vector2 Place(Text txt) => new(txt.Object.Position.X, txt.Object.Position.Y);
}
