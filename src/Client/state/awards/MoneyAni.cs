using System.Numerics;

namespace Client.state.awards;

/// <summary>The silver of a sale: coins spring up in a loose row, spin a moment, and fly into the purse.</summary>
public sealed class MoneyAni
{
    private const float Apart = .6f;   // world units
    private const float Between = .05f, Rest = .6f, Flight = .3f;

    private readonly SceneObject ani;
    private int len;   // the coins that haven't arrived

    public MoneyAni(long profit)
    {
        ani = Layouts.Build("Prefabs/ani/获得银币", Core.aniCanvas.gameObject);
        var bi = ani.Find("bi")!;
        len = profit switch { <= 3500 => 3, <= 10000 => 5, _ => 7 };

        var places = Enumerable.Range(-len / 2, len).Select(i => bi.WorldPosition + new Vector3(Apart * i + Scatter(), Scatter(), 0)).ToArray();
        Chance.Source.Shuffle(places);
        // All are copied now, before the first has begun to spin.
        bi.Active = false;
        SceneObject[] coins = [bi, .. places.Skip(1).Select(_ => bi.Clone())];
        var delay = new Delay(ani.Add<MonoFrameObject>());
        foreach (var (i, coin) in coins.Index())
        {
            coin.WorldPosition = places[i];
            delay.SetTimeOut(() => coin.Active = true, i * Between);
            delay.SetTimeOut(() => coin.FlyTo(FlightGoals.Purse, Flight).Ease(Easing.In).Then(() => Arrived(coin)), i * Between + Rest);
        }
    }

    private static float Scatter() => Chance.Between(-5, 5) / 10f;

    private void Arrived(SceneObject coin)
    {
        len--;
        if (len == 0) ani.Destroy();
        else coin.Destroy();
    }
}
