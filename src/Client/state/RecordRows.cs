namespace Client.state;

/// <summary>The rows of the tables behind the server's records. Null: the tables have none of that id.</summary>
public static class RecordRows
{
    extension(down.ShipDetail ship)
    {
        public Param.Ship? data => ShipData.GetShipById(ship.id);
    }

    extension(down.UpdateItem stack)
    {
        public Param.Item? data => ItemData.GetItem(stack.itemsn);
    }
}
