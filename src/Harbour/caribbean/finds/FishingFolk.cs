using Harbour.data;
using Harbour.folk;
using Harbour.state;
using Harbour.time;
using Harbour.world.sea;

namespace Harbour.caribbean.finds;

/// <summary>Now and then one of the folk lies to and fishes where a player sees it. They catch nothing that anybody would count.</summary>
public sealed class FishingFolk(OpenSea sea, CaptainDirectory directory, HarbourTables own, Calendar calendar) : IHears<Beat>, IHears<LoggedOut>
{
    private readonly IReadOnlyDictionary<string, float> numbers = own.Numbers("sea");

    private Occasions Occasions => field ??= new(directory, calendar, TimeSpan.FromSeconds(numbers["fishing_pause"]));

    public void Hear(Beat beat)
    {
        foreach (var captain in beat.Here)
        {
            if (!Helm.IsAtSea(captain) || !Berth.IsInCaribbean(captain.Seen.zone) || !Occasions.IsDue(captain)) continue;
            if (sea.PassingBy(captain).FirstOrDefault()?.Who is not { } angler) continue;
            sea.Halt(angler);
            sea.Mark(angler, AOIType.TYPE_DIAOBAO, lasting: TimeSpan.FromSeconds(numbers["fishing_seconds"]));
            Occasions.PutOff(captain);
        }
    }

    public void Hear(LoggedOut deed) => Occasions.Forget(deed.Captain);
}
