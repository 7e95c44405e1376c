using Harbour.state;
using messages.down;

namespace Harbour.folk;

/// <summary>One of the folk. Who they are is known at once; what they own is made when somebody first looks.</summary>
internal sealed class Townsman(string name, int camp, int level, Func<PlayGame> make)
{
    public string Name => name;
    public int Camp => camp;
    public int Level => level;

    public PlayGame State => field ??= make();

    private int? power;    // null: nobody has asked yet

    public int Power => power ??= ShipValues.Power(State.shiplist);
}
