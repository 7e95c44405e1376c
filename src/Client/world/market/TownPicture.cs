namespace Client.world.market;

/// <summary>A port as the sea map shows it, for the windows that speak of one.</summary>
public static class TownPicture
{
    /// <summary>Always seen from the water, though on the map some towns turn their back. Null: it has no picture.</summary>
    public static Picture? Of(Param.City port) => Proxies.res.LoadSprite("map/city_" + (port.resid.EndsWith("_s") ? port.resid[..^2] : port.resid));
}
