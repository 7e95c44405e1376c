using Harbour.ready;
using Harbour.state;

namespace Harbour.mail;

/// <summary>Where a captain reads letters, takes what they hold and throws them away.</summary>
public sealed class PostOffice(Letters letters) : IRoom, IHears<Created>, IHears<MadeReady>
{
    private const int CaptainsCard = 6601;

    public void Hear(Created deed) => letters.Send(deed.Captain, new Letter(LetterDoc.Welcome) { Award = Award.Item(CaptainsCard, 2) });

    /// <summary>Who has come so far had the welcome long ago.</summary>
    public void Hear(MadeReady deed)
    {
        Box(deed.Captain).RemoveAll(static letter => letter.Doc == LetterDoc.Welcome);
        Letters.Count(deed.Captain);
    }

    public down.OpenMail OpenMail(Captain captain, up.OpenMail ask) => new()
    {
        mailList = [.. Enumerable.Reverse(captain.Peek<Mailbox>()?.letters ?? []).Select(static it => new down.OpenMail.MailData
        {
            mailId = it.Id, createTime = it.Date, status = it.IsRead ? 1 : 0, accessoryStatus = AccessoryStatus(it), doc = it.Doc, text = it.Title,
        })],
    };

    /// <summary>Its amounts are what lies in the letter, not totals.</summary>
    public down.ReadMail ReadMail(Captain captain, up.ReadMail ask)
    {
        var letter = Find(captain, ask.mailId);
        letter.IsRead = true;
        Letters.Count(captain);
        var held = letter.Award;
        return new()
        {
            mailId = letter.Id, createTime = letter.Date, status = 1, accessoryStatus = AccessoryStatus(letter),
            doc = letter.Doc, text = letter.Title, content = letter.Text, param = letter.Param,
            money = (int)held.Silver, feiqian = (int)held.Gold, tongbao = (int)held.BoughtGold, shell = (int)held.Shells, pearl = (int)held.Pearls,
            starfish = (int)held.Starfish, glory = (int)held.Glory, honor = held.Honor, vipExp = held.VipPoints, sellNum = held.Permits,
            shipExp = held.ShipExp, captainExp = held.CaptainExp,
            item = [.. held.Items.Select(static it => new down.UpdateItem { itemsn = it.itemsn, count = it.count })],
        };
    }

    public down.GetMailAccessory GetMailAccessory(Captain captain, up.GetMailAccessory ask)
    {
        var letter = Find(captain, ask.mailId);
        if (!letter.HoldsSomething) throw new Refusal(letter.IsClaimed ? Status.LetterClaimed : Status.LetterHoldsNothing);
        Claim(captain, [letter]);
        return new() { mailId = letter.Id };
    }

    /// <summary>All or nothing, since the client marks all as claimed.</summary>
    public down.GetMailAccessoryAll GetMailAccessoryAll(Captain captain, up.GetMailAccessoryAll ask)
    {
        Claim(captain, Box(captain));
        return new();
    }

    /// <summary>The window asks no question, so what is unclaimed is claimed first.</summary>
    public down.DeleteMail DeleteMail(Captain captain, up.DeleteMail ask)
    {
        Claim(captain, [Find(captain, ask.mailId)]);
        Remove(captain, letter => letter.Id == ask.mailId);
        return new() { mailId = ask.mailId };
    }

    public down.DeleteMailAll DeleteMailAll(Captain captain, up.DeleteMailAll ask) =>
        new() { mailIdList = Remove(captain, static letter => (letter.IsRead || letter.IsClaimed) && !letter.HoldsSomething) };

    private static void Claim(Captain captain, List<Letter> among)
    {
        var full = among.FindAll(static letter => letter.HoldsSomething);
        var award = full.Aggregate(new Award(), static (sum, letter) => sum + letter.Award);
        captain.Depot.MustHaveRoomFor(award.Items, Status.NoRoomForLetter);
        foreach (var letter in full) letter.IsClaimed = letter.IsRead = true;
        Letters.Count(captain);
        captain.Grant(award);
    }

    private static List<int> Remove(Captain captain, Predicate<Letter> goes)
    {
        var ids = Box(captain).FindAll(goes).ConvertAll(static letter => letter.Id);
        Box(captain).RemoveAll(goes);
        Letters.Count(captain);
        return ids;
    }

    private static List<Letter> Box(Captain captain) => captain.Keeps<Mailbox>().letters;

    private static Letter Find(Captain captain, int mailId) => Box(captain).Find(letter => letter.Id == mailId) ?? throw new Refusal(Status.NoLetter);

    private static int AccessoryStatus(Letter letter) => letter.Award.IsEmpty ? 0 : letter.IsClaimed ? 2 : 1;
}
