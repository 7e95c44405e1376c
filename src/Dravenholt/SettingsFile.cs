using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Dravenholt;

/// <summary>Reads the defaults beside the program, then the player's own file over them.</summary>
public static class SettingsFile
{
    public const string Name = "settings.json";

    /// <param name="complain">Told in a sentence about a file that can't be used; the game starts without it.</param>
    public static Settings Load(string defaults, string own, Action<string> complain)
    {
        var settings = new Settings();
        if (!TryLay(defaults, settings, complain)) settings = new Settings();
        if (!File.Exists(own) || TryLay(own, settings, complain)) return settings;

        // A file that breaks off half-way has changed some of them already.
        settings = new Settings();
        TryLay(defaults, settings, static _ => { });
        return settings;
    }

    private static bool TryLay(string file, Settings over, Action<string> complain)
    {
        try
        {
            JsonSerializer.Deserialize<Settings>(File.ReadAllText(file), Into(over));
            return true;
        }
        catch (JsonException e)
        {
            complain($"{file}, line {e.LineNumber + 1}: {Reason(e)} The defaults are used.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidOperationException)   // the last: a section is null
        {
            complain($"{file} can't be read: {e.Message} The defaults are used.");
        }
        return false;
    }

    /// <summary>What the reader says, less its own account of path and line.</summary>
    private static string Reason(JsonException e)
    {
        var end = e.Message.IndexOf(" Path:", StringComparison.Ordinal);
        return (end < 0 ? e.Message : e.Message[..end]).Split(" LineNumber:")[0];
    }

    /// <summary>Changes what the file names and leaves the rest as it is.</summary>
    private static JsonSerializerOptions Into(Settings settings) => new(SettingsReader.Default.Options)
    {
        TypeInfoResolver = SettingsReader.Default.WithAddedModifier(type => { if (type.Type == typeof(Settings)) type.CreateObject = () => settings; }),
    };
}

// Written when the program is built: looking at the classes at every start takes a tenth of a second.
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web,
    ReadCommentHandling = JsonCommentHandling.Skip,
    AllowTrailingCommas = true,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,   // a misspelt name would be passed over in silence
    PreferredObjectCreationHandling = JsonObjectCreationHandling.Populate)]
[JsonSerializable(typeof(Settings))]
[JsonSerializable(typeof(Client.boot.Settings), TypeInfoPropertyName = "OperatorSettings")]
internal sealed partial class SettingsReader : JsonSerializerContext;
