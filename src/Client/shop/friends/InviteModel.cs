namespace Client.shop.friends;

/// <summary>Asks how far the friend awards are, claims them, and sends an invite code.</summary>
public sealed class InviteModel(Action<down.InviteUI> inviteUIDone, Action<down.GetFriendGift> getFriendAwardDone, Action fillCodeDone) : Model
{
    private const float Patience = 10;   // seconds

    private down.InviteUI inviteData = new();

    /// <summary>A code has been sent, and the push that settles it hasn't come.</summary>
    private bool isFilling;

    public void InviteUI() => conn.Ask<down.InviteUI>(new up.InviteUI(), ResultInviteUI);
    public void GetFriendGift(int id) => conn.Claim<down.GetFriendGift>(new up.GetFriendGift { id = id }, ResultGetFriendGift);

    public void FillInviteCode(string code)
    {
        isFilling = true;
        conn.AddEventListener(CMD.FillInviteCodeOK, ResultFillInviteCodeOK);
        // The connection ends the waiting cover after this answer, so ours begins a frame later.
        conn.Ask<down.FillInviteCode>(new up.FillInviteCode { code = code }, _ => Core.CallLater(AwaitPush), StopWaiting);
    }

    private void ResultInviteUI(down.InviteUI answer)
    {
        inviteData = answer;
        inviteUIDone(answer);
    }

    private void ResultGetFriendGift(down.GetFriendGift answer)
    {
        foreach (var award in inviteData.awardlist.Where(award => award.id == answer.id)) award.num = answer.status;
        Proxies.player.hint.invite = inviteData.awardlist.Exists(static award => award.num == AwardStage.Due);
        Proxies.player.UpdateHint();
        getFriendAwardDone(answer);
    }

    // The push may be lost with its link. One that comes later still counts.
    private void AwaitPush()
    {
        if (!isFilling) return;
        Core.FetchBegin();
        Core.delay.SetTimeOut(() =>
        {
            if (isFilling) Core.FetchDone();
        }, Patience);
    }

    private void ResultFillInviteCodeOK(Event e)
    {
        var recv = (RecvEvent)e;
        StopWaiting();
        Core.FetchDone();
        if (!Errors.CheckOk(recv)) return;
        Proxies.player.TakeAssets(recv.param);
        Proxies.player.vo.inviteCodeFilled = ((down.FillInviteCodeOK)recv.param).inviteCodeFilled;
        Panel.CloseLv(LayerDistance.Lv2);
        fillCodeDone();
    }

    private void StopWaiting()
    {
        isFilling = false;
        conn.RemoveEventListener(CMD.FillInviteCodeOK, ResultFillInviteCodeOK);
    }
}
