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

    /// <summary>Well below what the sound device has: asking it for one too many throws.</summary>
    private const int MostVoices = 64;

    private readonly record struct Waiting(string Name, Task<SoundEffect?> Sound, float Volume, double Since);

    private readonly Dictionary<string, Task<SoundEffect?>> sounds = [];
    private readonly Volley volley = new();
    private readonly List<Waiting> waiting = [];
    private readonly List<(string Name, SoundEffectInstance Voice)> sounding = [];
    private readonly Dictionary<string, Track> tracks = [];
    private Track? track;   // null: no music was asked for
    private static volatile bool isSilent;

    /// <summary>One music. It pauses when another takes its place, and goes on from there.</summary>
    private sealed class Track(Task<SoundEffect?> sound)
    {
        public float Volume;
        public SoundEffectInstance? Playing;
        public float Level;   // 0 to 1, while it fades in or out

        public void GoOn()
        {
            if (Playing is { State: SoundState.Playing } || !sound.IsCompletedSuccessfully || sound.Result is not { } effect) return;
            Playing ??= effect.CreateInstance();
            if (Playing.State == SoundState.Paused)
            {
                Playing.Resume();
                return;
            }
            Playing.IsLooped = true;
            Playing.Volume = 0;
            Playing.Play();
        }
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
        if (!tracks.TryGetValue(name, out track)) tracks[name] = track = new Track(Load(name));
        track.Volume = volume;
    }

    public void NextFrame()
    {
        for (var i = waiting.Count - 1; i >= 0; i--)
        {
            if (!waiting[i].Sound.IsCompleted) continue;
            if (Clock.RealTime - waiting[i].Since < TooLate) Start(waiting[i].Name, waiting[i].Sound, waiting[i].Volume);
            waiting.RemoveAt(i);
        }

        for (var i = sounding.Count - 1; i >= 0; i--)
        {
            if (sounding[i].Voice.State != SoundState.Stopped) continue;
            sounding[i].Voice.Dispose();
            sounding.RemoveAt(i);
        }

        track?.GoOn();
        foreach (var it in tracks.Values)
        {
            if (it.Playing is not { State: SoundState.Playing } music) continue;
            Fade(it, music, it == track ? 1 : 0);
            if (it.Level == 0 && it != track) music.Pause();
        }
    }

    public void Dispose()
    {
        foreach (var it in tracks.Values) it.Playing?.Dispose();
        foreach (var it in sounding) it.Voice.Dispose();
    }

    private void Fade(Track it, SoundEffectInstance music, float goal)
    {
        var step = Clock.RealDelta / FadeSeconds;
        it.Level = goal > it.Level ? Math.Min(goal, it.Level + step) : Math.Max(goal, it.Level - step);
        var volume = Math.Clamp(it.Level * it.Volume * MusicVolume, 0, 1);
        if (music.Volume != volume) music.Volume = volume;
    }

    private void Start(string name, Task<SoundEffect?> sound, float volume)
    {
        if (sound is not { IsCompletedSuccessfully: true, Result: { } effect }) return;
        var (loudness, pitch) = volley.Next(name, Clock.RealTime, effect.Duration.TotalSeconds);
        if (loudness <= 0 || sounding.Count >= MostVoices) return;
        var voice = effect.CreateInstance();
        (voice.Volume, voice.Pitch) = (Math.Clamp(volume * loudness, 0, 1), pitch);
        voice.Play();
        sounding.Add((name, voice));
    }

    private Task<SoundEffect?> Load(string name)
    {
        if (!sounds.TryGetValue(name, out var sound)) sounds[name] = sound = Task.Run(() => Read(name));
        return sound;
    }

    private SoundEffect? Read(string name)
    {
        if (isSilent) return null;
        try
        {
            using var file = open(name);
            if (file is not null) return SoundEffect.FromStream(file);
            EngineLog.WarnOnce($"There is no sound \"{name}\".");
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
