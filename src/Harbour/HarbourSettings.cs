using Harbour.boot;
using Harbour.data;
using Harbour.net;
using Harbour.ready;
using protobufdata;
using Protocol.data;
using Protocol.texts;

namespace Harbour;

/// <summary>What a harbour is started with. The defaults serve a test: nothing is kept, any free port.</summary>
public sealed record HarbourSettings
{
    /// <summary>Where the saves lie. Null: in memory only.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Of the first realm and of the web services; the other realms and the Caribbean follow it. 0: any free ports.</summary>
    public int Port { get; init; }

    /// <summary>Stands in the place of the port when it is open already. Null: the harbour opens the port itself.</summary>
    public Door? Door { get; init; }

    /// <summary>The game's fixed data. Without it nobody can begin, see <see cref="WithTables"/>.</summary>
    public GameData Tables { get; init; } = new(new Param());

    /// <summary>The language that its letters, notices and shelves are written in: that of <see cref="Tables"/>.</summary>
    public Texts Texts { get; init; } = Texts.Traditional;

    /// <summary>The folder with the tables that only the harbour reads.</summary>
    public string OwnTables { get; init; } = Path.Combine(AppContext.BaseDirectory, "assets", "harbour");

    /// <summary>What no captain may be called.</summary>
    public IReadOnlyList<string> BadWords { get; init; } = [];

    /// <summary>The game servers, oldest first: clients show the newest one on top.</summary>
    public IReadOnlyList<Realm> Realms { get; init; } = [new("1", "琥珀海岸"), new("2", "白帆港"), new("3", "七海黎明", IsNew: true)];

    /// <summary>The Caribbean has a port of its own, to which clients open a second connection.</summary>
    public bool CaribbeanApart { get; init; } = true;

    /// <summary>Null: open. Can be changed while the harbour runs, see ServerList.</summary>
    public Maintenance? Maintenance { get; init; }

    /// <summary>Older clients are sent for an update.</summary>
    public string ClientVersion { get; init; } = "1.0.0";

    /// <summary>The edition of the game, as clients call it.</summary>
    public string Platform { get; init; } = "Dravenholt";

    /// <summary>That edition has a window for invite codes.</summary>
    public bool TakesInviteCodes { get; init; }

    /// <summary>Signs the client's web requests; the client has the same.</summary>
    public string SigningKey { get; init; } = "";

    /// <summary>Stands behind a password before the client hashes it; the client has the same.</summary>
    public string PasswordSalt { get; init; } = "";

    /// <summary>How slow a guess at a password is: about a tenth of a second. Tests take fewer.</summary>
    public int PasswordRounds { get; init; } = 210_000;

    /// <summary>
    /// After it a client is asked whether it is there, and after as much again it is given up. Otherwise a captain whose link died
    /// without a word would be taken for present.
    /// </summary>
    public TimeSpan Silence { get; init; } = TimeSpan.FromSeconds(20);

    /// <summary>Its clients have their debug switch on, with which fleets race; the harbour must sail as fast as they do.</summary>
    public bool Debug { get; init; }

    /// <summary>The computer's. Rooms go by the <see cref="time.SteadyClock"/> that the harbour makes of it.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>The one that clients sign their requests by, where a developer has set the harbour's apart from it. Null: the same.</summary>
    public TimeProvider? WallClock { get; init; }

    /// <summary>For developers, who don't want to play their way to what they are building.</summary>
    public Beginning NewCaptains { get; init; } = new();

    /// <summary>For developers: who sails with cargo above level 20 is attacked at once, by a fleet of so many percent of their power. 0: by the rules.</summary>
    public int Raid { get; init; }

    /// <summary>For developers: the supplies with which captains begin. Null: full stores.</summary>
    public int? Supplies { get; init; }

    /// <summary>False: whoever moves the clock calls <see cref="GameServer.Beat"/>.</summary>
    public bool BeatsByItself { get; init; } = true;

#pragma warning disable RS0030 // this is where chance is handed in
    public Random Chance { get; init; } = Random.Shared;
#pragma warning restore RS0030
    public Action<string> Log { get; init; } = _ => { };

    /// <summary>With the tables that the build has packed for the harbour. Throws a DataFileException if they are damaged.</summary>
    /// <param name="assets">The folder "assets" beside the program.</param>
    /// <param name="language">"cht" or "en".</param>
    public HarbourSettings WithTables(string assets, string language = "cht")
    {
        var own = Path.Combine(assets, "harbour");
        var texts = language == "cht" ? Texts.Traditional : new Texts(Wordbook.Read([Path.Combine(own, language + ".tsv")]));
        return this with
        {
            Tables = GameData.Load(Path.Combine(own, "data" + language)),
            Texts = texts,
            Realms = [.. Realms.Select(realm => realm with { Name = texts.Of(realm.Name) })],
            OwnTables = own,
            BadWords = DataFile.Read(Path.Combine(own, "badwords")).badwords_grelt,
        };
    }
}
