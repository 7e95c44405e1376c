using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Desktop.letters;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.view;
using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Engine.Desktop.drawing;

/// <summary>
/// Turns sheets into textures. Small ones are there at once; the pixels of large and of foreseen ones are read in the background and
/// go to the card in strips, a few milliseconds a frame, so that no frame waits for them. What only the last scene needed is
/// let go soon after the next one has come, unless it is to be kept.
/// </summary>
internal sealed class Textures : IDisposable
{
    private const double SoonAfter = 3;
    private const int SmallPixels = 512 * 512, StripBytes = 1 << 20, StockedAtOnce = 2, WorthTidying = 16 << 20;

    // While the player waits for pictures, they come first.
    private static readonly TimeSpan TimeInFrame = TimeSpan.FromMilliseconds(3), TimeWhileMissing = TimeSpan.FromMilliseconds(14),
        TimeUnderCover = TimeSpan.FromMilliseconds(100);   // nobody sees such a frame take longer, but everybody waits for the end

    private sealed class Entry
    {
        public Texture2D? Texture;   // null: nothing of it can be shown yet
        public double LastDrawn;     // in seconds of real time
        public Arrival? Coming;      // null: nothing is on its way
    }

    /// <summary>A texture between the first strip and the last.</summary>
    private sealed class Arrival(Task<byte[][]> reading)
    {
        public readonly Task<byte[][]> Reading = reading;
        public Texture2D? Texture;
        public int Level, Row;
    }

    /// <summary>What of a sheet lies on the card.</summary>
    /// <param name="IsUnpacked">Whatever it was packed in, the card reads plain pixels.</param>
    private readonly record struct Form(Sheet Sheet, bool IsGrey = false, bool IsUnpacked = false);

    private readonly Dictionary<Form, Entry> entries = [];
    private readonly HashSet<Sheet> kept = [];
    private readonly Queue<Sheet> toStock = [];   // kept, and not asked for yet

    private readonly GraphicsDevice device;
    private readonly bool readsBlocks;
    private double? sceneChange;   // null: all that is older has been looked through
    private double lastArrival;
    private long leftBehind;       // whatever was read has left as many bytes of garbage

    public Textures(GraphicsDevice device)
    {
        this.device = device;
        readsBlocks = ReadsBlocks(device);
        CLibrary.KeepPicturesApart();
        Scenes.Loaded += MarkChange;
        Pictures.Foreseen += Foresee;
        Pictures.Kept += Keep;
        Pictures.Released += Release;
    }

    /// <summary>Something drawn in this frame isn't as it should be yet.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>Some that are to be kept haven't been asked for yet.</summary>
    public bool IsStocking => toStock.Count > 0;

    /// <summary>Of the card's memory, roughly.</summary>
    public long Bytes => entries.Values.Sum(static it => it.Texture is { } texture
        ? (long)texture.Width * texture.Height * BitsOf(texture.Format) / 8 * (texture.LevelCount > 1 ? 4 : 3) / 3 : 0);

    private static int BitsOf(SurfaceFormat format) => format switch { SurfaceFormat.Dxt1 => 4, SurfaceFormat.Dxt5 => 8, _ => 32 };

    /// <summary>Sheets of which nothing could be drawn in this frame.</summary>
    public int Missing => missing.Count;

    private readonly HashSet<Sheet> missing = [];

    /// <summary>
    /// The same for a scene's ground, which fills the window. Without a graphics card, unpacking it for each frame would take a tenth of a
    /// battle's, so as long as it is drawn it also lies there unpacked. All at once that would be more memory than all other pictures take.
    /// </summary>
    public Texture2D? GetGround(Sheet sheet)
    {
        var packed = Get(sheet, grey: false);
        return packed is null || !readsBlocks || sheet.BlockBytes == 0 ? packed : Call(new Form(sheet, IsUnpacked: true), isForeseen: true).Texture ?? packed;
    }

