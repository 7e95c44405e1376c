using Client.boot;
using Client.caribbean.fishing;
using Protocol.codes;

namespace Tests.quests.career;

public sealed partial class Player
{
    private const int Havana = 43, Knight = 1;

    /// <summary>With the price of the title, so that one or two visits do.</summary>
    public bool MayCrossTheOcean => Me.roleLevel >= tables.Setting("carib_role_level") && Me.money >= tables.title.Find(Knight)!.price * 3 / 2;
    public static bool IsKnighted => Me.titleId >= Knight;

    /// <summary>One visit with a load from Europe: the region's story up to the first title, and that title's tasks.</summary>
    public void VisitsTheCaribbean()
    {
        while (!HasCargo)
        {
            SailsTo(Client.data.CityData.GetFirstCity(CampType.CAMP_W)!.id);
            Loads();
        }
        CrossesTheOcean("items/carib");
        SailsTo(Havana);

        if (IsAskedThere(CaribGoal.Steps)) Opens(StoryCard);
        while (IsAskedThere(CaribGoal.Steps)) Taps("goBtn");
        ClaimsThere();
        if (IsAskedThere(CaribGoal.Catches)) Fishes();
        ClaimsThere();
        Opens("btn1Txt", "sellBtn");
        if (Window == "MoneyAlert") Taps("MoneyAlert/btn0");
        ClaimsThere();

        List<down.UpdateItem> Arms() => Stored(static item => item is { type: ArmsCard, value: > 0 });
        if (Arms().Count > 0) Opens("城主府", "btnAdd");
        while (Arms().Count > 0) Taps("row0/btn");
        ClimbsTheLadder();
        Opens("titleBtn");
        if (LastTold<down.TitleUI>().titleTask.TrueForAll(static task => task.status == TaskStage.Done) && Me.money >= tables.title.Find(Knight)!.price)
            Taps("caribTitle/btn");
        diary($"{(IsKnighted ? "Knighted" : "In Havana")}. {this}");

        CrossesTheOcean("items/road");
    }

    private void CrossesTheOcean(string gate)
    {
        for (var (wasThere, courses) = (Proxies.player.InCarib(), 0); Proxies.player.InCarib() == wasThere; courses++)
        {
            Assert.True(courses < MostCourses, $"The gate can't be passed. {this}");
            Opens("mapBtn", gate);
            Settles();
        }
    }

    private bool IsAskedThere(int type) => Proxies.caribTask.mainTask is { status: TaskStage.Running } step && tables.main_task.Find(step.id)!.type == type;

    private void ClaimsThere()
    {
        while (Proxies.caribTask.mainTask?.status == TaskStage.Done) Opens(StoryCard);
    }

    private void Fishes()
    {
        Opens("出港");
        game.IsAfloat();
        Opens(StoryCard);
        while (IsAskedThere(CaribGoal.Catches) && Proxies.carib.data!.freeDiaonum > 0 && !Proxies.player.IsTreasureFull())
        {
            game.Until("the pointer is in the red", static () => Diaobao.instance is { isActive: true, track: { IsMoving: true, IsInRed: true } });
            game.Taps("fishBtn");
            Taps("确定");
        }
        SailsTo(Havana);
    }

    /// <summary>The day's free matches.</summary>
    private void ClimbsTheLadder()
    {
        Opens("tiantiBtn");
        for (var matches = LastTold<down.TiantiUI>().freeTiantinum; matches > 0; matches--)
        {
            Opens("tiantiBtn", "fightBtn");
            game.EntersBattle();
        }
    }
}
