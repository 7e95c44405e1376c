/*
 * Serves one HTML page under three addresses, listing the name and code of each gift pack and, if
 * the settings take invite codes, the code of one of the folk. The page is made anew for each
 * request and is the same for every visitor.
 */
using System.Net;
using Harbour.folk;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.Extensions.DependencyInjection;

namespace Harbour.shop.rewards;

/// <summary>Stands in for the operator's social pages, where gift codes are published, and an invite code where the game takes one.</summary>
public sealed class SocialPage(HarbourSettings settings) : IWebRoom
{
    public void Map(IEndpointRouteBuilder web)
    {
        // The doubled braces leave a single pair in the route, so its last part is an optional
        // parameter.
        foreach (var page in (string[])["weibo", "wechat", "facebook"]) web.MapGet($"/vorn/jump/{page}/{{app?}}", Send);
    }

    private Task Send(HttpContext context)
    {
        var harbour = context.RequestServices;
        // Names and codes are encoded because they come from a table and may hold characters that
        // mean something in HTML.
        var codes = harbour.GetRequiredService<GiftCodes>().Packs.Select(static pack => $"<li>{WebUtility.HtmlEncode(pack.name)}: <b>{WebUtility.HtmlEncode(pack.code)}</b></li>");
        var giftCodes = settings.Texts.Of("兑换码");
        var inviteCode = settings.Texts.Of("邀请码");
        var invitation = settings.TakesInviteCodes ? $"<h2>{inviteCode}</h2>\n<p><b>{Invitations.CodeOf(Inviter(harbour))}</b></p>" : "";
        context.Response.ContentType = "text/html; charset=utf-8";
        return context.Response.WriteAsync($"""
            <!doctype html>
            <title>Dravenholt</title>
            <body style="background: #0B1424; color: #FBF6EA; font: 22px/1.7 serif; max-width: 30em; margin: 3em auto">
            <h1>Dravenholt</h1>
            <h2>{giftCodes}</h2>
            <ul>{string.Concat(codes)}</ul>
            {invitation}
            """);
    }

    /// <summary>
    /// Needs at least one realm in the settings and one of the folk in it, as both are taken by
    /// index. The lookup runs inside Turns.Take, not directly in the web request.
    /// </summary>
    private Mariner Inviter(IServiceProvider harbour) =>
        harbour.GetRequiredService<Turns>().Take(() => harbour.GetRequiredService<CaptainDirectory>().Folk(settings.Realms[0].Id)[0]);
}
