using Harbour.boot;
using Harbour.net;
using Harbour.saves;
using Harbour.state;
using Microsoft.Extensions.DependencyInjection;

namespace Harbour;

public static class HarbourServices
{
    /// <summary>Everything but the web server. Rooms are found by themselves.</summary>
    public static IServiceCollection AddHarbour(this IServiceCollection services, HarbourSettings settings)
    {
        services.AddSingleton(settings).AddSingleton(settings.Clock).AddSingleton(settings.Chance);
        services.AddSingleton<Saves>().AddSingleton<RoleIds>();
        services.AddSingleton(settings.Tables).AddSingleton<Realms>().AddSingleton<Signature>().AddSingleton<Attempts>();
        services.AddSingleton<Accounts>().AddSingleton<Roles>().AddSingleton<Newcomer>().AddSingleton<ShipValues>();
        services.AddSingleton<Post>().AddSingleton<Faults>().AddSingleton<Handlers>().AddSingleton<GameServer>();

        foreach (var type in typeof(HarbourServices).Assembly.GetTypes().Where(t => t is { IsClass: true, IsAbstract: false }))
            foreach (var face in new[] { typeof(IRoom), typeof(IWebRoom) }.Where(f => f.IsAssignableFrom(type)))
            {
                if (services.All(s => s.ServiceType != type)) services.AddSingleton(type);
                services.AddSingleton(face, made => made.GetRequiredService(type));
            }
        return services;
    }
}
