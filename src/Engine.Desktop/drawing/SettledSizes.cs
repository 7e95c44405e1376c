using Engine.Desktop.letters;

namespace Engine.Desktop.drawing;

/// <summary>
/// Decides at which size letters are cut. At rest that is the very size at which they are seen. While a window grows or a
/// button gives way their size changes with each frame; cutting them all for each would stall it, so the usual size serves then, or
/// one of a few others.
/// </summary>
internal sealed class SettledSizes
{
    public const int FramesAtRest = 3;
    private const float Step = 1.12f, Unseen = .015f;

    private readonly Dictionary<float, (long Frame, int Run)> seen = [];
    private long frame;

    public void NextFrame()
    {
        frame++;
        if (seen.Count > 500) seen.Clear();
    }

    public float Settle(float wanted, float usual)
    {
        var exact = LetterCase.Round(wanted);
        var off = MathF.Abs(wanted / usual - 1);
        if (off < Unseen) return LetterCase.Round(usual);
        var (last, run) = seen.GetValueOrDefault(exact);
        if (last != frame) seen[exact] = (frame, run = last == frame - 1 ? run + 1 : 1);
        return run >= FramesAtRest ? exact : off < Step - 1 ? LetterCase.Round(usual) : LetterCase.Round(MathF.Pow(Step, MathF.Ceiling(MathF.Log(wanted, Step))));
    }
}
