namespace Engine.device;

/// <summary>What plays sounds; the quiet one remembers what it was asked for.</summary>
public class SoundPlayer
{
    public static SoundPlayer Current { get; set; } = new();

    /// <summary>The track that loops now. "": none.</summary>
    public string Music { get; protected set; } = "";

    /// <summary>Once, at a volume from 0 to 1.</summary>
    public virtual void Play(string name, float volume) { }

    /// <summary>Ends what Play has begun under that name.</summary>
    public virtual void Stop(string name) { }

    /// <summary>Replaces the looping track, fading over. "": silence.</summary>
    public virtual void Loop(string name, float volume) => Music = name;

    public virtual float MusicVolume { get; set; } = 1;
}
