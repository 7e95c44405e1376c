using Client.fleet.boarding;
using Client.fleet.cards;
using Client.fleet.ships;
using Client.framework;
using Gallery.round;
using Harbour.ready;

namespace Gallery.fleet;

public sealed class FleetPage : FleetStage
{
    [Case] public void Flagship_with_a_combo() => Open(Ready.Veteran, Fleet.Show, BoardCombo);
    [Case] public void The_first_boat() => Open(Ready.Newcomer, Fleet.Show);
    [Case] public void Equipment() => Open(Ready.Trader, Fleet.Show, null, "tabLv2/1");

    [Case]
    public void Queue() => Open(Ready.Trader, Fleet.Show, static captain =>
    {
        captain.State.masterList.RemoveAt(4);
        for (var type = 1; type <= 8; type++) captain.Fleet.Launch(type * 2);
    }, "shipsTab");

    [Case] public void Nothing_laid_up() => Open(Ready.Newcomer, Fleet.Show, null, "shipsTab");
}

public sealed class EquipChangePage : FleetStage
{
    [Case] public void A_better_cannon() => Open(Ready.Veteran, Fleet.Show, Owning(201, 202, 203, 206, 207), "tabLv2/1", "equip/iconGroup1/0", "iconGroup/5");
    [Case] public void A_cannon_for_later() => Open(Ready.Veteran, Fleet.Show, Owning(201, 202, 203, 206, 207), "tabLv2/1", "equip/iconGroup1/0", "iconGroup/6");
    [Case] public void Nothing_to_fit() => Open(Ready.Newcomer, Fleet.Show, null, "tabLv2/1", "equip/iconGroup1/0");
}

public sealed class ShipLvUpPage : FleetStage
{
    [Case] public void Cards_for_ships() => Open(Ready.Trader, static () => ShipLvUp.Show(true), Owning(6502, 6503, 6504));

    [Case]
    public void Captains_who_would_rise() => Open(Ready.Veteran, static () =>
    {
        ShipLvUp.Show(false);
        Core.delay.SetTimeOut(static () => Round.Tap("row1/page/nextBtn"), .2f);
    });

    /// <summary>The third card would teach nobody, so it isn't taken.</summary>
    [Case]
    public void Enough_for_all_captains() => Open(Ready.Trader, static () =>
    {
        ShipLvUp.Show(false);
        for (var tap = 1; tap <= 3; tap++) Core.delay.SetTimeOut(static () => Round.Tap("row2/page/nextBtn"), .3f * tap);
    }, Owning(6603, 6604));

    [Case]
    public void Captains_at_the_top() => Open(Ready.Trader, static () => ShipLvUp.Show(false),
        static captain => captain.State.captainlist.ForEach(member => member.level = captain.Crew.LevelCap));

    [Case] public void No_cards_for_captains() => Open(Ready.Newcomer, static () => ShipLvUp.Show(false));
    [Case] public void Where_cards_come_from() => Open(Ready.Newcomer, static () => ExpCardHelp.Show());
}

public sealed class CaptainCarryPage : FleetStage
{
    [Case] public void A_combo_of_three() => Open(Ready.Veteran, static () => CaptainCarry.Show(Flagship), BoardCombo);
    [Case] public void Free_and_locked_places() => Open(Ready.Newcomer, static () => CaptainCarry.Show(Flagship), static captain => captain.Crew.Hire(101));
    [Case] public void How_the_combo_grows() => Open(Ready.Veteran, static () => CaptainCarry.Show(Flagship), BoardCombo, "comboBg0/button");
}

public sealed class CaptainChangePage : FleetStage
{
    [Case] public void Captains_ashore() => Open(Ready.Veteran, static () => CaptainChange.Show(Flagship));
}
