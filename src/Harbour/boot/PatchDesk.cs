using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Harbour.boot;

/// <summary>Hands out the patch that lies in the harbour's folder, to every kind of device. The client checks who has signed it.</summary>
public sealed class PatchDesk(HarbourSettings settings) : IWebRoom
{
    private const string Name = "fix.bytes";

    public void Map(IEndpointRouteBuilder web) => web.MapGet("/vornclient/tel/{device}/{edition}/{version}/" + Name, Send);

    private Task Send(HttpContext context)
    {
        var patch = settings.DataFolder is { } folder ? Path.GetFullPath(Path.Combine(folder, Name)) : null;
        if (File.Exists(patch)) return context.Response.SendFileAsync(patch);

        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }
}
