using Client.battle.teams;

namespace Client.caribbean.army;

/// <summary>The player's teams beside the shop, each with the button that dismisses it.</summary>
public sealed class ArmyQueue : UIItem
{
    private readonly ArmyQueueItem[] items;

    public ArmyQueue(SceneObject window, ArmyModel pm) : base(window)
    {
        new ScrollText(Find("rule")!).SetText(TextData.GetTxt(TextData.Army_Rule2));
        items = [.. Find("queue")!.Children.Select((slot, idx) => new ArmyQueueItem(slot, idx, ClickItem))];

        void ClickItem(down.YuanyangTeam team) => Alert.Show(Txt.Format(C.c("确定要解雇{0}吗?"), TeamLook.NameOf(team)), () => pm.FireArmy(team.id));
    }

    public void Show()
    {
        foreach (var (slot, item) in items.Index()) item.Show(TeamLook.Own(slot));
    }
}

public sealed class ArmyQueueItem : UIItem
{
    private readonly Icon icon;
    private readonly XButton btn;
    private readonly TermTxt term;
    private down.YuanyangTeam? data;   // null: the slot is empty

    public ArmyQueueItem(SceneObject slot, int idx, Action<down.YuanyangTeam> clickItem) : base(slot.Find("body"))
    {
        slot.Find("idxTxt")!.Get<Text>()!.Value = GetChild<Text>("idxTxt")!.Value = Txt.Format("{0}", idx + 1);
        icon = TeamLook.Framed(Find("face")!);
        btn = new XButton(Find("btn")!, null, () => clickItem(data!));
        term = new TermTxt(Find("timeTxt")!, () => Show(null));
    }

    public void Show(down.YuanyangTeam? team)
    {
        data = team;
        SetActive(team is not null);
        term.Stop();
        if (team is null) return;
        icon.ShowTeam(team);
        Write("nameTxt", TeamLook.NameOf(team));
        Write("powerTxt", TeamLook.PowerOf(team));
        btn.SetActive(!TermTxt.IsOwn(team));
        term.Show(team);
    }
}
