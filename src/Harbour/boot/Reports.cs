using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Harbour.boot;

/// <summary>Usage points and error reports. Nobody reads them here, so they are taken and forgotten.</summary>
public sealed class Reports : IWebRoom
{
    private static readonly string[] Paths = ["/index.php/Back/insert", "/index.php/LinesCounts/AcceptLines", "/index.php/LoginData/obtain"];

    public void Map(IEndpointRouteBuilder web)
    {
        foreach (var path in Paths)
            web.MapPost(path, context => { context.Response.StatusCode = StatusCodes.Status200OK; return Task.CompletedTask; });
    }
}
