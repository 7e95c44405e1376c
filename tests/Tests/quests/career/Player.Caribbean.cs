using Client.boot;
using Client.caribbean.fishing;
using Client.caribbean.promotion;
using Client.data;
using protobufdata;
using Protocol.codes;

namespace Tests.quests.career;

// What each step of the Caribbean's story asks for. One may wait for the next day's free tries, or for silver from Europe.
public sealed partial class Player
{
    private const int Havana = 43, PortRoyal = 44, Bridgetown = 53, Knight = 1;

    /// <summary>One after the other, since a port pays less for each load of a day.</summary>
    private static readonly int[] Markets = [Havana, PortRoyal, Bridgetown];

    private TimeSpan abroad;    // in all visits
    private long savesFor;      // the silver that a step there waits for

    public Overseas Overseas { get; } = new();

    public bool IsInvitedOverTheOcean => Me.roleLevel >= tables.Setting("carib_role_level");

    /// <summary>With the price of the title, so that a few visits do.</summary>
    public bool CanPayForTheTitle => IsInvitedOverTheOcean && Me.money >= tables.title.Find(Knight)!.price * 3 / 2;

    public static bool IsKnighted => Me.titleId >= Knight;

    public bool HasEndedTheStoryThere { get; private set; }

    private bool HasSavedEnough => savesFor > 0 && Me.money >= savesFor && !HasCargo;

    /// <summary>Null: that story is over, too.</summary>
    private Param.Task? StepThere => Proxies.caribTask.mainTask is { status: not TaskStage.Finished } step ? tables.main_task.Find(step.id) : null;

    private static List<down.UpdateItem> HireCards => Stored(static item => item.type == ItemType.typeHireCard);

    private static bool IsStepThereDone => Proxies.caribTask.mainTask?.status == TaskStage.Done;

    /// <summary>With a load from Europe, as far as the region's story goes today. When more silver would do it, or something from home, he comes again.</summary>
    public void VisitsTheCaribbean()
    {
        var (left, before) = (game.Time.GetUtcNow(), abroad);
        TimeSpan Abroad() => before + (game.Time.GetUtcNow() - left);
        var wantsMore = true;
        savesFor = 0;
        for (var loads = 0; wantsMore; loads++)
        {
            Recruits();
            while (!HasCargo)
            {
                SailsTo(CityData.GetFirstCity(CampType.CAMP_W)!.id);
                Loads();
            }
            CrossesTheOcean("items/carib");
            SailsTo(Markets[loads % Markets.Length]);
            SellsThere();
            while (StepThere is { } step && (IsStepThereDone || AttemptsThere(step)))
            {
                Overseas.Closes(step.id, Abroad().TotalMinutes, (playedBefore + PlayedToday).TotalMinutes, Day);
                Opens(StoryCard);
                Assert.NotEqual(step, StepThere);
            }
            HasEndedTheStoryThere = StepThere is null;
            wantsMore = Me.snum > 0 && (StepThere?.type == CaribGoal.Profit || StepThere?.type == CaribGoal.Promotions && HireCards.Count > 0);
            diary($"Overseas at step {StepThere?.id}. {this}");
            CrossesTheOcean("items/road");
        }
        abroad = Abroad();
    }

