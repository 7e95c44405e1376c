namespace Client.contests.governor;

/// <summary>A place in the contest.</summary>
public sealed class GovernorCompeteItem : ContestItem
{
    private readonly XButton btn;
    private down.Competitor? info;   // null: it is empty

    public int idx { get; }

    public GovernorCompeteItem(int idx, SceneObject node, Action<int, down.Competitor?> joinCall, Action<int> watchCall) : base(node)
    {
        this.idx = idx;
        btn = OnTap("btn", () => joinCall(idx, info));
        OnTap("watchBtn", () => watchCall(idx));
    }

    public void Show(down.Competitor? holder, bool isJoin)
    {
        ShowInfo(holder);
        btn.SetLabel(isJoin ? C.c("修改出价") : C.c("参战"));
        btn.SetActive(!isJoin || holder?.roleid == Proxies.conf.roleid);
    }

    /// <summary>Of the last contest, which takes no more bids.</summary>
    public void ShowLast(down.Competitor? holder)
    {
        ShowInfo(holder);
        btn.SetActive(false);
    }

    private void ShowInfo(down.Competitor? holder)
    {
        info = holder;
        Write("txt", holder is null ? C.c("无", "person") : Markup.Plain(holder.rolename));
        Find("ship")!.Active = holder is not null;
    }
}

/// <summary>Stands where two have fought.</summary>
public sealed class CompeteReplayBtn : XButton
{
    private down.CompeteAct? act;   // null: there was no such fight

    public CompeteReplayBtn(SceneObject node, Action<down.CompeteAct> callback) : base(node) => SetAction(() => callback(act!));

    public void Show(down.CompeteAct? competeAct)
    {
        act = competeAct;
        SetActive(act is { roleid1: not "", roleid2: not "" });
    }
}
