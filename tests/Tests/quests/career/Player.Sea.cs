using Client.boot;
using Client.data;
using Engine.scene;
using Engine.view;
using Protocol.codes;

namespace Tests.quests.career;

public sealed partial class Player
{
    /// <summary>A raid ends a voyage where it happens, and the course must be set anew.</summary>
    private const int MostCourses = 5;

    private readonly HashSet<SceneObject> piratesTried = [];

    private static int Port => IsInPort ? Me.zone!.cityid : 0;
    private static int HomePort => CityData.GetFirstCity(Me.campid)!.id;

    /// <summary>By the chart.</summary>
    private void SailsTo(int port)
    {
        for (var courses = 0; Port != port; courses++)
        {
            Assert.True(courses < MostCourses, $"Port {port} can't be reached. {this}");
            if (Proxies.player.InCarib()) Opens("mapBtn", $"items/city{port - CityData.EUROPE_TO_CARIB}");
            else Opens("mapBtn", $"items/city{port}", "minimapCityIntro/btn1");
            Settles();
        }
    }

    private void SailsOn()
    {
        if (Me.zone!.type == ZoneType.ZONE_TYPE_FUBTN) game.Leaps(2 * AGlance);    // or two opponents would be met in one frame
        else if (Me.zone.type != ZoneType.ZONE_TYPE_ROAD || !IsAskedFor(TaskType.TYPE_12) || PirateInView() is not { } pirate) game.Leaps(UnderSail);
        else if (piratesTried.Add(pirate))
        {
            game.TapsAt(Camera.World!.WorldToScreen(pirate.Find("face")!.WorldMatrix.Translation));
            if (Window == "monsterInfo") Taps("攻击");
        }
    }

    /// <summary>Null: none that is still to be tried.</summary>
    private SceneObject? PirateInView() => game.OnRoute is not { isMove: true } ? null : Scenes.Find("ship")!.Children.FirstOrDefault(it =>
        !it.Name.StartsWith("role_") && !piratesTried.Contains(it) && MathF.Abs(it.Position.X - Camera.World!.View.Center.X) < 6);
}
