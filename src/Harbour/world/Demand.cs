namespace Harbour.world;

/// <summary>What a port of the Caribbean asks for, until it asks for something else.</summary>
/// <param name="Goods">Any good that Europe's ports sell.</param>
/// <param name="Amount">Pieces that it takes in all.</param>
/// <param name="Extra">Percent that it pays on top of the profit.</param>
public sealed record Demand(int Goods, int Amount, int Extra, DateTimeOffset Until);
