using Client.boot;
using Client.framework.gui;
using Engine.scene;
using Harbour.mail;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>A part of the open activity window's body.</summary>
    public static SceneObject ActPart(string path) => Panel.Front!.Find("body/view/content/" + path);

    /// <summary>The first activity of that type which isn't over.</summary>
    public static down.IActEntry ActEntry(int type, bool isNewbie = false) => ActEntries(isNewbie).First(act => act.type == type && act.status != 2);

    public static IEnumerable<down.IActEntry> ActEntries(bool isNewbie) => isNewbie ? Proxies.act.newbieActData!.actlist : Proxies.act.timedActData!.actlist;

    /// <summary>Oldest first, as the harbour has them.</summary>
    public List<Letter> LettersOf(int doc) => Harbours(captain => captain.Peek<Mailbox>()?.letters.FindAll(letter => letter.Doc == doc) ?? []);

    public Voyage OpensAct(int type, bool isNewbie = false)
    {
        if (isNewbie) Proxies.menu.ShowNewbieAct(ActEntry(type, isNewbie).id);
        else Proxies.menu.ShowLimitAct(ActEntry(type).id);
        return Plays(2 * Moment);
    }

    /// <summary>With the game open, in leaps that are too short for the client to give its connection up.</summary>
    public Voyage SleepsFor(int days)
    {
        for (var leaps = 3 * days; leaps > 0; leaps--)
        {
            Time.Advance(TimeSpan.FromHours(8));
            Plays(Moment);
        }
        return Plays(1);
    }
}
