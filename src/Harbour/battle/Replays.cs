using System.Globalization;
using Harbour.folk;
using Harbour.saves;
using messages.down;
using ProtoBuf;

namespace Harbour.battle;

/// <summary>Fights that can be watched again. Each is kept as long as a record names it; its id is a key and nothing else.</summary>
public sealed class Replays(Saves saves, Battles battles, CaptainDirectory directory) : IRoom
{
    public down.FightWatch FightWatch(Captain captain, up.FightWatch ask)
    {
        battles.RefuseIfFighting(captain);
        var account = Find<down.Pk>(captain.Realm, ask.fightId) ?? throw new Refusal(Status.NoTarget);
        (account.fighter1, account.fighter2) = SidesFor(captain, account.fighter1, account.fighter2);
        account.isWatcher = true;
        account.isSpeedUp = true;
        account.isRobbed = false;
        captain.TellAsItIs(account);
        return new();
    }

    /// <summary>Whoever was attacked finds themselves on the near side, too.</summary>
    internal (Fighter? Near, Fighter? Far) SidesFor(Captain captain, Fighter? attacker, Fighter? defender) =>
        defender?.id == directory.Of(captain).Number ? (defender, attacker) : (attacker, defender);

    /// <param name="account">Any record: Pk, PkYY.</param>
    /// <returns>Its id, which counts as named once.</returns>
    public string Keep(string realm, object account)
    {
        var id = (++saves.Open<Counter>(realm).last).ToString(CultureInfo.InvariantCulture);
        var fight = saves.Open<KeptFight>(Key(realm, id));
        fight.kind = account.GetType().Name;
        fight.body = Records.Encode(account);
        fight.named = 1;
        return id;
    }

    /// <summary>One more record names it.</summary>
    public void Hold(string realm, string id) => saves.Find<KeptFight>(Key(realm, id))?.named += 1;

    /// <summary>A record that named it is gone.</summary>
    public void Release(string realm, string id)
    {
        if (saves.Find<KeptFight>(Key(realm, id)) is { } fight && --fight.named <= 0) saves.Drop<KeptFight>(Key(realm, id));
    }

    /// <summary>A copy. Null: no fight of that kind is kept under that id.</summary>
    public T? Find<T>(string realm, string id) where T : class =>
        saves.Peek<KeptFight>(Key(realm, id)) is { } fight && fight.kind == typeof(T).Name ? Records.Decode<T>(fight.body) : null;

    private static string Key(string realm, string id) => $"{realm}:{id}";

    [ProtoContract, SavedAs("fights kept so far")]
    private sealed class Counter
    {
        [ProtoMember(1)] public long last;
    }

    [ProtoContract, SavedAs("kept fight")]
    private sealed class KeptFight
    {
        [ProtoMember(1)] public string kind = "";
        [ProtoMember(2)] public byte[] body = [];
        [ProtoMember(3)] public int named;
    }
}
