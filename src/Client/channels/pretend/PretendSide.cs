using System.Text.Json;
using Client.channels.reports;

namespace Client.channels.pretend;

/// <summary>Stands in for the kits of all channels while the game plays with its own harbour. Whatever it shows says that it is pretend.</summary>
public sealed class PretendSide(Bridge bridge, PretendStore store) : IFarSide
{
    public const int Done = 0, Cancelled = 1, Failed = 2;

    /// <summary>The channel that each class answers.</summary>
    private readonly Dictionary<string, Channel> channels = [];

    private int payments;

    public PretendAccounts Accounts { get; init; } = new(PretendAccounts.AskHarbour);

    public void SetStatic(string className, string field, string value)
    {
        if (Channels.All.FirstOrDefault(it => it.Name == value) is { } channel) channels[className] = channel;
    }

    public object? Call(BridgeCall call)
    {
        if (!channels.TryGetValue(call.ClassName, out var channel)) return null;
        switch (call.Method, call.Values)
        {
            case ("SignIn", _):
                Accounts.Offer(channel, status => Answer(channel, "SignIn", status));
                break;
            case ("SignOut", _):
                Answer(channel, "SignOut", Done);
                break;
            case ("Exit", _):
                AlertGlobla.Show(
                    Txt.Format(C.c("这是{0}的演示退出界面。\n确定退出游戏?"), PretendAccounts.Label(channel)),
                    () => Answer(channel, "Exit", Done), () => Answer(channel, "Exit", Cancelled), C.c("演示渠道"), C.c("退出游戏"));
                break;
            case ("ShareImage" or "ShareImageToZone", [.., string picture]):
                Alert.Show(C.c("这是演示渠道，图片没有发给任何人。它保存在：") + "\n" + Markup.Plain(picture), titleLabel: C.c("演示渠道"));
                break;
            case ("Pay", [string order]):
                payments++;
                store.Offer(order, (status, receipt) => Answer(channel, "Pay", status, receipt));
                break;
            case ("Consume", [string receipt]):
                store.Consume(receipt);
                Answer(channel, "Consume", Done);
                break;
            case ("GetPurchaseData", _) when !channel.IsStore:
                // Nobody is going to consume it.
                var handedOver = store.Held;
                store.Consume(handedOver);
                return handedOver;
            case ("GetCachedPurchaseData" or "GetPurchaseData", _): return store.Held;
            case ("GetOpenId", _): return PretendAccounts.IdAt(channel);
            case ("GetNickname", _): return PretendAccounts.NameAt(channel);
            case ("GetChannelId", _): return "pretend";
            case ("IsAppInstalled", _): return true;
            case ("GetOrderNo", _): return RoleReports.Decimal(payments);
        }
        return null;
    }

    private void Answer(Channel channel, string step, int status, string message = "") =>
        bridge.Answer(channel.Name, $"On{channel.Word}{step}", JsonSerializer.Serialize(new SharedInfo { status = status, message = message }));
}
