namespace Client.mainui;

/// <summary>The layer of the main screen.</summary>
public sealed class MainUI : MonoWapper
{
    /// <summary>At every log-in after the first.</summary>
    public void ReAwake() => Object.Active = true;
}