    /// <summary>Such cards are of no use in the Caribbean.</summary>
    private void Recruits()
    {
        if (HireCards is not [var card, ..]) return;
        Selects(card);
        Taps("usedBtn");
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

    /// <returns>Whether it is done.</returns>
    private bool AttemptsThere(Param.Task step)
    {
        switch (step.type)
        {
            case CaribGoal.Steps or CaribGoal.Chests: Hunts(); break;
            case CaribGoal.Catches: Fishes(); break;
            case CaribGoal.Mercenaries: HiresACompany(); break;
            case CaribGoal.Matches or CaribGoal.Victories: ClimbsTheLadder(); break;
            case CaribGoal.Arms: ArmsThePort(); break;
            case CaribGoal.Title: AsksForTheTitle(); break;
            case CaribGoal.Promotions: PromotesACaptain(); break;
        }
        Settles();
        return IsStepThereDone;
    }

    private void SellsThere()
    {
        Opens("btn1Txt", "sellBtn");
        if (Window == "MoneyAlert") Taps("MoneyAlert/btn0");
    }

    /// <summary>When all are dear, he has others called.</summary>
    private void HiresACompany()
    {
        const int dear = 50;
        Opens(StoryCard);
        var companies = LastTold<down.NpcArmyWatch>().army;
        int Gold(down.YuanyangTeam company) => company.currency == CurrencyType.TYPE_MONEY ? company.price / tables.Setting("tongbao_money") : company.price;
        int Affordable() => companies.FindIndex(company => company.status != MercenaryStatus.Hired && Gold(company) < dear);
        for (; Affordable() < 0 && game.Gold > dear; companies = LastTold<down.RefreshNpcArmy>().army) Taps("refreshBtn");
        if (Affordable() is >= 0 and var place) Taps($"shop/{place}/btn", "确定");
    }

    /// <summary>The day's own steps.</summary>
    private void Hunts()
    {
        Opens(StoryCard);
        for (var left = LastTold<down.XunbaoUI>().freeXunnum; left > 0 && !IsStepThereDone;)
        {
            Taps("goBtn");
            var met = LastTold<down.XunbaoGo>();
            left = met.freeXunnum;
            if (met.type is HuntEvent.Chest or HuntEvent.Rare) Taps("actBtn");
        }
    }

    private void Fishes()
    {
        Opens("出港");
        game.IsAfloat();
        Opens(StoryCard);
        while (!IsStepThereDone && Proxies.carib.data!.freeDiaonum > 0 && !Proxies.player.IsTreasureFull())
        {
            game.Until("the pointer is in the red", static () => Diaobao.instance is { isActive: true, track: { IsMoving: true, IsInRed: true } });
            game.Taps("fishBtn");
            Taps("确定");
        }
        SailsTo(Havana);
    }

    /// <summary>The day's free matches, and those that he has cards for.</summary>
    private void ClimbsTheLadder()
    {
        Opens("tiantiBtn");
        for (var board = LastTold<down.TiantiUI>(); board.freeTiantinum + board.tiantiCardnum > 0 && !IsStepThereDone; board = LastTold<down.TiantiUI>())
        {
            Taps("fightBtn");
            game.EntersBattle();
            Opens("tiantiBtn");
        }
    }

    private void ArmsThePort()
    {
        List<down.UpdateItem> Arms() => Stored(static item => item is { type: ArmsCard, value: > 0 });
        if (Arms().Count > 0) Opens("城主府", "btnAdd");
        while (Arms().Count > 0) Taps("row0/btn");
    }

    /// <summary>It is Havana that knights are made for.</summary>
    private void AsksForTheTitle()
    {
        SailsTo(Havana);

        bool AreTasksDone()
        {
            Opens("titleBtn");
            return LastTold<down.TitleUI>().titleTask.TrueForAll(static task => task.status == TaskStage.Done);
        }

        if (!AreTasksDone())
        {
            ArmsThePort();
            ClimbsTheLadder();
        }
        if (AreTasksDone() && CanSpend(tables.title.Find(Knight)!.price)) Taps("caribTitle/btn");
    }

    /// <summary>Cards that lack are bought.</summary>
    private void PromotesACaptain()
    {
        if (Me.captainlist.Find(static member => member is { quality: QualityType.QUALITY5, capacity: CapacityType.NORMAL }) is not { } hero) return;
        var step = CaptainData.GetCapacity(hero.id, CapacityType.LEGEND)!;
        var card = step.material[0];
        var lacking = Math.Max(0, card.count + CapacityModel.Surcharge(step) - Has(card.itemsn));
        if (game.Gold < lacking * tables.card.Find(card.itemsn)!.price_tongbao || !CanSpend(step.price)) return;
        Opens(StoryCard);
        ScrollsTo("captain/view", $"content/row{Proxies.captain.captainlist.FindIndex(member => member.captainid == hero.captainid)}");
        if (lacking > 0) Taps("fillBtn", "购买道具");
        Taps("capacity/btn");
    }

    /// <summary>If not, he saves for it.</summary>
    private bool CanSpend(long silver)
    {
        if (Me.money < silver) savesFor = silver;
        return savesFor == 0;
    }
}
