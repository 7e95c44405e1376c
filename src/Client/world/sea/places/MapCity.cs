using System.Numerics;

namespace Client.world.sea.places;

/// <summary>A port: its town, and its name in the colours of its sea.</summary>
public sealed class MapCity : MapPlace
{
    /// <summary>The look of a place where no town has been founded yet.</summary>
    private const string Settlement = "huts";

    /// <summary>Ends the look of a town that has the sea behind it; its picture has no quay in front.</summary>
    private const string SeaBehind = "_s";

    /// <param name="unfounded">What its plate says in place of the name. Null: it is a town.</param>
    public MapCity(Param.City city, SceneObject layer, MainCamera camera, string? unfounded = null) : base("cityBtn", "city", new Vector2(2, 1.5f), city, layer)
    {
        var facesNorth = city.resid.EndsWith(SeaBehind, StringComparison.Ordinal);
        var look = unfounded is null ? city.resid : Settlement + (facesNorth ? SeaBehind : "");
        town = GetChild<Sprite>("city")!;
        town.Picture = Pictures.Get("map/city_" + look);
        // On the land's side, or it would cover the fleet that has just left the quay.
        ShowName(unfounded ?? city.name, unfounded is null ? city.campid : 0, facesNorth ? .88f : -1.08f, camera);
    }

    public Sprite town { get; }
}
