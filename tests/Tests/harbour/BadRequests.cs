using System.Collections;

namespace Tests.harbour;

/// <summary>
/// Fills requests half with what could be true of the captain and half with the worst, so that a bad number also gets past the
/// checks of its neighbours.
/// </summary>
internal sealed class BadRequests(down.PlayGame state, Random chance)
{
    private const int Huge = 5000;

    private static readonly int[] Worst = [0, -1, int.MaxValue, int.MinValue, 987_654, int.MaxValue / 2 + 1, -1000];
    private static readonly string[] Texts = ["", "1-7", "1-1001", "../../harbour.db", "<color=#f00>{0}</b>", "\0", "-1", new('帆', Huge)];

    /// <summary>What a field may name, by a word of its own name.</summary>
    private readonly (string Word, int[] Ids)[] likely =
    [
        ("stock", [.. state.itemlist.Select(static stack => stack.stockId)]),
        ("itemsn", [.. state.itemlist.Select(static stack => stack.itemsn)]),
        ("ship", [.. state.shiplist.Select(static ship => ship.shipid)]),
        ("master", [.. state.masterList]),
        ("captain", [.. state.captainlist.Select(static captain => captain.captainid)]),
        ("city", [state.zone!.cityid, .. state.openCities.Take(2)]),
        ("goods", [.. state.openGoods]),
        ("", [1, 1, 2, 3]),
    ];

    /// <param name="within">The name of the field that holds this record: its "id" is of that kind.</param>
    public object Make(Type type, string within = "")
    {
        var record = Activator.CreateInstance(type)!;
        foreach (var field in type.GetProperties()) field.SetValue(record, Value(field.PropertyType, field.Name == "id" ? within : field.Name));
        return record;
    }

    public static string Describe(object? value) => value switch
    {
        string text => text.Length > 30 ? $"\"{text[..3]}…\"" : $"\"{text}\"",
        IList list => $"[{string.Join(", ", list.Cast<object>().Take(4).Select(Describe))}{(list.Count > 4 ? $", … {list.Count} in all" : "")}]",
        Protocol.Record => $"{{ {string.Join(", ", value.GetType().GetProperties().Select(field => $"{field.Name} = {Describe(field.GetValue(value))}"))} }}",
        _ => $"{value ?? "null"}",
    };

    private object? Value(Type type, string name, bool isInList = false) => Type.GetTypeCode(type) switch
    {
        TypeCode.Int32 => Number(name),
        TypeCode.Int64 => Any<long>([Number(name), Number(name), long.MaxValue, long.MinValue]),
        TypeCode.Single => Any([Number(name), float.NaN, float.PositiveInfinity]),
        TypeCode.Boolean => chance.Next(2) == 0,
        TypeCode.String => Any(Texts),
        _ when type.IsGenericType => List(type, name),
        _ => !isInList && chance.Next(4) == 0 ? null : Make(type, name),
    };

    private int Number(string name) =>
        Any(chance.Next(2) == 0 ? Worst : likely.First(it => name.Contains(it.Word, StringComparison.OrdinalIgnoreCase)).Ids);

    /// <summary>Empty, short or huge, and half of the time with one entry again and again.</summary>
    private IList List(Type type, string name)
    {
        var (list, repeats) = ((IList)Activator.CreateInstance(type)!, chance.Next(2) == 0);
        var entry = type.GenericTypeArguments[0];
        // A frame has its limit, and so has what records in lists can hold.
        var most = entry == typeof(int) ? Huge : Huge / 50;
        for (var count = Any([0, 1, 2, 2, 3, most]); list.Count < count;) list.Add(repeats && list.Count > 0 ? list[0] : Value(entry, name, isInList: true));
        return list;
    }

    private T Any<T>(T[] choice) => choice[chance.Next(choice.Length)];
}
