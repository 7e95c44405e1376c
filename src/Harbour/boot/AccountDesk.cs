using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Harbour.boot;

/// <summary>Answers the sign-in screen's questions about accounts.</summary>
public sealed class AccountDesk(Accounts accounts, Attempts attempts, Signature signature, HarbourSettings settings) : IWebRoom
{
    private const int Longest = 100;

    public void Map(IEndpointRouteBuilder web)
    {
        web.MapPost("/api/mobile/register", Register);
        web.MapPost("/api/mobile/testerlogin", SignIn);
        web.MapGet("/get_account", context => Issue(context, "serverid", accounts.Guest));
        web.MapGet("/pretend/account", context => Issue(context, "channel", accounts.OfChannel));
    }

    private async Task Register(HttpContext context)
    {
        var (name, password, isSigned) = await Form(context.Request);
        if (!isSigned) await Answer(context, AccountStatus.BadSignature);
        else if (!IsProper(name) || !IsProper(password)) await Answer(context, AccountStatus.Wrong);
        else if (accounts.Register(name, password) is { } uid) await Answer(context, AccountStatus.OK, uid);
        else await Answer(context, AccountStatus.Exists);
    }

    private async Task SignIn(HttpContext context)
    {
        var (name, password, isSigned) = await Form(context.Request);
        if (!isSigned) await Answer(context, AccountStatus.BadSignature);
        else if (!IsProper(name) || !IsProper(password)) await Answer(context, AccountStatus.Wrong);
        else if (attempts.Begin(Accounts.Key(name)) is { } wait) await Admit(context, name, password, wait);
        else context.Response.StatusCode = StatusCodes.Status429TooManyRequests;
    }

    private async Task Admit(HttpContext context, string name, string password, TimeSpan wait)
    {
        await Task.Delay(wait, settings.Clock, context.RequestAborted);
        if (accounts.SignIn(name, password) is not { } uid)
        {
            await Answer(context, AccountStatus.Wrong);
            return;
        }
        attempts.Succeeded(Accounts.Key(name));
        await Answer(context, AccountStatus.OK, uid);
    }

    /// <summary>A user name that needs no password.</summary>
    private Task Issue(HttpContext context, string signed, Func<string> issue) =>
        signature.IsOurs(context.Request, context.Request.Query[signed].ToString())
            ? context.Response.WriteAsJsonAsync(new { status = Status.OK, username = issue() })
            : context.Response.WriteAsJsonAsync(new { status = Status.BadRequest });

    private async Task<(string Name, string Password, bool IsSigned)> Form(HttpRequest request)
    {
        if (!request.HasFormContentType) return ("", "", false);
        try
        {
            var form = await request.ReadFormAsync(request.HttpContext.RequestAborted);
            var password = form["pwd"].ToString();
            return (form["name"].ToString(), password, signature.IsOurs(password, form["auth"].ToString()));
        }
        catch (Exception e) when (e is InvalidDataException or IOException)    // no form at all, whatever its head says
        {
            return ("", "", false);
        }
    }

    private static bool IsProper(string text) => text.Length is >= Rules.ShortestPassword and <= Longest && text.Trim() != "";

    private static Task Answer(HttpContext context, int status, string uid = "") => context.Response.WriteAsJsonAsync(new { status, uid });
}
