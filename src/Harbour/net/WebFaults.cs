using Microsoft.AspNetCore.Http;

namespace Harbour.net;

/// <summary>Lets web requests go wrong as the real world does.</summary>
internal sealed class WebFaults(Faults faults, TimeProvider clock)
{
    private const string Page = "<html><body><h1>502 Bad Gateway</h1></body></html>";

    public async Task Serve(HttpContext context, RequestDelegate next)
    {
        var fault = faults.Take(context.Request.Path.Value!);
        switch (fault?.Kind)
        {
            case null: await next(context); break;
            case Faults.Kind.NoAnswer: await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(_ => { }, TaskScheduler.Default); break;
            case Faults.Kind.ClosedSocket: context.Abort(); break;
            case Faults.Kind.Refused: context.Response.StatusCode = fault.Value.Status; break;
            case Faults.Kind.Html: await context.Response.WriteAsync(Page); break;
            case Faults.Kind.HalfAnswer: await Half(context, next); break;
            case Faults.Kind.Slow:
                await Task.Delay(Faults.Slowness, clock, context.RequestAborted);
                await next(context);
                break;
        }
    }

    private static async Task Half(HttpContext context, RequestDelegate next)
    {
        var client = context.Response.Body;
        using var whole = new MemoryStream();
        context.Response.Body = whole;
        await next(context);
        context.Response.Body = client;
        await client.WriteAsync(whole.GetBuffer().AsMemory(0, (int)whole.Length / 2));
    }
}
