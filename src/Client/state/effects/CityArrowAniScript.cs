using System.Numerics;

namespace Client.state.effects;

/// <summary>Its first child is an arrow, which hops round the places of the others, once a second.</summary>
public sealed class CityArrowAniScript : Behaviour
{
    private const int FramesBetween = 30;

    private readonly List<Vector3> posList = [];
    private int stepIdx;

    protected override void OnAwake()
    {
        for (var i = 1; i < Object.Children.Count; i++) posList.Add(Object.Children[i].Position);
        if (posList.Count > 0) new XTimer(Object.Add<MonoFrameObject>(), FramesBetween, Hop, useFrame: true).Start();
    }

    private void Hop()
    {
        stepIdx = (stepIdx + 1) % posList.Count;
        Object.Children[0].Position = posList[stepIdx];
    }
}
