/*
 * Compares the ids that the client has built in with the rows of the text tables, and the links
 * between dialogs, dialogsets and buttons with each other. Run handles the fixed lists and ranges
 * itself and leaves the links to CheckDialogs, which first collects what is written and what is
 * spoken and then looks for gaps on either side.
 */
using protobufdata;

namespace Tables.checks;

/// <summary>What guides say exists, buttons wait for words that are spoken, and the windows find their texts.</summary>
public sealed class TextCheck : Check
{
    /// <summary>
    /// The second number of Range is a count, not an end: these are 3 to 15, 17 to 20, 22, 23, 25
    /// to 29 and 31 to 40.
    /// </summary>
    private static readonly int[] Texts = [.. Enumerable.Range(3, 13), .. Enumerable.Range(17, 4), 22, 23, .. Enumerable.Range(25, 5), .. Enumerable.Range(31, 10)];

    // These run as tickers, which drop the first and last character and part at commas.
    private static readonly int[] Tickers = [15, 19, 27];

    private static readonly string[] Names = ["male1st", "male2nds", "female1st", "female2nds"];

    private const int MapButton = 39, PointsAtButton = 3;

    /// <summary>From here on a guide means no main button. Only the layouts know those, so a test compares them.</summary>
    private const int OtherButtons = 101;

    public override void Run(Param tables, Written written)
    {
        foreach (var id in Texts.Where(id => tables.text.All(text => text.id != id))) written.Report("text", $"the client shows text {id}");
        // Compares both ends at once, so a text with only one bracket is reported too. The text
        // must have at least one character.
        foreach (var text in tables.text.Where(text => Tickers.Contains(text.id) && (text.text[0], text.text[^1]) != ('[', ']'))) written.Report(text, "text", "a ticker stands in [ ]");
        foreach (var name in Names.Where(name => tables.role_names.All(names => names.name != name))) written.Report("role_names", $"{name} is missing");

        CheckDialogs(tables, written);
        for (var button = 1; button <= 42; button++)
            if (button != MapButton && tables.btn.All(row => row.btn != button)) written.Report("btn", $"button {button} is missing");
        // Both values of campid need all five kinds, so at least ten rows are expected.
        foreach (var sea in new[] { 0, 3 })
            for (var kind = 1; kind <= 5; kind++)
                if (!tables.tips_table.Exists(tip => tip.type == kind && tip.campid == sea)) written.Report("tips_table", $"no tip of type {kind} for camp {sea}");
        foreach (var entry in tables.guide_table.Where(entry => tables.guide_type.All(topic => topic.id != entry.type))) written.Report(entry, "type", $"there is no topic {entry.type}");
    }

    private static void CheckDialogs(Param tables, Written written)
    {
        // Several rows can share one dialog id, which a lookup allows and a dictionary wouldn't.
        var lines = tables.dialog.ToLookup(line => line.id);
        var spoken = tables.dialogset.SelectMany(set => set.data).ToHashSet();
        foreach (var set in tables.dialogset)
            foreach (var line in set.data.Where(line => !lines.Contains(line))) written.Report(set, "data", $"there is no dialog {line}");
        foreach (var line in tables.dialog.Where(line => !spoken.Contains(line.id))) written.Report(line, "id", "nobody says this: no dialogset has it");
        // Only lines of mode 3 with a button from 1 to 100 are compared; 0 and the numbers from
        // OtherButtons on are passed over.
        foreach (var line in tables.dialog.Where(line => line is { mode: PointsAtButton, btn: > 0 and < OtherButtons } && tables.btn.All(button => button.btn != line.btn))) written.Report(line, "btn", $"there is no button {line.btn}");
        // A button without a dialog waits for nothing, and one of level 999 or more is exempt.
        foreach (var button in tables.btn.Where(button => button.dialog > 0 && !spoken.Contains(button.dialog) && button.level < 999)) written.Report(button, "dialog", $"dialog {button.dialog} is never spoken");
    }
}
