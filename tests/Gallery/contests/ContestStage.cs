using Client.framework;
using Client.framework.gui;
using Client.net;
using Engine.ui;
using Gallery.framework;
using Gallery.harbour;
using Harbour;
using Harbour.caribbean;
using Harbour.ready;
using Harbour.time;

namespace Gallery.contests;

/// <summary>The veteran in Havana, in a week whose days a case can turn.</summary>
public abstract class ContestStage : HarbourPage
{
    private static readonly DateTime Monday = new(2026, 5, 4, 0, 0, 0, DateTimeKind.Utc);

    private TurnedClock clock;
    private string? roleid;   // null: the case hasn't begun

    protected override TimeProvider HarboursClock(TimeProvider time)
    {
        roleid = null;
        return clock = new TurnedClock(time);
    }

    /// <summary>Days count from Monday, which is 0.</summary>
    protected void On(int day, double hour, Action<Captain>? work = null)
    {
        clock.Turn(Monday.AddDays(day).AddHours(hour));
        var isNew = roleid is null;
        Home.With(roleid ??= Home.NewCaptain(Ready.Veteran, "哈瓦那"), captain =>
        {
            Home.Get<Calendar>().CatchUp(captain);
            if (isNew) Home.Get<Visits>().PlayYuanyang(captain, new());
            Visits.BeginThere(captain);
            work?.Invoke(captain);
        });
    }

    /// <summary>Each step once the one before has its answer.</summary>
    protected void Open(params Action[] steps)
    {
        void Take(int step)
        {
            steps[step]();
            if (step + 1 < steps.Length) Core.delay.SetTimeOut(() => Take(step + 1), 4, useFrame: true);
        }
        LogIn(roleid!, () => Take(0));
    }

    /// <summary>In Europe, where one link carries everything, with these in place of the harbour's answers.</summary>
    protected void OpenWith(object[] answers, params Action[] steps)
    {
        roleid = Home.NewCaptain(Ready.Veteran);
        Open([TakeOver, .. steps]);

        void TakeOver()
        {
            Model.conn.ClearAll();
            var server = Answers.Connect();
            foreach (var answer in answers) server.With(answer);
        }
    }

    protected static Action Tap<T>(string button) where T : MonoWapper => () =>
        Core.uiCanvas.gameObject.Children.Select(static view => view.Get<T>()).OfType<T>().Last().Find(button).Get<Button>()!.Clicked!();

    private sealed class TurnedClock(TimeProvider time) : TimeProvider
    {
        private TimeSpan ahead = Monday - time.GetUtcNow();

        public void Turn(DateTime to) => ahead = to - time.GetUtcNow();

        public override DateTimeOffset GetUtcNow() => time.GetUtcNow() + ahead;
        public override long GetTimestamp() => time.GetTimestamp();
        public override long TimestampFrequency => time.TimestampFrequency;
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    }
}
