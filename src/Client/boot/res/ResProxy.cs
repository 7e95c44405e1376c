using Engine.device;
using Engine.resources;

namespace Client.boot.res;

/// <summary>Bundles by name, each opened once, and the pictures in them.</summary>
public sealed class ResProxy
{
    /// <summary>What the resource list names, in its order.</summary>
    public List<AbItem> abItems = [];

    private readonly Dictionary<string, Bundle?> AbDict = [];   // null: it can't be opened, and nobody tries again

    /// <summary>Null: the list doesn't name it.</summary>
    public string? GetAbPath(string name) => Find(name)?.fullName;

    public bool IsAbStreaming(string name) => Find(name) is { isStreaming: true };

    /// <summary>Null: there is no such bundle, or it is broken.</summary>
    public Bundle? GetAb(string name)
    {
        if (AbDict.TryGetValue(name, out var known)) return known;
        return AbDict[name] = GetAbPath(name) is { } path ? Open(path) : null;
    }

    /// <summary>"captain_lead13" lies in the bundle "captain". Null: it doesn't.</summary>
    public Picture? GetRes(string resid)
    {
        var name = resid.Split(AbItem.MD5_SEP)[0];
        if (GetAb(name) is not { } bundle)
        {
            EngineLog.Error(name + "库找不到");
            return null;
        }
        var picture = bundle.FindPicture(resid);
        if (picture is null) EngineLog.Error(name + "库中找不到" + resid);
        return picture;
    }

    /// <summary>A picture that came with the game. Null: there is none.</summary>
    public Picture? LoadSprite(string path) => Pictures.Find(path);

    /// <summary>One picture of a sheet. Null: the sheet lacks it.</summary>
    public Picture? LoadSprite(string path, string childname) => Pictures.Find(path + "/" + childname);

    /// <summary>All pictures of a sheet that came with the game.</summary>
    public List<Picture> LoadAll(string path) => [.. OwnPictures.Under(path)];

    public void UnloadAllAb()
    {
        foreach (var bundle in AbDict.Values) bundle?.Dispose();
        AbDict.Clear();
    }

    private AbItem? Find(string name) => abItems.Find(item => item.name == name);

    private static Bundle? Open(string path)
    {
        try
        {
            return new Bundle(path);
        }
        catch (Exception broken) when (broken is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The bundle {path} can't be opened: {broken.Message}");
            return null;
        }
    }
}
