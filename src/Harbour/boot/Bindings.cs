using Harbour.mail;
using Harbour.saves;
using Protocol.data;

namespace Harbour.boot;

/// <summary>A guest's captains, in all realms, pass to a lasting account.</summary>
public sealed class Bindings(Accounts accounts, Roles roles, RoleIds ids, Realms realms, Players players, Letters letters, GameData tables) : IRoom
{
    public down.Binding Binding(Captain captain, up.Binding ask)
    {
        var guest = ids.AccountOf(captain.RoleId);
        var heir = ask.username;
        if (heir == "") throw new Refusal(Status.AccountEmpty);
        if (Accounts.IsGuest(heir) || !accounts.Knows(heir)) throw new Refusal(Status.AccountUnknown);
        // The first answer was lost. Refusing now would leave the client with a name that leads nowhere.
        if (heir == guest) return new();
        if (!Accounts.IsGuest(guest)) throw new Refusal(Status.Claimed);

        foreach (var realm in realms.All)
        {
            if (roles.Find(guest, realm) is not { } role) continue;
            if (roles.Find(heir, realm) is not null) throw new Refusal(Status.HasRole);
            ids.Pass(role.RoleId, realm.Id, heir);
            var passed = players.Find(role.RoleId)!;
            passed.Keeps<Owner>().isGuest = false;
            passed.Did(new AccountBound(passed));
        }
        letters.Send(captain, new Letter(LetterDoc.AccountBound) { Award = Award.Things(tables.item_var.Single(static list => list.name == "binding").item) });
        return new();
    }
}
