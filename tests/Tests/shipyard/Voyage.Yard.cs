using Client.boot;
using Client.data;
using Client.framework.gui;
using Client.shipyard.tree;
using Engine.scene;
using Engine.ui;
using Harbour.assets;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>How many of an item the client knows of, fitted or not.</summary>
    public int Has(int item) => Proxies.item.GetItemCount(item);

    /// <summary>The first stack of an item, as the client knows it.</summary>
    public down.UpdateItem Stack(int item) => Proxies.item.GetItemBySn(item)!;

    public Voyage IsGiven(params (int Item, int Count)[] things) =>
        AtHarbour(captain => captain.Grant(Award.Things(things.Select(static it => new protobufdata.Param.ItemCount { itemsn = it.Item, count = it.Count }))));

    /// <summary>In the open tree: scrolls to a type, and taps it.</summary>
    public Voyage PicksShip(int type)
    {
        Until("the tree stands", static () => FactoryTree.instance is { isActive: true }).Plays(Moment);
        var tree = FactoryTree.instance!;
        tree.GetChild<ScrollView>("group").Reveal(tree.Find($"group/view/content/items/shiptreeitem{type - 1}"));
        return Taps($"shiptreeitem{type - 1}/btn");
    }

    /// <summary>In a grid of icons of the window in front: taps the first that shows this item.</summary>
    public Voyage PicksItem(int item) => Taps($"iconGroup/{PlaceOf("iconGroup", item, static place => place.Find("face")!)}");

    /// <summary>In the grid of cards: taps the first that has this card's picture and level.</summary>
    public Voyage PicksCard(int card)
    {
        var level = $"+{ItemData.Shown(card).level}";
        var place = PlaceOf("depot/img", card, static face => face, face => face.Find("level")!.Get<Image>()!.Picture!.Name.EndsWith(level));
        return Taps($"depot/qualityBg1/{place}");
    }

    private static string PlaceOf(string grid, int item, Func<SceneObject, SceneObject> face, Func<SceneObject, bool>? also = null)
    {
        var picture = Proxies.res.GetRes(ItemData.Shown(item).resid);
        return Panel.Front!.Find(grid).Children.First(place => place.Active && face(place).Get<Image>()!.Picture == picture && also?.Invoke(place) != false).Name;
    }
}
