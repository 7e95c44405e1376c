using Harbour;
using Harbour.assets;
using Harbour.mail;
using Protocol;

namespace Tests.harbour;

/// <summary>Paying and granting, and how the client hears of it.</summary>
public sealed class AssetTests : IDisposable
{
    private const int Cannon = 201, Wood = 2101;

    /// <summary>Does what a test says under three commands whose answers have room for much, for little and for nothing.</summary>
    private sealed class Clerk : IHears<LevelRose>, IHears<GoldSpent>
    {
        public Action<Captain> Work = _ => { };
        public readonly List<Deed> Heard = [];

        public down.GetMailAccessory GetMailAccessory(Captain captain, up.GetMailAccessory ask) => Done(captain, new down.GetMailAccessory());
        public down.Hire Hire(Captain captain, up.Hire ask) => Done(captain, new down.Hire());
        public down.ReadMail ReadMail(Captain captain, up.ReadMail ask) => Done(captain, new down.ReadMail { money = 300, honor = 5 });

        public void Hear(LevelRose deed) => Heard.Add(deed);
        public void Hear(GoldSpent deed) => Heard.Add(deed);

        private T Done<T>(Captain captain, T answer)
        {
            Work(captain);
            return answer;
        }
    }

    private readonly Clerk clerk = new();
    private readonly TestHarbour harbour;
    private readonly TestLink link;
    private readonly string ann;

    public AssetTests()
    {
        harbour = new TestHarbour(clerk);
        link = harbour.Play(ann = harbour.Role("ann"));
    }

    public void Dispose() => harbour.Dispose();

    [Fact]
    public void A_program_that_lost_its_link_hears_what_it_has_missed_and_what_was_held()
    {
        harbour.With(ann, static captain =>
        {
            captain.HoldChanges();
            captain.Grant(Award.Item(Wood, 3));
        });
        harbour.Server.Left(link);
        harbour.With(ann, static captain =>
        {
            captain.ReleaseChanges();
            captain.Grant(Award.Item(Cannon));
        });

        var (begins, again) = (new TestLink(), new TestLink { IsBack = true });
        foreach (var next in (TestLink[])[begins, again]) harbour.Send(next, ann, new up.HeartBeat(), cid: 0);
        Assert.Empty(begins.Frames);    // it is about to log in
        var told = again.Frames.Select(static frame => frame.Record).OfType<down.Showmetheitem>().Last().updateItem;
        Assert.Equal([Cannon, Wood], told.Select(static stack => stack.itemsn).Order());
    }

    [Fact]
    public void Award_gold_is_spent_first()
    {
        var answer = Claim(captain =>
        {
            captain.Grant(new Award { BoughtGold = 50 });
            captain.Pay(Price.Gold(120));
        });
        Assert.Equal((0, 30, 2500), (answer.feiqian, answer.tongbao, answer.money));
        Assert.Equal(120, Assert.Single(clerk.Heard.OfType<GoldSpent>()).Amount);
    }

    [Theory]
    [InlineData(1, 2501, 1, Status.SilverShort)]
    [InlineData(3, 101, 1, Status.GoldShort)]
    [InlineData(5, 1, 1, Status.PearlsShort)]
    [InlineData(1, -1, 1, Status.BadRequest)]
    [InlineData(1, 4, long.MaxValue / 2 + 1, Status.SilverShort)]    // would wrap around to 0
    public void Who_can_not_pay_keeps_everything(int currency, long each, long count, int status)
    {
        clerk.Work = captain =>
        {
            captain.Grant(Award.Item(Wood));
            captain.Pay(new Price(currency, each) * count);
        };
        harbour.Send(link, ann, new up.GetMailAccessory(), cid: 1);
        Assert.Equal([$"GetMailAccessory {status} 1"], link.Take());

        var after = Claim(_ => { });
        Assert.Equal((2500, 100, 0), (after.money, after.feiqian, after.updateItem.Count));
    }

    [Fact]
    public void One_award_may_raise_several_levels_and_keeps_the_rest()
    {
        var levels = TestTables.Real.level;
        var answer = Claim(captain => captain.Grant(new Award { Honor = levels.Find(2)!.honor + levels.Find(3)!.honor + 7, VipPoints = TestTables.Real.vip.Find(1)!.tongbao + 1 }));
        Assert.Equal((3, 7, 1, 1), (answer.roleLevel, answer.honor, answer.vipLevel, answer.vtb));
        Assert.Equal([2, 3], clerk.Heard.OfType<LevelRose>().Select(rise => rise.Level));
        Assert.Equal(TestTables.Real.vip.Find(1)!.captain_max, harbour.With(ann, captain => captain.State.captainMax));
    }

