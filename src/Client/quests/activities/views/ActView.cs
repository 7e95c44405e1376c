using Engine.device;

namespace Client.quests.activities.views;

/// <summary>What one type of activity shows below its description. It shows itself once it has drawn its answer.</summary>
public abstract class ActView(SceneObject node) : UIItem(node)
{
    /// <summary>Where the views begin in the window's body.</summary>
    private const int Top = 284;

    /// <summary>How much longer than usual the body has to be.</summary>
    public int offsetH { get; private set; }

    protected static bool IsNewbie(down.IActEntry act) => act is down.NewbieActUI.TimedActInfo;

    /// <summary>Shows the view, whose "list" has been filled.</summary>
    /// <param name="lead">What stands above that.</param>
    protected void ShowList(int lead = 0)
    {
        offsetH = Top + lead + (int)Find("list")!.Rect!.Height - Act.height;
        SetActive(true);
    }

    /// <summary>An answer that can't be drawn leaves the description alone in the window.</summary>
    protected void Refuse(string what)
    {
        SetActive(false);
        EngineLog.Warning($"{GetType().Name} can't show {what}.");
    }

    /// <summary>Refuses if not.</summary>
    protected bool Knows(IEnumerable<int> items)
    {
        var unknown = items.Where(static itemsn => !ItemData.itemsnDict.ContainsKey(itemsn)).ToList();
        if (unknown.Count > 0) Refuse("the unknown items " + string.Join(", ", unknown));
        return unknown.Count == 0;
    }

    protected bool Knows(IEnumerable<down.IActPrize> prizes) => Knows(prizes.SelectMany(static prize => prize.item).Select(static item => item.id));
}
