using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.view;
using Microsoft.Xna.Framework.Graphics;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Engine.Desktop.drawing;

/// <summary>
/// Turns sheets into textures. Large ones are read in the background and go to the card in strips, a few milliseconds a frame, so
/// that no frame waits for them. What comes when, what stands in for it and when it is let go is told in README.md beside this file.
/// </summary>
internal sealed class Textures : IDisposable
{
    private const double SoonAfter = 3;

    /// <summary>For textures that may go, in bytes.</summary>
    private const long Room = 24_000_000;

    /// <summary>Seconds. What blinks, or comes back when a window closes, isn't read each time.</summary>
    private const double Unused = 2;

    /// <summary>So much larger than its pixels a draft may be drawn, and nobody sees it.</summary>
    private const float EnoughOfDraft = .9f;

    /// <summary>Icons are mostly drawn at half their size, so their drafts are half as large; others are a quarter, and seen for a moment.</summary>
    private const int IconPixels = 200 * 200;

    private const int SmallPixels = 640 * 512, StripBytes = 1 << 20, StockedAtOnce = 4;

    // While the player waits for pictures, they come first.
    private static readonly TimeSpan TimeInFrame = TimeSpan.FromMilliseconds(3), TimeWhileMissing = TimeSpan.FromMilliseconds(14),
        TimeUnderCover = TimeSpan.FromMilliseconds(100);   // nobody sees such a frame take longer, but everybody waits for the end

    private sealed class Entry
    {
        public Texture2D? Texture;   // null: nothing of it can be shown yet
        public double LastDrawn;     // in seconds of real time
        public Arrival? Coming;      // null: nothing is on its way
        public bool IsHeld;          // it stays for this scene, however seldom it is drawn

        /// <summary>Of the card's memory, roughly.</summary>
        public long Bytes => Texture is null ? 0 : 4L * Texture.Width * Texture.Height * (Texture.LevelCount > 1 ? 4 : 3) / 3;
    }

    /// <summary>A texture between the first strip and the last.</summary>
    private sealed class Arrival(Task<byte[][]> reading, int width, int height)
    {
        public readonly int Width = width, Height = height;
        public readonly Task<byte[][]> Reading = reading;
        public Texture2D? Texture;
        public int Level, Row;
    }

    private readonly Dictionary<(Sheet Sheet, bool Grey), Entry> entries = [];
    private readonly HashSet<Sheet> kept = [];
    private readonly Queue<(Sheet Sheet, bool Whole)> toStock = [];   // kept, and not asked for yet

    /// <summary>Small versions. They stand in for a sheet until it has come, and for good where it is drawn no larger than they are.</summary>
    private readonly Dictionary<Sheet, Entry> drafts = [];

    private readonly GraphicsDevice device;
    private double? sceneChange;   // null: all that is older has been looked through
    private double nextClearing;

    public Textures(GraphicsDevice device)
    {
        this.device = device;
        NativeHeap.KeepSmall();
        Scenes.Loaded += MarkChange;
        Pictures.Foreseen += Foresee;
        Pictures.Kept += Keep;
        Pictures.Drafted += Draft;
        Pictures.Released += Release;
    }

    /// <summary>Something drawn in this frame isn't as it should be yet.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>Some that are to be kept haven't been asked for yet.</summary>
    public bool IsStocking => toStock.Count > 0;

    /// <summary>Of the card's memory, roughly.</summary>
    public long Bytes => entries.Values.Concat(drafts.Values).Sum(static it => it.Bytes);

    /// <summary>Sheets of which nothing could be drawn in this frame.</summary>
    public int Missing => missing.Count;

    private readonly HashSet<Sheet> missing = [];

    /// <summary>Null: still on its way, or it can't be read.</summary>
    /// <param name="zoom">Pixels of the window for each of the sheet's.</param>
    public Texture2D? Get(Sheet sheet, bool grey, float zoom)
    {
        if (drafts.TryGetValue(sheet, out var draft) && draft.Texture is { } standIn && !(entries.TryGetValue((sheet, grey), out var known) && known.Texture is not null))
        {
            if (!grey && zoom * sheet.Width <= standIn.Width * EnoughOfDraft) return standIn;
            if (Call(sheet, grey, isForeseen: true).Coming is null) return standIn;
            IsBusy = true;
            if (Screen.IsCovered) missing.Add(sheet);   // the cover stays until all is as it should be
            return standIn;
        }
        var entry = Call(sheet, grey);
        if (entry.Coming is not null && IsSmall(sheet))
        {
            if (!hasTakenIn)
            {
                due.Add((entry, sheet));
                return null;
            }
            while (entry.Coming is not null) SendStrip(entry, sheet);
        }
        if (entry.Coming is not null) IsBusy = true;
        // A picture loses its colours a moment later rather than vanishing for that moment.
        if (entry.Texture is null && grey) return Get(sheet, grey: false, zoom);
        if (entry is { Texture: null, Coming: not null }) missing.Add(sheet);
        return entry.Texture;
    }

