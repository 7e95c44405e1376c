namespace Engine.Desktop.playing;

/// <summary>
/// Ten ships that fire together are one roar: what starts within half a second of the same sound is a little higher or lower,
/// and the softer the more of them there are, so that their sum stays below what a loudspeaker takes.
/// </summary>
public sealed class Volley
{
    private const int Most = 12;

    /// <summary>Steps of about a third of a semitone; neighbours differ.</summary>
    private static readonly float[] Pitches = [.03f, -.025f, .015f, -.04f, .04f, -.01f];

    private readonly Dictionary<string, Queue<double>> heard = [];
    private int turn;

    /// <returns>A part of its volume, 0 when nobody would hear it any more, and its pitch in octaves.</returns>
    public (float Loudness, float Pitch) Next(string name, double now, double seconds)
    {
        if (!heard.TryGetValue(name, out var starts)) heard[name] = starts = new();
        while (starts.TryPeek(out var first) && now - first >= seconds) starts.Dequeue();

        // Only what is near in time adds up; the tail of an old shot is faint.
        var near = starts.Sum(start => Math.Max(0, 1 - (now - start) / .5));
        if (near >= Most) return (0, 0);
        starts.Enqueue(now);
        return ((float)(1 / (1 + near)), (float)Math.Min(1, near) * Pitches[turn++ % Pitches.Length]);
    }
}
