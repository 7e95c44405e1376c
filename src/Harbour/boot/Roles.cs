using Harbour.folk;
using Harbour.ready;
using Harbour.saves;
using Harbour.state;
using messages.down;
using ProtoBuf;

namespace Harbour.boot;

/// <summary>What a player has chosen for a new captain.</summary>
public sealed record RoleWish(string Name, int Camp, int Sex);

/// <summary>A captain as the sign-in screen knows it. LastPlayed in Unix seconds.</summary>
public sealed record RoleBrief(string RoleId, string Name, int Camp, long LastPlayed);

/// <summary>Which account plays which captain in which realm.</summary>
public sealed class Roles(
    Saves saves, Turns turns, Players players, RoleIds ids, CaptainDirectory directory, Newcomer newcomer, ReadyCaptains ready, HarbourSettings settings)
{
    /// <summary>Null: that account has no captain there.</summary>
    public RoleBrief? Find(string username, Realm realm) => saves.Do(() =>
        ids.Find(username, realm.Id) is { } roleid && saves.Find<PlayGame>(roleid) is { } captain
            ? new RoleBrief(roleid, captain.name, captain.campid, saves.Open<LogBook>(roleid).lastPlayed)
            : null);

    /// <summary>The camp that a new player does the most good to.</summary>
    public int SmallerCamp(Realm realm) => saves.Do(() =>
    {
        var crowd = saves.Open<Crowd>(realm.Id);
        return crowd.north < crowd.west || crowd.north == crowd.west && settings.Chance.Next(2) == 0 ? CampType.CAMP_N : CampType.CAMP_W;
    });

    /// <summary>A <see cref="Status"/>; nothing is changed unless it is OK.</summary>
    public int Create(string username, Realm realm, RoleWish wish, out string roleid)
    {
        var made = "";
        var status = turns.Take(() =>
        {
            var name = RoleName.Check(wish.Name, settings.BadWords);
            if (name != Status.OK) return name;
            if (wish.Camp is not (CampType.CAMP_N or CampType.CAMP_W)) return Status.CampMissing;
            if (wish.Sex is not (SexType.MALE or SexType.FEMALE)) return Status.BadRequest;
            if (ids.Find(username, realm.Id) is { } old && saves.Find<PlayGame>(old) != null) return Status.HasRole;
            if (directory.Named(realm.Id, wish.Name) != null) return Status.NameTaken;

            made = ids.Issue(username, realm.Id);
            newcomer.Equip(saves.Open<PlayGame>(made), realm, wish);
            saves.Open<Crowd>(realm.Id).Grow(wish.Camp);
            var captain = players.Find(made)!;
            captain.Keeps<Owner>().isGuest = Accounts.IsGuest(username);
            captain.Did(new Created(captain));
            ready.Begin(captain, settings.NewCaptains);
            return Status.OK;
        });
        roleid = made;
        return status;
    }

    /// <summary>How many captains each camp has in a realm.</summary>
    [ProtoContract, SavedAs("crowd")]
    private sealed class Crowd
    {
        [ProtoMember(1)] public int north;
        [ProtoMember(2)] public int west;

        public void Grow(int camp)
        {
            if (camp == CampType.CAMP_N) north++;
            else west++;
        }
    }
}
