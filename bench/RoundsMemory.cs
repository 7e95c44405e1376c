using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Engine.view;
using Gallery.round;

namespace Bench;

/// <summary>Twenty rounds through all scenes and windows, without a log-out: what game and harbour hold then, beside what they held after two.</summary>
public sealed class RoundsMemory : IMeasure
{
    /// <summary>In MB, under a software renderer.</summary>
    public static readonly Limit OfAll = new(450), OfPictures = new(200);

    private const int Rounds = 20;
    private const string Objects = "objects", Pictures = "pictures", Process = "process";

    public IEnumerable<Figure> Measure()
    {
        var held = Apart.Run("rounds", isAhead: true, drawsAlone: true).ToLookup(static said => said.Name, static said => said.Value);
        Figure Growth(string kind, string name) =>
            new($"{name} after {Rounds} rounds, beside 2", held[kind].Last(), "MB", held[kind].Last() / held[kind].ElementAt(1)) { Limit = Limit.Times(1.1) };
        return
        [
            Growth(Objects, "memory of objects"), Growth(Pictures, "memory of textures"), Growth(Process, "memory of the process"),
            new Figure($"all memory after {Rounds} rounds, garbage cleared", held[Process].Last(), "MB") { Limit = OfAll },
            new Figure($"pictures after {Rounds} rounds", held[Pictures].Last(), "MB") { Limit = OfPictures },
        ];
    }

    internal static int Play()
    {
        Device.Current = new DesktopDevice();
        using var round = new QuickRound();
        round.Arrive();
        for (var i = 0; i < Rounds; i++)
        {
            round.GoAllTheWay();
            round.Rest();
            GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            Apart.Say(Objects, GC.GetTotalMemory(forceFullCollection: true) / 1e6);
            Apart.Say(Pictures, round.Easel.Painter.TextureBytes / 1e6);
            Apart.Say(Process, Environment.WorkingSet / 1e6);
        }
        return 0;
    }

    /// <summary>Draws every stop and tab, and a frame now and then on the way.</summary>
    private sealed class QuickRound : PaintedRound
    {
        private const int DrawsEvery = 60;

        /// <summary>Until the pictures of the scene before have been let go.</summary>
        public void Rest() => Play(10);

        protected override void Frame()
        {
            if (Clock.Frame % DrawsEvery == 0 || Screen.IsCovered) Draw();
            else Loop.Step();
            if (Clock.Frame % DrawsEvery == 0) Easel.Present();
        }

        protected override void Look(Stop stop, string tab) => Draw();

        private void Draw()
        {
            Easel.Frame();
            Easel.Painter.Finish();
        }
    }
}
