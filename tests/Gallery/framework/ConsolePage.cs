using Client.framework;
using Engine.layouts;

namespace Gallery.framework;

public sealed class ConsolePage : ClientPage
{
    [Case] public void Log_so_far() => Layouts.Build("console", Core.aniCanvas.gameObject);
}
