namespace Client.framework.events;

/// <summary>What scene objects tell: every frame, and the turns of their life.</summary>
public static class MonoEvent
{
    public const string UPDATE = "mono在更新真实帧了";
    public const string APPLICATION_QUIT = "APPLICATION_QUIT";
    public const string DESTROY = "DESTROY";
    public const string ON_RECTTRANSFORM_DIMENSIONS_CHANGE = "OnRectTransformDimensionsChange";
}
