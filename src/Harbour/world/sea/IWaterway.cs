using protobufdata;

namespace Harbour.world.sea;

/// <summary>
/// A way that leads off a sea map and is no port: the passage, a gate of the Caribbean. The harbour finds it as it finds rooms, and
/// the sea hands over whoever sails into it.
/// </summary>
public interface IWaterway
{
    /// <summary>Whether this place of the map is one of its entries.</summary>
    bool Begins(Param.City entry);

    /// <summary>The fleet lies at the entry. Sets the captain's new zone and returns it, or refuses.</summary>
    messages.down.Zone Enter(Captain captain, Param.City entry);

    /// <summary>Whether the captain is under way in it now, so that the scene which has come up is its own. A gate carries nobody.</summary>
    bool Carries(Captain captain) => false;

    messages.down.SceneDone SceneDone(Captain captain) => throw new Refusal(Status.WrongPlace);
}
