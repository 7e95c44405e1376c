using Client.boot;
using Client.framework.gui;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>Watches the battle that begins now to its end, takes nothing, and closes what comes after it.</summary>
    public Voyage FightsItOut()
    {
        Until("a battle has begun", static () => Proxies.fight.IsInFight);
        return Until("the battle has closed", () =>
        {
            if (Proxies.fight.pkEndData is not null && Panel.Front?.Object.Find("btn") is { } button) button.Get<Engine.ui.Button>()!.Clicked!();
            return !Proxies.fight.IsInFight;
        }, within: 240);
    }
}
