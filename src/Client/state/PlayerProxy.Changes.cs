namespace Client.state;

// New values from the server's answers: each is stored, and then told.
public sealed partial class PlayerProxy
{
    /// <summary>Applies all that a successful answer says of balances, items, ships and captains, and tells what came and went.</summary>
    public AwardVo UpdateAssets(object record) => new AssetUpdate(this, record).Apply();

    /// <summary>Applies the record, and shows at once what was gained and lost.</summary>
    public void TakeAssets(object record) => Proxies.ani.ShowAward(UpdateAssets(record));

    // Each takes the new total and returns the difference.
    public int UpdateHonor(int v) => Change(vo.honor, v, () => vo.honor = v, PlayerEvent.HONOR_CHANGE);
    public long UpdateMoney(long v) => Change(vo.money, v, () => vo.money = v, PlayerEvent.MONEY_CHANGE);
    public long UpdateShell(long v) => Change(vo.shell, v, () => vo.shell = v, PlayerEvent.SHELL_CHANGE);
    public long UpdateStarfish(long v) => Change(vo.starfish, v, () => vo.starfish = v, PlayerEvent.STARFISH_CHANGE);
    public long UpdatePearl(long v) => Change(vo.pearl, v, () => vo.pearl = v, PlayerEvent.PEARL_CHANGE);
    public long UpdateTongbao(long v) => Change(vo.tongbao, v, () => vo.tongbao = v, PlayerEvent.TONGBAO_CHANGE);
    public long UpdateFeiqian(long v) => Change(vo.feiqian, v, () => vo.feiqian = v, PlayerEvent.TONGBAO_CHANGE);
    public long UpdateGlory(long v) => Change(vo.glory, v, () => vo.glory = v, PlayerEvent.GLORY_CHANGE);
    public int UpdateSnum(int v) => Change(vo.snum, v, () => vo.snum = v, PlayerEvent.SNUM_CHANGE);

    /// <summary>Nobody follows these.</summary>
    public int UpdateFbnum(int v)
    {
        var difference = v - vo.fbnum;
        vo.fbnum = v;
        return difference;
    }

    public int UpdateLevel(int v)
    {
        var old = vo.roleLevel;
        if (v == old) return 0;
        vo.roleLevel = v;
        DispatchEvent(new PlayerEvent(PlayerEvent.LEVEL_CHANGE) { lastLv = old, currLv = v });
        return v - old;
    }

    /// <param name="vtb">Points counted in that level.</param>
    /// <returns>The points gained, those of the levels passed included.</returns>
    public int UpdateVip(int vipLv, int vtb)
    {
        var oldLv = vo.vipLevel;
        // Of the levels that there are: what a server says may be far beyond them.
        var gained = vtb - vo.vtb + VipData.vipList.Where(row => row.level > oldLv && row.level <= vipLv).Sum(static row => row.tongbao);
        vo.vtb = vtb;
        if (vipLv != oldLv)
        {
            if (VipData.GetDataByVipLevel(vipLv) is { } row) UpdatePrivileges(VipData.GetDataByVipLevel(oldLv) ?? new(), row);
            vo.vipLevel = vipLv;
            DispatchEvent(new PlayerEvent(PlayerEvent.VIP_CHANGE) { lastLv = oldLv, currLv = vipLv });
        }
        DispatchEvent(PlayerEvent.VIPTB_CHANGE);
        return gained;
    }

    /// <summary>What a level gives for the day counts at once.</summary>
    private void UpdatePrivileges(Param.Vip before, Param.Vip now)
    {
        vo.treasureNum = now.treasure + Rules.FreeTreasures;
        vo.captainMax = now.captain_max;
        vo.pubnum += now.free_pubnum - before.free_pubnum;
        vo.freeArrivenum += now.arrivenum - before.arrivenum;
        vo.cmpfbNum += now.free_cmpfb - before.free_cmpfb;
        vo.fbnum += now.fb_addnum - before.fb_addnum;
    }

    public void UpdateFirstRecharge(int status)
    {
        vo.firstRecharge = status;
        DispatchEvent(PlayerEvent.FIRST_RECHARGE_CHANGE);
    }

    public void UpdateSign(int sid, int status)
    {
        foreach (var day in vo.signlist)
            if (day.id == sid) day.num = status;
        DispatchEvent(PlayerEvent.UPDATE_SIGNAWARD);
    }

    public void UpdateGiftStatus(bool hintAwardCode)
    {
        vo.hintAwardCode = hintAwardCode;
        DispatchEvent(PlayerEvent.GIFT_UPDATE);
    }

    public void UpdateDareAward(int awardStatus)
    {
        if (vo.dareAwardStatus == awardStatus) return;
        vo.dareAwardStatus = awardStatus;
        DispatchEvent(PlayerEvent.DARE_AWARD_CHANGE);
    }

    /// <param name="nextLevelTask">Null: there is none after it.</param>
    public void UpdateLevelTask(down.TaskInfo? updateLevelTask, down.TaskInfo? nextLevelTask)
    {
        vo.fuliLevelTask = nextLevelTask ?? updateLevelTask;
        DispatchEvent(PlayerEvent.FULI_CHANGED);
    }

    /// <param name="gift">Null: none is left.</param>
    public void UpdateTimeTask(down.TimeTaskInfo? gift)
    {
        vo.timeTask = gift;
        giftRipens = XTimer.GetTimer() + (gift?.lefttime ?? 0) * 1000L;
    }

    public void UpdateFuliVip(int fuliVip)
    {
        vo.fuliVip = fuliVip;
        DispatchEvent(PlayerEvent.FULI_CHANGED);
    }

    public void UpdateHint() => DispatchEvent(PlayerEvent.HINT_UPDATE);
    public void UpdateAccount() => DispatchEvent(PlayerEvent.ACCOUNT_UPDATE);

    private T Change<T>(T old, T now, Action store, string type) where T : System.Numerics.INumber<T>
    {
        if (old == now) return T.Zero;
        store();
        DispatchEvent(type);
        return now - old;
    }
}
