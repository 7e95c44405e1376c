namespace Client.framework.components;

/// <summary>The camera above the sea, which comes nearer and goes back. It tells of every change.</summary>
public sealed class MainCamera : MonoEventDispatcher
{
    public const float orthographicSizeMin = 3.4f, orthographicSizeNormal = 5.4f;

    private Camera camera = null!;

    protected override void OnAwake()
    {
        camera = Object.GetOrAdd<Camera>();
        camera.OrthographicSize = orthographicSizeNormal;
    }

    public float GetSacle() => camera.OrthographicSize / orthographicSizeNormal;

    /// <summary>Nearer by so much, as two fingers do that move apart.</summary>
    public void ChangeOrthographicSize(float f) => Show(Math.Clamp(camera.OrthographicSize - f, orthographicSizeMin, orthographicSizeNormal));

    /// <summary>From 0, the nearest, to 1: what the player has set.</summary>
    public void ChangeOrthographicSizeScale(float f) => Show(orthographicSizeMin + 2 * f);

    private void Show(float size)
    {
        if (size == camera.OrthographicSize) return;
        camera.OrthographicSize = size;
        DispatchEvent(Event.CHANGED);
    }
}
