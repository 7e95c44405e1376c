using Harbour.folk;
using Harbour.state;
using Harbour.world;
using Harbour.world.sea;

namespace Harbour.battle.sea;

/// <summary>Whom a captain can fight at sea, and what a battle does to the fleets there.</summary>
public sealed class SeaFights(OpenSea sea, Helm helm, Charts charts, CaptainDirectory directory)
    : IQuarry, IHears<BattleBegan>, IHears<BattleOver>, IHears<Watches>, IHears<SettingSail>
{
    /// <summary>So many cells around the way into a passage nobody fights: who comes out of it can't see what waits.</summary>
    private const int Truce = 5;

    public static bool IsOnEuropesSeas(Captain captain) => Helm.IsAtSea(captain) && !Berth.IsInCaribbean(captain.Seen.zone);

    public Encounter? Find(Captain captain, int id)
    {
        if (!Helm.IsAtSea(captain) || sea.Sighted(captain, id) is not { } fleet) return null;
        if (IsAtAnEntry(captain) || IsAtAnEntry(captain, fleet.At)) throw new Refusal(Status.AtAnEntry);
        if (fleet.Type == AOIType.TYPE_DIAOBAO) throw new Refusal(Status.IsFishing);
        return Encounter.With(fleet.Who);
    }

    public bool IsAtAnEntry(Captain captain) => IsAtAnEntry(captain, helm.PlaceOf(captain));

    /// <param name="cell">Of the captain's sea.</param>
    public bool IsAtAnEntry(Captain captain, Cell cell) =>
        charts.Of(captain.Seen.zone!.sceneid).Places.Any(place => place.is_entry != CityEntry.CITY && Cell.Of(place.pos).To(cell) <= Truce);

    // A player's fleet sails on until the curtain has closed, and its client tells where it stopped.
    public void Hear(BattleBegan deed)
    {
        if (Helm.IsAtSea(deed.Captain) && deed.Rival is { IsFolk: true } rival) sea.Halt(rival);
    }

    public void Hear(BattleOver deed)
    {
        sea.Resume(deed.Captain);
        if (deed is { Win: Verdict.Won, Rival: { IsFolk: true } rival }) sea.Withdraw(rival);
    }

    /// <summary>The client tells where its fleet stops, but not when it looks at the sea again.</summary>
    public void Hear(Watches deed)
    {
        if (Helm.IsAtSea(deed.Captain)) sea.Mark(directory.Of(deed.Captain), AOIType.TYPE_WATCH, lasting: deed.Time);
    }

    public void Hear(SettingSail deed)
    {
        if (sea.IsWatching(directory.Of(deed.Captain))) sea.Resume(deed.Captain);
    }
}
