using Harbour.time;

namespace Harbour.chat;

/// <summary>What holds for all that players say to each other, in the chat and in private.</summary>
public sealed class Manners(Calendar calendar, HarbourSettings settings)
{
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(1);

    private readonly Dictionary<string, DateTimeOffset> spokeAt = [];

    /// <summary>Refuses a bad word and a captain who has just spoken. The last check of a command, since it notes the time.</summary>
    public void Allow(Captain captain, string words)
    {
        var now = calendar.Now;
        if (spokeAt.TryGetValue(captain.RoleId, out var last) && (now - last).Duration() < Pause) throw new Refusal(Status.Busy);
        if (settings.BadWords.Any(word => word != "" && words.Contains(word, StringComparison.Ordinal))) throw new Refusal(Status.BadWord);
        spokeAt[captain.RoleId] = now;
    }
}
