using Client.boot;
using Harbour.battle.sea;
using Harbour.folk;
using Harbour.ready;
using Harbour.world.sea;
using Protocol.codes;
using Tests.mail;

namespace Tests.voyage.wild;

/// <summary>Another player, who fights the hand's fleet wherever it sails in Europe, and quits whenever they like.</summary>
internal sealed class Rival(Voyage game, Random chance, Diary diary)
{
    private const int Seasoned = 30;

    private BareCaptain? player;   // null: they haven't met yet

    public void Meet()
    {
        if (Proxies.fight.IsInFight || Proxies.player.vo.roleLevel < Seasoned || !game.Harbours(MayFight)) return;
        var (own, sea, camp, place) = game.Harbours(captain => (NumberOf(captain), captain.Seen.zone!.sceneid, captain.Camp, game.Get<Helm>().PlaceOf(captain)));
        player ??= new BareCaptain(game, game.Home.NewCaptain(Ready.Veteran, camp: camp == CampType.CAMP_N ? CampType.CAMP_W : CampType.CAMP_N));
        var number = 0;
        game.Home.With(player.RoleId, captain =>
        {
            captain.State.zone = new() { type = ZoneType.ZONE_TYPE_SEA, sceneid = sea, pos = [place.X, place.Y] };
            number = NumberOf(captain);
        });
        player.Asks(new up.PlayGame());
        player.Asks(new up.SceneDone());

        if (chance.Next(2) == 0) diary.Action("attacked by a rival", $"{player.Asks(new up.Rob { id = own }).Status}");
        else if (Voyage.InTheWay() is null)
        {
            diary.Action("attack a rival");
            Proxies.menu.ShowRoleInfo(number);
            game.Plays(1);
            if (game.CanTap("攻击")) game.Taps("攻击");
        }
        if (chance.Next(3) == 0) return;   // stays, and says nothing more
        game.Hurries(chance.Next(20));
        diary.Write("the rival quits");
        player.Quits();
    }

    private bool MayFight(Harbour.Captain captain) => SeaFights.IsOnEuropesSeas(captain) && !game.Get<SeaFights>().IsAtAnEntry(captain);

    private int NumberOf(Harbour.Captain captain) => game.Get<CaptainDirectory>().Of(captain).Number;
}