    /// <summary>Small ones that the frame lacks are on their way: it is to be drawn anew once they have been taken in.</summary>
    public bool HasDue => due.Count > 0;

    /// <summary>Waits for them. They are read on all cores.</summary>
    public void TakeIn()
    {
        foreach (var (entry, sheet) in due)
            while (entry.Coming is not null) SendStrip(entry, sheet);
        due.Clear();
        hasTakenIn = true;
    }

    private readonly List<(Entry Entry, Sheet Sheet)> due = [];
    private bool hasTakenIn;   // in this frame: what turns up only now doesn't make it begin a third time

    private static bool IsSmall(Sheet sheet) => sheet.Width * sheet.Height <= SmallPixels;

    private void Foresee(Sheet sheet) => Call(sheet, grey: false, isForeseen: true).IsHeld = true;

    private void Keep(Sheet sheet)
    {
        if (kept.Add(sheet)) toStock.Enqueue((sheet, true));
    }

    private void Draft(Sheet sheet)
    {
        if (sheet.Draft is not null && !kept.Contains(sheet) && drafts.TryAdd(sheet, new Entry())) toStock.Enqueue((sheet, false));
    }

    private void BeginDraft(Sheet sheet, Func<int, byte[]> make)
    {
        var halvings = sheet.Width * sheet.Height <= IconPixels ? 1 : 2;
        var (width, height) = (Math.Max(1, sheet.Width >> halvings), Math.Max(1, sheet.Height >> halvings));
        drafts[sheet].Coming = new Arrival(Task.Run(() =>
        {
            List<byte[]> levels = [make(halvings)];
            if (sheet.Levels > 1) Pixels.HalveDown(levels, width, height);
            return levels.ToArray();
        }), width, height);
    }

    private void Release(Sheet sheet)
    {
        if (entries.TryGetValue((sheet, false), out var entry)) entry.IsHeld = false;
    }

    private Entry Call(Sheet sheet, bool grey, bool isForeseen = false)
    {
        if (!entries.TryGetValue((sheet, grey), out var entry))
            Begin(entries[(sheet, grey)] = entry = new Entry { IsHeld = !IsSmall(sheet) && !drafts.ContainsKey(sheet) }, sheet, grey, isForeseen);
        entry.LastDrawn = Clock.RealTime;
        return entry;
    }

    public void NextFrame()
    {
        var time = Screen.IsCovered ? TimeUnderCover : missing.Count == 0 ? TimeInFrame : TimeWhileMissing;
        IsBusy = hasTakenIn = false;
        missing.Clear();
        if (Clock.RealTime - sceneChange > SoonAfter) LetGo();
        var (began, underWay, bytes) = (Stopwatch.GetTimestamp(), 0, 0L);
        foreach (var ((sheet, grey), entry) in entries)
        {
            if (sheet.IsDisposed)
            {
                entry.Texture?.Dispose();
                entry.Coming?.Texture?.Dispose();
                entries.Remove((sheet, grey));
            }
            else while (entry.Coming is { Reading.IsCompleted: true } && Stopwatch.GetElapsedTime(began) < time) SendStrip(entry, sheet);
            if (entry.Coming is not null) underWay++;
            if (!kept.Contains(sheet)) bytes += entry.Bytes;
        }
        foreach (var (sheet, draft) in drafts)
        {
            if (draft.Coming is null) continue;
            while (draft.Coming is { Reading.IsCompleted: true } && Stopwatch.GetElapsedTime(began) < time) SendStrip(draft, sheet);
            underWay++;
        }
        if (bytes > Room && Clock.RealTime > nextClearing) MakeRoom(bytes);
        // Under a cover the player waits for other pictures.
        for (; underWay < StockedAtOnce && !Screen.IsCovered && toStock.TryDequeue(out var next); underWay++)
        {
            if (next.Whole) Foresee(next.Sheet);
            else BeginDraft(next.Sheet, next.Sheet.Draft!);
            if (toStock.Count == 0) Task.Run(Tidy);
        }
    }

