using Engine.view;

namespace Engine.device;

public enum PlatformKind { WindowsPlayer, Android, IPhonePlayer, WindowsEditor }

/// <summary>
/// What the machine around the game offers. Without a window the quiet defaults hold: a test reads and sets them freely.
/// </summary>
public class Device
{
    public static Device Current { get; set; } = new();

    /// <summary>Every desktop system counts as the Windows player.</summary>
    public PlatformKind Platform { get; set; } = PlatformKind.WindowsPlayer;

    /// <summary>The player's own folder: settings, saves, the log.</summary>
    public string DataFolder { get; set; } = Path.Combine(Path.GetTempPath(), "dravenholt");

    /// <summary>Where the packed assets lie.</summary>
    public string AssetFolder { get; set; } = Path.Combine(AppContext.BaseDirectory, "assets");

    /// <summary>The system's language as a culture name, such as "zh-TW".</summary>
    public string Language { get; set; } = "zh-TW";

    public virtual IRuler Ruler { get; set; } = new EvenRuler();
    public virtual string Clipboard { get; set; } = "";

    /// <summary>An absolute http or https address, in the player's browser. False: it isn't one, or nothing could open it.</summary>
    public virtual bool OpenAddress(string address) => false;

    /// <summary>Where text is being typed, in window pixels, so that the input method can show its candidates there. Null: nowhere.</summary>
    public virtual void TypingAt(scene.Area? place) { }

    /// <summary>
    /// Draws an element of that size into pixels, four bytes each and from the top, whether it is on the screen or not. Whoever has
    /// a graphics card puts its own here; without one they stay black.
    /// </summary>
    public Func<scene.SceneObject, int, int, byte[]> Photograph { get; set; } = static (_, width, height) => new byte[width * height * 4];

    /// <summary>Gives back all memory that nothing holds. Without a window there are no pixels that would be worth the wait.</summary>
    public virtual void ClearGarbage() { }

    /// <summary>As much of it as can be had without holding a frame up.</summary>
    public virtual void SweepGarbage() { }

    public virtual void Quit() => HasQuit = true;
    public bool HasQuit { get; protected set; }

    private string? id;   // null: not read yet

    /// <summary>A random name for this installation, made once and kept in the data folder.</summary>
    public string Id
    {
        get
        {
            if (id is not null) return id;
            var file = Path.Combine(DataFolder, "device");
            try
            {
                if (File.Exists(file)) id = File.ReadAllText(file).Trim();
                if (id is { Length: 32 }) return id;
                id = Guid.NewGuid().ToString("N");
                Directory.CreateDirectory(DataFolder);
                File.WriteAllText(file, id);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                id ??= Guid.NewGuid().ToString("N");
                EngineLog.Warning($"The device id can't be kept in {file}: {e.Message}");
            }
            return id;
        }
    }

    /// <summary>Letters as wide as they are high, Latin ones half: close enough where no font is at hand.</summary>
    private sealed class EvenRuler : IRuler
    {
        public float Width(string line, in Lettering letters)
        {
            var width = 0f;
            foreach (var letter in line) width += letter < 0x2E80 ? .5f : 1;
            return width * letters.Size + line.Length * letters.Spacing;
        }

        public float LineHeight(in Lettering letters) => letters.Size * 1.25f;
        public float Ascent(in Lettering letters) => letters.Size;
    }
}
