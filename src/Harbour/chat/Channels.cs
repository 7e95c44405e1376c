using System.Text.RegularExpressions;
using Harbour.folk;
using Harbour.state;
using Protocol.data;

namespace Harbour.chat;

/// <summary>Passes the lines of the chat on, and keeps none. A client composes its whole line, so the harbour sees to it that it poses as nobody.</summary>
public sealed partial class Channels(Players players, CaptainDirectory directory, Manners manners, GameData tables) : IRoom
{
    private const int LongestLine = 600;   // with its tags
    // As clients write them. Other words and colours could pose as the staff, or as the game itself.
    private const string Labels = "全服|势力|勢力|远洋|遠洋|本服|World|Camp|Ocean|Server", Colors = "#FFFF00|#FFCC00|#00FF00";
    private const string Camps = "北欧|北歐|西欧|西歐|North|West", Staff = "#FF155D";

    [Flags]
    private enum Circle { Realm = 0, Camp = 1, Caribbean = 2 }

    [GeneratedRegex("<color=" + Staff, RegexOptions.IgnoreCase)]
    private static partial Regex StaffColor { get; }

    [GeneratedRegex("</?color(=[^<>]*)?>")]
    private static partial Regex ColorTag { get; }

    public down.ChatMessageLaba ChatMessageLaba(Captain captain, up.ChatMessageLaba ask) => Relay<down.ChatMessageLaba>(captain, ask.msg, Circle.Realm);

    public down.ChatMessageCamp ChatMessageCamp(Captain captain, up.ChatMessageCamp ask) => Relay<down.ChatMessageCamp>(captain, ask.msg, Circle.Camp);

    public down.ChatMessageYY ChatMessageYY(Captain captain, up.ChatMessageYY ask) => Relay<down.ChatMessageYY>(captain, ask.msg, Circle.Caribbean);

    public down.ChatYuanyangServer ChatYuanyangServer(Captain captain, up.ChatYuanyangServer ask) =>
        Relay<down.ChatYuanyangServer>(captain, ask.msg, Circle.Caribbean);

    public down.ChatYuanyangCamp ChatYuanyangCamp(Captain captain, up.ChatYuanyangCamp ask) =>
        Relay<down.ChatYuanyangCamp>(captain, ask.msg, Circle.Caribbean | Circle.Camp);

    private T Relay<T>(Captain captain, string line, Circle circle) where T : notnull, new()
    {
        bool Belongs(Captain one) =>
            (!circle.HasFlag(Circle.Camp) || one.Camp == captain.Camp) && (!circle.HasFlag(Circle.Caribbean) || Berth.IsInCaribbean(one.Seen.zone));

        if (captain.Level < tables.Setting("chat")) throw new Refusal(Status.LevelTooLow);
        if (!Belongs(captain)) throw new Refusal(Status.WrongPlace);
        manners.Allow(captain, WordsOf(line, captain.Seen));

        // A record of their own: the answer names the role id and is given the sender's gold.
        players.Here(captain.Realm).Where(one => one != captain && Belongs(one)).Tell(Said<T>(captain.Seen, line, directory.Of(captain).PublicId));
        return Said<T>(captain.Seen, line, captain.RoleId);
    }

    /// <summary>What stands behind the sender's name. Refuses a line that no honest client composes.</summary>
    private static string WordsOf(string line, down.PlayGame sender) =>
        line.Length <= LongestLine && line.ReplaceLineEndings("") == line && (sender.gamemaster || !StaffColor.IsMatch(line))
        && ColorTag.Replace(line, "").Split(':', 2) is [_, { Length: > 0 } words] && Regex.IsMatch(line, FormOf(sender))
            ? words
            : throw new Refusal(Status.BadRequest);

    // "[全服](北欧)安妮:好", and for a knight "[全服](北欧)安妮骑士:好" or "[World] (North) Knight Anne: Ahoy". The words have their channel's colour: in any other,
    // the end of a long line could look like the staff's next one, or like news of the game's own.
    private static string FormOf(down.PlayGame sender)
    {
        static string Colored(string words, string color = @"#\w{6}") => $"<color={color}>{words}</color>";
        var label = Colored($@"\[({Labels})\]", $"(?<channel>{Colors})");
        var honour = WendrakeType.IsWendrake(sender.isWendrake) ? $"({Colored("Velnorian")})?" : "";
        var origin = sender.gamemaster ? Colored(@"\(\w+\)", Staff) : $@"\(({Camps}|{Regex.Escape(sender.server)})\)";
        var title = sender.titleId > 0 ? $"({Colored(@"\w+")})?" : "";
        var words = Colored("((?!</?color).)+", sender.gamemaster ? Staff : @"\k<channel>");
        return $"^{label} ?{honour}{origin} ?({title} )?{Regex.Escape(sender.name)}{title}: ?{words}$";
    }

    // The five records have these fields alike, and no type in common.
    private static T Said<T>(down.PlayGame sender, string line, string id) where T : new()
    {
        var record = new T();
        (string Field, object Value)[] fields =
        [
            ("msg", line), ("roleid", id), ("name", sender.name), ("server", sender.server), ("vipLevel", sender.vipLevel),
            ("gamemaster", sender.gamemaster), ("isWendrake", sender.isWendrake), ("titleId", sender.titleId),
        ];
        foreach (var (field, value) in fields) typeof(T).GetProperty(field)!.SetValue(record, value);
        return record;
    }
}
