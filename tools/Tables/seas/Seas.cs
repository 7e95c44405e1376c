using protobufdata;

namespace Tables.seas;

/// <summary>The two sea maps: the waters of both European camps, and the Caribbean. As they are painted, and as they are sailed.</summary>
public sealed class Seas(string assets)
{
    public SeaGrid Europe { get; } = new(File.ReadAllText(Path.Combine(assets, "art/map/europe.txt")));
    public SeaGrid Caribbean { get; } = new(File.ReadAllText(Path.Combine(assets, "art/map/caribbean.txt")));

    /// <param name="cities">Those of all seas.</param>
    public SeaGrid Fairway(int camp, IEnumerable<Param.City> cities)
    {
        var isCaribbean = camp == 3;
        var places = from city in cities
                     where city.campid == 3 == isCaribbean && city.pos is [> 0 and < SeaGrid.Width - 1, > 0 and < SeaGrid.Height - 1]
                     select (city.pos[0], city.pos[1]);
        return (isCaribbean ? Caribbean : Europe).Fairway([.. places]);
    }
}
