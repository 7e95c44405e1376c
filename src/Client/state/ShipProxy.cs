namespace Client.state;

/// <summary>The player's ships. What can be done with them comes in a later round.</summary>
public sealed class ShipProxy : Model
{
    /// <param name="masterList">Those of them that sail, in their order.</param>
    public void Init(List<down.ShipDetail> shiplist, List<int> masterList) { }
    public void AddShipList(List<down.ShipDetail> shiplist) { }
}
