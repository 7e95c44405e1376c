using System.Globalization;
using Harbour.quests.activities.week;

namespace Harbour.world.market;

/// <summary>The hours in which two goods bring more. They are others for each captain, and so is the news.</summary>
public sealed class DemandNews : IHears<ActivityTurned>
{
    public void Hear(ActivityTurned deed)
    {
        var (captain, activity) = deed;
        if (activity.goodsid1 == 0) return;
        if (activity.status == ActStatus.Open)
        {
            Tell(captain, NoticeDoc.DemandSoars, activity.goodsid1, activity.factor1);
            Tell(captain, NoticeDoc.DemandSoars, activity.goodsid2, activity.factor2);
        }
        else if (activity.status == ActStatus.Ended) Tell(captain, NoticeDoc.ActivityIsOver, activity.id);
    }

    private static void Tell(Captain captain, int doc, int id, float factor = 0) => captain.TellAsItIs(new down.Fsa
    {
        type = NoticeType.Marquee, isChat = true, doc = doc, id = id, sid = factor.ToString(CultureInfo.InvariantCulture),
    });
}