    /// <summary>Null: still on its way, or it can't be read.</summary>
    public Texture2D? Get(Sheet sheet, bool grey)
    {
        var entry = Call(new Form(sheet, grey));
        while (entry.Coming is not null && sheet.Width * sheet.Height <= SmallPixels) SendStrip(entry, new Form(sheet, grey));
        if (entry.Coming is not null) IsBusy = true;
        // A picture loses its colours a moment later rather than vanishing for that moment.
        if (entry.Texture is null && grey) return Get(sheet, grey: false);
        if (entry is { Texture: null, Coming: not null }) missing.Add(sheet);
        return entry.Texture;
    }

    public bool LooksAhead { get; set; } = true;

    private void Foresee(Sheet sheet)
    {
        if (LooksAhead) Call(new Form(sheet), isForeseen: true);
    }

    private void Keep(Sheet sheet)
    {
        if (kept.Add(sheet)) toStock.Enqueue(sheet);
    }

    private void Release(Sheet sheet)
    {
        if (entries.Remove(new Form(sheet), out var entry)) GiveUp(entry);
    }

    private static void GiveUp(Entry entry)
    {
        entry.Texture?.Dispose();
        entry.Coming?.Texture?.Dispose();
    }

    private Entry Call(Form form, bool isForeseen = false)
    {
        if (!entries.TryGetValue(form, out var entry)) Begin(entries[form] = entry = new Entry(), form, isForeseen);
        entry.LastDrawn = Clock.RealTime;
        return entry;
    }

    public void NextFrame()
    {
        var time = Screen.IsCovered ? TimeUnderCover : missing.Count == 0 ? TimeInFrame : TimeWhileMissing;
        IsBusy = false;
        missing.Clear();
        if (Clock.RealTime - sceneChange > SoonAfter) LetGo();
        var (began, underWay) = (Stopwatch.GetTimestamp(), 0);
        foreach (var (form, entry) in entries)
        {
            if (form.Sheet.IsDisposed || form.IsUnpacked && Clock.RealTime - entry.LastDrawn > SoonAfter)
            {
                GiveUp(entry);
                entries.Remove(form);
                continue;
            }
            while (entry.Coming is { Reading.IsCompleted: true } && Stopwatch.GetElapsedTime(began) < time) SendStrip(entry, form);
            if (entry.Coming is not null) underWay++;
        }
        // Under a cover the player waits for other pictures.
        if (underWay < StockedAtOnce && !Screen.IsCovered && toStock.TryDequeue(out var next))
            Call(new Form(next), isForeseen: true);
        else if (leftBehind > WorthTidying && Clock.RealTime - lastArrival > SoonAfter) TidyUp();
    }

    /// <summary>The card has forgotten them all.</summary>
    public void Renew()
    {
        foreach (var entry in entries.Values) GiveUp(entry);
        entries.Clear();
        foreach (var sheet in kept) toStock.Enqueue(sheet);
    }

    /// <summary>For pictures of a moment: waits until everything asked for has arrived.</summary>
    public void Finish()
    {
        foreach (var (form, entry) in entries)
            while (entry.Coming is not null) SendStrip(entry, form);
    }

    /// <summary>Nothing that follows would clear it away soon, and when something did, the player would see a frame last.</summary>
    private void TidyUp()
    {
        Device.Current.SweepGarbage();
        GiveBack();
        leftBehind = 0;
    }

    private void MarkChange(string _)
    {
        sceneChange = Clock.RealTime;
        GiveBack();
    }

    private static void GiveBack()
    {
        CLibrary.Trim();
        Face.Rest();
    }

    private void LetGo()
    {
        foreach (var (form, entry) in entries)
        {
            if (entry.LastDrawn > sceneChange || entry.Coming is not null || !form.IsGrey && kept.Contains(form.Sheet)) continue;
            GiveUp(entry);
            entries.Remove(form);
        }
        sceneChange = null;
    }

    public void Dispose()
    {
        Scenes.Loaded -= MarkChange;
        Pictures.Foreseen -= Foresee;
        Pictures.Kept -= Keep;
        Pictures.Released -= Release;
        foreach (var entry in entries.Values) entry.Texture?.Dispose();
        entries.Clear();
    }

