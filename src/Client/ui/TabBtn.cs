namespace Client.ui;

/// <summary>One tab. Its layout gives the looks of the chosen one: a SpritePicker on the tab, a ColorPicker on the caption.</summary>
public class TabBtn : UIItem
{
    private readonly Image? img;
    private readonly SpritePicker? picker;      // null: the chosen tab looks like the others
    private readonly ColorPicker? colorPicker;
    private readonly SceneObject? alertPoint;   // null: it has no red dot

    private Action<TabBtn>? action;

    public int idx { get; private set; }
    public string label { get; private set; } = "";
    public bool isSelected { get; private set; }

    /// <summary>Null: it has no caption.</summary>
    public Text? txt { get; }

    public Picture? normal { get; internal set; }
    public Color normalColor { get; internal set; } = Color.White;
    public Picture? selected => picker?.sprite ?? normal;
    public Color selectedColor => colorPicker?.color ?? normalColor;

    public TabBtn(SceneObject node, SceneObject? txtT = null, SceneObject? alertPoint = null) : base(node)
    {
        img = node.Get<Image>();
        picker = node.Get<SpritePicker>();
        this.alertPoint = alertPoint;
        normal = img?.Picture;
        if (alertPoint is not null) alertPoint.Active = false;
        txt = (txtT ?? node.Find("txt"))?.Get<Text>();
        if (txt is not null)
        {
            normalColor = txt.Tint;
            colorPicker = txt.Object.Get<ColorPicker>();
        }
        if (node.Get<Button>() is not { } btn) return;
        btn.Clicked = SelectHandler;
        if (txt is not null) btn.Carry(txt.Object);
    }

    public void SetData(string label, Action<TabBtn>? action, int idx)
    {
        this.label = label;
        this.action = action;
        this.idx = idx;
        if (txt is not null) txt.Value = label;
    }

    public virtual void SelectHandler() => action?.Invoke(this);

    /// <summary>The chosen tab takes no taps.</summary>
    public void Select(bool selected)
    {
        isSelected = selected;
        img?.HitTarget = !selected;
        img?.Picture = selected ? this.selected : normal;
        txt?.Tint = selected ? selectedColor : normalColor;
    }

    public void ShowAlert(bool show)
    {
        if (alertPoint is not null) alertPoint.Active = show && transform.Active;
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        if (txt is not null) txt.Object.Active = show;
        ShowAlert(false);
    }
}
