using Client.boot.plat;
using Dravenholt.developing;
using Harbour;
using Harbour.ready;

namespace Dravenholt;

/// <summary>All that settings.json can say. The names there are these, beginning with a small letter.</summary>
public sealed class Settings
{
    /// <summary>"cht" or "en". The word behind the program's name is stronger.</summary>
    public string Language { get; set; } = "";

    public WindowSettings Window { get; } = new();

    /// <summary>Addresses of an operator and what belongs to them. Untouched, the game sails from its own harbour.</summary>
    public Client.boot.Settings Operator { get; } = new();

    public DeveloperSettings Developer { get; } = new();

    /// <summary>Tells client and harbour what the player wants to read.</summary>
    /// <param name="word">Stands behind the program's name. Null: nothing does.</param>
    /// <param name="complain">Told in a sentence about a language that the game doesn't speak; it then speaks its own.</param>
    public void ChooseLanguage(string? word, Action<string> complain)
    {
        var wanted = word ?? Language;
        Operator.Language = LangType.IsSpoken(wanted) ? wanted : "";
        if (Operator.Language != wanted) complain($"The settings ask for the language \"{wanted}\", which the game doesn't speak. It knows \"en\" and \"cht\".");
    }
}

public sealed class WindowSettings
{
    public int Width { get; set; }
    public int Height { get; set; }
}

public sealed class DeveloperSettings
{
    /// <summary>0: nobody can ask.</summary>
    public int Port { get; set; }

    /// <summary>The last message of each command is kept in the data folder; "/cmd" and its name in the chat has it come again.</summary>
    public bool RecordPackets { get; set; }

    /// <summary>Keys of ways to sign in and to pay, in place of the edition's own.</summary>
    public string[] Channels { get; set; } = [];

    /// <summary>What a new captain begins as. A text, so that reading the settings needs nothing of the harbour.</summary>
    public string Ready { get; set; } = "newcomer";

    /// <summary>The port where a new captain begins. "": the home of the camp.</summary>
    public string At { get; set; } = "";

    /// <summary>New captains are the operator's staff.</summary>
    public bool Staff { get; set; }

    /// <summary>False: a new trader or veteran has bought nothing yet, and is shown the offers.</summary>
    public bool Bought { get; set; } = true;

    /// <summary>What the harbour's clock shows at each start, in this machine's zone. Null: the real time.</summary>
    public DateTime? Clock { get; set; }

    /// <summary>How many times faster than life the harbour's clock goes.</summary>
    public double Haste { get; set; } = 1;

    /// <summary>Who sails with cargo above level 20 is attacked at once, by a fleet of so many percent of their power. 0: by the rules.</summary>
    public int Raid { get; set; }

    /// <summary>The supplies with which captains begin in the Caribbean. Null: full stores.</summary>
    public int? Supplies { get; set; }

    /// <summary>Of the harbour's chance, so that a new realm has the same folk each time. Null: another each time.</summary>
    public int? Seed { get; set; }

    public HarbourSettings ApplyTo(HarbourSettings harbour) => harbour with
    {
        NewCaptains = new Beginning(Enum.Parse<Ready>(Ready, ignoreCase: true), At, Staff, Bought),
        Clock = Clock is null && Haste == 1 ? harbour.Clock : new SetClock(harbour.Clock, Clock, Haste),
        Chance = Seed is { } seed ? new Random(seed) : harbour.Chance,
        Raid = Raid,
        Supplies = Supplies,
        WallClock = harbour.Clock,
    };
}
