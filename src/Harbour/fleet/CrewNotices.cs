using Harbour.mail;

namespace Harbour.fleet;

/// <summary>Notices that speak of one of a captain's crew.</summary>
internal static class CrewNotices
{
    public static down.Fsa Of(Captain captain, int doc, down.CaptainInfo member) => Of(captain.Seen, doc, member);

    public static down.Fsa Of(down.PlayGame who, int doc, down.CaptainInfo member)
    {
        var notice = Notices.About(who, doc);
        notice.id = member.id;
        notice.quality = member.quality;
        notice.capacity = member.capacity;
        return notice;
    }
}
