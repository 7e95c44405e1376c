namespace Client.state.vo;

/// <summary>The captain who came, went or changed level.</summary>
public sealed class AwardCaptainVO(down.CaptainInfo info, AwardCaptainVO.AwardCaptainState state)
{
    public enum AwardCaptainState { Add = 0, Remove = 1, LvUp = 2, Demote = 3 }

    public AwardCaptainState state = state;
    public down.CaptainInfo info = info;

    /// <summary>The captain's row in the tables. Null: they have none of that id.</summary>
    public Param.Commando? data = CaptainData.GetCommando(info.id);
}
