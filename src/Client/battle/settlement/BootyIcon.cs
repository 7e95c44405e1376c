namespace Client.battle.settlement;

/// <summary>A place in a hold, and the piece of booty in it.</summary>
public sealed class BootyIcon : Icon
{
    private readonly SceneObject? less;   // null: nothing can be given back from here

    public BootyIcon(SceneObject node, bool isMy, int width, int height, SceneObject? caption = null, SceneObject? mark = null,
        SceneObject? faceGroup = null, SceneObject? frontGroup = null) : base(node, width, height, caption, faceGroup, frontGroup)
    {
        this.isMy = isMy;
        less = mark ?? node.Find("less");
        SetCanReturn(false);
    }

    /// <summary>Null: it stands for nothing that the server knows.</summary>
    public down.Booty? booty { get; set; }

    /// <summary>On the player's own side.</summary>
    public bool isMy { get; }

    /// <summary>It was taken just now.</summary>
    public bool canReturn { get; private set; }

    public void SetCanReturn(bool bl)
    {
        canReturn = bl;
        less?.Active = bl;
    }

    public int GetQuality() => (data as down.UpdateItem)?.data?.quality ?? 0;

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        less?.Active = show && canReturn;
    }

    public override void ShowNone()
    {
        base.ShowNone();
        SetCanReturn(false);
    }
}

public static class BootyIcons
{
    /// <summary>Goods or an item, with their number. An empty hold shows as empty.</summary>
    public static void ShowBooty(this Icon icon, down.Booty booty)
    {
        icon.ShowNone();
        if (booty is { goodsid: 0, itemsn: 0 }) return;
        icon.ShowData(booty.goodsid != 0 ? GoodsData.GetGoodsById(booty.goodsid) : new down.UpdateItem { itemsn = booty.itemsn });
        icon.ShowIntro(booty.count);
    }

    /// <summary>A ship's hold. Goods that the tables don't know show as none.</summary>
    public static void ShowCargo(this Icon icon, down.Cargo? cargo) =>
        icon.ShowBooty(cargo is { num: > 0 } && GoodsData.GetGoodsById(cargo.goodsid) is not null ? new() { goodsid = cargo.goodsid, count = cargo.num } : new());
}