    /// <summary>For pictures of a moment: waits until everything asked for has arrived.</summary>
    public void Finish()
    {
        foreach (var ((sheet, _), entry) in entries)
            while (entry.Coming is not null) SendStrip(entry, sheet);
        foreach (var (sheet, draft) in drafts)
            while (draft.Coming is not null) SendStrip(draft, sheet);
    }

    /// <summary>Reading so much leaves a lot behind, and nothing that follows would clear it away soon. The game goes on meanwhile.</summary>
    private static void Tidy()
    {
        GC.Collect(2, GCCollectionMode.Forced, blocking: false);
        NativeHeap.Trim();
    }

    private void MarkChange(string _)
    {
        sceneChange = Clock.RealTime;
        NativeHeap.Trim();
    }

    private void LetGo()
    {
        foreach (var (key, entry) in entries)
            if (MayGo(key, entry, sceneChange!.Value)) LetGo(key, entry);
        sceneChange = null;
    }

    private void MakeRoom(long bytes)
    {
        nextClearing = Clock.RealTime + 1;
        foreach (var (key, entry) in entries.Where(it => !it.Value.IsHeld && MayGo(it.Key, it.Value, Clock.RealTime - Unused)).OrderBy(static it => it.Value.LastDrawn).ToArray())
        {
            bytes -= entry.Bytes;
            LetGo(key, entry);
            if (bytes <= Room) return;
        }
    }

    private bool MayGo((Sheet Sheet, bool Grey) key, Entry entry, double drawnBefore) =>
        entry.LastDrawn < drawnBefore && entry.Coming is null && (key.Grey || !kept.Contains(key.Sheet));

    private void LetGo((Sheet Sheet, bool Grey) key, Entry entry)
    {
        entry.Texture?.Dispose();
        entries.Remove(key);
    }

    public void Dispose()
    {
        Scenes.Loaded -= MarkChange;
        Pictures.Foreseen -= Foresee;
        Pictures.Kept -= Keep;
        Pictures.Drafted -= Draft;
        Pictures.Released -= Release;
        foreach (var entry in entries.Values.Concat(drafts.Values)) entry.Texture?.Dispose();
        entries.Clear();
        drafts.Clear();
    }

    private static void Begin(Entry entry, Sheet sheet, bool grey, bool isForeseen)
    {
        var reading = new Task<byte[][]>(() => Read(sheet, grey));
        entry.Coming = new Arrival(reading, sheet.Width, sheet.Height);
        // One without anything to read was made in the game, perhaps a moment ago.
        if (isForeseen || sheet.Prepare is not null || !IsSmall(sheet)) reading.Start(TaskScheduler.Default);
        else reading.RunSynchronously();
    }

    private void SendStrip(Entry entry, Sheet sheet)
    {
        var coming = entry.Coming!;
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

        coming.Texture ??= new Texture2D(device, coming.Width, coming.Height, levels.Length > 1, SurfaceFormat.Color);
        var (width, height) = (Math.Max(1, coming.Width >> coming.Level), Math.Max(1, coming.Height >> coming.Level));
        var rows = Screen.IsCovered ? height - coming.Row : Math.Clamp(StripBytes / (width * 4), 1, height - coming.Row);
        coming.Texture.SetData(coming.Level, new Rectangle(0, coming.Row, width, rows), levels[coming.Level], coming.Row * width * 4, rows * width * 4);
        coming.Row += rows;
        if (coming.Row < height) return;
        (coming.Row, coming.Level) = (0, coming.Level + 1);
        if (coming.Level < levels.Length) return;

        (entry.Texture, entry.Coming) = (coming.Texture, null);
    }

    private static byte[][] Read(Sheet sheet, bool grey)
    {
        var levels = new List<byte[]>();
        for (var i = 0; i < sheet.Levels; i++)
        {
            var pixels = sheet.Level(i);
            var whole = MemoryMarshal.TryGetArray(pixels, out var array) && array.Offset == 0 && array.Count == array.Array!.Length;
            levels.Add(whole && !grey ? array.Array! : pixels.ToArray());
        }
        if (sheet.Levels > 1) Pixels.HalveDown(levels, sheet.Width, sheet.Height);
        if (grey) levels.ForEach(static level => Pixels.Grey(level));
        return [.. levels];
    }
}
