namespace Harbour.fleet;

public sealed record Hired(Captain Captain) : CaptainsDeed(Captain);

public sealed record PubRefreshed(Captain Captain) : CaptainsDeed(Captain);
