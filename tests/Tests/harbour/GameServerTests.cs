using Harbour;
using Harbour.net;
using Harbour.saves;
using ProtoBuf;
using Protocol;

namespace Tests.harbour;

public class GameServerTests
{
    /// <summary>A till that takes silver: enough of a room to see how rooms are served.</summary>
    private sealed class Till : IRoom
    {
        public down.StockUnlock StockUnlock(Captain captain, up.StockUnlock ask)
        {
            captain.State.stockNum += ask.num;
            captain.State.feiqian = 70;
            captain.Tell(new down.HintUpdate { randShop = true });
            if (ask.num > 5) throw new Refusal(Status.SilverShort);
            if (ask.num < 0) throw new FormatException("no such slot");
            return new();
        }
    }

    [Fact]
    public void Answers_first_and_tells_after()
    {
        using var harbour = new TestHarbour(new Till());
        var ann = harbour.Role("ann");
        var link = harbour.Play(ann);
        harbour.Send(link, ann, new up.StockUnlock { num = 2 }, cid: 9);

        var answer = Assert.IsType<down.StockUnlock>(link.Frames[0].Record);
        Assert.Equal((52, 70L), (answer.stockNum, answer.feiqian));
        Assert.Equal(["StockUnlock 0 9", "HintUpdate 0 0"], link.Take());
    }

    [Theory]
    [InlineData(6, "StockUnlock 17 9")]     // refused by the room
    [InlineData(-1, "StockUnlock 133 9")]   // the room failed
    public void What_goes_wrong_is_said_and_changes_nothing(int num, string answer)
    {
        using var harbour = new TestHarbour(new Till());
        var ann = harbour.Role("ann");
        var link = harbour.Play(ann);
        harbour.Send(link, ann, new up.StockUnlock { num = num }, cid: 9);
        Assert.Equal([answer], link.Take());

        harbour.Send(link, ann, new up.StockUnlock { num = 1 }, cid: 10);
        Assert.Equal(51, ((down.StockUnlock)link.Frames[0].Record).stockNum);
    }

    [Fact]
    public void What_is_not_built_yet_answers_at_once_but_never_unasked()
    {
        using var harbour = new TestHarbour();
        var ann = harbour.Role("ann");
        var link = harbour.Play(ann);
        harbour.Send(link, ann, new up.ExploreDare(), cid: 3);
        harbour.Send(link, ann, new up.ExploreDare(), cid: 0);
        harbour.Send(link, ann, new up.HeartBeat(), cid: 0);
        Assert.Equal(["ExploreDare 196 3"], link.Take());
    }

    [Fact]
    public void Frames_that_no_client_of_ours_sends_are_dropped_with_a_line_in_the_log()
    {
        using var harbour = new TestHarbour();
        var (link, ann) = (new TestLink(), harbour.Role("ann"));
        var good = BinaryCodec.PackMsg(new Packet { cmd = CMD.Look, msg = new up.Look { id = 7 }, roleid = ann, cid = 5 });
        byte[] With(int at, byte value) { var bytes = (byte[])good.Clone(); bytes[at] = value; return bytes; }

        byte[][] frames = [[], [1, 2, 3], good[..27], With(22, 0xFF) /* command */, With(2, (byte)'!') /* role id */];
        foreach (var frame in frames) harbour.Server.Receive(link, frame);
        Assert.Empty(link.Take());
        Assert.Equal(frames.Length, harbour.Log.Count);

        harbour.Server.Receive(link, good[..^1]);    // only the record is broken, and somebody waits for an answer
        Assert.Equal(["Look 1 5"], link.Take());
    }

    [Fact]
    public void Post_goes_to_the_Caribbean_link_only_while_the_captain_is_there()
    {
        using var harbour = new TestHarbour(new Till());
        var ann = harbour.Role("ann");
        var (main, carib) = (harbour.Play(ann), new TestLink { IsCaribbean = true });
        harbour.Send(carib, ann, new up.StockUnlock(), cid: 1);
        Assert.Equal(["StockUnlock 54 1"], carib.Take());

        harbour.With(ann, captain => captain.State.zone = new down.Zone { type = 2, sceneid = 3 });
        harbour.Send(carib, ann, new up.PlayYuanyang(), cid: 0);
        carib.Take();
        harbour.With(ann, captain => captain.Tell(new down.CampProfitEnd()));
        Assert.Equal(["CampProfitEnd 0 0"], carib.Take());
        Assert.DoesNotContain("CampProfitEnd 0 0", main.Take());

        harbour.Server.Left(carib);
        harbour.With(ann, captain => captain.Tell(new down.CampProfitEnd()));
        Assert.Equal(["CampProfitEnd 0 0"], main.Take());
        harbour.Server.Left(main);
        Assert.False(harbour.With(ann, captain => captain.IsHere));
    }

    [Fact]
    public void An_audience_ends_at_its_camp_and_its_realm()
    {
        using var harbour = new TestHarbour();
        string[] roles = [harbour.Role("ann"), harbour.Role("bob", camp: 2), harbour.Role("eve", realm: 1)];
        var (links, players) = (roles.Select(role => harbour.Play(role)).ToList(), harbour.Get<Players>());
        int[] Reached(Func<Captain, IEnumerable<Captain>> audience)
        {
            harbour.With(roles[0], ann => audience(ann).Tell(new down.CampProfitEnd()));
            return [.. links.Select(link => link.Take().Length)];
        }

        Assert.Equal([1, 1, 0], Reached(ann => players.Here(ann.Realm)));
        Assert.Equal([0, 1, 0], Reached(ann => players.InCamp(ann.Realm, 2)));
        Assert.Equal([1, 0, 0], Reached(ann => players.InSightOf(ann.Realm, ann.Seen.zone!)));
    }

