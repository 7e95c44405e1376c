using Harbour.data;

namespace Harbour.mail;

/// <summary>What the operator has to say to everybody.</summary>
public sealed class Announcements(HarbourTables tables) : IRoom
{
    private List<down.Announcement.AnncData>? all;   // null: nobody has asked yet

    public down.Announcement Announcement(Captain captain, up.Announcement ask) =>
        new() { datalist = [.. all ??= tables.Read<down.Announcement.AnncData>("announcement")] };
}
