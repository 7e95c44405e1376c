namespace Harbour.battle.voyages;

/// <summary>A room that opens the voyages which stand on no tab of the list.</summary>
public interface IOpensVoyages : IRoom
{
    bool Opens(Captain captain, int voyage);
}
