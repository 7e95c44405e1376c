namespace Harbour;

/// <summary>
/// A room serves commands. Each has one method that carries the command's name, and the harbour finds it by that name:
/// <code>public down.ExBuy ExBuy(Captain captain, up.ExBuy ask)</code>
/// A command that nobody waits for returns void. To refuse, throw a <see cref="Refusal"/>: nothing is changed then.
/// Rooms are made once and get what they need through their constructor; what must last lies in the saves.
/// </summary>
public interface IRoom;

/// <summary>A room that also answers web requests.</summary>
public interface IWebRoom
{
    void Map(Microsoft.AspNetCore.Routing.IEndpointRouteBuilder web);
}

/// <summary>A room that listens to deeds of this kind, and of all kinds derived from it. It may refuse, as the room that tells.</summary>
public interface IHears<in TDeed> : IRoom where TDeed : Deed
{
    void Hear(TDeed deed);
}
