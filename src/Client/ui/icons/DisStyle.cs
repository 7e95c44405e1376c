namespace Client.ui.icons;

/// <summary>How names, qualities and numbers are written.</summary>
public static partial class DisStyle
{
    public static string GetQualityName(string name, int quality) => Style.SetColor(name, Style.GetQualityColor(quality));

    public static string GetQualityStr(int quality, bool useStar) => GetQualityName(QualityType.GetQualityStr(quality, useStar), quality);

    public static string GetSimpleQualityStr(int quality) => GetQualityName(QualityType.GetSimpleQualityStr(quality), quality);

    /// <summary>Thousands from ten thousand on, millions from a thousand million on. With its comma, 10,000 would be longer than 10K.</summary>
    public static string GetSimpleNum(long k) => k switch
    {
        10_000 when C.IsEnglish => "10K",
        <= 10_000 => Txt.Format("{0}", k),
        <= 1_000_000_000 => Txt.Format("{0:N0}K", k / 1000),
        _ => Txt.Format("{0:N0}M", k / 1_000_000),
    };

    public static string GetMyName() => Markup.Plain(Proxies.player.vo.name);

    /// <summary>Where a player comes from, who they are and what they are called. Players choose their names, so markup in them is only letters.</summary>
    public static string GetRoleName(string name, string server = "", bool color = true, int titleid = 0)
    {
        (name, server) = (Markup.Plain(name), Markup.Plain(server));
        var text = color ? Style.SetColor(name, Style.rolename) : name;
        if (titleid > 0 && YuanyangData.GetTitle(titleid) is { } honour)
        {
            var title = GetQualityName(honour.abbr, honour.quality);
            text = C.IsEnglish ? $"{title} {text}" : text + title;
        }
        if (server.Length == 0) return text;
        return (color ? Style.SetColor(server, Style.server) : server) + "-" + text;
    }
}
