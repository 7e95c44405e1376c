using Gallery.harbour;
using Harbour.net;
using Protocol;

namespace Tests.voyage.wild;

/// <summary>Each sky brings what the one before it does, too.</summary>
public enum Sky
{
    /// <summary>Requests are refused, and answers come late.</summary>
    Fair,

    /// <summary>Links are cut and stay down for a while, and requests are lost with them.</summary>
    Rough,

    /// <summary>What the harbour has said is lost on its way.</summary>
    Storm,

    /// <summary>Half of what the harbour says is spoiled.</summary>
    Mad,
}

/// <summary>What goes wrong between client and harbour. A rare command is struck more often than a common one.</summary>
internal sealed class Weather(Voyage game, Random chance, Diary diary)
{
    private enum Mishap { Refused, Late, RequestLost, AnswerLost, CutBeforeTheAnswer }

    private static readonly Mishap[] AtWorst =
        [Mishap.Refused, Mishap.Late, Mishap.RequestLost, Mishap.AnswerLost, Mishap.AnswerLost, Mishap.CutBeforeTheAnswer, Mishap.CutBeforeTheAnswer];

    private static readonly Mishap[][] Under =
        [[Mishap.Refused, Mishap.Late, Mishap.Late], [Mishap.Refused, Mishap.Late, Mishap.RequestLost], AtWorst, AtWorst];

    private readonly Spoiler spoiler = new(chance, diary);
    private readonly Dictionary<string, int> struck = [];
    private Sky sky;
    private DateTimeOffset clearsAt;
    private bool cutsThen;

    private Traffic Traffic => game.Home.Traffic;

    public void Begin(Sky sky)
    {
        (this.sky, Traffic.Arriving) = (sky, Strike);
        if (sky == Sky.Mad) Traffic.Spoil = spoiler.Spoil;
    }

    public void End()
    {
        Traffic.Arriving = null;
        Traffic.Spoil = null;
        ClearUp();
    }

    /// <summary>Before each frame.</summary>
    public void Pass()
    {
        if (game.Time.GetUtcNow() >= clearsAt) ClearUp();
    }

    /// <summary>Whatever the client is doing.</summary>
    /// <param name="seconds">For which it may stay down.</param>
    public void CutALink(double seconds)
    {
        if (sky == Sky.Fair || sky == Sky.Rough && Traffic.IsHeld || Traffic.Links.Count == 0) return;
        diary.Mishap("Cut");
        Traffic.Links[chance.Next(Traffic.Links.Count)].Close();
        Traffic.IsOut = true;
        LastsUpTo(seconds);
    }

    private void Strike(Packet packet)
    {
        if (Traffic.IsHeld || chance.Next(4 + 6 * struck.GetValueOrDefault(packet.cmd)) > 0) return;
        struck[packet.cmd] = struck.GetValueOrDefault(packet.cmd) + 1;
        var mishap = chance.GetItems(Under[(int)sky], 1)[0];
        diary.Mishap($"{mishap}", packet.cmd);
        switch (mishap)
        {
            case Mishap.Refused: game.Faults.Next(packet.cmd, Faults.Kind.Refused, Status.Busy); break;
            case Mishap.RequestLost: game.Faults.Next(packet.cmd, Faults.Kind.ClosedSocket); break;
            case Mishap.AnswerLost: game.Faults.Next(packet.cmd, Faults.Kind.NoAnswer); break;
            default:
                (Traffic.IsHeld, cutsThen) = (true, mishap == Mishap.CutBeforeTheAnswer);
                LastsUpTo(seconds: 3);
                break;
        }
    }

    private void LastsUpTo(double seconds) => clearsAt = game.Time.GetUtcNow().AddSeconds(seconds * chance.NextDouble());

    private void ClearUp()
    {
        if (cutsThen) Traffic.Links.ToList().ForEach(static link => link.Close());
        Traffic.IsHeld = Traffic.IsOut = cutsThen = false;
    }
}
