using Harbour.caribbean;
using Harbour.state;
using Protocol.codes;

namespace Tests.quests.career;

public sealed partial class Player
{
    private const int Havana = 43, Knight = 1, ArmsCard = 77, Hit = 1;

    public bool MayCrossTheOcean => Me.roleLevel >= tables.Setting("carib_role_level");
    public bool IsKnighted => Me.titleId >= Knight;

    /// <summary>One visit with a load from Europe: the region's story up to the first title, and that title's tasks.</summary>
    public void VisitsTheCaribbean()
    {
        SailsTo(Berth.AtHome(tables, CampType.CAMP_W).cityid);
        if (!HasCargo) Loads();
        Enters(Gates.Westward);
        var snapshot = Asks<down.PlayYuanyang>(new up.PlayYuanyang());
        Tries(new up.GetDayWuzi());

        Enters(Havana);
        for (var steps = Asks<down.XunbaoUI>(new up.XunbaoUI { cityid = Havana }).freeXunnum; steps > 0; steps--) Does(new up.XunbaoGo { cityid = Havana });
        Tries(new up.MainTaskSubmitYY());
        Fishes(snapshot.freeDiaonum);
        Tries(new up.MainTaskSubmitYY());
        Tries(new up.ExSellYY());
        Tries(new up.MainTaskSubmitYY());

        CollectsAwards();
        foreach (var card in Stored(static item => item is { type: ArmsCard, value: > 0 }))
            while (Has(card.itemsn) > 0) Does(new up.UseArmValCard { cityid = Havana, stockId = card.stockId });
        for (var matches = Asks<down.TiantiUI>(new up.TiantiUI()).freeTiantinum; matches > 0; matches--)
        {
            Does(new up.TiantiDare());
            WatchesTheBattle();
        }
        if (Tries(new up.UpTitle { id = Knight })) diary($"Knighted. {this}");

        Enters(Gates.Homeward);
        Enters(lastPort);
    }

    private void Fishes(int casts)
    {
        Does(new up.LeavePort());
        Does(new up.DiaobaoStart());
        for (; casts > 0; casts--) Tries(new up.DiaobaoYY { ending = Hit });
        Does(new up.DiaobaoStop());
        Enters(Havana);
    }
}
