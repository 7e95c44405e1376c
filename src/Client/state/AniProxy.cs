using Client.state.vo;

namespace Client.state;

/// <summary>Shows what the player has won or lost. Its effects come in a later round.</summary>
public sealed class AniProxy : Model
{
    public void Init() { }
    public void ShowAward(AwardVo award) { }
}
