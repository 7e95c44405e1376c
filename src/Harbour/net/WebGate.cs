using Microsoft.AspNetCore.Http;

namespace Harbour.net;

/// <summary>What all web requests pass first.</summary>
internal sealed class WebGate(Task opened, Action<string> log)
{
    public async Task Serve(HttpContext context, RequestDelegate next)
    {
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
}
