using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Harbour.boot;

/// <summary>What players read while the servers are closed.</summary>
public sealed record Maintenance(string Title, string Text);

/// <summary>The first thing a client asks for: is the game open, which version is current, which servers are there?</summary>
public sealed class ServerList(Realms realms, HarbourSettings settings) : IWebRoom
{
    /// <summary>Null: the servers are open.</summary>
    public Maintenance? Maintenance { get; set; } = settings.Maintenance;

    public const string Path = "/index.php/Vorns/lists/plat/cht";

    public void Map(IEndpointRouteBuilder web) => web.MapGet(Path, context => context.Response.WriteAsJsonAsync(Document()));

    private object Document() => new
    {
        status = Maintenance == null ? 0 : 1,
        text = Maintenance?.Title ?? "",
        content = Maintenance?.Text ?? "",
        version = settings.ClientVersion,
        datas = realms.All.Select(realm => new
        {
            http = realms.Host,
            port = realms.PortOf(realm),
            plat = settings.Platform,
            serverid = realm.Id,
            servername = realm.Name,
            flag = realm.IsNew ? 1 : 0,
            test = realm.IsTest ? 1 : 0,
        }),
    };
}
