using Harbour.time;

namespace Harbour.mail;

/// <summary>Any room may write to a captain, who is there or not.</summary>
public sealed class Letters(Calendar calendar) : IHears<DepotOverflowed>
{
    private const int DepotWasFull = 1;

    public void Send(Captain captain, Letter letter)
    {
        var box = captain.Keeps<Mailbox>();
        box.letters.Add(letter with { Id = ++box.lastId, Date = letter.Date != 0 ? letter.Date : calendar.Now.ToUnixTimeSeconds() });
        Count(captain);

        var state = captain.State;
        captain.TellAsItIs(new down.MailUpdate { sysUnread = state.sysUnread, roleUnread = state.roleUnread, accessory = state.accessory });
    }

    public void Hear(DepotOverflowed deed) => Send(deed.Captain, new Letter(DepotWasFull) { Award = Award.Things(deed.Items) });

    /// <summary>Brings the snapshot's counts up to date.</summary>
    public static void Count(Captain captain)
    {
        var letters = captain.Keeps<Mailbox>().letters;
        (captain.State.sysUnread, captain.State.accessory) = (letters.Count(static letter => !letter.IsRead), letters.Count(static letter => letter.HoldsSomething));
    }
}
