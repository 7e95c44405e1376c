using Engine.Desktop.drawing;
using Harbour.ready;

namespace Bench;

/// <summary>What the real program holds in memory, harbour and all, while a captain stands in a port.</summary>
public sealed class PortMemory : IMeasure
{
    private const double Settling = 20;   // seconds: whatever only the way here needed has gone by then, and what windows need has come

    public IEnumerable<Figure> Measure()
    {
        var held = Passenger.Go("port", new Beginning());
        return
        [
            new Figure("memory of a captain standing in port, garbage and all", held[0].Value, "MB") { Limit = RoundsMemory.OfAll },
            new Figure("of it, pictures", held[1].Value, "MB") { Limit = RoundsMemory.OfPictures },
        ];
    }

    internal static int Play() => Passenger.Travel(Steps());

    private static IEnumerable<Func<bool>> Steps()
    {
        yield return Passenger.For(Settling);
        Apart.Say("memory", Environment.WorkingSet / 1e6);
        Apart.Say("pictures", Painter.Newest!.TextureBytes / 1e6);
    }
}
