// Timed and new-server activities have a set of records each, alike but for their names. These faces let one piece of code serve both.
namespace messages.down;

/// <summary>One activity of a list.</summary>
public interface IActEntry
{
    int id { get; set; }
    string name { get; set; }
    int type { get; set; }
    string resid { get; set; }
    /// <summary>In the server's zone, as the end is.</summary>
    string starttime { get; set; }
    string endtime { get; set; }
    int order { get; set; }
    string intro { get; set; }
    int value { get; set; }
    int status { get; set; }
}

public interface IActPrize
{
    int money { get; set; }
    int feiqian { get; set; }
    int honor { get; set; }
    int shell { get; set; }
    int pearl { get; set; }
    int starfish { get; set; }
    int glory { get; set; }
    List<IdNum> item { get; set; }
}

/// <summary>The award for one day's log-in.</summary>
public interface IActDay : IActPrize
{
    int id { get; set; }
    int status { get; set; }
    int sellNum { get; set; }
    int fbNum { get; set; }
}

/// <summary>The award for <c>num</c> gold, of which the player has reached <c>total</c>.</summary>
public interface IActTier : IActPrize
{
    int id { get; set; }
    int status { get; set; }
    int num { get; set; }
    int total { get; set; }
}

/// <summary>A place of a ranking, with its prize.</summary>
public interface IActPlace : IActPrize
{
    int rank { get; set; }
    string server { get; set; }
    string rolename { get; set; }
    /// <summary>What is ranked: a profit, or a captain's template.</summary>
    int id { get; set; }
    int quality { get; set; }
}

public partial class TimedActUI { public partial class TimedActInfo : IActEntry; }
public partial class NewbieActUI { public partial class TimedActInfo : IActEntry; }
public partial class TimedLoginWatch { public partial class AwardInfo : IActDay; }
public partial class NewbieLoginWatch { public partial class AwardInfo : IActDay; }
public partial class TimedTongbaoWatch { public partial class AwardInfo : IActTier; }
public partial class NewbieTongbaoWatch { public partial class AwardInfo : IActTier; }
public partial class TimedRankWatch { public partial class RankInfo : IActPlace; }
public partial class NewbieRankWatch { public partial class RankInfo : IActPlace; }
