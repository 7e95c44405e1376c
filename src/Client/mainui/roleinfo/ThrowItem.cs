using Client.battle.settlement;

namespace Client.mainui.roleinfo;

/// <summary>One ship's cargo, where it would sell, and the button that gives it to the sea.</summary>
/// <param name="part">This row's child of the group of that name.</param>
public sealed class ThrowItem(Func<string, SceneObject> part, Action click) : UIItem(part("imgGroup"))
{
    private readonly Icon icon = new(part("imgGroup"), 98, 98, part("txtGroup"));
    private readonly Text text1 = part("nameGroup").Get<Text>()!, text2 = part("cityGroup").Get<Text>()!;
    private readonly XButton button = new(part("btnGroup"), null, click, part("btnTxtGroup"));

    public void Show(down.ShipDetail shipData)
    {
        ShowNone();
        if (shipData.cargo is not { num: > 0 } cargo || GoodsData.GetGoodsById(cargo.goodsid) is not { } goods) return;
        icon.ShowCargo(cargo);
        text1.Value = DisStyle.GetQualityName(goods.name, goods.quality);
        text2.Value = goods.campid switch { CampType.CAMP_N => C.c("西欧"), CampType.CAMP_W => C.c("北欧"), _ => "" };
        button.SetActive(true);
    }

    public void ShowNone()
    {
        icon.ShowCargo(null);
        text1.Value = text2.Value = "";
        button.SetActive(false);
    }

    public override void SetActive(bool show)
    {
        icon.SetActive(show);
        button.SetActive(show);
        text1.Object.Active = text2.Object.Active = show;
    }
}
