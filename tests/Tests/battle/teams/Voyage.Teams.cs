using Client.boot;
using Harbour.ready;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>A veteran on the quay of the Caribbean's first port.</summary>
    public static Voyage InHavana(int? supplies = null) => As(Ready.Veteran, at: "哈瓦那", settings: harbour => harbour with { Supplies = supplies });

    /// <summary>The strongest of the folk who are free, through the window.</summary>
    public Voyage HiresCaptains(int count)
    {
        Taps("armyBtn").Taps("玩家佣兵").Sees("成为佣兵");
        for (var i = 0; i < count; i++) (i == 3 ? Taps("page/nextBtn") : this).Taps($"shop/{i % 3}/btn").Taps("确定");
        return Taps("army/bg/closeBtn");
    }

    /// <summary>A team battle that has begun, or is about to, without waiting for its playback.</summary>
    public Voyage SkipsTheBattle() => EntersBattle().Taps("endBtn").FightsItOut();

    public ushort StatusOf(object ask) => Asks(ask).Status;

    public int Supplies => Proxies.carib.data!.wuzi;
}
