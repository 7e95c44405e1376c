using Client.boot;
using Client.framework.gui;
using Harbour.ready;
using Tests.voyage;

namespace Tests.state;

public sealed class RouterTests : VoyageTest
{
    /// <summary>Guide strings, and the classes of their windows.</summary>
    private static readonly Dictionary<string, (string Guide, string Window)[]> Buttons = new()
    {
        ["伦敦"] =
        [
            ("1", "Task"), ("1-0", "Task"), ("3", "Setup"), ("4", "MiniMap"), ("5", "FactoryTree"), ("6", "Fleet"), ("7", "Captain"), ("8", "Hire"),
            ("9", "Fuben"), ("9-0", "Fuben"), ("10", "Strength"), ("11", "Business"), ("12", "Depot"), ("13", "Mail"), ("14", "Rank"),
            ("17", "CampfightMenu"), ("17-0", "Dare"), ("18", "ActMenu"), ("18-0", "Act"), ("18-1-7", "Act"), ("20", "Formula"), ("20-1-5", "Formula"),
            ("21", "Mail"), ("22-0-7", "Act"), ("41", "Act"),
            ("2", "Mall"), ("2-0-99", "Mall"), ("15", "FirstRecharge"), ("18-2", "SigninAward"), ("19", "Mall"), ("23", "BindAccount"), ("24", "Help"),
            ("25", "Fuli"), ("26", "Service"), ("30", "Invite"),
        ],
        ["哈瓦那"] =
        [
            ("4", "CaribMiniMap"), ("12", "Depot"), ("13", "Mail"), ("20-1-5", "ComboMenu"), ("27", "Army"), ("36", "CaribMall"), ("29", "CaribQueue"),
            ("31", "CaribRank"), ("32", "Palace"), ("33", "Caribcapacity"), ("34", "Tiant"), ("35", "CaribTitle"), ("37-5", "Task"), ("38", "CaribDaily"),
            ("28", "Diaobaoload"), ("40", "Zhengba"), ("42", "CaribBoss"),
        ],
    };

    private static string? InFront =>
        (Panel.Front ?? (object?)FullScreenView.Shown.FirstOrDefault()?.Get<FullScreenView>())?.GetType().Name;

    [Theory]
    [InlineData("伦敦")]
    [InlineData("哈瓦那")]
    public void Each_button_opens_its_window(string port)
    {
        var game = Voyage.As(Ready.Veteran, at: port).PutsToSea();
        var opened = new List<(string, string)>();
        foreach (var (guide, _) in Buttons[port])
        {
            Proxies.menu.GuidMenu(guide);
            game.Plays(3 * Voyage.Moment);
            opened.Add((guide, InFront ?? "nothing"));
            game.FindsTheMainScreen();
        }
        Assert.Empty(opened.Except(Buttons[port]));
    }

    [Fact]
    public void A_developer_sees_a_ladder_result_without_a_match()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那");
        Proxies.menu.ShowTestF2();
        game.Plays(3 * Voyage.Moment);
        Assert.Equal("TiantiDareEndExp", InFront);
    }
}
