namespace Client.data;

/// <summary>Parts from which a new captain's name is drawn. An absent list is one that the tables lack.</summary>
public static class RoleNameData
{
    public static IReadOnlyList<string>? male1st { get; private set; }
    public static IReadOnlyList<string>? male2nds { get; private set; }
    public static IReadOnlyList<string>? female1st { get; private set; }
    public static IReadOnlyList<string>? female2nds { get; private set; }

    public static void InitData(IReadOnlyList<Param.RoleNames> data)
    {
        foreach (var names in data)
            switch (names.name)
            {
                case "male1st": male1st = names.value; break;
                case "male2nds": male2nds = names.value; break;
                case "female1st": female1st = names.value; break;
                default: female2nds = names.value; break;
            }
    }
}
