using System.Text;
using Microsoft.Xna.Framework.Audio;

namespace Engine.Desktop.playing;

/// <summary>Music in a loop, read while it plays: as a whole, each would take some 15 MB for as long as the game runs.</summary>
internal sealed class Tune : IDisposable
{
    /// <summary>A frame may take long while a scene comes; the music goes on meanwhile.</summary>
    private const int BuffersAhead = 6;

    private const double BufferSeconds = .5;

    private readonly Func<Stream?> open;
    private readonly DynamicSoundEffectInstance voice;
    private readonly byte[] buffer;
    private Stream file;
    private int left;   // bytes to the end

    /// <param name="open">The beginning of the file, a WAV of 16 bits, as often as it is asked for.</param>
    /// <exception cref="InvalidDataException">It is none.</exception>
    public Tune(Func<Stream?> open)
    {
        this.open = open;
        (file, var rate, var channels, left) = Begin();
        voice = new DynamicSoundEffectInstance(rate, (AudioChannels)channels) { Pitch = 0 };   // otherwise it is as high as the shot that played in its place
        buffer = new byte[(int)(rate * BufferSeconds) * channels * 2];
    }

    public SoundState State => voice.State;

    public float Volume
    {
        get => voice.Volume;
        set => voice.Volume = value;
    }

    public void Play()
    {
        Read();
        if (voice.State == SoundState.Paused) voice.Resume();
        else voice.Play();
    }

    public void Pause() => voice.Pause();

    /// <summary>Once in each frame while it plays.</summary>
    public void Read()
    {
        while (voice.PendingBufferCount < BuffersAhead)
        {
            if (left == 0)
            {
                file.Dispose();
                (file, _, _, left) = Begin();
            }
            var part = Math.Min(left, buffer.Length);
            file.ReadExactly(buffer, 0, part);
            left -= part;
            voice.SubmitBuffer(buffer, 0, part);
        }
    }

    public void Dispose()
    {
        voice.Dispose();
        file.Dispose();
    }

    /// <returns>The file, where its samples begin.</returns>
    private (Stream File, int Rate, int Channels, int Bytes) Begin()
    {
        var wave = open() ?? throw new InvalidDataException("there is none.");
        using var reader = new BinaryReader(wave, Encoding.ASCII, leaveOpen: true);
        reader.ReadBytes(12);   // what kind of file it is
        var (rate, channels) = (0, 0);
        while (true)
        {
            var (part, length) = (new string(reader.ReadChars(4)), reader.ReadInt32());
            if (part == "data" && channels > 0 && length > 0) return (wave, rate, channels, length);
            if (part == "fmt ")
            {
                var format = reader.ReadBytes(length);
                (channels, rate) = (BitConverter.ToInt16(format, 2), BitConverter.ToInt32(format, 4));
            }
            else if (length <= 0 || reader.ReadBytes(length).Length < length) throw new InvalidDataException("it isn't a WAV file.");
        }
    }
}
