namespace Dravenholt.Studio.Screens;

using Chart;
using Scenes;
using Sheets;
using static Hud;
using static Kit.Pieces;
using static Kit.Ui;

/// <summary>Standing in port: the town is the menu.</summary>
public static class QuayScreen
{
    [Board]
    public static string Quay() => Port(1, Mood.Noon, "里斯本", 2, "今晚码头见！");

    [Board]
    public static string QuayCaribbean() => Port(2, Mood.Evening, "哈瓦那", 3, "骷髅岩见！");

    private static string Port(int port, Mood hour, string name, int camp, string talk) =>
        Document(1920, 1080, () => S($"""
            {Scenes.Port.All[port].Paint(hour)}
            {Each([(1330, 236, 0), (1424, 200, 2)], ((int X, int Y, int Beat) bird) =>
                port == 1 ? At(bird.X, bird.Y, Bird.Draw(bird.Beat), .72, -24) : "")}
            <rect width="1920" height="190" fill="{Fade($"{Night}/.4 {Night}/0")}"/>
            <rect y="880" width="1920" height="200" fill="{Fade($"{Night}/0 {Night}/.4")}"/>
            {Each(Table.Rows("citys/places.txt", ' ').Where(place => place[0] == (port == 2 ? "caribbean" : "europe")), place =>
                Door(place[2], double.Parse(place[3]), double.Parse(place[4])))}
            {Head()}{At(560, 26, new SeaView(camp, 0, 0).Plate(name, 70, 0), 1.6)}{Money()}{Chat("席尔瓦", talk, 500)}
            {MainButtons()}
            """));

    /// <summary>A place's name on a tag with its sign; only the way out is red.</summary>
    private static string Door(string place, double x, double y)
    {
        if (place == "governor") return Governor("哈瓦那城主", "卡塔琳娜·索托", "晨风湾 · 一区", 5, x, y);
        var icon = Icon.Named("place_" + place);
        if (place == "sea") return Button("main", icon.Caption, x - 90, y - 36, 180);
        var wide = Letters.Width(icon.Caption, 27, true, 2) + 84;
        return Put("plate", x - wide / 2, y - 25, wide, 50) + At(x - wide / 2 - 4, y - 31, icon.OnMedal(), 62 / 120.0)
            + Letters.Write(icon.Caption, x + 20, y + 10, 27, White, .5, true, 2);
    }

    /// <summary>Who rules here: arms and title, name, and the server that he or she comes from.</summary>
    private static string Governor(string office, string name, string server, int rank, double x, double y) => S($"""
        {Put("alert", x - 215, y - 52, 430, 104)}{At(x - 208, y - 50, Ranks.Arms(rank, 100))}
        {Say(office, x - 96, y - 12, 23, Gleam)}{Say(server, x + 192, y - 12, 22, Quiet, 1)}{Say(name, x - 96, y + 28, 31, White, 0, true)}
        """);
}
