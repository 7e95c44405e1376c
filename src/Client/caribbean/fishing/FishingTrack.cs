namespace Client.caribbean.fishing;

/// <summary>The pointer that sweeps to and fro, and the zones in which to stop it. All places count from the track's left end.</summary>
public sealed class FishingTrack : UIItem
{
    private readonly Param.Diaobao rules;
    private readonly UIRect arrow, be, cd;
    private readonly float width, scale;

    private Tween? tweener;   // null: the pointer stands
    private bool isAniLeft;
    private float speed;

    public FishingTrack(SceneObject node, Param.Diaobao rules) : base(node)
    {
        this.rules = rules;
        arrow = Find("arrow")!.Rect!;
        be = Find("be")!.Rect!;
        cd = Find("cd")!.Rect!;
        width = Find("af")!.Rect!.Width;
        scale = width / rules.af;
    }

    public bool IsMoving => tweener is not null;
    public bool IsInRed => Holds(be);
    public bool IsInYellow => Holds(cd);

    public void ShowYellow(bool show) => cd.Owner.Active = show;

    /// <summary>New zones, and the pointer anywhere.</summary>
    public void Shuffle()
    {
        var left = scale * Any(rules.b);
        Place(be, left);
        be.Width = scale * Any(rules.n);
        Place(cd, left + scale * Any(rules.m));
        cd.Width = scale * rules.cd;
        Place(arrow, XMath.GetRandom(0, (int)MathF.Ceiling(width)));
    }

    /// <summary>On from where the pointer is, the way it went last.</summary>
    public void Sweep(float unitsPerSecond)
    {
        speed = scale * unitsPerSecond;
        Head(isAniLeft);
    }

    public void Stop()
    {
        tweener?.Stop();
        tweener = null;
    }

    private void Head(bool left)
    {
        Stop();
        isAniLeft = left;
        var (from, to) = (arrow.AnchoredPosition.X, left ? 0 : width);
        tweener = Tween.Start(transform, MathF.Abs(to - from) / speed, t => Place(arrow, float.Lerp(from, to, t))).Ease(Easing.Linear).Then(() => Head(!left));
    }

    private bool Holds(UIRect zone) => arrow.AnchoredPosition.X >= zone.AnchoredPosition.X && arrow.AnchoredPosition.X <= zone.AnchoredPosition.X + zone.Width;

    private static void Place(UIRect part, float x) => part.AnchoredPosition = part.AnchoredPosition with { X = x };

    private static int Any(List<int> range) => XMath.GetRandom(range[0], range[1] + 1);
}
