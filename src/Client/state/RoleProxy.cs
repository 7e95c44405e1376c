namespace Client.state;

/// <summary>Other players' fleets. They can be looked at in a later round.</summary>
public sealed class RoleProxy : Model;
