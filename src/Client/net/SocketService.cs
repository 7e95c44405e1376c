using System.Collections.Concurrent;
using Client.boot.exit;

namespace Client.net;

/// <summary>
/// One named connection to a game server. It numbers and keeps what is to be sent until the link has taken it, and brings
/// every answer to whoever asked. Everything here runs on the main thread; the link works beside it and reports by queue.
/// </summary>
public sealed class SocketService : ILinkOwner
{
    private const int connTimeout = 36000;       // seconds without a send: the machine slept, and the server forgot us
    private const int ackExpirationTime = 180;   // seconds
    private const int lateAnswerTime = 5;        // seconds with a new link, after the one that took the request has broken off
    private const int MostAFrame = 300;          // messages, so that a flood slows no frame down

    // More than an honest server says while the game is held up for minutes.
    private const int MostWaiting = 20_000;
    private const long LargestWaiting = 256 * 1024 * 1024;

    public readonly string name;

    /// <summary>Goes into every frame.</summary>
    public string roleid;

    /// <summary>What arrives is also written to files, see <see cref="PacketRecorder"/>.</summary>
    public bool recordPacket = Settings.Current.RecordPackets;

    private readonly Connection dispatcher;
    private readonly Action fetchDone;
    private readonly SceneObject gameObject;
    private readonly MonoEventObject mono;
    private readonly Pingpong pingpong;
    private readonly ILink link;

    private readonly ConcurrentQueue<RecvEvent> eventQueue = new();
    private readonly ConcurrentQueue<Packet> sentQueue = new();     // reports, which no flood of messages may hold up
    private long waitingSize;                                       // of all in the eventQueue
    private volatile bool isFlooded;
    private readonly List<CallBackItem> callBackList = new(20);
    private readonly HashSet<ushort> answered = [];                 // a server may repeat what a broken link could have swallowed
    private readonly List<Packet> sendBuffer = [];
    private int handedOver;                                         // so many of them, from the first, are with the session
    private ISession? session;                                      // as of the last frame; null: down
    private long lastXTime;
    private ushort cid, pid;
    private volatile bool hasHeard;
    private bool closed;

    public SocketService(string name, string roleid, SceneObject core, Connection dispatcher, Action fetchDone, Func<ILinkOwner, ILink> open)
    {
        this.name = name;
        this.roleid = roleid;
        this.dispatcher = dispatcher;
        this.fetchDone = fetchDone;
        gameObject = new SceneObject(name + "Scoket", core);
        mono = gameObject.Add<MonoEventObject>();
        mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
        mono.AddEventListener(MonoEvent.APPLICATION_QUIT, AppQuit);
        link = open(this);
        pingpong = new Pingpong(this, mono);
        isPlay = true;
    }

    /// <summary>Requests go to the connection in play. The others stay open and still bring what the server tells.</summary>
    public bool isPlay { get; private set; }

    public bool IsConnected => session != null;
    public bool IsWaiting => callBackList.Exists(static item => !item.isGivenUp);

    public void Play()
    {
        if (isPlay) return;
        pingpong.Start();
        isPlay = true;
    }

    public void Stop() => isPlay = false;

    /// <summary>Asks, and calls back with the answer.</summary>
    /// <param name="isReport">It tells what has happened already. The server hears that, even if nobody waits for the answer any more.</param>
    public void Fetch(string cmd, Action<RecvEvent> action, object msg, bool isReport = false)
    {
        var packet = new Packet { cmd = cmd, msg = msg, cid = IncCID(), roleid = roleid, mode = Packet.Mode.FETCH };
        // Whoever doesn't know whether the last order was carried out would give it twice, and pay twice.
        var isRefused = !isReport && callBackList.Exists(static item => item.isGivenUp);
        callBackList.Add(new CallBackItem(packet, action, isReport, ackExpirationTime));
        if (isRefused) eventQueue.Enqueue(new RecvEvent(cmd, Activator.CreateInstance(CMD.AnswerType(cmd))!, Status.ServerFailed, packet.cid));
        else SendPacket(packet);
    }

    /// <summary>Tells, and expects no answer.</summary>
    public void Send(string cmd, object msg) => SendPacket(new Packet { cmd = cmd, msg = msg, roleid = roleid, mode = Packet.Mode.INFO });

    /// <summary>Nobody waits for the answers to these commands any more.</summary>
    public void Forget(params string[] cmds)
    {
        var forgotten = callBackList.FindAll(item => cmds.Contains(item.packet.cmd));
        forgotten.ForEach(item =>
        {
            Drop(item);
            answered.Add(item.packet.cid);
        });
        if (forgotten.Count > 0 && !IsWaiting) fetchDone();
    }

    /// <summary>For good. Whoever still waits for an answer is not called.</summary>
    public void Close()
    {
        if (closed) return;
        closed = true;
        pingpong.Stop();
        gameObject.Destroy();
        link.Close();
        Log.C("Socket Destory");
        if (!IsWaiting) return;
        callBackList.Clear();
        fetchDone();
    }

    void ILinkOwner.Received(RecvEvent message)
    {
        if (isFlooded) return;
        if (CMDTips.CanLog(message.cmd)) Log.C($"{name} recv: {message.cmd} cid:{message.cid} status:{message.status}");
        eventQueue.Enqueue(message);
        isFlooded = Interlocked.Add(ref waitingSize, message.size) > LargestWaiting || eventQueue.Count > MostWaiting;
    }

    void ILinkOwner.Sent(Packet packet) => sentQueue.Enqueue(packet);
    bool ILinkOwner.HasHeard => hasHeard;

