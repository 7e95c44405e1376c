using Engine.Desktop.drawing;
using Engine.frames;
using Harbour.ready;

namespace Bench;

/// <summary>What the real program holds in memory, harbour and all, while a captain stands in a port.</summary>
public sealed class PortMemory : IMeasure
{
    /// <summary>In MB. Garbage comes on top of what <see cref="RoundsMemory.OfAll"/> allows.</summary>
    private static readonly Limit OfAll = new(470);

    private const double Settling = 20;   // seconds after the last picture came: what fetching them and the way here have left is cleared away by then

    public IEnumerable<Figure> Measure()
    {
        var held = Passenger.Go("port", new Beginning());
        return
        [
            new Figure("memory of a captain standing in port, garbage and all", held[0].Value, "MB") { Limit = OfAll },
            new Figure("of it, pictures", held[1].Value, "MB") { Limit = RoundsMemory.OfPictures },
        ];
    }

    internal static int Play() => Passenger.Travel(Steps());

    private static IEnumerable<Func<bool>> Steps()
    {
        yield return Settled();
        Apart.Say("memory", Environment.WorkingSet / 1e6);
        Apart.Say("pictures", Painter.Newest!.TextureBytes / 1e6);
    }

    /// <summary>The start fetches what windows need, a little in each frame. A busy machine draws few of them, and would be measured before the end.</summary>
    private static Func<bool> Settled()
    {
        var (pictures, since) = (0L, Clock.RealTime);
        return () =>
        {
            var now = Painter.Newest!.TextureBytes;
            if (now != pictures) (pictures, since) = (now, Clock.RealTime);
            return Clock.RealTime - since >= Settling;
        };
    }
}
