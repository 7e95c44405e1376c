using System.Text;
using Engine.device;

namespace Client.boot.log;

/// <summary>Keeps the log in a small file, and sends it to the operator when something has gone wrong.</summary>
public sealed class LogProxy : IDisposable
{
    private const int count = 2000;       // letters that wait in memory
    private const int logLen = 20000;     // bytes; above it the older half of the file goes
    private const int Most = 200_000;     // letters that are kept while the file can't be written
    private const string logTitle = "BEGIN_LOG";
    private const string Break = "\n\r";

    // Log lines come from any thread.
    private readonly Lock gate = new();
    private readonly string path = Path.Combine(Device.Current.DataFolder, URLData.log);
    private StringBuilder msg = new(count);
    private bool autoReport = Device.Current.Platform != PlatformKind.WindowsEditor;
    private bool isNoticeDue = true;

    public LogProxy()
    {
        AddToBody(logTitle);
        EngineLog.Received += OnMsg;
    }

    public void Dispose()
    {
        EngineLog.Received -= OnMsg;
        Save();
    }

    private void OnMsg(LogLine line)
    {
        AddToBody(line.Text);
        if (line.Kind is not (LogKind.Error or LogKind.Exception)) return;
        foreach (var part in (string[])[line.Kind.ToString(), Break, line.Text, Break, line.Stack]) AddToBody(part);
        Save();
        if (line.Kind == LogKind.Exception) Notice();
        AutoReport();
    }

    public void AddToBody(string str)
    {
        lock (gate)
        {
            if (msg.Length >= count) Save();
            if (msg.Length < Most) msg.AppendLine(str);
        }
    }

    /// <summary>A file that can't be written must not trouble whoever had something to say; its lines wait for the next time.</summary>
    public void Save()
    {
        lock (gate)
        {
            try
            {
                LogFile.Add(path, msg.ToString(), logLen, logTitle);
                msg.Clear();
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // Nothing is said of it: that would come back here.
            }
        }
    }

    public string GetMsgs()
    {
        lock (gate) return msg.ToString();
    }

    public string GetAllMsg()
    {
        lock (gate) return (XFile.LoadFile(path) ?? "") + Environment.NewLine + msg;
    }

    /// <summary>On the main thread.</summary>
    /// <param name="useAlert">Tells the player that it has arrived, or hasn't.</param>
    /// <param name="done">Is told which.</param>
    public void Report(string title, bool useAlert, Action<bool>? done = null)
    {
        var report = new Loader(URLData.Report, ErrorReport.Fields(title, GetAllMsg()));
        report.AddEventListener(Event.COMPLETE, _ => Sent(true));
        report.AddEventListener(Event.ERROR, _ => Sent(false));

        void Sent(bool hasArrived)
        {
            if (useAlert) Alert.ShowNotice(C.c(hasArrived ? "发送成功" : "发送失败，请稍后再试"));
            done?.Invoke(hasArrived);
        }
    }

    private void AutoReport()
    {
        lock (gate)
        {
            if (!autoReport) return;
            autoReport = false;
        }
        MainThread.Post(() => Report("", false));
    }

    /// <summary>What fails in every frame says so now and then, not thirty times a second.</summary>
    private void Notice()
    {
        lock (gate)
        {
            if (!isNoticeDue || Device.Current.Platform != PlatformKind.WindowsPlayer) return;
            isNoticeDue = false;
        }
        MainThread.Post(() =>
        {
            Alert.ShowNotice(C.c("内部错误"));
            Core.delay.SetTimeOut(() => isNoticeDue = true, 5);
        });
    }
}
