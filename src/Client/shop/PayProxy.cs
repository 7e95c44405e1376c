namespace Client.shop;

/// <summary>Purchases. The shop comes in a later round.</summary>
public sealed class PayProxy : Model
{
    public void Init() { }
}
