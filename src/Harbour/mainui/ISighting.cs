namespace Harbour.mainui;

/// <summary>A room that puts opponents without a captain into a scene: it writes their cards. It is found by itself.</summary>
public interface ISighting : IRoom
{
    /// <summary>Null: that id of the captain's scene is none of this room's.</summary>
    down.SceneWatch? CardOf(Captain captain, int id);
}