    [Fact]
    public void A_captain_is_served_at_the_port_of_the_own_realm_only()
    {
        using var harbour = new TestHarbour();
        var elsewhere = new TestLink { Realm = "2" };
        harbour.Send(elsewhere, harbour.Role("ann"), new up.PlayGame(), cid: 0);
        Assert.Equal(["PlayGame 14 0"], elsewhere.Take());
    }

    [Fact]
    public void A_push_that_can_not_be_encoded_takes_the_change_back()
    {
        using var harbour = new TestHarbour();
        var ann = harbour.Role("ann");
        harbour.Play(ann);
        Assert.ThrowsAny<Exception>(() => harbour.With(ann, captain =>
        {
            captain.State.stockNum = 99;
            captain.Tell(new down.Fsa { content = null! });
        }));
        Assert.Equal(50, harbour.With(ann, captain => captain.State.stockNum));
    }

    [Fact]
    public void While_another_program_holds_the_saves_a_request_is_refused()
    {
        var folder = Directory.CreateTempSubdirectory("harbour").FullName;
        using (var here = new TestHarbour(folder, new Till()))
        using (var there = new TestHarbour(folder))
        {
            var ann = here.Role("ann");
            var link = here.Play(ann);
            there.Get<Saves>().Do(() => here.Send(link, ann, new up.StockUnlock { num = 1 }, cid: 4));
            Assert.Equal(["StockUnlock 54 4"], link.Take());
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Who_sailed_yesterday_goes_on_today()
    {
        var folder = Directory.CreateTempSubdirectory("harbour").FullName;
        string ann;
        using (var yesterday = new TestHarbour(folder, new Till()))
        {
            ann = yesterday.Role("ann");
            yesterday.Server.Ask(ann, new up.StockUnlock { num = 3 });
        }
        using (var today = new TestHarbour(folder))
        {
            Assert.Equal(ann, today.Role("ann"));
            Assert.Equal(53, today.Get<Saves>().Do(() => today.Get<Saves>().Open<down.PlayGame>(ann).stockNum));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Two_games_on_one_machine_share_the_saves()
    {
        var folder = Directory.CreateTempSubdirectory("harbour").FullName;
        using (var here = new TestHarbour(folder, new Till()))
        using (var there = new TestHarbour(folder, new Till()))
        {
            var ann = here.Role("ann");
            Assert.Equal(ann, there.Role("ann"));
            int[] stock = [.. new[] { here, there, here }.Select(harbour => ((down.StockUnlock)harbour.Server.Ask(ann, new up.StockUnlock { num = 1 }).Record!).stockNum)];
            Assert.Equal([51, 52, 53], stock);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Who_was_away_when_the_harbour_opened_hears_what_must_not_be_missed()
    {
        var folder = Directory.CreateTempSubdirectory("harbour").FullName;
        string ann;
        using (var before = new TestHarbour(folder)) before.Play(ann = before.Role("ann"));
        using (var harbour = new TestHarbour(folder))
        {
            harbour.With(ann, static captain => captain.TellForSure(new down.CampProfitEnd()));
            var back = new TestLink { IsBack = true };
            harbour.Send(back, ann, new up.HeartBeat(), cid: 0);
            Assert.Contains("CampProfitEnd 0 0", back.Take());
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Who_is_taken_over_in_another_game_on_the_same_saves_is_told()
    {
        var folder = Directory.CreateTempSubdirectory("harbour").FullName;
        using (var here = new TestHarbour(folder, new Till()))
        using (var there = new TestHarbour(folder, new Till()))
        {
            var (ann, ben) = (here.Role("ann"), here.Role("ben"));
            var (first, other, second) = (here.Play(ann, "here"), here.Play(ben, "here"), there.Play(ann, "there"));
            here.Server.Beat();
            there.Server.Beat();
            Assert.Equal((true, false, false), (first.IsShownOut, other.IsShownOut, second.IsShownOut));

            there.Server.Left(second);
            var back = new TestLink { Program = "here" };
            here.Send(back, ann, new up.StockUnlock(), cid: 7);
            Assert.True(back.IsShownOut);
        }
        Directory.Delete(folder, recursive: true);
    }

    [ProtoContract, SavedAs("barrels")]
    private sealed class Hold { [ProtoMember(1)] public int barrels; }

    /// <summary>The same class a year later.</summary>
    [ProtoContract, SavedAs("barrels")]
    private sealed class Cargo { [ProtoMember(1)] public int barrels = 0; }

    [Fact]
    public void A_class_that_is_renamed_finds_what_it_saved()
    {
        using var harbour = new TestHarbour();
        var saves = harbour.Get<Saves>();
        saves.Do(() => saves.Open<Hold>("ann").barrels = 7);
        Assert.Equal(7, saves.Do(() => saves.Open<Cargo>("ann").barrels));
        Assert.Throws<InvalidOperationException>(() => saves.Do(() => saves.Open<List<int>>("ann")));    // no name to find it by
    }

    [Fact]
    public void Two_classes_can_not_be_saved_under_one_name() =>
        Assert.Throws<InvalidOperationException>(() => SavedAsAttribute.MustDiffer([typeof(Hold), typeof(Cargo)]));

    [Fact]
    public void Two_rooms_can_not_serve_one_command() =>
        Assert.Throws<InvalidOperationException>(() => new Handlers([new Till(), new Till()]));
}
