namespace Harbour.data;

/// <summary>Drawing lots.</summary>
public static class Lots
{
    public static T OneOf<T>(this Random chance, IReadOnlyList<T> choices) => choices[chance.Next(choices.Count)];

    /// <summary>One of the choices, each as likely as its share of all weights.</summary>
    public static T Weighted<T>(this Random chance, IReadOnlyList<T> choices, Func<T, int> weight)
    {
        var lot = chance.Next(choices.Sum(weight));
        return choices.First(choice => (lot -= weight(choice)) < 0);
    }
}
