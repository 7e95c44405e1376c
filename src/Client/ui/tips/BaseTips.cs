using System.Numerics;

namespace Client.ui.tips;

/// <summary>The tooltip's window: a picture with a name, contents that fit the record, and the set that a piece belongs to.</summary>
public class BaseTips : UIItem
{
    private const float Gap = 20, SetStep = 458, Margin = 28;

    private readonly Image? iconParent, icon;
    private readonly Text? nameTxt;
    private readonly SetTips Tz;
    private BaseContent? content;    // null: nothing was shown yet
    private UIRect? tragetRect;      // null: it belongs to nothing and stays where it is
    private bool isTz;
    private string? currResid;

    public BaseTips(SceneObject node) : base(node)
    {
        node.SetParent(Core.aniCanvas.gameObject);
        node.Scale = Vector3.One;
        iconParent = GetChild<Image>("icon");
        icon = GetChild<Image>("icon/icon");
        nameTxt = GetChild<Text>("icon/nameTxt");
        if (iconParent is not null) iconParent.Object.Active = false;
        Tz = new SetTips(Layouts.Build("other/tips/setTips", node.Parent));
        foreach (var part in (SceneObject[])[node, Tz.transform])
        {
            var events = part.Add<TipsEventBehaviour>();
            events.OnLayoutDone = OnLayoutDone;
            events.CloseFunc = Close;
            part.Add(new FadeGroup { TakesTouches = false });   // a click is for what lies below
            part.Active = false;
        }
    }

    public virtual void ShowData(object? record, UIRect? rect)
    {
        tragetRect = rect;
        ShowContent(record);
        var set = record is down.UpdateItem item ? ItemData.IsTaozhuang(item.itemsn) : null;
        isTz = set is not null;
        if (set is not null) Tz.ShowTaozhuang(set, (down.UpdateItem)record!);
        transform.Active = true;
        Refresh();
    }

    public void ShowContent(object? record)
    {
        UpdateContent(record switch
        {
            Param.Goods or down.UpdateItem => TipsContentType.itemAndGoods,
            Param.Kungfu => TipsContentType.kungfu,
            _ => TipsContentType.text,
        });
        content!.ShowContent(record);
        rect!.Width = content.rect!.Width + 2 * Margin;
        ShowQulity(content.quality);
        ShowRes(content.resid);
        if (nameTxt is not null) nameTxt.Value = content.nameStr;
    }

    private void UpdateContent(TipsContentType type)
    {
        if (content?.type == type) return;
        content?.transform.DestroyNow();
        content = type switch
        {
            TipsContentType.itemAndGoods => new ItemContent(Layouts.Build("other/tips/contentItem", transform)),
            TipsContentType.kungfu => new KungfuContent(Layouts.Build("other/tips/contentKungfu", transform)),
            _ => new TextContent(Layouts.Build("other/tips/contentText", transform)),
        };
    }

    private void ShowQulity(int q)
    {
        if (iconParent is not null) iconParent.Picture = QualityFrame.Of(q);
    }

    private void ShowRes(string resid)
    {
        if (resid == currResid || icon is null || iconParent is null) return;
        currResid = resid;
        iconParent.Object.Active = resid.Length > 0;
        icon.Picture = resid.Length > 0 ? Proxies.res.GetRes(resid) : null;
    }

    public void Refresh()
    {
        if (tragetRect is not null) SetPos(tragetRect);
    }

    public void OnLayoutDone() => Refresh();

    public void Close() => transform.Active = Tz.transform.Active = false;

    /// <summary>Beside the element, on the side where the window has more room, and inside the window.</summary>
    public void SetPos(UIRect target)
    {
        var canvas = transform.Parent!;
        Matrix3x2.Invert(canvas.WorldMatrix, out var toCanvas);
        var area = target.Area.Around(target.Owner.WorldMatrix * toCanvas);
        var isLeft = area.Center.X < canvas.Rect!.Area.Center.X;

        var size = rect!.Size;
        var x = isLeft ? area.Right + Gap : area.X - Gap - size.X;
        var place = Put(rect, new Vector2(x, area.Y), area.Top);
        Tz.transform.Active = isTz;
        if (isTz) Put(Tz.rect!, place + new Vector2(isLeft ? SetStep : -SetStep, 0), place.Y + size.Y);
    }

    /// <summary>Stands on the level of a lower edge, or hangs from an upper one when it is too high for that.</summary>
    private Vector2 Put(UIRect it, Vector2 corner, float top)
    {
        var whole = transform.Parent!.Rect!.Area;
        var size = it.Size;
        if (corner.Y + size.Y > whole.Top) corner.Y = top - size.Y;
        corner = Vector2.Max(new Vector2(whole.X, whole.Y), Vector2.Min(corner, new Vector2(whole.Right, whole.Top) - size));
        it.Owner.Position = new Vector3(corner + it.Pivot * size, it.Owner.Position.Z);
        return corner;
    }
}
