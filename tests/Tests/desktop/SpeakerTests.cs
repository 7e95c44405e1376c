using Engine.Desktop.playing;
using Engine.device;
using Tests.engine;

namespace Tests.desktop;

public sealed class SpeakerTests : EngineTest
{
    [Fact]
    public void A_machine_without_sound_stays_silent_and_says_so_no_more_than_once()
    {
        var said = new List<string>();
        void Note(LogLine line) { lock (said) said.Add(line.Text); }
        EngineLog.Received += Note;
        try
        {
            using var speaker = new Speaker(static _ => new MemoryStream(Hush()));
            speaker.Loop("bg", 1);
            for (var i = 0; i < 20; i++)
            {
                speaker.Play("click" + i % 3, .01f);
                Thread.Sleep(20);
                Frame();
                speaker.NextFrame();
            }
            speaker.Loop("yy", 1);
            Assert.Equal("yy", speaker.Music);
            for (var i = 0; i < 60; i++)
            {
                Frame();
                speaker.NextFrame();
            }
        }
        finally { EngineLog.Received -= Note; }
        Assert.True(said.Count <= 1, string.Join("\n", said));
    }

    /// <summary>A tenth of a second of nothing, as a WAV file.</summary>
    private static byte[] Hush()
    {
        const int rate = 22050, samples = rate / 10;
        var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        writer.Write(36 + samples * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(rate);
        writer.Write(rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples * 2);
        writer.Write(new byte[samples * 2]);
        return file.ToArray();
    }
}
