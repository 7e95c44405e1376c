using RecordTool;

// Writes the classes of all records: Records FOLDER_OF_CATALOGUE FOLDER_OF_CODE. The build calls it when one of the two has changed.
var (catalogue, code) = (args[0], args[1]);
var written = new HashSet<string>();
try
{
    var commands = Catalogue.ReadMessages(Path.Combine(catalogue, "messages.txt"));
    Write("Commands.cs", Writer.Commands(commands));
    WriteRecords("up", "messages.up", commands.Select(c => c.Up).OfType<Record>());
    WriteRecords("down", "messages.down", commands.SelectMany(c => c.Nested.Prepend(c.Down)));

    // The rows live inside Param, as their names in the data file say.
    var tables = Catalogue.ReadRecords(Path.Combine(catalogue, "tables.txt"));
    WriteRecords("Param", "protobufdata", tables.Select(r => r == tables[0] ? r : r with { Name = "Param." + r.Name }));
    WriteRecords("LocalFiles", "protobufdata", Catalogue.ReadRecords(Path.Combine(catalogue, "files.txt")));
}
catch (CatalogueFault fault)
{
    Console.WriteLine(fault.Message);
    return 1;
}

foreach (var old in Directory.EnumerateFiles(code, "*.cs").Where(file => !written.Contains(file))) File.Delete(old);
return 0;

void WriteRecords(string name, string space, IEnumerable<Record> records)
{
    var all = records.ToList();
    Write(name + ".cs", Writer.Records(space, all));
    Write(name + ".codec.cs", CodecWriter.Codecs(space, all));
}

void Write(string name, string text)
{
    var path = Path.Combine(code, name);
    written.Add(path);
    // What stays the same isn't touched, or everything would be compiled anew.
    if (File.Exists(path) && File.ReadAllText(path) == text) return;

    // A publish builds the protocol twice, perhaps at once, so nobody may meet half a file.
    var beside = $"{path}.{Environment.ProcessId}";
    Directory.CreateDirectory(code);
    File.WriteAllText(beside, text);
    File.Move(beside, path, overwrite: true);
}