    /// <summary>Nearly every card does; on the others such pictures take four times the memory.</summary>
    private static bool ReadsBlocks(GraphicsDevice device)
    {
        // Linux under Windows draws with Direct3D, which shows pictures that end within a block black.
        if (device.Adapter.Description.StartsWith("D3D12", StringComparison.Ordinal)) return false;
        try
        {
            using var trial = new Texture2D(device, 4, 4, false, SurfaceFormat.Dxt5);
            return true;
        }
        catch (NotSupportedException)
        {
            return false;
        }
    }

    private void Begin(Entry entry, Form form, bool isForeseen)
    {
        var reading = new Task<byte[][]>(() => Read(form));
        entry.Coming = new Arrival(reading);
        if (isForeseen || form.Sheet.Width * form.Sheet.Height > SmallPixels) reading.Start(TaskScheduler.Default);
        else reading.RunSynchronously();
    }

    private void SendStrip(Entry entry, Form form)
    {
        var (sheet, coming) = (form.Sheet, entry.Coming!);
        byte[][] levels;
        try { levels = coming.Reading.GetAwaiter().GetResult(); }
        catch (Exception failure)
        {
            EngineLog.Error($"The pictures of \"{sheet.Name}\" can't be read: {failure.Message}");
            levels = [];
        }
        if (levels.Length == 0)
        {
            entry.Coming = null;
            return;
        }

        var blockBytes = StaysPacked(form) ? sheet.BlockBytes : 0;
        coming.Texture ??= new Texture2D(device, sheet.Width, sheet.Height, levels.Length > 1, blockBytes switch { 0 => SurfaceFormat.Color, 8 => SurfaceFormat.Dxt1, _ => SurfaceFormat.Dxt5 });
        if (blockBytes > 0) coming.Texture.SetData(coming.Level, null, levels[coming.Level], 0, levels[coming.Level].Length);
        else
        {
            var (width, height) = (Math.Max(1, sheet.Width >> coming.Level), Math.Max(1, sheet.Height >> coming.Level));
            var rows = Screen.IsCovered ? height - coming.Row : Math.Clamp(StripBytes / (width * 4), 1, height - coming.Row);
            coming.Texture.SetData(coming.Level, new Rectangle(0, coming.Row, width, rows), levels[coming.Level], coming.Row * width * 4, rows * width * 4);
            coming.Row += rows;
            if (coming.Row < height) return;
        }
        (coming.Row, coming.Level) = (0, coming.Level + 1);
        if (coming.Level < levels.Length) return;

        (entry.Texture, entry.Coming) = (coming.Texture, null);
        leftBehind += levels.Sum(static level => level.LongLength);
        lastArrival = Clock.RealTime;
    }

    private bool StaysPacked(Form form) => readsBlocks && !form.IsUnpacked;

    private byte[][] Read(Form form)
    {
        var (sheet, grey, levels) = (form.Sheet, form.IsGrey, new List<byte[]>());
        for (var i = 0; i < sheet.Levels; i++)
        {
            var pixels = sheet.Level(i);
            var whole = MemoryMarshal.TryGetArray(pixels, out var array) && array.Offset == 0 && array.Count == array.Array!.Length;
            levels.Add(whole && !grey ? array.Array! : pixels.ToArray());
        }
        if (sheet.Levels > 1 && sheet.BlockBytes == 0) Pixels.HalveDown(levels, sheet.Width, sheet.Height);
        if (grey && sheet.BlockBytes > 0) levels.ForEach(level => Pixels.GreyBlocks(level, sheet.BlockBytes));
        else if (grey) levels.ForEach(static level => Pixels.Grey(level));
        if (sheet.BlockBytes > 0 && !StaysPacked(form))
            for (var i = 0; i < levels.Count; i++)
                levels[i] = Pixels.Unpack(levels[i], sheet.BlockBytes, Math.Max(1, sheet.Width >> i), Math.Max(1, sheet.Height >> i));
        return [.. levels];
    }
}
