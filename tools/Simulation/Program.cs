using Harbour.world;
using Protocol.data;
using Simulation;
using Tables;

// Thirty days of a captain who trades sensibly: dotnet run --project tools/Simulation [DAYS]
// Win rates by power and for each skill: dotnet run --project tools/Simulation battle
// What captains are worth beside ships: dotnet run --project tools/Simulation crews
var written = new Written(Packing.Source);
if (args is ["battle"])
{
    new Duels(new GameData(written.Tables)).Print();
    return;
}

if (args is ["crews"])
{
    new Crews(new GameData(written.Tables)).Print();
    return;
}

var merchant = new Merchant(new GameData(written.Tables), new TradeTables(Path.Combine(Packing.Source, "harbour")), new DateTimeOffset(1720, 5, 1, 0, 0, 0, TimeSpan.Zero));
var days = args is [var count] ? int.Parse(count) : 30;
Console.WriteLine("day  level        silver  a voyage earns  trades  port        fleet");
for (var day = 1; day <= days; day++)
{
    merchant.Day(day);
    var fleet = string.Join(" ", merchant.Fleet.GroupBy(ship => ship.name).Select(ships => $"{ships.Key}×{ships.Count()}"));
    Console.WriteLine($"{day,3}  {merchant.Level,5}  {merchant.Silver,12:N0}  {merchant.Profit,14:N0}  {merchant.Trades,6}  {written.Tables.city.First(city => city.id == merchant.Port).name,-6}  {fleet}");
}
