using System.Runtime.CompilerServices;
using RecordTool;

// Writes the record classes of src/Protocol from the two catalogue files beside this program.
var here = Here();
var protocol = Path.GetFullPath(Path.Combine(here, "../../src/Protocol"));

var commands = Catalogue.ReadMessages(Path.Combine(here, "messages.txt"));
Write("CMD.cs", Writer.Commands(commands));
Write("messages/up.cs", Writer.Records("messages.up", commands.Select(c => c.Up).OfType<Record>().ToList()));
Write("messages/down.cs", Writer.Records("messages.down", commands.SelectMany(c => c.Nested.Prepend(c.Down)).ToList()));

// The rows live inside Param, as their names in the data file say.
var tables = Catalogue.ReadTables(Path.Combine(here, "tables.txt"));
Write("protobufdata/Param.cs", Writer.Records("protobufdata", tables.Select(r => r == tables[0] ? r : r with { Name = "Param." + r.Name }).ToList(), read: true));

void Write(string name, string text)
{
    var path = Path.Combine(protocol, name);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    if (!File.Exists(path) || File.ReadAllText(path) != text) File.WriteAllText(path, text);
}

static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
