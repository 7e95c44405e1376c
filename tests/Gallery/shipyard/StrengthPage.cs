using Harbour.ready;

namespace Gallery.shipyard;

/// <summary>Strengthening and fusing.</summary>
public sealed class StrengthPage : YardPage
{
    [Case] public void With_oils() => Open(Ready.Veteran, null, Menu.ShowStrengthen, "equip/icon", "tab/1", "iconGroup/4", "equip/terms/btn0");
    [Case] public void Nothing_chosen() => Open(Ready.Trader, null, Menu.ShowStrengthen);
    [Case] public void Chooser() => Open(Ready.Veteran, null, Menu.ShowStrengthen, "equip/icon", "tab/1");
    [Case] public void Fusing() => Open(Ready.Veteran, null, Menu.ShowStrengthen, "tab/1", "fuse/tabGroup/1", "fuse/items/qualityBg1/8");
    [Case] public void Fusing_comes_later() => Open(Ready.Trader, null, Menu.ShowStrengthen, "tab/1", "fuse/items/qualityBg1/8");
}
