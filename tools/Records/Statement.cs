namespace RecordTool;

/// <summary>A line of a catalogue, together with those that go on with it.</summary>
public sealed record Statement(string File, int Line, string Text)
{
    /// <summary>Without comments and empty lines. An indented line that begins with a tag goes on with the one above.</summary>
    public static IEnumerable<Statement> Read(string file)
    {
        Statement? statement = null;
        foreach (var (index, line) in System.IO.File.ReadLines(file).Index())
        {
            var text = line.Trim();
            if (text.Length == 0 || text[0] == '#') continue;
            if (statement != null && char.IsWhiteSpace(line[0]) && char.IsDigit(text[0]))
            {
                statement = statement with { Text = statement.Text + ' ' + text };
                continue;
            }
            if (statement != null) yield return statement;
            statement = new Statement(file, index + 1, text);
        }
        if (statement != null) yield return statement;
    }

    public CatalogueFault Fault(string problem) => new($"{Path.GetFullPath(File)}({Line}): error CATALOGUE: {problem}");
}

/// <summary>A mistake in a catalogue, told in the way in which compilers do it, so that an editor leads to the line.</summary>
public sealed class CatalogueFault(string message) : Exception(message);
