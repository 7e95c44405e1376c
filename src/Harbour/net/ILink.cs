
namespace Harbour.net;

/// <summary>The way back to one client: a socket, or a list in a test.</summary>
public interface ILink
{
    void Send(ServerFrame frame);
    void Close();
}
