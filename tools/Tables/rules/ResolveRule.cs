using protobufdata;

namespace Tables.rules;

/// <summary>Old equipment melts down to the oils that strengthen better pieces, and that fuse into better oils: so it never gives the best one.</summary>
public sealed class ResolveRule : Rule
{
    private const int FirstNotWorn = 11;

    public override string Table => "resolve";

    public override IEnumerable<object> Rows(Param tables) => tables.item.Where(item => item.type < FirstNotWorn).Select(item =>
    {
        var (oil, count) = item.quality switch { 1 => (2201, 1), 2 => (2201, 2), 3 => (2201, 5), 4 => (2202, 4), 5 => (2203, 4), 6 => (2203, 7), _ => (2203, 18) };
        return new Param.Resolve { id = item.id, product = oil, x = count };
    });
}
