using State = Client.state.vo.AwardCaptainVO.AwardCaptainState;

namespace Client.state.awards;

/// <summary>An award put into words: what floats up, what goes to the chat, and which things fly.</summary>
public sealed class AwardLines
{
    private const PropAniType Currency = PropAniType.Type1, Gold = PropAniType.Type2, ShipValue = PropAniType.Type3, Plain = PropAniType.Type4;

    private static readonly Amount[] Amounts =
    [
        new(it => it.tongbao, "获得{0}金币", Gold, Loss: "失去{0}金币"),
        new(it => it.feiqian, "获得{0}金币", Gold, Loss: "失去{0}金币"),
        new(it => it.shell, "获得{0}贝壳", Currency, Loss: "失去{0}贝壳"),
        new(it => it.pearl, "获得{0}珍珠", Currency, Loss: "失去{0}珍珠"),
        new(it => it.starfish, "获得{0}海星", Currency, Loss: "失去{0}海星"),
        new(it => it.money, "获得{0}银币", Currency, Loss: "失去{0}银币"),
        new(it => it.glory, "获得{0}荣耀", Currency, Loss: "失去{0}荣耀"),
        new(it => it.wuzi, "获得{0}物资", Currency),
        new(it => it.honor, "获得{0}贸易经验", Floats: null),
        new(it => it.snum, "获得贸易许可证×{0}", Plain),
        new(it => it.fbnum, "获得副本罗盘×{0}", Plain, InChat: false),
        new(it => it.vipExp, "获得VIP积分×{0}", Plain, InChat: false),
    ];

    private static readonly Amount[] ShipAmounts =
    [
        new(it => it.updateShip!.addExp, "获得{0}船只经验", Floats: null),
        new(it => it.updateShip!.addLife, "耐久+{0}", ShipValue),
        new(it => it.updateShip!.addAck, "攻击+{0}", ShipValue),
        new(it => it.updateShip!.addDef, "防御+{0}", ShipValue),
        new(it => it.updateShip!.addAspd, "射速+{0}", ShipValue),
    ];

    public List<PropItem> Floating { get; } = [];
    public List<string> Chat { get; } = [];
    public List<Param.Item> Gained { get; } = [];

    public AwardLines(AwardVo award)
    {
        Tell(Amounts, award);
        foreach (var change in award.updateItems ?? []) Tell(change);
        if (award.updateShip is not null) Tell(ShipAmounts, award);
        if (award.captain is { state: not State.Demote } captain) Say(Of(captain), Plain);
    }

    private void Tell(Amount[] amounts, AwardVo award)
    {
        foreach (var amount in amounts)
        {
            var change = amount.Of(award);
            if (change > 0) Say(Txt.Format(C.c(amount.Gain), change), amount.Floats, amount.InChat);
            if (change < 0 && amount.Loss is { } loss) Say(Txt.Format(C.c(loss), -change), floats: null);
        }
    }

    private void Tell(AwardItemVO change)
    {
        if (change.item.data is not { } row) return;
        var pieces = Phrases.Pile(ProtobufUtils.GetName(change.item, useColor: true), change.num);
        Say(Txt.Format(C.c(change.isLost ? "失去{0}" : "获得{0}"), pieces), change.isLost ? null : Plain);
        if (!change.isLost) Gained.Add(row);
    }

    private static string Of(AwardCaptainVO captain)
    {
        var name = ProtobufUtils.GetName(captain.info, html: true);
        return (captain.state, captain.info.upgradeDetail) switch
        {
            (State.Add, _) => Txt.Format(C.c("获得{0}", "captain"), name),
            (State.Remove, _) => Txt.Format(C.c("失去{0}"), name),
            (_, [var latest, ..]) => Txt.Format(C.c("{0}激发属性 {1}"), name, Proxies.captain.GetUpStr(latest)),
            _ => name,
        };
    }

    private void Say(string line, PropAniType? floats, bool inChat = true)
    {
        if (floats is { } type) Floating.Add(new PropItem(type, line));
        if (inChat) Chat.Add(line);
    }

    /// <param name="Floats">Null: a gain doesn't float.</param>
    /// <param name="Loss">For the chat. Null: a loss isn't told.</param>
    private sealed record Amount(Func<AwardVo, long> Of, string Gain, PropAniType? Floats, string? Loss = null, bool InChat = true);
}
