using Engine.device;
using Engine.frames;
using Microsoft.Xna.Framework.Audio;

namespace Engine.Desktop.playing;

/// <summary>
/// Plays sounds from wherever the game keeps them. They are read in the background: a short one that comes late by more
/// than a blink is left out, music begins when it is there.
/// </summary>
/// <param name="open">The sound of a name, as a WAV file. Null: there is none.</param>
public sealed class Speaker(Func<string, Stream?> open) : SoundPlayer, IDisposable
{
    private const float FadeSeconds = 1.2f, TooLate = .15f;

    /// <summary>A sound that lasts so long is a tune of its own: music steps back until it fades, since two tunes at once are none.</summary>
    private const float CallSeconds = 4, BehindCall = .08f, StepBackSeconds = .25f;

    /// <summary>Well below what the sound device has: asking it for one too many throws.</summary>
    private const int MostVoices = 64;

    private readonly record struct Waiting(string Name, Task<SoundEffect?> Sound, float Volume, double Since);

    private readonly Dictionary<string, Task<SoundEffect?>> sounds = [];
    private readonly Volley volley = new();
    private readonly List<Waiting> waiting = [];
    private readonly List<(string Name, SoundEffectInstance Voice, double CallsUntil)> sounding = [];
    private readonly Dictionary<string, Track> tracks = [];
    private Track? track;   // null: no music was asked for
    private static volatile bool isSilent;

    /// <summary>Opening it takes up to a second. Two sounds at once would open two, and what is made for one is silent or wrong in the other.</summary>
    private static readonly Lazy<Task> device = new(static () => Task.Run(static () =>
    {
        SoundEffect.Initialize();
        SoundDevice.Watch();
    }));

    /// <summary>One music. It pauses when another takes its place, and goes on from there.</summary>
    private sealed class Track(Task<Tune?> opening)
    {
        public float Volume;
        public float Level;   // 0 to 1, while it fades in or out

        /// <summary>Null: not there yet, or it can't be read.</summary>
        public Tune? Tune => opening.IsCompletedSuccessfully ? opening.Result : null;
    }

    public override void Play(string name, float volume)
    {
        var sound = Load(name);
        if (sound.IsCompleted) Start(name, sound, volume);
        else waiting.Add(new Waiting(name, sound, volume, Clock.RealTime));
    }

    public override void Stop(string name)
    {
        waiting.RemoveAll(it => it.Name == name);
        foreach (var it in sounding)
            if (it.Name == name) it.Voice.Stop();
    }

    public override void Loop(string name, float volume)
    {
        if (name == Music) return;
        Music = name;
        track = null;
        if (name.Length == 0) return;
        if (!tracks.TryGetValue(name, out track)) tracks[name] = track = new Track(Task.Run(() => Read(name, () => new Tune(() => open(name)))));
        track.Volume = volume;
    }

    public void NextFrame()
    {
        for (var i = waiting.Count - 1; i >= 0; i--)
        {
            if (!waiting[i].Sound.IsCompleted) continue;
            // The last frame doesn't count: a long one has brought a scene or a window, which is seen only now, too.
            if (Clock.RealTime - Clock.RealDelta - waiting[i].Since < TooLate) Start(waiting[i].Name, waiting[i].Sound, waiting[i].Volume);
            waiting.RemoveAt(i);
        }

        for (var i = sounding.Count - 1; i >= 0; i--)
        {
            if (sounding[i].Voice.State != SoundState.Stopped) continue;
            sounding[i].Voice.Dispose();
            sounding.RemoveAt(i);
        }

        var isCalled = sounding.Exists(static it => it.CallsUntil > Clock.RealTime);
        foreach (var it in tracks.Values)
        {
            if (it.Tune is not { } tune || it != track && tune.State != SoundState.Playing) continue;
            Fade(it, tune, it != track ? 0 : isCalled ? BehindCall : 1, isCalled ? StepBackSeconds : FadeSeconds);
            if (it.Level == 0 && it != track) tune.Pause();
            else if (tune.State == SoundState.Playing) tune.Read();
            else tune.Play();
        }
    }

    public void Dispose()
    {
        foreach (var it in tracks.Values) it.Tune?.Dispose();
        foreach (var it in sounding) it.Voice.Dispose();
    }

    private void Fade(Track it, Tune tune, float goal, float seconds)
    {
        var step = Clock.RealDelta / seconds;
        it.Level = goal > it.Level ? Math.Min(goal, it.Level + step) : Math.Max(goal, it.Level - step);
        var volume = Math.Clamp(it.Level * it.Volume * MusicVolume, 0, 1);
        if (tune.Volume != volume) tune.Volume = volume;
    }

    private void Start(string name, Task<SoundEffect?> sound, float volume)
    {
        if (sound is not { IsCompletedSuccessfully: true, Result: { } effect }) return;
        var (loudness, pitch) = volley.Next(name, Clock.RealTime, effect.Duration.TotalSeconds);
        if (loudness <= 0 || sounding.Count >= MostVoices) return;
        var voice = effect.CreateInstance();
        (voice.Volume, voice.Pitch) = (Math.Clamp(volume * loudness, 0, 1), pitch);
        voice.Play();
        var seconds = effect.Duration.TotalSeconds;
        if (seconds >= CallSeconds) sounding.FindAll(static it => it.CallsUntil > 0).ForEach(static it => it.Voice.Stop());   // the last battle's
        sounding.Add((name, voice, seconds < CallSeconds ? 0 : Clock.RealTime + seconds - FadeSeconds));
    }

    private Task<SoundEffect?> Load(string name)
    {
        if (!sounds.TryGetValue(name, out var sound)) sounds[name] = sound = Task.Run(() => Read(name, () => ReadWhole(name)));
        return sound;
    }

    private SoundEffect? ReadWhole(string name)
    {
        using var file = open(name);
        if (file is not null) return SoundEffect.FromStream(file);
        EngineLog.WarnOnce($"There is no sound \"{name}\".");
        return null;
    }

    /// <returns>Null: it can't be read, or nobody could hear it.</returns>
    private static async Task<T?> Read<T>(string name, Func<T?> read) where T : class
    {
        if (isSilent) return null;
        try
        {
            await device.Value;
            return read();
        }
        catch (NoAudioHardwareException)
        {
            isSilent = true;
            EngineLog.WarnOnce("This machine has no sound device: the game plays silently.");
        }
        catch (Exception failure) when (failure is IOException or ArgumentException or InvalidDataException or NotSupportedException)
        {
            EngineLog.Warning($"The sound \"{name}\" can't be read: {failure.Message}");
        }
        return null;
    }
}
