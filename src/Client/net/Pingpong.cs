namespace Client.net;

/// <summary>The heartbeat of one connection. It goes on while another one is in play, and brings up a link that went down.</summary>
internal sealed class Pingpong
{
    private const int PULSE = 60;

    private readonly SocketService socket;
    private readonly XTimer timer;

    public Pingpong(SocketService socket, MonoFrameObject mono)
    {
        this.socket = socket;
        timer = new XTimer(mono, PULSE * 1000, Beat);
        timer.Start();
        Beat();
    }

    public void Start() => timer.Start();
    public void Stop() => timer.Stop();

    public void Beat() => socket.Send(CMD.HeartBeat, new up.HeartBeat());
}
