namespace Harbour.net;

/// <summary>Once a minute on each link. There is nothing to do: a client that is back has been told everything before it is served.</summary>
public sealed class Heartbeats : IRoom
{
    public void HeartBeat(Captain captain, up.HeartBeat beat) { }
}
