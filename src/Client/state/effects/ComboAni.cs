namespace Client.state.effects;

/// <summary>Puts the parts of a synthesis and what they become into its effect.</summary>
public sealed class ComboAni
{
    private const float Seconds = 2;

    public void ShowCombo1(SceneObject effect, List<Param.Item> list, Param.Item result)
    {
        // The effect has places for the largest synthesis; those that this one doesn't fill are left out.
        for (var i = 0; effect.Find("icon" + i) is { } icon; i++)
            if (i < list.Count) Show(list[i], icon, IsCard(list[i]));
            else icon.Active = false;

        var rImg = effect.Find("step2/icon")!;
        Show(result, rImg, list.Exists(IsCard));
        rImg.Add<AlphaChildFollowMe>();
        effect.Add(new Engine.effects.Effect { Seconds = Seconds });
    }

    /// <summary>Lays a card's rim and its level over an icon.</summary>
    public static void SetCardFace(Param.Item item, SceneObject parent)
    {
        var card = Icon.Layer("card", parent, parent);
        card.Object.Rect!.Size = parent.Rect!.Size;
        card.Picture = Proxies.res.LoadSprite(ResidData.cardFaceBg, ResidData.GetCardQ(item.quality));
        IconCard.LevelOn(parent, parent).Picture = Proxies.res.LoadSprite(ResidData.cardFaceBg, ResidData.GetCardLevel(item.level));
    }

    private static bool IsCard(Param.Item item) => item.type == ItemType.typeGoodsCard;

    private static void Show(Param.Item item, SceneObject icon, bool asCard)
    {
        icon.Get<Image>()!.Picture = Proxies.res.GetRes(item.resid);
        if (asCard) SetCardFace(item, icon);
    }
}
