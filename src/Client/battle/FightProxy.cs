namespace Client.battle;

/// <summary>
/// The road of a battle. The server has decided it and sends the whole account; this has it played back, reports the end, shows
/// the settlement that comes then, and applies it.
/// </summary>
public sealed class FightProxy : Model
{
    /// <summary>The ship battle that is open. Null: none.</summary>
    public down.Pk? pkData { get; private set; }

    /// <summary>The team battle that is open. Null: none.</summary>
    public down.PkYY? pkYYData { get; private set; }

    /// <summary>Null: the server hasn't told the end yet.</summary>
    public down.PkEnd? pkEndData { get; private set; }

    /// <summary>Null: nothing was plundered, or they are still choosing.</summary>
    public down.ChooseEnd? chooseEndData { get; private set; }

    /// <summary>The last ranking match, for its window to show and to take away. Null: there is none to show.</summary>
    public down.DareEnd? dareEndData { get; set; }

    /// <summary>What the last battle of a dungeon voyage brought. Null: the last one was fought elsewhere.</summary>
    public List<down.Booty>? fubenBootyItem { get; set; }

    /// <summary>From the moment that a battle view begins to open until it has closed. Dialogs and notices wait that long.</summary>
    public bool IsInFight { get; set; }

    private Action? savedAct;

    public void Init() { }

    /// <summary>For the moment when the battle view closes. Only the last one counts.</summary>
    public void Save(Action act) => savedAct = act;

    public void TouchSave()
    {
        var act = savedAct;
        savedAct = null;
        act?.Invoke();
    }
}
