namespace Client.caribbean;

/// <summary>The state of the Caribbean. Its ports open in a later round.</summary>
public sealed class CaribProxy : Model
{
    public void Init() { }

    /// <summary>Null: nothing is known of that port.</summary>
    public down.YuanyangCity? GetCity(int cityid) => null;
}
