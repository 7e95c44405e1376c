using Client.boot;
using Client.framework.gui;
using Engine.ui;

namespace Tests.voyage;

public sealed partial class Voyage
{
    public static down.ShipDetail Flagship => Proxies.ship.GetMasterList()[0];

    /// <summary>Scrolls the open window's list of captains to one of them, and taps the row.</summary>
    public Voyage Chooses(down.CaptainInfo captain)
    {
        var list = Panel.Front!.Find("captain");
        var name = Client.fleet.Wording.NameOf(captain);
        var row = list.Find("view/content")!.Children.First(it => it.Active && it.Find("txt")!.Get<Text>()!.Value == name);
        list.Get<ScrollView>()!.Reveal(row);
        return Plays(Moment).Taps("content/" + row.Name);
    }

    /// <summary>What an element of the open window says, without its colours.</summary>
    public string Says(string path) => Markup.Strip(Panel.Front!.GetChild<Text>(path).Value);
}
