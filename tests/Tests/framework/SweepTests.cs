using System.Reflection;
using System.Text.RegularExpressions;
using Client.boot;
using Client.framework;
using Client.framework.gui;
using Client.framework.text;
using Engine.effects;
using Engine.layouts;
using Engine.scene;
using Protocol.texts;

namespace Tests.framework;

/// <summary>These grow with the project by themselves: whoever adds a window or a layout is covered.</summary>
public sealed partial class SweepTests : ClientTest
{
    /// <summary>As windows open themselves: InitPanel&lt;ServerListUI&gt;("serverList", …).</summary>
    [GeneratedRegex(@"\b(?:InitPanel|Ask)<(\w+)>\(""([^""]+)""")]
    private static partial Regex Opening { get; }

    [Fact]
    public void Every_window_opens_on_its_layout()
    {
        var layouts = new Dictionary<string, string>();
        foreach (var file in Directory.EnumerateFiles(Path.Combine(Repository.Root, "src", "Client"), "*.cs", SearchOption.AllDirectories))
            foreach (Match opening in Opening.Matches(File.ReadAllText(file))) layouts[opening.Groups[1].Value] = opening.Groups[2].Value;

        // Windows read the tables, which no other test may have left behind.
        new Client.data.DataProxy().DeCompress(File.ReadAllBytes(Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "assets", "ab"), "datacht_*").Single()));
        var faults = new List<string>();
        foreach (var window in typeof(Core).Assembly.GetTypes().Where(static t => t.IsSubclassOf(typeof(Panel)) && !t.IsAbstract))
            try
            {
                var open = typeof(Panel).GetMethod(nameof(Panel.InitPanel))!.MakeGenericMethod(window);
                open.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [layouts.GetValueOrDefault(window.Name, window.Name), LayerDistance.Lv1], null);
                Panel.Clear();
            }
            catch (Exception failure)
            {
                faults.Add($"{window.Name}: {failure.Message}");
            }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    [Fact]
    public void Every_layout_names_only_styles_and_pictures_that_exist()
    {
        var faults = string.Join("\n", Layouts.Names.SelectMany(static name => Layouts.Check(name, withPictures: true)).Select(static fault => fault.Message));
        Assert.True(faults.Length == 0, faults);
    }

    [Fact]
    public void Nothing_whirls_faster_than_eyes_can_follow()
    {
        var asleep = new SceneObject("asleep") { Active = false };
        foreach (var name in Layouts.Names.Where(static name => !Layouts.IsScene(name))) Layouts.Build(name, asleep);
        var turns = asleep.GetBelow<Spin>().ToLookup(static spin => MathF.Abs(spin.To - spin.From) > spin.For, static spin => spin.Object.Path);   // more than a round a second
        Assert.NotEmpty(turns[false]);
        Assert.Empty(turns[true]);
    }

    [Fact]
    public void Every_text_of_a_layout_is_in_the_table_of_translations()
    {
        var table = C.Read(Proxies.lang.GetTxt());
        var missing = new SortedSet<string>();
        Layouts.Translate = (text, _) =>
        {
            foreach (var line in text.Split('\n'))
                if (Traditional.Of(line) != line && !table.ContainsKey(line)) missing.Add(line);   // what reads the same in both scripts needs no entry
            return text;
        };
        try
        {
            foreach (var layout in Layouts.Names) Layouts.Check(layout);
            Assert.Empty(missing);
        }
        finally
        {
            Layouts.Translate = C.c;
        }
    }
}
