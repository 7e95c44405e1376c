using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Harbour.boot;

/// <summary>Answers the sign-in screen's questions about accounts.</summary>
public sealed class AccountDesk(Accounts accounts, Attempts attempts, Signature signature, HarbourSettings settings) : IWebRoom
{
    private const int OK = 0;
    private const int Wrong = 1;          // "帐号或密码错误"
    private const int BadSignature = 3;   // "校验码错误"
    private const int Exists = 4;         // "帐号已经存在"

    private const int Shortest = 5;       // what the client's form asks for, too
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
        if (!isSigned) await Answer(context, BadSignature);
        else if (!IsProper(name) || !IsProper(password)) await Answer(context, Wrong);
        else if (accounts.Register(name, password) is { } uid) await Answer(context, OK, uid);
        else await Answer(context, Exists);
    }

    private async Task SignIn(HttpContext context)
    {
        var (name, password, isSigned) = await Form(context.Request);
        if (!isSigned) await Answer(context, BadSignature);
        else if (!IsProper(name) || !IsProper(password)) await Answer(context, Wrong);
        else if (attempts.Begin(Accounts.Key(name)) is { } wait) await Admit(context, name, password, wait);
        else context.Response.StatusCode = StatusCodes.Status429TooManyRequests;
    }

    private async Task Admit(HttpContext context, string name, string password, TimeSpan wait)
    {
        await Task.Delay(wait, settings.Clock, context.RequestAborted);
        if (accounts.SignIn(name, password) is not { } uid)
        {
            await Answer(context, Wrong);
            return;
        }
        attempts.Succeeded(Accounts.Key(name));
        await Answer(context, OK, uid);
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

    private static bool IsProper(string text) => text.Length is >= Shortest and <= Longest && text.Trim() != "";

    private static Task Answer(HttpContext context, int status, string uid = "") => context.Response.WriteAsJsonAsync(new { status, uid });
}
