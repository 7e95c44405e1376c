namespace Client.world.sea.routes;

/// <summary>
/// For developers who have changed the coasts: measures every port's way to the passage and logs the numbers for the harbour's
/// table of voyages. Its test starts it: ./test FindCityPaths.
/// </summary>
public sealed class FindCityPaths
{
    private const int NorthernEntry = 1, WesternEntry = 12;

    private readonly MapPathFinder finder;
    private readonly Param.City[] cityList = [.. CityData.cityList.Where(static city => city.is_entry == CityEntry.CITY)];
    private readonly Param.City enter1 = CityData.GetCityById(NorthernEntry)!, enter2 = CityData.GetCityById(WesternEntry)!;
    private int idx;

    public FindCityPaths(MapPathFinder finder)
    {
        this.finder = finder;
        finder.AddEventListener(PathEvent.RESULT_PATH, Measured);
        for (; idx < cityList.Length; idx++) Measure(cityList[idx]);
        finder.RemoveEventListener(PathEvent.RESULT_PATH, Measured);
        Log.C(str);
    }

    /// <summary>A line for each port.</summary>
    public string str { get; private set; } = "";

    private void Measure(Param.City city)
    {
        var target = city.campid == enter1.campid ? enter1 : enter2;
        Log.C($"航行:{city.name}-->{target.name}");
        finder.FindPath(city.pos[0], -city.pos[1], target.pos[0], -target.pos[1]);
    }

    private void Measured(Event e) => str += $"private const int CITY_{cityList[idx].id}={((PathEvent)e).rPath!.Count}; //{cityList[idx].name}\n\r";
}
