using Dravenholt;
using Engine.ui;
using Harbour;
using Protocol.codes;
using Tests.harbour;

namespace Tests.tour;

/// <summary>Two windows at one harbour.</summary>
public sealed class TwoPlayersTour
{
    private static readonly DateTime MondayNoon = new(2026, 5, 4, 12, 0, 0);

    private static Task<HarbourHost> Opens(string at) => HarbourHost.Start(
        new DeveloperSettings { Ready = "veteran", At = at, Clock = MondayNoon, Seed = 1 }.ApplyTo(
            new HarbourSettings { SigningKey = TestPlayer.Key }.WithTables(Path.Combine(AppContext.BaseDirectory, "assets"))));

    [Fact]
    public async Task Two_captains_write_and_fight_and_one_quits()
    {
        await using var harbour = await Opens(at: "但泽");
        using var anne = Tour.At(harbour, "Anne", CampType.CAMP_N);
        using var bart = Tour.At(harbour, "Bart", CampType.CAMP_W);
        anne.Taps("mailBtn").Taps("私信").Taps("inputTitle").Types("bart").Presses("Return").Taps("inputBar").Types("Ahoy").Presses("Return").Sees("Anne: Ahoy");
        bart.Taps("mailBtn").Taps("Anne").Sees("Anne: Ahoy").Presses("Escape").Taps("出港").Sees("地图");

        anne.Taps("mail/bg/closeBtn").Taps("出港");
        // The rows of the list move when fleets come and go.
        while (anne.Taps("watchBtn").Taps($"row{anne.Finds("the other is near", RowOfBart)}/btn").Finds("a card opens", NameOnCard) != "Bart") anne.Presses("Escape");
        anne.Taps("攻击").Sees("回合");
        bart.Sees("回合").Quits();
        anne.Sees("经验+").SeesNoMore("回合").Sees("地图").Looks("at sea again");
    }

    [Fact]
    public async Task Two_captains_bid_for_one_place()
    {
        await using var harbour = await Opens(at: "哈瓦那");
        using var anne = Tour.At(harbour, "Clara", CampType.CAMP_N);
        using var bart = Tour.At(harbour, "Dirk", CampType.CAMP_W);
        bart.Taps("城主府").Taps("btnCompete").Taps("seat5/btn").Sees("我的出价");
        anne.Taps("城主府").Taps("btnCompete").Taps("seat5/btn").Taps("确定").Sees("你已参战");
        bart.Taps("确定").Sees("出价必须高于当前报名者").Taps("seat5/btn").Taps("确定").Sees("你已参战");
        anne.Sees("你已失去竞争城主资格").Looks("outbid");
    }

    private static string? NameOnCard(string[] texts) =>
        Array.IndexOf(texts, "玩家資訊") is >= 0 and var title && texts.Length > title + 1 ? Markup.Strip(texts[title + 1]) : null;

    /// <summary>Each row of the list reads: name, "战力", power.</summary>
    private static string? RowOfBart(string[] texts)
    {
        var rows = Enumerable.Range(1, Math.Max(0, texts.Length - 1)).Where(i => texts[i] == "戰力" && texts[i - 1].StartsWith("<color")).ToList();
        return rows.FindIndex(i => texts[i - 1].Contains("Bart")) is >= 0 and var row ? $"{row}" : null;
    }
}
