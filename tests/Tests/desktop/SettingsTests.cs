using System.Text.Json;
using Dravenholt;

namespace Tests.desktop;

public sealed class SettingsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("settings").FullName;
    private readonly List<string> complaints = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_players_file_changes_what_it_names_and_nothing_else()
    {
        var settings = Load("""{ "window": { "width": 1000, "height": 500 }, "operator": { "webHost": "https://a" } }""",
            """
            // mine
            { "window": { "height": 700 }, }
            """);
        Assert.Equal((1000, 700, "https://a"), (settings.Window.Width, settings.Window.Height, settings.Operator.WebHost));
        Assert.Empty(complaints);
    }

    [Theory]
    [InlineData("{\n \"window\": { \"width\": 7 },\n \"developer\": { \"port\": \"x\" } }", 3)]
    [InlineData("{\n \"window\": { \"width\": 7 },\n \"windwo\": {} }", 3)]
    [InlineData("{\n \"window\": { \"width\": 7 }", 2)]
    [InlineData("", 1)]
    public void A_broken_file_is_named_with_its_line_and_leaves_the_defaults_whole(string own, int line)
    {
        var settings = Load("""{ "window": { "width": 1000 } }""", own);
        Assert.Equal(1000, settings.Window.Width);
        Assert.Contains($"own.json, line {line}: ", Assert.Single(complaints));
    }

    [Fact]
    public void A_section_of_nothing_is_told()
    {
        Load("{}", """{ "window": null }""");
        Assert.Single(complaints);
    }

    [Theory]
    [InlineData("", null, "", false)]
    [InlineData("en", null, "en", false)]
    [InlineData("en", "cht", "cht", false)]
    [InlineData("fr", null, "", true)]
    public void The_word_behind_the_program_is_stronger_than_the_file_and_what_nobody_speaks_is_told(string language, string? word, string spoken, bool isTold)
    {
        var settings = Load("{}", $$"""{ "language": "{{language}}", "operator": { "language": "xx" } }""");
        settings.ChooseLanguage(word, complaints.Add);
        Assert.Equal((spoken, isTold), (settings.Operator.Language, complaints.Count == 1));
    }

    [Fact]
    public void The_file_beside_the_program_names_all_that_can_be_set()
    {
        var file = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, SettingsFile.Name));
        var all = ((Type[])[typeof(Settings), typeof(WindowSettings), typeof(Client.boot.Settings), typeof(DeveloperSettings)])
            .SelectMany(static part => part.GetProperties()).Where(static it => it.GetSetMethod() is { IsStatic: false });
        Assert.All(all, it => Assert.Contains($"\"{JsonNamingPolicy.CamelCase.ConvertName(it.Name)}\"", file));
    }

    private Settings Load(string defaults, string own)
    {
        var (first, second) = (Path.Combine(folder, "defaults.json"), Path.Combine(folder, "own.json"));
        File.WriteAllText(first, defaults);
        File.WriteAllText(second, own);
        return SettingsFile.Load(first, second, complaints.Add);
    }
}
