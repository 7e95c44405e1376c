using Harbour.data;
using Harbour.time;
using Protocol.data;

namespace Harbour.shop.rewards;

/// <summary>Each day with a log-in makes one more day of the list due. Once all are claimed it starts anew.</summary>
public sealed class SignAwards(GameData tables) : IHears<Morning>
{
    public void Hear(Morning deed)
    {
        var days = deed.Captain.State.signlist;
        if (days.TrueForAll(static day => day.num == AwardStage.Claimed)) days.ForEach(static day => day.num = AwardStage.NotYet);
        days.Find(static day => day.num == AwardStage.NotYet)?.num = AwardStage.Due;
    }

    public down.SignAward SignAward(Captain captain, up.SignAward ask)
    {
        var day = captain.State.signlist.Find(static day => day.num == AwardStage.Due) ?? throw new Refusal(Status.NoAward);
        day.num = AwardStage.Claimed;
        captain.Grant(Award.Of(tables.sign.Named(day.id)));
        return new() { id = day.id, status = day.num };
    }
}
