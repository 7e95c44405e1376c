using protobufdata;
using Protocol.codes;
using Protocol.data;

namespace Protocol.rules;

/// <summary>Which ports a captain may enter. The story opens them, and none closes again.</summary>
public static class Ports
{
    /// <summary>Where trade begins: the home of each camp.</summary>
    public static IEnumerable<int> AtFirst(GameData data) => All(data).Where(port => port.main_task == 0).Select(port => port.id);

    /// <summary>The ports that open when a captain gets this task of the story.</summary>
    public static IEnumerable<int> OpenedBy(GameData data, Param.Task task) => All(data).Where(port => Opens(task, port)).Select(port => port.id);

    /// <summary>The port has waited for this task, or is the one that it names.</summary>
    public static bool Opens(Param.Task task, Param.City port) => port.main_task == task.id || task.type == TaskType.TYPE_1 && task.param.Contains(port.id);

    /// <summary>The Caribbean's ports are none of these: captains found them.</summary>
    public static IEnumerable<Param.City> All(GameData data) => data.city.Where(city => city is { is_entry: CityEntry.CITY, campid: CampType.CAMP_N or CampType.CAMP_W });
}
