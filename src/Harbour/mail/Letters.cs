using Harbour.state;
using Harbour.time;
using Protocol.data;

namespace Harbour.mail;

/// <summary>Any room may write to a captain, who is there or not.</summary>
public sealed class Letters(Calendar calendar, GameData tables) : IHears<DepotOverflowed>, IHears<CameBack>
{
    private const int MostLetters = 200;

    /// <summary>A prize that is too large for one letter comes in several, all with the same words.</summary>
    public void Send(Captain captain, Letter letter)
    {
        var box = captain.Keeps<Mailbox>();
        var date = letter.Date != 0 ? letter.Date : calendar.Stamp;
        foreach (var parcel in Parcels.Of(letter.Award, tables)) box.letters.Add(letter with { Id = ++box.lastId, Date = date, Award = parcel });

        // The oldest make room, but nothing unclaimed is ever lost.
        var spent = box.letters.SkipLast(1).Where(static old => !old.HoldsSomething).Take(box.letters.Count - MostLetters).Select(static old => old.Id).ToHashSet();
        box.letters.RemoveAll(old => spent.Contains(old.Id));
        Count(captain);
        TellNews(captain);
    }

    /// <summary>What a battle has brought is told after it. Ten chests opened at once say it once.</summary>
    public void Hear(DepotOverflowed deed)
    {
        var captain = deed.Captain;
        var isTold = captain.Peek<Mailbox>()?.letters is [.., { Doc: LetterDoc.DepotWasFull } last] && last.Date == calendar.Stamp;
        Send(captain, new Letter(LetterDoc.DepotWasFull) { Award = Award.Things(deed.Items) });
        if (!isTold) captain.TellAsItIs(new down.Fsa { type = NoticeType.Marquee, isChat = true, isFightend = true, doc = NoticeDoc.DepotIsFull });
    }

    public void Hear(CameBack deed) => TellNews(deed.Captain);

    /// <summary>Brings the snapshot's counts up to date.</summary>
    public static void Count(Captain captain)
    {
        var letters = captain.Keeps<Mailbox>().letters;
        captain.State.sysUnread = letters.Count(static letter => !letter.IsRead);
        captain.State.accessory = letters.Count(static letter => letter.HoldsSomething);
    }

    /// <summary>Only when something has arrived, or may have. An open window fetches and reads at this, so reading must never bring it about.</summary>
    internal static void TellNews(Captain captain)
    {
        var state = captain.Seen;
        captain.TellAsItIs(new down.MailUpdate { sysUnread = state.sysUnread, roleUnread = state.roleUnread, accessory = state.accessory });
    }
}
