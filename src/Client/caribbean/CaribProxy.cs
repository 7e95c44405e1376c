namespace Client.caribbean;

/// <summary>The state of the Caribbean. Its ports open in a later round.</summary>
public sealed class CaribProxy : Model
{
    /// <summary>What the region's server has told of its ports.</summary>
    public List<down.YuanyangCity> updateCity { get; } = [];

    public void Init() => updateCity.Clear();

    /// <summary>Null: nothing is known of that port.</summary>
    public down.YuanyangCity? GetCity(int cityid) => updateCity.Find(city => city.cityid == cityid);
}
