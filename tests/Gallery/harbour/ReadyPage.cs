using Harbour.ready;

namespace Gallery.harbour;

/// <summary>The whole game, as each of the ready-made captains finds it.</summary>
public sealed class ReadyPage : HarbourPage
{
    [Case] public void Newcomer() => LogIn(Ready.Newcomer);
    [Case] public void Trader() => LogIn(Ready.Trader);
    [Case] public void Veteran() => LogIn(Ready.Veteran, at: "伦敦");
}
