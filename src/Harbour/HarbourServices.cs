using Harbour.data;
using Harbour.net;
using Harbour.saves;
using Harbour.time;
using Harbour.world;
using Microsoft.Extensions.DependencyInjection;

namespace Harbour;

public static class HarbourServices
{
    /// <summary>Everything but the web server. Rooms are found by themselves, and so is whatever their constructors name.</summary>
    public static IServiceCollection AddHarbour(this IServiceCollection services, HarbourSettings settings)
    {
        services.AddSingleton(settings).AddSingleton<TimeProvider>(new SteadyClock(settings.Clock)).AddSingleton(settings.Chance);
        services.AddSingleton(settings.Tables).AddSingleton(settings.Texts);
        services.AddSingleton(_ => new TradeTables(settings.OwnTables));

        var own = typeof(IRoom).Assembly.GetTypes();
        SavedAsAttribute.MustDiffer(own);

        var known = services.Select(service => service.ServiceType).ToHashSet();
        void Add(Type type)
        {
            if (type.Assembly != typeof(IRoom).Assembly || !type.IsClass || type.IsAbstract || !known.Add(type)) return;
            services.AddSingleton(type);
            foreach (var need in type.GetConstructors().SelectMany(way => way.GetParameters())) Add(need.ParameterType);
        }

        foreach (var part in (Type[])[typeof(GameServer), typeof(HarbourTables), typeof(Trade)]) Add(part);
        Type[] faces = [typeof(IRoom), typeof(IWebRoom), typeof(world.sea.IWaterway), typeof(mainui.ISighting)];
        foreach (var type in own.Where(type => type is { IsClass: true, IsAbstract: false }).OrderBy(type => type.FullName, StringComparer.Ordinal))
            foreach (var face in faces.Where(face => face.IsAssignableFrom(type)))
            {
                Add(type);
                services.AddSingleton(face, made => made.GetRequiredService(type));
            }
        return services;
    }
}
