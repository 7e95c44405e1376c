using Harbour.mail;

namespace Harbour.fleet;

/// <summary>Notices that speak of one of a captain's crew.</summary>
internal static class Tidings
{
    public static down.Fsa Of(Captain captain, int doc, down.CaptainInfo member)
    {
        var notice = Notices.About(captain, doc);
        (notice.id, notice.quality, notice.capacity) = (member.id, member.quality, member.capacity);
        return notice;
    }
}
