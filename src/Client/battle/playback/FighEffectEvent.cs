namespace Client.battle.playback;

/// <summary>The steps of one act. Ships tell the first two, shots the others.</summary>
public static class FighEffectEvent
{
    public const string Suffer_Ready = "准备好挨打了";
    public const string Fire_Ready = "准备好开打了";
    public const string Fire_Begin = "开火动画第一下命中";
    public const string Fire_Hit = "开火动画击中";
    public const string Fire_Done = "开火动画完成";
}
