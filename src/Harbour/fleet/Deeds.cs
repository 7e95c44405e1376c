using messages.down;

namespace Harbour.fleet;

public sealed record Hired(Captain Captain, CaptainInfo Member) : CaptainsDeed(Captain);

public sealed record PubRefreshed(Captain Captain, int Times) : CaptainsDeed(Captain);
