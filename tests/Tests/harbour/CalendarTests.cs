using Harbour;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol;

namespace Tests.harbour;

public sealed class CalendarTests : IDisposable
{
    [ProtoContract, SavedAs("errand of a test")]
    private sealed class Errand
    {
        [ProtoMember(1)] public string what = "";
    }

    private sealed class Diary : IHears<NewDay>, IHears<NewWeek>, IHears<Due<Errand>>, IHears<Morning>, IHears<HoursPassed>
    {
        public Calendar Calendar;
        public bool Fails;
        private readonly List<string> lines = [];

        public void Hear(NewDay deed) => Write(Fails ? throw new FormatException("a fault of the diary") : "day");
        public void Hear(NewWeek deed) => Write("week");
        public void Hear(Due<Errand> deed) => Write(deed.Job.what);
        public void Hear(Morning deed) => Write("morning");
        public void Hear(HoursPassed deed) => Write($"{deed.Hours} hours");

        public string[] Take()
        {
            string[] taken = [.. lines];
            lines.Clear();
            return taken;
        }

        private void Write(string what) => lines.Add($"{Calendar.Now:ddd HH:mm} {what}");
    }

    private readonly ManualTime time = new();    // a Monday, 9:00
    private readonly Diary diary = new();
    private readonly string folder = Directory.CreateTempSubdirectory("harbour").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_was_missed_is_settled_once_in_order_and_each_at_its_own_time()
    {
        time.Advance(TimeSpan.FromDays(5));
        using (var before = Open())
        {
            before.Play(before.Role("ann"));
            before.With(before.Role("ann"), ann => diary.Calendar.Plan(ann.Realm, time.GetUtcNow().AddHours(26.5), new Errand { what = "errand" }));
            Assert.Equal(["Sat 09:00 morning"], diary.Take());
        }
        time.Advance(TimeSpan.FromDays(2));

        using var harbour = Open();
        harbour.Play(harbour.Role("ann"));
        Assert.Equal(["Sun 00:00 day", "Sun 11:30 errand", "Mon 00:00 day", "Mon 00:00 week", "Mon 09:00 48 hours", "Mon 09:00 morning"], diary.Take());

        using var second = Open();
        second.Play(second.Role("ann"));
        Assert.Empty(diary.Take());
    }

    [Fact]
    public void A_harbour_that_has_time_to_prepare_leaves_the_log_in_only_the_captains_own_share()
    {
        using (var before = Open()) before.Play(before.Role("ann"));
        diary.Take();
        time.Advance(TimeSpan.FromDays(1));

        using var harbour = Open();
        harbour.Server.Beat();
        Assert.Equal(["Tue 00:00 day"], diary.Take());
        harbour.Play(harbour.Role("ann"));
        Assert.Equal(["Tue 09:00 24 hours", "Tue 09:00 morning"], diary.Take());
    }

    [Fact]
    public void The_beat_brings_midnight_and_a_clock_that_is_set_back_meanwhile_stops_nothing()
    {
        using var harbour = Open();
        harbour.Play(harbour.Role("ann"));
        diary.Take();
        foreach (var (hours, shift) in (ReadOnlySpan<(int, int)>)[(15, 0), (2, -3), (2, -48), (2, 0)])
        {
            time.Shift = TimeSpan.FromHours(shift);
            time.Advance(TimeSpan.FromHours(hours));
            harbour.Server.Beat();
        }
        Assert.Equal(["Tue 00:00 day", "Tue 00:00 15 hours", "Tue 00:00 morning", "Tue 02:00 2 hours", "Tue 04:00 2 hours", "Tue 06:00 2 hours"], diary.Take());
    }

