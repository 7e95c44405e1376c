using Engine.device;
using Engine.resources;

namespace Client.boot;

/// <summary>Plays every sound by its name: effects once, one music at a time in a loop. A volume of 0 starts nothing new.</summary>
public sealed class SoundProxy
{
    /// <summary>A music that was asked for once.</summary>
    public sealed class Bgm(string name)
    {
        public bool isPlaying => SoundPlayer.Current.Music == name;
    }

    public Dictionary<string, Bgm> bgmDict { get; } = new(5);

    private readonly HashSet<string> effects = [];   // that were started
    private Bundle? ab;   // null: not opened yet, or not there

    /// <summary>The music of this place, heard or not. "": none.</summary>
    public string wanted { get; private set; } = "";

    /// <summary>From 0 to 100. Silent until the player's own settings have come.</summary>
    public int musicVolume { get; private set; }
    public int soundVolume { get; private set; }

    /// <summary>The player has come in, and with them their settings.</summary>
    public void Init() => SetVolume(Proxies.save.musicVolume, Proxies.save.soundVolume);

    public void SetVolume(int music, int sound)
    {
        var wasMuted = musicVolume == 0;
        (musicVolume, soundVolume) = (music, sound);
        SoundPlayer.Current.MusicVolume = music / 100f;
        if (wasMuted && wanted.Length > 0) ShowBgm(wanted);
    }

    public void ShowSound(string type)
    {
        if (soundVolume == 0) return;
        Open();
        effects.Add(type);
        SoundPlayer.Current.Play(type, soundVolume / 100f);
    }

    /// <summary>Stops any other music; the one that plays already goes on.</summary>
    public void ShowBgm(string type)
    {
        wanted = type;
        if (musicVolume == 0) return;
        Open();
        bgmDict.TryAdd(type, new Bgm(type));
        SoundPlayer.Current.Loop(type, 1);
    }

    /// <summary>Stops these effects. Music goes on, even under one of the names.</summary>
    public void Clear(IEnumerable<string> names)
    {
        foreach (var name in names.Where(effects.Remove)) SoundPlayer.Current.Stop(name);
    }

    /// <summary>Silence.</summary>
    public void Clear()
    {
        Clear([.. effects]);
        SoundPlayer.Current.Loop("", 0);
        wanted = "";
        bgmDict.Clear();
    }

    /// <summary>A sound as a file, on any thread, once something has been played. Null: there is no such sound.</summary>
    public Stream? GetClip(string name) => ab?.Open(name + ".wav");

    // Asked each time: the resource service may have closed its bundles since.
    private void Open() => ab = Proxies.res.GetAb("music");
}
