namespace Client.boot.saves;

/// <summary>Settings kept as a list of numbers. One beyond its end is 0.</summary>
internal static class Slots
{
    /// <summary>False: the slot holds this value already.</summary>
    public static bool Write(List<int> slots, int i, int value)
    {
        // More than it takes: those after it find their place.
        if (i >= slots.Count) slots.AddRange(Enumerable.Repeat(0, i + 1));
        if (slots[i] == value) return false;
        slots[i] = value;
        return true;
    }
}
