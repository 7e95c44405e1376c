using Harbour.state;

namespace Harbour.shop;

/// <summary>No shop is open yet that might ask for attention.</summary>
public sealed class NoOffers : IHears<LoggingIn>
{
    private const int Bought = 3;

    public void Hear(LoggingIn deed) => (deed.Captain.State.firstRecharge, deed.Captain.State.fuliPurchaseCard) = (Bought, true);
}
