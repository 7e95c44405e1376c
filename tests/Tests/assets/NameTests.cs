using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;
using Client.boot;
using Engine.device;
using Engine.layouts;
using Engine.resources;
using Gallery;
using Protocol.data;

namespace Tests.assets;

/// <summary>
/// Every picture, sound and effect that code, layouts and tables name is there. What is still owed stands in debts.txt;
/// the list may only become shorter.
/// </summary>
public partial class NameTests
{
    private static readonly string Root = FindRoot();

    [Fact]
    public void Every_name_is_answered()
    {
        var debts = File.ReadLines(Path.Combine(Root, "tests/Tests/assets/debts.txt")).Where(line => line.Length > 0 && line[0] != '#').ToHashSet();
        string[][] named = [[.. InTables()], [.. InLayouts()], [.. InCode()]];
        Assert.All(named, names => Assert.True(names.Length > 10, "A source of names has fallen silent."));
        var missing = named.SelectMany(names => names).Where(name => !IsThere(name)).ToHashSet();
        Assert.True(missing.IsSubsetOf(debts), "Nobody has drawn, played or written:\n" + string.Join('\n', missing.Except(debts).Order()));
        Assert.True(debts.IsSubsetOf(missing), "These are there now, or nobody names them any more; take them off debts.txt:\n" + string.Join('\n', debts.Except(missing).Order()));
    }

    [Fact]
    public void Every_sound_of_the_game_can_be_played()
    {
        using var music = new Bundle(Directory.EnumerateFiles(Path.Combine(Device.Current.AssetFolder, "ab"), "music_*").Single());
        var wanted = typeof(SoundType).GetFields(BindingFlags.Public | BindingFlags.Static).Select(field => (string)field.GetValue(null)!);
        Assert.All(wanted, name => Assert.NotNull(music.Bytes(name + ".wav")));
    }

    [Theory, InlineData("ships"), InlineData("yyfightships")]
    public void Every_ship_knows_where_its_plate_and_its_guns_are(string name)
    {
        using var bundle = new Bundle(Directory.EnumerateFiles(Path.Combine(Device.Current.AssetFolder, "ab"), name + "_*").Single());
        var records = JsonDocument.Parse(bundle.Text("shipdata")!).RootElement.GetProperty("data").EnumerateArray().ToDictionary(record => record.GetProperty("shipid").GetInt32());
        Assert.All(Data().ship, ship =>
        {
            Assert.NotEqual(0, records[ship.id].GetProperty("fight").GetProperty("firePos_Scale").GetArrayLength());
            Assert.True(records[ship.id].GetProperty("uiPos").GetProperty("y").GetDouble() > 0);
        });
    }

    /// <summary>Effects are layouts; a path may begin with folders that only say what it is.</summary>
    private static bool IsThere(string name) =>
        name.Contains("Prefabs/") || name.StartsWith("ani/") || name.StartsWith("module/") ? Layouts.Exists(name) : GameArt.Find(name) is not null;

    private static GameData Data() => GameData.Load(Directory.EnumerateFiles(Path.Combine(Device.Current.AssetFolder, "ab"), "datacht_*").Single());

    private static IEnumerable<string> InTables()
    {
        var data = Data();
        return from table in typeof(GameData).GetProperties()
               where table.GetValue(data) is IEnumerable
               from row in ((IEnumerable)table.GetValue(data)!).Cast<object>()
               from column in row.GetType().GetProperties()
               where column.PropertyType == typeof(string) && column.Name.EndsWith("resid")
               let name = (string)column.GetValue(row)!
               where name.Length > 1
               // A city's table says how its town looks.
               select table.Name == "city" ? "map/city_" + name : name;
    }

    private static IEnumerable<string> InLayouts() =>
        from file in Directory.EnumerateFiles(Path.Combine(Device.Current.AssetFolder, "layouts")).Append(Path.Combine(Device.Current.AssetFolder, "styles.xml"))
        from Match match in Art().Matches(File.ReadAllText(file))
        let name = match.Groups[1].Value.Replace("#", "0")
        where !name.Contains('{')
        select name;

    /// <summary>Whole names only: those that code puts together are found when their window opens.</summary>
    private static IEnumerable<string> InCode() =>
        from file in Directory.EnumerateFiles(Path.Combine(Root, "src/Client"), "*.cs", SearchOption.AllDirectories)
        where !file.Contains("/obj/") && !file.Contains("/bin/")
        from Match match in Literal().Matches(File.ReadAllText(file))
        select match.Groups[1].Value;

    [GeneratedRegex(@"\b(?:art|on|fill|knob|thumb)=""([^""]+/[^""]+)""")] private static partial Regex Art();

    [GeneratedRegex(@"""((?:kit|btn|sign|mark|place|scene|minimap|loading|map|fx|shine|honour|card)/[^""{}]*[^""{}/_]|(?:View/Fight/)?Prefabs/[^""{}]*[^""{}/]|ani/[^""{}]+|(?:item|goods|captain|skill|shippic)_[^""{}]+)""(?!\s*\+)")]
    private static partial Regex Literal();

    private static string FindRoot()
    {
        var at = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(at.FullName, "assets", "art"))) at = at.Parent!;
        return at.FullName;
    }
}
