namespace Client.state.vo;

/// <summary>What one answer of the server changed: each number is new minus old, so a loss is negative.</summary>
public sealed class AwardVo
{
    public int honor, level, wuzi, snum, fbnum, vipExp;
    public long starfish, money, feiqian, tongbao, shell, pearl, glory;

    /// <summary>Null: the answer held no items.</summary>
    public List<AwardItemVO>? updateItems;

    /// <summary>Null: the answer held no ships.</summary>
    public AwardShipVO? updateShip;

    /// <summary>Null: no captain came, went or changed level.</summary>
    public AwardCaptainVO? captain;
}

/// <summary>The entry as it now stands, or as it was when it is gone, and how many pieces came or went.</summary>
public sealed class AwardItemVO(down.UpdateItem item, int num, bool isLost)
{
    public down.UpdateItem item = item;
    public int num = num;
    public bool isLost = isLost;
}

/// <summary>Sums over the ships of the answer; the experience is the largest gain of one of them.</summary>
public sealed class AwardShipVO
{
    public int addAck, addLife, addDef, addAspd, addExp;
}
