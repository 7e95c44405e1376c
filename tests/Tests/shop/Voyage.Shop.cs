using Client.boot;
using Client.shop.pay;
using Harbour.ready;
using Harbour.shop;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>A trader who has bought nothing yet.</summary>
    public static Voyage AsCustomer() => As(Ready.Trader, prepare: ReadyCustomer.HasBoughtNothing);

    /// <summary>Up to the pretend store's question, without the windows that lead there.</summary>
    public Voyage Orders(string product)
    {
        Proxies.pay.Purchase(PayWay.Google, product);
        return Plays(Moment);
    }

    public Voyage PaysFor(string product) => Orders(product).Taps("确认支付").Plays(1);
}