    private ushort IncCID()
    {
        cid = Next(cid);
        answered.Remove(cid);
        return cid;
    }

    private ushort IncPID() => pid = Next(pid);

    /// <summary>1 to 65535, then from 2 on.</summary>
    private static ushort Next(ushort number) => (ushort)((number == ushort.MaxValue ? 1 : number) + 1);

    private void SendPacket(Packet packet)
    {
        sendBuffer.Add(packet);
        Emit();
    }

    /// <summary>Hands over what the session doesn't have yet. It leaves the buffer only when the session reports it as sent.</summary>
    private void Emit()
    {
        lastXTime = XTimer.GetTimer();
        if (session == null)
        {
            link.Connect();
            return;
        }
        while (handedOver < sendBuffer.Count)
        {
            var packet = sendBuffer[handedOver];
            packet.pid = IncPID();
            if (Pack(packet) is { } frame)
            {
                handedOver++;
                session.Send(packet, frame);
            }
            else sendBuffer.RemoveAt(handedOver);
        }
    }

    /// <summary>Null: the record can't be encoded. Its number is used up, and a request's answer expires.</summary>
    private byte[]? Pack(Packet packet)
    {
        Log.C($"{name} send: {packet.cmd} cid:{packet.cid}");
        try
        {
            return BinaryCodec.PackMsg(packet);
        }
        catch (Exception e)
        {
            Log.C("序列化失败: " + e.Message);
            return null;
        }
    }

    private void OnFrame(Event _)
    {
        if (link.IsTakenOver) End(C.c("你的角色已在别处登录，请重新登录"));
        if (isFlooded) End(C.c("服务器发来的消息太多，连接已断开，请重新登录游戏"), ExitGame.QuitGame);
        if (XTimer.GetTimer() - lastXTime > connTimeout * 1000L) End(C.c("连接中断,请重新登录游戏"), ExitGame.QuitGame);
        if (closed) return;

        // Looked up first: whatever an earlier session sent has then been reported.
        var now = link.Session;
        Drain();
        if (closed) return;
        CheckLink(now);
        Expire();
    }

    /// <summary>Only a new log-in helps.</summary>
    /// <param name="then">Null: the player is back at the sign-in at once. A battle or a scene that opened now would close the alert.</param>
    private void End(string why, Action? then = null)
    {
        if (closed) return;
        Log.C($"{name}: {why}");
        // Whoever still asked would wait for ever, and nothing can be touched meanwhile.
        dispatcher.ClearAll();
        if (then is null) Proxies.scene.GoSignin();
        AlertConfirm.Show(why, then);
    }

    /// <summary>A handler that fails leaves the rest to the next frame; one that closes this connection ends it all.</summary>
    private void Drain()
    {
        // All of them: what a link that is gone had sent would go out once more on the next.
        while (sentQueue.TryDequeue(out var packet)) TakeOut(packet);
        for (var left = Math.Min(eventQueue.Count, MostAFrame); left > 0 && !closed && eventQueue.TryDequeue(out var message); left--)
        {
            Interlocked.Add(ref waitingSize, -message.size);
            DispathAck(message);
        }
    }

    private void TakeOut(Packet packet)
    {
        var place = sendBuffer.IndexOf(packet);
        if (place < 0) return;
        sendBuffer.RemoveAt(place);
        if (place < handedOver) handedOver--;
    }

    private void CheckLink(ISession? now)
    {
        if (now != session)
        {
            session = now;
            handedOver = 0;
            if (session == null)
            {
                // The server may be telling something that the player waits for without a word of their own.
                pingpong.Beat();
                return;
            }
            foreach (var item in callBackList)
                if (!sendBuffer.Contains(item.packet)) item.ExpireIn(lateAnswerTime);
            Emit();
            dispatcher.DispatchEvent(new SocketEvent());
        }
        else if (session == null && sendBuffer.Count > 0) link.Connect();
    }

    /// <summary>
    /// At most one each frame, so that many lost answers don't hold it up. What a link has taken may be done: the player needn't wait
    /// any longer, but its answer is taken until a new link has had the time to bring it.
    /// </summary>
    private void Expire()
    {
        foreach (var item in callBackList)
        {
            var wasAwaited = item.IsAwaited;
            if (item.IsExpired && (IsConnected || sendBuffer.Contains(item.packet))) Drop(item);
            else if (item.IsLate && !item.isGivenUp) item.isGivenUp = true;
            else continue;

            if (!IsWaiting) fetchDone();
            if (wasAwaited && !callBackList.Exists(static other => other.IsAwaited)) Errors.ShowGameError(Status.ServerFailed);
            return;
        }
    }

    /// <summary>What was asked for in vain must not be done later, behind the player's back.</summary>
    private void Drop(CallBackItem item)
    {
        callBackList.Remove(item);
        if (!item.isReport) TakeOut(item.packet);
    }

    private void DispathAck(RecvEvent message)
    {
        hasHeard = true;
        if (recordPacket) PacketRecorder.Write(message);
        if (message.cid != 0 && !answered.Add(message.cid)) return;
        var waiting = callBackList.Find(item => item.packet.cid == message.cid);
        if (waiting != null) InvokeAck(waiting, message);
        else dispatcher.DispatchEvent(message);
    }

    private void InvokeAck(CallBackItem item, RecvEvent answer)
    {
        callBackList.Remove(item);
        var wasLast = !IsWaiting;
        try
        {
            item.Invoke(answer);
        }
        finally
        {
            // Closing lifts the cover only for those who still wait, and this one doesn't any more.
            if (closed ? wasLast : !IsWaiting) fetchDone();
        }
    }

    private void AppQuit(Event _) => Close();
}
