using protobufdata;

namespace Tables.rules;

/// <summary>What hiring a captain costs, what they take in exchange and what they add to a ship, by their quality.</summary>
public sealed class CommandoRule : Completing
{
    private const int Silver = 1, Gold = 3, Legend = 3;
    private const int Letter = 2411, Contract = 2412, Sash = 2413, FirstMedal = 6401;

    public override string Table => "commando";

    protected override void Complete(Param tables)
    {
        foreach (var captain in tables.commando)
        {
            var legend = captain.capacity == Legend;
            captain.resid = captain.bodyresid = $"captain_{captain.id}";
            (captain.currency, captain.cost) = captain.quality switch
            {
                1 => (Silver, 500),
                2 => (Silver, 5000),
                3 => (Silver, 15000),
                4 => (Gold, 200),
                _ => (Gold, legend ? 3000 : 1200),
            };
            captain.material = captain.quality switch
            {
                < 4 => [],
                4 => [Of(Letter, 30), Of(Contract, 10), Of(Medal(captain, grade: 2), 1)],
                _ when legend => [Of(Contract, 60), Of(Sash, 30), Of(Medal(captain, grade: 3), 3)],
                _ => [Of(Letter, 60), Of(Contract, 30), Of(Medal(captain, grade: 3), 1)],
            };
            var weight = captain.quality * (legend ? 2 : 1);
            captain.life_add = 40 * weight;
            captain.attack_add = 8 * weight;
            captain.defense_add = 5 * weight;
            captain.a_spd_add = 5 * weight;
        }
    }

    /// <summary>Everyone honours another of the six medals, which come in bronze, silver and gold.</summary>
    private static int Medal(Param.Commando captain, int grade) => FirstMedal + captain.id % 6 * 3 + grade - 1;

    private static Param.ItemCount Of(int item, int count) => new() { itemsn = item, count = count };
}
