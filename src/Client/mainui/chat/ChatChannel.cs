namespace Client.mainui.chat;

/// <param name="color">Null: its lines bring their own.</param>
/// <param name="isOverseas">Lines here name the sender's server, not the camp.</param>
public sealed class Channel(int number, string name, string? color, bool isOverseas = false)
{
    public int channel => number;
    public string label => C.c(name);
    public bool IsOverseas => isOverseas;

    public string Colored(string text) => color is null ? text : Style.SetColor(text, color);
}

public static class ChatChannel
{
    public static readonly Channel
        LABA = new(1, "全服", "#FFFF00"),
        CAMP = new(2, "势力", "#FFCC00"),
        GUILD = new(3, "公会", "#00FF00"),
        PRIVATE = new(4, "私聊", "#FF33FF"),
        SYSTEM = new(5, "系统", null),
        YY = new(6, "远洋", "#FFFF00", isOverseas: true),
        YY_SERVER = new(7, "本服", "#00FF00", isOverseas: true),
        YY_CAMP = new(8, "势力", "#FFCC00", isOverseas: true);
}

/// <summary>One line as it is shown, and the number of its channel.</summary>
public sealed record ChatItemVo(string msg, int channel);

/// <summary>A line that the player has sent.</summary>
public sealed record ChatRecordVo(Channel channel, string msg);
