using Gallery.harbour;
using Harbour.boot;
using Harbour.mail;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Protocol.codes;

namespace Tests.channels;

/// <summary>The harbour's side of binding an account.</summary>
public sealed class BindingTests : IDisposable
{
    private readonly ReadyHarbour home = new(new ManualTime(), static settings => settings with
    {
        Realms = [new("1", "琥珀"), new("2", "白帆")],
        NewCaptains = new Beginning(Ready.Trader, ""),
    });

    private readonly string guest, heir, first, second;
    private int made;

    public BindingTests()
    {
        (guest, heir) = (home.Get<Accounts>().Guest(), home.Get<Accounts>().OfChannel());
        (first, second) = (Make(guest, 0), Make(guest, 1));
    }

    public void Dispose() => home.Dispose();

    private string Make(string username, int realm)
    {
        Assert.Equal(Status.OK, home.Get<Roles>().Create(username, home.Get<Realms>().All[realm], new RoleWish($"安妮{++made}", CampType.CAMP_N, SexType.FEMALE), out var roleid));
        return roleid;
    }

    private int Binds(string roleid, string username) => home.Get<GameServer>().Ask(roleid, new messages.up.Binding { username = username }).Status;

    private IEnumerable<string?> CaptainsOf(string username) => home.Get<Realms>().All.Select(realm => home.Get<Roles>().Find(username, realm)?.RoleId);

    [Fact]
    public void All_captains_pass_over_and_the_reward_comes_once()
    {
        home.Get<GameServer>().Ask(first, new messages.up.PlayGame());
        Assert.Equal([Status.OK, Status.OK, Status.Claimed], (int[])[Binds(first, heir), Binds(first, heir), Binds(second, home.Get<Accounts>().OfChannel())]);
        Assert.Equal([first, second, null, null], CaptainsOf(heir).Concat(CaptainsOf(guest)));
        home.With(first, captain =>
        {
            Assert.Equal(3, Assert.Single(captain.Keeps<Mailbox>().letters, static letter => letter.Doc == 12).Award.Items.Count);
            Assert.NotEqual(TaskStage.Running, captain.State.dailyTask.Single(static task => task.id == 31).status);
        });
    }

    [Fact]
    public void A_refusal_changes_nothing()
    {
        Make(heir, 1);
        Assert.Equal([Status.AccountEmpty, Status.AccountUnknown, Status.AccountUnknown, Status.HasRole],
            ((string[])["", "nobody", home.Get<Accounts>().Guest(), heir]).Select(name => Binds(first, name)));
        Assert.Equal([first, second], CaptainsOf(guest));
    }
}
