namespace Client.state.events;

/// <summary>Told by the purchase manager.</summary>
public static class PayEvent
{
    public const string PRUCHASED = "购买了什么鬼";
}
