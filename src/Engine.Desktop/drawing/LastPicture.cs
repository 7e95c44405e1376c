using Engine.Desktop.listening;

namespace Engine.Desktop.drawing;

/// <summary>What a window draws before it goes.</summary>
public static unsafe class LastPicture
{
    /// <summary>
    /// Whoever has drawn waits here before the window is disposed. A software renderer draws with several threads; if it is taken down
    /// before all have done their part, some leave, and the others wait for them for ever. Nothing may be drawn after this, and leaving a
    /// render target draws, too: it clears the window.
    /// </summary>
    public static void Await()
    {
        var finish = (delegate* unmanaged<void>)Sdl.SDL_GL_GetProcAddress("glFinish");
        if (finish is not null) finish();
    }
}
