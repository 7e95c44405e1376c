using Microsoft.Extensions.DependencyInjection;

namespace Harbour;

/// <summary>Something has happened. The room that tells it doesn't know who listens.</summary>
public abstract record Deed;

/// <summary>What a captain did, or what befell one.</summary>
public abstract record CaptainsDeed(Captain Captain) : Deed;

/// <summary>Carries deeds to the rooms that hear them, at once and in the order of the rooms' names.</summary>
public sealed class Deeds(IServiceProvider harbour)
{
    private readonly Dictionary<Type, Action<Deed>[]> ears = [];

    public void Tell(Deed deed)
    {
        foreach (var hear in EarsFor(deed.GetType())) hear(deed);
    }

    internal Action<Deed>[] EarsFor(Type kind)
    {
        // Rooms need this class to be made, so it asks for them only when there is something to tell.
        if (!ears.TryGetValue(kind, out var found)) ears[kind] = found = [.. harbour.GetServices<IRoom>().SelectMany(room => EarsOf(room, kind))];
        return found;
    }

    /// <summary>The kinds of deeds that some room hears.</summary>
    internal IReadOnlyList<Type> Heard => field ??= [.. harbour.GetServices<IRoom>().SelectMany(static room => HeardBy(room.GetType())).Distinct()];

    private static IEnumerable<Type> HeardBy(Type room) =>
        from face in room.GetInterfaces() where face.IsGenericType && face.GetGenericTypeDefinition() == typeof(IHears<>) select face.GenericTypeArguments[0];

    private static IEnumerable<Action<Deed>> EarsOf(IRoom room, Type kind) =>
        from heard in HeardBy(room.GetType())
        where heard.IsAssignableFrom(kind)
        select ((Ear)Activator.CreateInstance(typeof(Ear<>).MakeGenericType(heard))!).Of(room);

    private abstract class Ear
    {
        public abstract Action<Deed> Of(IRoom room);
    }

    private sealed class Ear<TDeed> : Ear where TDeed : Deed
    {
        public override Action<Deed> Of(IRoom room) => deed => ((IHears<TDeed>)room).Hear((TDeed)deed);
    }
}
