using System.Numerics;

namespace Client.ui;

/// <summary>A bar of tabs, one of them chosen or none. Captions and red dots may lie in groups of their own, in the same order.</summary>
public sealed class TabGroup : UIItem
{
    public const int SELECTED_NONE = -1;

    private readonly SceneObject? txtGroup;
    private readonly SceneObject baseTab;
    private readonly SceneObject? baseTxt, baseAlert;

    /// <summary>Null: nobody is told.</summary>
    public Action<int>? selectAct;

    public IReadOnlyList<string> labelList { get; private set; } = [];
    public List<TabBtn> btns { get; } = [];
    public int selectIdx { get; private set; } = SELECTED_NONE;

    /// <summary>The looks of the last tab of the layout, for owners with tabs of their own.</summary>
    public Picture? tabNormalSprite { get; }
    public Picture? tabSprite { get; }
    public Color tabNormalColor { get; }
    public Color tabColor { get; }

    public TabGroup(SceneObject node, Action<int>? selectAct = null, SceneObject? txtGroup = null, SceneObject? alertGroup = null) : base(node)
    {
        this.selectAct = selectAct;
        this.txtGroup = txtGroup;
        baseTab = node.Children[0];
        baseTxt = First(txtGroup);
        baseAlert = First(alertGroup);
        for (var i = 0; i < node.Children.Count; i++) btns.Add(new TabBtn(node.Children[i], At(txtGroup, i), At(alertGroup, i)));
        var last = btns[^1];
        tabNormalSprite = last.normal;
        tabSprite = last.selected;
        tabNormalColor = last.normalColor;
        tabColor = last.selectedColor;
    }

    /// <summary>As many tabs as labels. More than the layout has are copies of its first one, a step further each.</summary>
    public void SetData(IReadOnlyList<string> labels, float stepX = 0, float stepY = 0)
    {
        labelList = labels;
        while (btns.Count < labels.Count)
        {
            var step = new Vector2(stepX, -stepY) * btns.Count;
            btns.Add(new TabBtn(Copy(baseTab, step)!, Copy(baseTxt, step), Copy(baseAlert, step)) { normal = tabNormalSprite, normalColor = tabNormalColor });
            btns[^1].Select(false);
        }
        for (var i = 0; i < btns.Count; i++)
        {
            btns[i].SetActive(i < labels.Count);
            if (i < labels.Count) btns[i].SetData(labels[i], SelectTab, i);
        }
    }

    public void SelectTab(TabBtn tab) => Select(tab.idx);

    /// <param name="must">Tells the owner even if this tab was chosen already.</param>
    public void Select(int idx, bool must = false)
    {
        if (idx == selectIdx && !must) return;
        selectIdx = idx;
        for (var i = btns.Count - 1; i >= 0; i--) btns[i].Select(i == idx);
        selectAct?.Invoke(idx);
    }

    /// <summary>Without telling anybody.</summary>
    public void ClearSelected()
    {
        GetSelectedTab()?.Select(false);
        selectIdx = SELECTED_NONE;
    }

    public bool IsSelectedNone() => selectIdx == SELECTED_NONE;

    /// <summary>Null: none is chosen.</summary>
    public TabBtn? GetSelectedTab() => selectIdx >= 0 && selectIdx < btns.Count ? btns[selectIdx] : null;

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        if (txtGroup is not null) txtGroup.Active = show;
    }

    private static SceneObject? First(SceneObject? group) => At(group, 0);
    private static SceneObject? At(SceneObject? group, int i) => group is not null && i < group.Children.Count ? group.Children[i] : null;

    private static SceneObject? Copy(SceneObject? template, Vector2 step)
    {
        if (template is null) return null;
        var copy = template.Clone();
        copy.Position = new Vector3(template.Position.X + step.X, template.Position.Y + step.Y, 0);
        return copy;
    }
}
