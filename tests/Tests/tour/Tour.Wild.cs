using System.Numerics;
using Tests.voyage.wild;

namespace Tests.tour;

// The wild hand of the headless tests, with a real mouse: here pictures are painted, and answers come over sockets when they come.
public sealed partial class Tour
{
    private const int ActionsPerPicture = 100;

    /// <summary>It may quit the game, which must end well and is started again. Nothing may throw, in the client or in the harbour.</summary>
    public Tour PlaysWildly(int actions, Random chance)
    {
        var curiosity = new Curiosity(chance);
        for (var action = 1; action <= actions; action++)
        {
            try
            {
                if (Ask("failures") is { Length: > 0 } failures) Assert.Fail($"Before action {action}: {failures}");
                var things = Ask("touchable").Split(" | ", StringSplitOptions.RemoveEmptyEntries).Select(static thing => thing.Split(' ', 3))
                    .Select(static words => (words[2], new Vector2(int.Parse(words[0]), int.Parse(words[1]))));
                var at = curiosity.Pick(things)?.At ?? default;
                Xdotool(["mousemove", $"{at.X}", $"{at.Y}", .. Gesture(chance)]);
                for (var frame = chance.Next(2, 5); frame > 0; frame--) Ask("listens");
                if (action % ActionsPerPicture == 0) Looks($"after {action} actions");
            }
            catch (Exception e) when (e is IOException or InvalidOperationException)
            {
                Assert.True(game.WaitForExit(Patience) && game.ExitCode == 0, $"The game has broken off: {Complaints}");
                ComesBack();
            }
        }
        return this;
    }

    private static string[] Gesture(Random chance)
    {
        string[] elsewhere = ["mousemove", $"{chance.Next(1280)}", $"{chance.Next(720)}"];
        return chance.Next(100) switch
        {
            < 78 => ["click", "1"],
            < 81 => ["click", "--repeat", "2", "--delay", "40", "1"],
            < 85 => [.. elsewhere, "click", "1"],
            < 88 => ["mousedown", "1", "sleep", "0.2", .. elsewhere, "sleep", "0.2", "mouseup", "1"],
            < 90 => ["mousedown", "1", "sleep", "0.8", "mouseup", "1"],
            < 94 => ["click", "--repeat", "6", "--delay", "10", chance.Next(3) == 0 ? "4" : "5"],
            < 96 => ["click", "1", "sleep", "0.2", "type", chance.GetItems(["-1", "99999999999", "<b>{0}", "ahoy\n"], 1)[0].Insert(0, " ")],
            < 98 => ["key", "Escape"],
            _ => ["sleep", "2"],
        };
    }
}
