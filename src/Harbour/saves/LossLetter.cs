using Harbour.mail;
using Harbour.state;
using Harbour.time;
using Harbour.data;

namespace Harbour.saves;

/// <summary>Tells each player who comes in after the save file was found damaged why things are not as they were left.</summary>
public sealed class LossLetter(Saves saves, Letters letters, Texts texts, Calendar calendar) : IHears<LoggingIn>
{
    private readonly HashSet<Captain> told = [];

    public void Hear(LoggingIn deed)
    {
        if (saves.Loss is not { } loss || !told.Add(deed.Captain)) return;
        var text = loss.BackTo is { } then
            ? texts.Of("存档已损坏，已回到 {0} 的备份。", calendar.Local(then).ToString("yyyy-MM-dd HH:mm"))
            : texts.Of("存档已损坏，且没有备份，只能重新开始。");
        letters.Send(deed.Captain, new Letter(0) { Title = texts.Of("存档已损坏"), Text = text + texts.Of("损坏的存档仍保留在原处。") });
        deed.Captain.TellAsItIs(new down.Fsa { type = NoticeType.Marquee, isChat = true, content = text });
    }
}