    [Fact]
    public void Wood_has_one_stack_and_each_cannon_its_own()
    {
        Claim(captain => captain.Grant(Award.Item(Wood, 2)));
        var stacks = Claim(captain => captain.Grant(Award.Item(Wood, 3) + Award.Item(Cannon, 2))).updateItem;
        Assert.Equal([(Wood, 5), (Cannon, 1), (Cannon, 1)], stacks.Select(stack => (stack.itemsn, stack.count)));

        // The id of a stack that is gone is never given again.
        var last = stacks[^1].stockId;
        Assert.Equal((last, 0), Claim(captain => captain.Depot.Take(captain.Depot.Stack(last))).updateItem.Select(stack => (stack.stockId, stack.count)).Single());
        Assert.True(Claim(captain => captain.Grant(Award.Item(Cannon))).updateItem.Single().stockId > last);

        // The strengthened one is kept as long as another serves.
        var best = stacks[1].stockId;
        var taken = Claim(captain =>
        {
            captain.Depot.Stack(best).strength = new() { slevel = 5 };
            captain.Depot.Take(Cannon);
        }).updateItem.Single(static stack => stack.count == 0);
        Assert.NotEqual(best, taken.stockId);
    }

    [Fact]
    public void What_the_depot_can_not_hold_comes_by_letter()
    {
        var free = harbour.With(ann, captain => captain.Depot.FreePlaces);
        Assert.Equal(free, Claim(captain => captain.Grant(Award.Item(Cannon, free + 3))).updateItem.Count);
        Assert.Contains("MailUpdate 0 0", link.Take());
        Assert.Equal(3, harbour.With(ann, captain => captain.Keeps<Mailbox>().letters[^1].Award.Items.Count));
    }

    [Fact]
    public void A_ship_that_rose_follows_whole_and_a_captain_brings_only_the_new_levels()
    {
        var step = TestTables.Real.level.Find(2)!.exp;
        Claim(captain => captain.Grant(new Award { CaptainExp = step }));
        var answer = Claim(captain => captain.Grant(new Award { ShipExp = step + 1, CaptainExp = 1_000_000 }));

        Assert.Equal((2, step + 1), answer.updateShip.Select(ship => (ship.level, ship.addexp)).Single());
        var member = answer.updateCaptain.Single();
        Assert.Equal((4, 0, true), (member.level, member.exp, member.upgradeLimited));
        Assert.Equal([3, 4], member.upgradeDetail.Select(entry => entry.level).Order());
        var whole = link.Frames.Select(frame => frame.Record).OfType<down.Showmetheship>().Single().shiplist.Single();
        Assert.Equal(answer.updateShip[0].lifemax2, whole.lifemax2);

        var ship = Claim(static captain => captain.Grant(new Award { ShipExp = 1_000_000_000 })).updateShip.Single();
        Assert.Equal((TestTables.Real.ship.Find(whole.id)!.level_max, 0), (ship.level, ship.exp));
    }

    [Fact]
    public void What_an_answer_has_no_field_for_follows_it()
    {
        clerk.Work = captain =>
        {
            captain.Crew.Hire(TestTables.Real.commando[0].id);
            captain.Fleet.Launch(2);
            captain.Grant(Award.Item(Wood));
        };
        harbour.Send(link, ann, new up.Hire(), cid: 1);
        Assert.NotNull(((down.Hire)link.Frames[0].Record).newCaptain);
        Assert.Equal(["Hire 0 1", "Showmetheitem 0 0", "Showmetheship 0 0"], link.Take().Where(line => !line.StartsWith("Task")));
    }

    [Fact]
    public void Changes_that_are_held_go_out_when_they_are_released()
    {
        Assert.Empty(Claim(captain =>
        {
            captain.HoldChanges();
            captain.Grant(Award.Item(Wood));
        }).updateItem);
        Assert.Empty(Claim(_ => { }).updateItem);
        Assert.Single(Claim(captain => captain.ReleaseChanges()).updateItem);
    }

    [Fact]
    public void What_lies_in_a_letter_is_no_total()
    {
        var letter = (down.ReadMail)harbour.Server.Ask(ann, new up.ReadMail()).Record!;
        Assert.Equal((300, 5), (letter.money, letter.honor));
    }

    private down.GetMailAccessory Claim(Action<Captain> work)
    {
        link.Take();
        clerk.Work = work;
        harbour.Send(link, ann, new up.GetMailAccessory(), cid: 1);
        Assert.Equal(Status.OK, link.Frames[0].Status);
        return (down.GetMailAccessory)link.Frames[0].Record;
    }
}
