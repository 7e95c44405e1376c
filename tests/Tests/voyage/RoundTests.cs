using Client.boot;
using Client.boot.plat;
using Client.framework.gui;
using Engine.device;
using Engine.frames;
using Engine.view;
using Gallery.round;
using Tests.engine;
using Tests.framework;

namespace Tests.voyage;

[Collection(OneAtATime.Name)]
public sealed class RoundTests
{
    [Fact]
    public void Every_window_is_on_the_round_or_has_a_reason()
    {
        var windows = typeof(Panel).Assembly.GetTypes().Where(static type => !type.IsAbstract && (type.IsSubclassOf(typeof(Panel)) || type.IsSubclassOf(typeof(FullScreenView))));
        Assert.Empty(windows.Except(Stops.All.Select(static stop => stop.Window)).Except(Stops.Elsewhere.Keys).Select(static window => $"{window!.Name} needs a line in Gallery/round/Stops"));
    }

    [Theory, InlineData(LangType.cht), InlineData(LangType.en)]
    public void The_veteran_reaches_every_stop_and_can_read_it_in_a_small_window_too(string language)
    {
        List<string> faults = [];
        Settings.Current = new Settings { Language = language };
        using var player = new PlayerFolder();
        using var reader = new Proofreader();
        using var round = new ProofreadRound(reader);
        EngineLog.Received += Keep;
        try
        {
            round.LogIn();
            faults.AddRange(round.Go());
            Screen.Resize(1280, 720);
            faults.AddRange([.. round.Go(), .. reader.Faults, .. round.Home.Log.Where(static line => line.Contains("Exception"))]);
        }
        finally
        {
            EngineLog.Received -= Keep;
            Settings.Current = new Settings();
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Keep(LogLine line)
        {
            if (line.Kind == LogKind.Exception) faults.Add(line.Text + line.Stack);
        }
    }

    [Fact]
    public void Every_label_is_written_at_some_stop_or_in_some_case_of_the_gallery()
    {
        using var player = new PlayerFolder();
        var labels = new BlankLabels();
        using (var round = new LabelRound(labels))
        {
            round.LogIn();
            Assert.Empty(round.Go());
        }
        var time = new ManualTime();
        foreach (var shown in GalleryCase.All)
        {
            shown.Open(time);
            for (var frame = 0; frame < 30; frame++)
            {
                time.Advance(TimeSpan.FromSeconds(1 / 30.0));
                Loop.Step();
            }
            labels.Look();
        }
        Loop.Reset();
        var faults = string.Join('\n', labels.Faults);
        Assert.True(faults.Length == 0, faults);
    }

    private sealed class LabelRound(BlankLabels labels) : Round
    {
        protected override void Look(Stop stop, string tab) => labels.Look();
    }

    private sealed class ProofreadRound(Proofreader reader) : Round
    {
        protected override void Look(Stop stop, string tab)
        {
            reader.Read();
            reader.ReadTooltips(seconds =>
            {
                Time.Advance(TimeSpan.FromSeconds(seconds));
                Frame();
            });
        }
    }
}
