using Harbour.ready;

namespace Harbour.contests.governor;

/// <summary>The veteran has what it takes to weaken a port.</summary>
public sealed class ReadyContender : IHears<MadeReady>
{
    private const int Spy = 7712, Few = 3;

    public void Hear(MadeReady deed)
    {
        if (deed.Ready == Ready.Veteran) deed.Captain.Grant(Award.Item(Spy, Few));
    }
}
