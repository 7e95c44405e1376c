using Harbour.boot;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.Extensions.DependencyInjection;
using Protocol.shop;

namespace Harbour.shop.pay;

/// <summary>Where the pretend store pays an order.</summary>
public sealed class PayDesk(Signature signature) : IWebRoom
{
    public void Map(IEndpointRouteBuilder web) => web.MapPost(Payment.Path, Pay);

    private Task Pay(HttpContext context)
    {
        var order = context.Request.Query["order"].ToString();
        // Asked for only now: desks are made at the start, and the rooms shouldn't hold that up.
        return context.Response.WriteAsJsonAsync(
            signature.IsOurs(context.Request, order) ? context.RequestServices.GetRequiredService<Orders>().Pay(order) : new Payment(Status.BadRequest));
    }
}
