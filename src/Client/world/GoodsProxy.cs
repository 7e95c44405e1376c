namespace Client.world;

/// <summary>The goods that the player may trade in. The market comes in a later round.</summary>
public sealed class GoodsProxy : Model;
