using Client.battle.voyages;
using Client.boot;
using Client.data;
using Gallery.harbour;
using Harbour.battle.voyages;
using Harbour.ready;

namespace Gallery.battle;

public sealed class FubenPage : HarbourPage
{
    [Case] public void A_veteran() => LogIn(Ready.Veteran, static () => Fuben.Show(0));
    [Case] public void Only_the_first_is_open() => LogIn(Ready.Trader, static () => Fuben.Show(0));
}

public sealed class FubenAlertPage : HarbourPage
{
    [Case]
    public void A_rare_boss_joins_and_the_free_entries_are_used()
    {
        var trader = Home.NewCaptain(Ready.Trader);
        Home.With(trader, static captain => captain.Keeps<VoyageLog>().voyages[11] = new() { wasEntered = true, run = 4 });
        LogIn(trader, () =>
        {
            Home.With(trader, static captain => VoyageLog.Open(captain, 11).freeToday = 9);
            FubenAlert.Show(FubenData.GetFuben(11)!);
        });
    }

    [Case] public void The_first_entry() => LogIn(Ready.Newcomer, static () => FubenAlert.Show(FubenData.GetFuben(1)!));
}

public sealed class FubenBootyPage : HarbourPage
{
    [Case] public void More_than_the_hold_takes() => Open(held: [2101], dropped: [2101, 2102, 2105, 2121, 6501, 6502, 4101, 205, 803]);
    [Case] public void A_first_voyage() => Open(held: [], dropped: [6501, 2401]);

    private void Open(int[] held, int[] dropped)
    {
        static List<down.Booty> Stacks(int[] items, int firstId) => [.. items.Select((item, i) => new down.Booty { id = firstId + i, itemsn = item, count = 3 - i % 3 })];
        var trader = Home.NewCaptain(Ready.Trader);
        Home.With(trader, captain => (captain.State.treasure, captain.State.rawTreasure) = (Stacks(held, 1), Stacks(dropped, 20)));
        LogIn(trader, static () => FubenBooty.Show(Proxies.player.vo.treasure, Proxies.player.vo.rawTreasure));
    }
}

public sealed class FubenEndPage : HarbourPage
{
    [Case] public void Perfect() => LogIn(Ready.Trader, static () => FubenEnd.Show(1, leftBoss: 0, oldPassNum: 1, passNum: 2));
    [Case] public void Opponents_were_left() => LogIn(Ready.Trader, static () => FubenEnd.Show(1, leftBoss: 2, oldPassNum: 12, passNum: 0));
}
