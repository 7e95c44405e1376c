using Tables;

// Says what is wrong with the tables: dotnet run --project tools/Tables [FOLDER]
var mistakes = Packing.Check(args is [var folder] ? folder : Packing.Source).Mistakes;
foreach (var mistake in mistakes) Console.Error.WriteLine(mistake);
return mistakes.Count == 0 ? 0 : 1;
