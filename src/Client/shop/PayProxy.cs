using Client.channels;
using Client.shop.pay;

namespace Client.shop;

/// <summary>
/// Carries a purchase from the server's order to the channel, and a store's receipt back. It prices and grants nothing: the goods
/// come by push. It keeps no record either: a purchase that was cut short is found in the store at the next log-in.
/// </summary>
public sealed partial class PayProxy : Model
{
    public void Init()
    {
        ListenToPurchases();
        GetCachedPurchaseData();
    }

    /// <param name="rid">The product.</param>
    public void Purchase(PayWay way, string rid, int num = 1)
    {
        if (AdapterOf(way) is null)
        {
            Alert.ShowNotice(C.c("此设备无法支付"));
            return;
        }
        var order = way.HasQuantity ? Request(way.Command, ("id", rid), ("num", num)) : Request(way.Command, ("id", rid));
        if (way.Road == PayRoad.Pushed)
        {
            conn.Send(way.Command, order);
            conn.AddEventListener(CMD.PurchaseWeixinOrder, ResultPurchaseWeixinOrder);
        }
        else conn.Ask<object>(order, answer => Pay(way, answer));
    }

    private void ResultPurchaseWeixinOrder(Event e)
    {
        conn.RemoveEventListener(CMD.PurchaseWeixinOrder, ResultPurchaseWeixinOrder);
        var recv = (RecvEvent)e;
        if (Errors.CheckOk(recv)) Pay(PayWay.Weixin, recv.param);
    }

    private static void Pay(PayWay way, object order) => AdapterOf(way)?.Pay(Msg(order), way.Road switch
    {
        PayRoad.Store => (_, _, message) => Report(way, message),
        PayRoad.Reported => (purchaseData, _, _) => Report(way, purchaseData),
        _ => null,
    });

    /// <summary>What the server refuses isn't consumed: the store keeps it, and the next log-in tries again.</summary>
    private static void Report(PayWay way, string purchaseData) => conn.Ask<object>(Request(way.Report, ("purchaseData", purchaseData)), answer =>
    {
        if (way.Road != PayRoad.Store) return;
        Log.C("Consume");
        AdapterOf(way)?.Consume(Msg(answer), message => conn.AskQuietly<object>(Request(way.Consume, ("payload", message)), isReport: true));
    }, isReport: true);

    private static void GetCachedPurchaseData()
    {
        Log.C("GetCachedPurchaseData");
        if (Array.Find([PayWay.Google, PayWay.Apple], static it => it.IsConfigured) is not { } store) return;
        var held = AdapterOf(store)?.GetCachedPurchaseData() ?? "";
        Log.C($"{store.Adapter.ToLowerInvariant()} cached:{held.Length > 0}");
        if (held.Length > 0) Report(store, held);
    }

    private static Adapter? AdapterOf(PayWay way) => Proxies.plat.Adapter(way.Adapter);

    // Every channel has records of its own, and they are all alike.
    private static object Request(string command, params (string Field, object Value)[] values)
    {
        var record = Activator.CreateInstance(CMD.RequestType(command)!)!;
        foreach (var (field, value) in values) record.GetType().GetProperty(field)!.SetValue(record, value);
        return record;
    }

    private static string Msg(object answer) => (string)answer.GetType().GetProperty("msg")!.GetValue(answer)!;
}