    [Fact]
    public void Who_has_flown_eastward_over_midnight_wakes_to_the_realms_new_day()
    {
        time.Advance(TimeSpan.FromHours(8));
        foreach (var hours in (int[])[0, 8])
        {
            time.Zone = TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(hours), "", "");
            using var harbour = Open();
            diary.Take();
            harbour.Play(harbour.Role("ann"));
            time.Advance(TimeSpan.FromMinutes(20));
        }
        Assert.Equal(["Tue 01:20 day", "Tue 01:20 morning"], diary.Take());
    }

    [Fact]
    public void After_a_false_date_time_counts_on_from_the_right_one()
    {
        time.Shift = TimeSpan.FromDays(400);
        using (var before = Open())
        {
            before.Play(before.Role("ann"));
            before.With(before.Role("ann"), ann => diary.Calendar.Plan(ann.Realm, diary.Calendar.Now.AddHours(5), new Errand { what = "errand" }));
        }
        diary.Take();
        time.Shift = default;

        using var harbour = Open();
        harbour.Play(harbour.Role("ann"));
        Assert.Empty(diary.Take());
        time.Advance(TimeSpan.FromHours(16));
        harbour.Server.Beat();
        Assert.Equal(["Mon 14:00 errand", "Tue 00:00 day", "Tue 01:00 16 hours", "Tue 01:00 morning"], diary.Take());
    }

    [Fact]
    public void Years_that_only_a_wrong_clock_has_brought_back_are_not_settled_again()
    {
        foreach (var years in (int[])[0, -6, 0])
        {
            time.Shift = TimeSpan.FromDays(365 * years);
            using var harbour = Open();
            diary.Take();
            harbour.Play(harbour.Role("ann"));
            time.Advance(TimeSpan.FromHours(8));
        }
        Assert.Equal(["Tue 00:00 day", "Tue 01:00 24 hours", "Tue 01:00 morning"], diary.Take());
    }

    /// <summary>From Friday to Monday, which the clock has shown before.</summary>
    [Fact]
    public void A_holiday_over_a_false_date_brings_a_captain_one_day_and_the_realm_no_second_week()
    {
        time.Advance(TimeSpan.FromDays(4));
        List<string[]> brought = [];
        foreach (var days in (int[])[0, 3, 0, 3, 0, 3])
        {
            time.Shift = TimeSpan.FromDays(days);
            using var harbour = Open();
            harbour.Play(harbour.Role("ann"));
            brought.Add(diary.Take());
        }
        Assert.Equal(["Mon 00:00 week", "Mon 09:00 72 hours", "Mon 09:00 morning"], brought[1][^3..]);
        Assert.Equal(["Mon 09:00 24 hours", "Mon 09:00 morning"], brought[3]);
        Assert.All([brought[2], brought[4], brought[5]], Assert.Empty);    // a clock that is set to and fro is no purse
    }

    [Theory]
    [InlineData(0, 3, true)]     // on each day of a week
    [InlineData(3, 1, false)]    // it is Thursday again and again
    public void However_often_a_clock_is_set_back_a_week_ends_on_a_Monday(int firstDay, int daysBack, bool isPutRight)
    {
        time.Advance(TimeSpan.FromDays(firstDay));
        var week = Mark();
        for (var date = 0; date < 7; date++)
        {
            Assert.Equal(week, Mark());
            time.Shift -= TimeSpan.FromDays(daysBack);
            Assert.InRange(Mark(), 0, week);
            if (isPutRight) time.Shift = default;
            Assert.InRange(Mark(), 0, week);
            time.Advance(TimeSpan.FromDays(1));
        }
        time.Advance(TimeSpan.FromDays(7 - firstDay));
        Assert.True(Mark() > week);

        int Mark()
        {
            using var harbour = Open();
            harbour.Play(harbour.Role("ann"));
            return diary.Calendar.WeekMark;
        }
    }

    [Fact]
    public void A_room_that_fails_at_midnight_locks_nobody_out()
    {
        using var harbour = Open();
        var ann = harbour.Role("ann");
        harbour.Play(ann);
        diary.Fails = true;
        time.Advance(TimeSpan.FromDays(1));
        Assert.Equal(Status.OK, harbour.Server.Ask(ann, new up.PlayGame()).Status);
        Assert.Single(harbour.Log, line => line.Contains("a fault of the diary"));
    }

    private TestHarbour Open()
    {
        var harbour = new TestHarbour(TestPlayer.Harbour with { Clock = time, DataFolder = folder }, diary);
        diary.Calendar = harbour.Get<Calendar>();
        return harbour;
    }
}
