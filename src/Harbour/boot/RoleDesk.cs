using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Harbour.boot;

/// <summary>Answers the sign-in and role-creation screens' questions about captains.</summary>
public sealed class RoleDesk(Accounts accounts, Roles roles, Realms realms, Signature signature) : IWebRoom
{
    public void Map(IEndpointRouteBuilder web)
    {
        web.MapGet("/server_http/checkAccount", Check);
        web.MapGet("/login", SignIn);
        web.MapGet("/create", Create);
    }

    /// <summary>Has this account a captain here, and when did it last play?</summary>
    private Task Check(HttpContext context)
    {
        var role = roles.Find(context.Request.Query["username"].ToString(), realms.At(context.Connection.LocalPort));
        return context.Response.WriteAsJsonAsync(new { status = role == null ? Status.NoRole : Status.OK, ts = role?.LastPlayed ?? 0 });
    }

    private Task SignIn(HttpContext context)
    {
        var username = context.Request.Query["username"].ToString();
        if (Admit(context.Request, username, out var status) is not { } realm) return Answer(context, status);

        var role = roles.Find(username, realm);
        return context.Response.WriteAsJsonAsync(new
        {
            status,
            hashcode = HashCode(),
            roleid = role?.RoleId ?? "",
            role_name = role?.Name ?? "",    // empty: the client goes on to create one
            campid = role?.Camp ?? roles.SmallerCamp(realm),
        });
    }

    private Task Create(HttpContext context)
    {
        var query = context.Request.Query;
        var username = query["username"].ToString();
        if (Admit(context.Request, username, out var status) is not { } realm) return Answer(context, status);

        _ = int.TryParse(query["campid"], out var camp);
        _ = int.TryParse(query["sex"], out var sex);
        status = roles.Create(username, realm, new RoleWish(query["rolename"].ToString(), camp, sex), out var roleid);
        return status == Status.OK
            ? context.Response.WriteAsJsonAsync(new { status, hashcode = HashCode(), roleid })
            : Answer(context, status);
    }

    /// <summary>The realm that a signed-in player asks for. Null: refused, and the status says why.</summary>
    private Realm? Admit(HttpRequest request, string username, out int status)
    {
        var realm = realms.Find(request.Query["serverid"].ToString());
        status = username == "" ? Status.AccountEmpty
            : realm == null || !signature.IsOurs(request, username) ? Status.BadRequest
            : accounts.Knows(username) ? Status.OK : Status.AccountUnknown;
        return status == Status.OK ? realm : null;
    }

    private static Task Answer(HttpContext context, int status) => context.Response.WriteAsJsonAsync(new { status });

    /// <summary>Clients keep it and show it to nobody; the harbour knows its players by their role id.</summary>
    private static string HashCode() => RandomNumberGenerator.GetHexString(32);
}
