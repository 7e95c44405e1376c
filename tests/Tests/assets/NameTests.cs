using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;
using Client.boot;
using Client.boot.loading;
using Client.data;
using Engine.device;
using Engine.layouts;
using Engine.resources;
using Protocol.codes;
using Protocol.data;

namespace Tests.assets;

/// <summary>Every picture, sound and effect that code, layouts and tables name is there.</summary>
public partial class NameTests
{
    private static readonly string Root = FindRoot();

    [Fact]
    public void Every_name_is_answered()
    {
        string[][] named = [[.. InTables()], [.. InLayouts()], [.. InCode(Literal())], [.. InSeries()]];
        Assert.All(named, names => Assert.True(names.Length > 10, "A source of names has fallen silent."));
        var missing = named.SelectMany(names => names).Distinct().Where(name => !IsThere(name)).Order().ToList();
        Assert.True(missing.Count == 0, "Nobody has drawn, played or written:\n" + string.Join('\n', missing));
    }

    /// <summary>Code names the sheet in one place and its picture in another, and a picture that is missing shows as nothing.</summary>
    [Fact]
    public void Every_picture_of_a_sheet_lies_on_one()
    {
        var (sheets, pictures) = (InCode(Sheet()).Distinct().ToList(), InCode(OfSheet()).Distinct().ToList());
        Assert.NotEmpty(pictures);
        Assert.Equal("", string.Join(' ', pictures.Where(name => !sheets.Exists(sheet => IsThere($"{sheet}/{name}")))));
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

    /// <summary>Names that code puts together from the rows of tables.</summary>
    private static IEnumerable<string> InSeries()
    {
        var data = Data();
        return
        [
            .. MainLoadingData.shipList.Concat(MainLoadingData.caribShipList).Select(ship => ship.id)
                .Union([ShipData.GRADE_9_SHIP, ShipData.GRADE_10_SHIP]).Select(id => $"View/Loading/loadPic_{id}"),
            .. data.vip.Select(vip => $"UI/VIP/v{vip.level}"),
            .. data.title.Select(title => $"ui/爵位图标/爵位图标_{title.id}"),
            .. data.tt_point.Select(dan => $"ui/天梯小徽章/t{dan.id}"),
            .. data.item.Concat(data.card).Select(item => $"{ResidData.faceBg}/{ResidData.GetIconQ(item.quality)}"),
            .. from card in data.item.Concat(data.card)
               where card.type is ItemType.typeGoodsCard or ItemType.typeChuanzhangCard
               let level = card.type == ItemType.typeGoodsCard ? ResidData.GetCardLevel(card.level) : ResidData.GetCardLevelQ(card.quality)
               from part in (string[])[ResidData.GetCardQ(card.quality), "k" + card.quality, level]
               select $"{ResidData.cardFaceBg}/{part}",
        ];
    }

    private static IEnumerable<string> InCode(Regex names) =>
        from file in Directory.EnumerateFiles(Path.Combine(Root, "src/Client"), "*.cs", SearchOption.AllDirectories)
        where !file.Contains("/obj/") && !file.Contains("/bin/")
        from Match match in names.Matches(File.ReadAllText(file))
        select match.Groups[1].Value;

    [GeneratedRegex(@"\b(?:art|on|fill|knob|thumb)=""([^""]+/[^""]+)""")] private static partial Regex Art();

    [GeneratedRegex(@"""((?:kit|btn|sign|mark|place|scene|minimap|loading|map|fx|shine|honour|card)/[^""{}]*[^""{}/_]|(?:View/Fight/)?Prefabs/[^""{}]*[^""{}/]|ani/[^""{}]+|(?:item|goods|captain|skill|shippic)_[^""{}]+)""(?!\s*\+)")]
    private static partial Regex Literal();

    [GeneratedRegex(@"""((?:UI|ui)/[^""{}]+)""")] private static partial Regex Sheet();

    [GeneratedRegex(@"""([\u4e00-\u9fff]\w*_\d+)""")] private static partial Regex OfSheet();

    private static string FindRoot()
    {
        var at = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(at.FullName, "assets", "art"))) at = at.Parent!;
        return at.FullName;
    }
}
