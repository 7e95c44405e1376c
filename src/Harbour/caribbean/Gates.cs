using Harbour.state;
using Harbour.time;
using Harbour.world.sea;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean;

/// <summary>The two ends of the ocean. Europe's has its hours and lets only the strong through; the way home is always open.</summary>
public sealed class Gates(GameData tables, Calendar calendar) : IWaterway, IHears<LoggingIn>, IHears<CameBack>, IHears<Beat>
{
    public bool IsOpen
    {
        get
        {
            var second = (int)calendar.Now.TimeOfDay.TotalSeconds;
            return tables.yuanyang_open.Any(hours => hours.campid == CampType.CAMP_CARIB
                && Calendar.SecondOfDay(hours.starttime) <= second && second <= Calendar.SecondOfDay(hours.endtime));
        }
    }

    public bool Begins(Param.City entry) => entry.id is PortId.EuropeToCaribbean or PortId.CaribbeanToEurope;

    public down.Zone Enter(Captain captain, Param.City entry)
    {
        if (entry.id == PortId.CaribbeanToEurope)
        {
            captain.State.zone = Berth.Off(tables.city.Find(PortId.EuropeToCaribbean)!);
            Visits.End(captain);
            return captain.State.zone;
        }

        if (!IsOpen) throw new Refusal(Status.NotOpenNow);
        if (!IsStrongEnough(captain)) throw new Refusal(Status.LevelTooLow);
        Expect(captain);
        return captain.State.zone = Berth.Off(tables.city.Find(PortId.CaribbeanToEurope)!);
    }

    /// <summary>A client waits for this word before it calls at the region's port.</summary>
    internal static void Expect(Captain captain) => captain.TellAsItIs(new down.ArriveYuanyang { campid = CampType.CAMP_CARIB });

    public void Hear(LoggingIn deed) => deed.Captain.State.caribIsOpen = IsOpen;

    /// <summary>The link may have broken off in the middle of the crossing.</summary>
    public void Hear(CameBack deed)
    {
        if (Berth.IsInCaribbean(deed.Captain.Seen.zone)) Expect(deed.Captain);
    }

    public void Hear(Beat beat)
    {
        var isOpen = IsOpen;
        foreach (var captain in beat.Here.Where(captain => captain.Seen.caribIsOpen != isOpen))
        {
            captain.State.caribIsOpen = isOpen;
            captain.TellAsItIs(new down.YuanyangOpenUpdate { campid = CampType.CAMP_CARIB, isOpen = isOpen });
        }
    }

    private bool IsStrongEnough(Captain captain) => captain.Level >= tables.Setting("carib_role_level")
        || captain.Seen.shiplist.Exists(ship => tables.ship.Find(ship.id)?.grade >= tables.Setting("carib_ship_grade"));
}
