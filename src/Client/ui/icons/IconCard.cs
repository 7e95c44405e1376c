using System.Numerics;

namespace Client.ui.icons;

/// <summary>The rim and the level that make an icon a card. It is made for the first card that the icon shows.</summary>
internal sealed class IconCard(SceneObject icon, SceneObject frontGroup)
{
    private const float DrawnFor = 128;   // the icon's width for which the level's place is given

    private Image? cardFace, levelFace;

    public void Show(Param.Item item, int quality, bool isIconActive)
    {
        if (item.type is not (ItemType.typeGoodsCard or ItemType.typeChuanzhangCard))
        {
            if (cardFace is not null) cardFace.Object.Active = false;
            return;
        }
        if (cardFace is null) Make();
        cardFace!.Picture = Proxies.res.LoadSprite(ResidData.cardFaceBg, ResidData.GetCardQ(quality));
        var mark = item.type == ItemType.typeGoodsCard ? ResidData.GetCardLevel(item.level) : ResidData.GetCardLevelQ(item.quality);
        levelFace!.Picture = Proxies.res.LoadSprite(ResidData.cardFaceBg, mark);
        cardFace.Object.Active = isIconActive;
    }

    private void Make()
    {
        cardFace = Icon.Layer("card", frontGroup, icon);
        cardFace.Object.Rect!.Size = icon.Rect!.Size;
        levelFace = LevelOn(cardFace.Object, icon);
    }

    /// <summary>The place of a card's level, in the icon's upper left corner.</summary>
    public static Image LevelOn(SceneObject parent, SceneObject icon)
    {
        var level = Icon.Layer("cardLevel", parent, icon);
        var scale = icon.Rect!.Width / DrawnFor;
        level.Object.Rect!.Size = new Vector2(50, 25) * scale;
        level.Object.Rect.AnchoredPosition = new Vector2(-29, 42) * scale;
        return level;
    }

    public void SetLook(Look look)
    {
        if (cardFace is not null) cardFace.Look = levelFace!.Look = look;
    }

    public void SetActive(bool show)
    {
        if (cardFace is not null) cardFace.Object.Active = show && cardFace.Picture is not null;
    }

    public void Clear()
    {
        if (cardFace is null) return;
        cardFace.Picture = null;
        cardFace.Object.Active = false;
    }
}
