/*
 * Reads the activity tables and hands their rows to the schedule, the shops and the runs as typed
 * lists. Each table is read when it is first asked for and then kept, so callers share the same
 * lists and row objects and must not change them. Other code also relies on that sharing: it
 * compares prizes and looks up plans by reference.
 */
using Harbour.data;
using protobufdata;

namespace Harbour.quests.activities;

/// <summary>Schedule, texts and awards of the activities. Each file in assets/tables/harbour explains its columns.</summary>
public sealed class ActivityTables(HarbourTables files)
{
    public sealed class Plan
    {
        public bool newbie { get; set; }
        public int type { get; set; }
        /// <summary>
        /// For timed plans, 1 stands for odd weeks and 2 for even ones. For newbie plans, the first
        /// and last entries are weeks counted from the captain's first day: [1, 2] covers days 1 to
        /// 14.
        /// </summary>
        public List<int> weeks { get; set; } = [];
        /// <summary>
        /// The run's type decides its sense: a percentage for rebates, the chance in 100 for lost
        /// treasures.
        /// </summary>
        public int value { get; set; }
        public string resid { get; set; } = "";
        public string name { get; set; } = "";
        public string intro { get; set; } = "";
    }

    public sealed class Prize
    {
        public bool newbie { get; set; }
        public int type { get; set; }
        /// <summary>
        /// Rankings match it with the place reached, lost treasures with the kind of deed.
        /// </summary>
        public int id { get; set; }
        public int num { get; set; }
        public int money { get; set; }
        public int feiqian { get; set; }
        public int starfish { get; set; }
        public int sell_num { get; set; }
        public int fb_num { get; set; }
        public List<Param.ItemCount> item { get; set; } = [];
    }

    public sealed class Exchange
    {
        public int id { get; set; }
        public int product { get; set; }
        public int limit { get; set; }
        public List<Param.ItemCount> item { get; set; } = [];
    }

    public sealed class Ware
    {
        public int id { get; set; }
        public int itemsn { get; set; }
        public int price { get; set; }
        public int max { get; set; }
    }

    private IReadOnlyDictionary<string, float> Numbers => field ??= files.Numbers("activity");

    public List<Plan> Plans => field ??= files.Read<Plan>("activity_plan");
    public List<Prize> Prizes => field ??= files.Read<Prize>("activity_award");
    public List<Exchange> Exchanges => field ??= files.Read<Exchange>("activity_exchange");
    public List<Ware> Wares => field ??= files.Read<Ware>("starfish");

    public float this[string name] => Numbers[name];

    /// <summary>
    /// The cast drops the fraction: 3.9 gives 3.
    /// </summary>
    public int Whole(string name) => (int)Numbers[name];
}
