using Tables;

// dotnet run --project tools/Tables -- check            says what is wrong with the tables
// dotnet run --project tools/Tables -- pack FOLDER      checks them and writes the data files
// Both take another folder of tables as their last word.
if (args is not (["check", ..] or ["pack", _, ..]))
{
    Console.Error.WriteLine("check [TABLES] | pack FOLDER [TABLES]");
    return 2;
}
var source = args.ElementAtOrDefault(args[0] == "pack" ? 2 : 1) ?? Packing.Source;
var mistakes = args[0] == "pack" ? Packing.Pack(source, args[1]) : Packing.Check(source).Mistakes;
foreach (var mistake in mistakes) Console.Error.WriteLine(mistake);
return mistakes.Count == 0 ? 0 : 1;
