using System.Net;
using System.Net.Sockets;

namespace Gallery;

/// <summary>
/// What a test asks a game that it has started. The game calls the test, which has had the port from the beginning: no other
/// program can come between.
/// </summary>
public sealed class GameLine : IDisposable
{
    private readonly TcpListener door = new(IPAddress.Loopback, 0);
    private TcpClient? game;   // null: it hasn't called yet, or is to call again
    private StreamReader answers = StreamReader.Null;
    private StreamWriter questions = StreamWriter.Null;

    public GameLine() => door.Start();

    /// <summary>For the developer's settings of the game.</summary>
    public int Port => ((IPEndPoint)door.LocalEndpoint).Port;

    public bool IsOpen => game?.Connected == true;

    /// <returns>False: the game hasn't called yet.</returns>
    public bool Opens()
    {
        if (!door.Pending()) return false;
        game = door.AcceptTcpClient();
        answers = new StreamReader(game.GetStream());
        questions = new StreamWriter(game.GetStream()) { AutoFlush = true };
        return true;
    }

    /// <returns>Null: the game has ended.</returns>
    public string? Ask(string question)
    {
        questions.WriteLine(question);
        return answers.ReadLine();
    }

    public void HangUp()
    {
        game?.Dispose();
        game = null;
    }

    public void Dispose()
    {
        HangUp();
        door.Dispose();
    }
}
