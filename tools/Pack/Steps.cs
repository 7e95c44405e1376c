using Pack.steps;

namespace Pack;

/// <summary>Everything that is packed. What takes longest comes first, so that no core is left with it at the end.</summary>
public static class Steps
{
    public static IReadOnlyList<IPackStep> All() =>
    [
        new SoundStep(),
        .. SeaStep.All(),
        .. ShipDataStep.All(),
        .. ArtStep.All(),
        .. TableStep.All(),
    ];
}
