using Microsoft.AspNetCore.Http;

namespace Harbour.net;

/// <summary>What all web requests pass first.</summary>
internal sealed class WebGate(Task opened, Action<string> log)
{
    public async Task Serve(HttpContext context, RequestDelegate next)
    {
        if (IsFromPage(context.Request))
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }
        await opened;

        // Clients put some paths behind a host that ends in a slash already.
        context.Request.Path = "/" + context.Request.Path.Value!.TrimStart('/');
        try
        {
            await next(context);
        }
        catch (Exception e) when (!context.RequestAborted.IsCancellationRequested)
        {
            log($"{context.Request.Path} failed: {e}");    // without the query, which tells who asks
            if (!context.Response.HasStarted) context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }

    /// <summary>Any web page that a player looks at can reach this machine's ports, too. Browsers say where a page is from; clients name an app or nothing.</summary>
    private static bool IsFromPage(HttpRequest request) =>
        request.Headers.Origin.ToString() is { Length: > 0 } origin && !origin.StartsWith("app:", StringComparison.Ordinal);
}
