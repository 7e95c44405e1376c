using Harbour.data;
using Harbour.mail;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.quests.tasks;

/// <summary>What was done isn't lost with its day: the awards of daily tasks that nobody has claimed come by letter.</summary>
public sealed class Unclaimed(GameData tables, Letters letters, Texts texts)
{
    public void Send(Captain captain, IEnumerable<TaskInfo> daily)
    {
        var done = daily.Where(static task => task.status == TaskStage.Done).Select(task => tables.daily_task.Find(task.id)).OfType<Param.Task>().ToList();
        if (done.Count == 0) return;
        letters.Send(captain, new Letter(0)
        {
            Title = texts.Of("日常任务奖励"), Text = texts.Of("你完成了日常任务，却没有领取奖励。请查收。"),
            Award = done.Aggregate(new Award(), static (all, task) => all + Award.Of(task)),
        });
    }
}
