using System.Net;
using Harbour.boot;
using Harbour.net;
using Harbour.time;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Harbour;

/// <summary>The harbour in service. Game servers and web services are reached from this machine only.</summary>
public sealed class HarbourHost : IAsyncDisposable
{
    /// <summary>Where sockets are opened. The Caribbean's port has nothing else.</summary>
    private const string GamePath = "/server_ws/up";

    /// <summary>The game around the harbour has started by then, and its player is busy signing in.</summary>
    private static readonly TimeSpan Lull = TimeSpan.FromSeconds(1.5);

    private readonly WebApplication web;
    private readonly ITimer? beat;   // null: whoever moves the clock does it

    private HarbourHost(WebApplication web, int port, HarbourSettings settings)
    {
        (this.web, Port) = (web, port);
        if (!settings.BeatsByItself) return;
        // The rooms aren't made at once, so that they don't hold up the start.
        beat = settings.Clock.CreateTimer(_ =>
        {
            try
            {
                Get<GameServer>().Beat();
            }
            catch (Exception e)
            {
                // Their files may be missing, or held by a scanner for a moment. Nobody else would catch this, and the game would end.
                settings.Log($"The harbour's rooms can't be made: {e}");
                beat?.Change(10 * Lull, Beat.Pause);
            }
        }, null, Lull, Beat.Pause);
    }

    /// <summary>While nobody looks, what moves may move in larger steps: it goes by the clock.</summary>
    public void Rest(bool rests)
    {
        var pause = rests ? 5 * Beat.Pause : Beat.Pause;
        beat?.Change(pause, pause);
    }

    public string Host => IPAddress.Loopback.ToString();
    public int Port { get; }

    /// <summary>The parts of the harbour, for tests and tools that do without the wire.</summary>
    public T Get<T>() where T : notnull => web.Services.GetRequiredService<T>();

    public static async Task<HarbourHost> Start(HarbourSettings settings)
    {
        // Otherwise it wants to see the folder that the program was started in, which may be gone or closed to the player.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = 2_000_000;   // the largest is a report with its log
            // Clients go back to the port that they know, also after a restart.
            var places = settings.Realms.Count + (settings.CaribbeanApart ? 1 : 0);
            for (var place = 0; place < places; place++)
                kestrel.Listen(IPAddress.Loopback, place == 0 && settings.Door is { } first ? first.Port : settings.Port == 0 ? 0 : settings.Port + place);
        });
        if (settings.Door is { } door)
            builder.Services.Configure<SocketTransportOptions>(sockets => sockets.CreateBoundListenSocket = place =>
                place is IPEndPoint { Port: var port } && port == door.Port ? door.Open() : SocketTransportOptions.CreateDefaultBoundListenSocket(place));
        builder.Services.AddSingleton<IHostLifetime, AsLongAsItsProgram>();
        builder.Services.AddRoutingCore().AddHarbour(settings);

        var web = builder.Build();
        var realms = web.Services.GetRequiredService<Realms>();
        web.Use(new WebGate(realms.Opened, settings.Log).Serve);
        web.Use((request, next) =>
            request.Connection.LocalPort == realms.CaribbeanPort && request.Request.Path != GamePath ? Results.NotFound().ExecuteAsync(request) : next(request));
        web.Use(new WebFaults(web.Services.GetRequiredService<Faults>(), settings.Clock).Serve);
        web.UseRouting();
        web.UseWebSockets(new WebSocketOptions { KeepAliveInterval = settings.Silence, KeepAliveTimeout = settings.Silence });
        web.Map(GamePath, Welcome);
        foreach (var room in web.Services.GetServices<IWebRoom>()) room.Map(web);
        await web.StartAsync();

        var addresses = web.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses;
        int[] ports = [.. addresses.Select(address => new Uri(address).Port)];
        realms.OpenAt(ports);
        return new HarbourHost(web, ports[0], settings);
    }

    public async ValueTask DisposeAsync()
    {
        if (beat != null) await beat.DisposeAsync();
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(2));
        await web.StopAsync(patience.Token);
        await web.DisposeAsync();
    }

    private static async Task Welcome(HttpContext request)
    {
        if (!request.WebSockets.IsWebSocketRequest)
        {
            request.Response.StatusCode = StatusCodes.Status400BadRequest;
            return;
        }

        var services = request.RequestServices;
        using var socket = await request.WebSockets.AcceptWebSocketAsync();
        var closing = services.GetRequiredService<IHostApplicationLifetime>().ApplicationStopping;
        var realms = services.GetRequiredService<Realms>();
        var port = request.Connection.LocalPort;
        var realm = port == realms.CaribbeanPort ? null : realms.At(port);
        var (handshake, log) = (request.Request.Headers, services.GetRequiredService<HarbourSettings>().Log);
        var (program, isBack) = (handshake[Takeover.Header].ToString(), handshake.ContainsKey(Takeover.BackHeader));
        await new SocketLink(socket, program, isBack, realm?.Id, services.GetRequiredService<GameServer>(), log).Run(closing);
    }

    /// <summary>By default a web host takes the signals that end a program for itself, and the game around it would go on without its harbour.</summary>
    private sealed class AsLongAsItsProgram : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancel) => Task.CompletedTask;
        public Task StopAsync(CancellationToken cancel) => Task.CompletedTask;
    }
}
