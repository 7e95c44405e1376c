using Tables;

// dotnet run --project tools/Tables -- check            says what is wrong with the tables
// dotnet run --project tools/Tables -- pack FOLDER      checks them and writes the data files
if (args is not (["check"] or ["pack", _]))
{
    Console.Error.WriteLine("check | pack FOLDER");
    return 2;
}
var mistakes = args[0] == "pack" ? Packing.Pack(Packing.Source, args[1]) : Packing.Check(Packing.Source).Mistakes;
foreach (var mistake in mistakes) Console.Error.WriteLine(mistake);
return mistakes.Count == 0 ? 0 : 1;
