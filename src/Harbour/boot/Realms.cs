using System.Net;

namespace Harbour.boot;

/// <summary>One game server of the list. Captains of one realm never meet those of another.</summary>
public sealed record Realm(string Id, string Name, bool IsNew = false, bool IsTest = false);

/// <summary>
/// The realms and where each is found. Every realm has a port of its own, because a client that looks for its captains
/// asks at each realm's port and says no more than who it is.
/// </summary>
public sealed class Realms(HarbourSettings settings)
{
    private readonly TaskCompletionSource opened = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private IReadOnlyList<int> ports = [];

    /// <summary>Whoever asks earlier has to wait, since nobody could tell where the realms are.</summary>
    public Task Opened => opened.Task;

    /// <summary>Nobody reaches the harbour from another machine.</summary>
    public string Host => IPAddress.Loopback.ToString();

    public IReadOnlyList<Realm> All => settings.Realms;

    /// <summary>0: the harbour runs without its web server.</summary>
    public int PortOf(Realm realm) => ports.ElementAtOrDefault(All.TakeWhile(r => r != realm).Count());

    /// <summary>The Caribbean's, for all realms. Null: each realm serves it at its own.</summary>
    public int? CaribbeanPort => ports.Count > All.Count ? ports[All.Count] : null;

    /// <summary>Null: no realm has that id.</summary>
    public Realm? Find(string id) => All.FirstOrDefault(realm => realm.Id == id);

    public Realm At(int port) => All[ports.TakeWhile(p => p != port).Count()];

    /// <summary>Told once, when the harbour has opened its ports: the realms', then the Caribbean's.</summary>
    public void OpenAt(IReadOnlyList<int> ports)
    {
        this.ports = ports;
        opened.SetResult();
    }
}
