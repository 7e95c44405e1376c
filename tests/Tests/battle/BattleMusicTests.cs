using Client.boot;
using Client.net;
using Engine.device;
using Gallery.battle;
using Gallery.framework;
using Harbour.ready;
using Tests.voyage;
using static Gallery.battle.SampleBattle;

namespace Tests.battle;

public sealed class BattleMusicTests : VoyageTest
{
    [Theory]
    [InlineData(50)]
    [InlineData(0)]
    public void After_a_battle_the_seas_music_is_heard_even_if_it_was_off_until_then(int volume)
    {
        var game = Voyage.As(Ready.Veteran);
        Proxies.sound.SetVolume(volume, 70);
        game.PutsToSea();

        Model.conn.ClearAll();
        var account = new SampleBattle(1, 1).Shot(Near, 1, 1, 1500).Account;
        account.isQuick = true;
        Answers.Connect().Push(account);
        game.Plays(Voyage.Moment);
        Assert.True(Proxies.fight.IsInFight);
        game.FightsItOut();
        Assert.False(Proxies.fight.IsInFight);

        Proxies.sound.SetVolume(50, 70);
        Assert.Equal(SoundType.m18, SoundPlayer.Current.Music);
    }
}
