using System.Runtime.CompilerServices;
using RecordTool;

// Writes the record classes of src/Protocol from the catalogue files beside this program.
var here = Here();
var protocol = Path.GetFullPath(Path.Combine(here, "../../src/Protocol"));

var commands = Catalogue.ReadMessages(Path.Combine(here, "messages.txt"));
Write("CMD.cs", Writer.Commands(commands));
WriteRecords("messages/up", "messages.up", commands.Select(c => c.Up).OfType<Record>());
WriteRecords("messages/down", "messages.down", commands.SelectMany(c => c.Nested.Prepend(c.Down)));

// The rows live inside Param, as their names in the data file say.
var tables = Catalogue.ReadRecords(Path.Combine(here, "tables.txt"));
WriteRecords("protobufdata/Param", "protobufdata", tables.Select(r => r == tables[0] ? r : r with { Name = "Param." + r.Name }));
WriteRecords("protobufdata/LocalFiles", "protobufdata", Catalogue.ReadRecords(Path.Combine(here, "files.txt")));

void WriteRecords(string name, string space, IEnumerable<Record> records)
{
    var all = records.ToList();
    Write(name + ".cs", Writer.Records(space, all));
    Write(name + ".codec.cs", CodecWriter.Codecs(space, all));
}

void Write(string name, string text)
{
    var path = Path.Combine(protocol, name);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    if (!File.Exists(path) || File.ReadAllText(path) != text) File.WriteAllText(path, text);
}

static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
