using Engine.device;
using Engine.resources;

namespace Client.boot;

/// <summary>The language of this run, and the texts and pictures that belong to it.</summary>
[Patchable]
public sealed class LangProxy
{
    /// <summary>A code from <see cref="LangType"/>.</summary>
    public string lang { get; }

    /// <summary>Null: the language has no bundle that can be read, and everything stays as it was written.</summary>
    public Bundle? langAb { get; }

    private readonly string table = "";

    public LangProxy()
    {
        var languages = Plat.GetPlatByName(Config.plat)!.lang;
        // Whoever asks for a language has said more than their system.
        var own = Settings.Current.Language is { Length: > 0 } asked ? asked : LangType.OfSystem(Device.Current.Language);
        lang = own is not null && languages.all.Contains(own) ? own : languages.main;

        Bundle.Spoken = null;
        var file = Path.Combine(Device.Current.AssetFolder, "lang", lang + ".assetbundle");
        try
        {
            var bundle = new Bundle(file);
            table = bundle.Text("lang") ?? "";
            Bundle.Spoken = langAb = bundle;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The language bundle {file} can't be read: {e.Message}");
        }
    }

    /// <summary>The table of translations.</summary>
    public string GetTxt() => table;

    /// <summary>Null: the language has no such picture on that sheet.</summary>
    public Picture? GetSprite(string main, string name) => langAb?.FindPicture(main + "/" + name);

    /// <summary>What this language shows in place of a picture. Null: the language doesn't have it.</summary>
    public Picture? GetSprite(Picture picture)
    {
        var parts = picture.Name.Split('/');
        return parts.Length < 2 ? null : GetSprite(parts[^2], parts[^1]);
    }
}
