using Harbour.saves;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Harbour.boot;

/// <summary>
/// What clients report. Players' words are kept in the data folder, with the log that goes along; nobody reads usage points here,
/// nor reports without a word.
/// </summary>
public sealed class Reports(HarbourSettings settings) : IWebRoom
{
    public const string FileName = "feedback.txt";

    private const int LongestReport = 50_000;     // letters
    private const long LargestFile = 5_000_000;   // bytes; then somebody should read it first

    private static readonly string[] Unread = ["/index.php/LinesCounts/AcceptLines", "/index.php/LoginData/obtain"];

    private readonly Lock gate = new();

    public void Map(IEndpointRouteBuilder web)
    {
        foreach (var path in Unread)
            web.MapPost(path, static context => { context.Response.StatusCode = StatusCodes.Status200OK; return Task.CompletedTask; });
        web.MapPost("/index.php/Back/insert", Take);
    }

    private async Task Take(HttpContext context)
    {
        try
        {
            if (!context.Request.HasFormContentType) return;
            var form = await context.Request.ReadFormAsync(context.RequestAborted);
            if (settings.DataFolder is not { } folder || form["content"].ToString() is not { Length: > 0 } words) return;
            var log = form["description"].ToString().Replace("roleid:" + form["role_id"], "");   // whoever reads that id can play the captain
            var report = $"{settings.Clock.GetLocalNow():yyyy-MM-dd HH:mm}  {form["role_name"]}: {words}\n{log}";
            if (!Keep(Path.Combine(folder, FileName), report)) context.Response.StatusCode = StatusCodes.Status507InsufficientStorage;
        }
        catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            settings.Log($"A report couldn't be kept: {e.Message}");
            context.Response.StatusCode = (e as BadHttpRequestException)?.StatusCode ?? StatusCodes.Status500InternalServerError;
        }
    }

    private bool Keep(string path, string report)
    {
        lock (gate)
        {
            SaveFile.Claim(path);
            if (new FileInfo(path) is { Exists: true, Length: > LargestFile }) return false;
            File.AppendAllText(path, report[..Math.Min(report.Length, LongestReport)] + "\n\n");
            return true;
        }
    }
}
