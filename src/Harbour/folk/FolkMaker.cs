using Harbour.boot;
using Harbour.data;
using Harbour.shipyard.building;
using Harbour.state;
using messages.down;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.folk;

/// <summary>
/// Makes a realm's folk from its seed: the same people each time, so none of this is saved. In another language only their names
/// are others, as long as the tables there have as many of them, and as many alike.
/// </summary>
internal sealed class FolkMaker(HarbourSettings settings, Realm realm, int seed)
{
    public const int Count = 200;

    /// <summary>Chinese parts a foreign name by a dot, English by a blank.</summary>
    private static readonly char[] BetweenNames = ['·', ' '];

    private const int FirstTitle = 35, LevelsOfTitle = 18, FirstLesson = 70, LevelsOfLesson = 10;

    /// <summary>How well they have played, in turn; so at every level some are a little weaker than a player, and few are a match.</summary>
    private static readonly double[] Zeal = [.85, 1, .7, .94, .78];

    /// <summary>From the eldest down. Nobody has all three: that race is for a player to win.</summary>
    private static readonly int[] RelicsFound = [2, 1, 0, 1];

    private readonly GameData tables = settings.Tables;

    /// <summary>By level. Most are young, as on any server.</summary>
    public IReadOnlyList<Townsman> Make()
    {
        var chance = Seeded.Chance(seed, 0, "folk", 0);
        var surnames = Surnames();
        var taken = new HashSet<string>();
        var folk = new List<Townsman>(Count);
        while (folk.Count < Count)
        {
            var sex = chance.Next(2) == 0 ? SexType.MALE : SexType.FEMALE;
            var name = chance.OneOf(NameParts(sex == SexType.MALE ? "male1st" : "female1st")) + chance.OneOf(surnames);
            if (!taken.Add(name)) continue;

            var place = folk.Count;
            var level = 1 + (int)Math.Round((tables.level[^1].level - 1) * Math.Pow(place / (Count - 1.0), 1.5));
            var wish = new RoleWish(name, place % 2 == 0 ? CampType.CAMP_N : CampType.CAMP_W, sex);
            folk.Add(new Townsman(name, wish.Camp, level, () => Belongings(wish, level, place)));
        }
        return folk;
    }

    /// <summary>Those of the captains for hire, less the ones that the dice offer a new player, who must find these free.</summary>
    private List<string> Surnames() =>
        [.. tables.commando.Select(static row => row.name.Split(BetweenNames)).Where(static parts => parts.Length > 1).Select(static parts => parts[^1])
            .Except([.. NameParts("male2nds"), .. NameParts("female2nds")])];

    private List<string> NameParts(string list) => tables.role_names.First(row => row.name == list).value;

    private PlayGame Belongings(RoleWish who, int level, int place)
    {
        var chance = Seeded.Chance(seed, place + 1, "belongings", 0);
        var self = Newcomer.Self(who);
        var vip = tables.vip[chance.Next(Math.Min(tables.vip.Count, 1 + level / 12))];
        var title = level < FirstTitle ? 0 : Math.Min(tables.title.Count, (level - FirstTitle) / LevelsOfTitle + chance.Next(2));
        var state = new PlayGame
        {
            plat = settings.Platform, server = realm.Name, zoneId = realm.Id,
            name = who.Name, sex = who.Sex, campid = who.Camp, resid = self.resid, roleLevel = level, titleId = title,
            vipLevel = vip.level, treasureNum = vip.treasure + Rules.FreeTreasures, zone = Berth.AtHome(tables, who.Camp),
            openCities = [.. Ports.All(tables).Select(static port => port.id)],
            captainlist = [self],
        };
        var outfitter = new Outfitter(tables, state, chance) { Zeal = Zeal[place % Zeal.Length] };
        outfitter.Fit();
        Load(state, tables, chance);
        School(state, chance);
        foreach (var relic in Relics(elders: Count - 1 - place)) outfitter.Stow(relic.itemsn, relic.count);
        return state;
    }

    /// <summary>The eldest have found some of the materials of the legendary ships, and most of the first one's.</summary>
    private IEnumerable<(int itemsn, int count)> Relics(int elders) =>
        from legend in tables.compose.Where(tables.IsLegendary).Index()
        from row in legend.Item.material.Take(RelicsFound.ElementAtOrDefault(elders + legend.Index))
        select (row.itemsn, row.count);

    /// <summary>The old hands have taught the captains of their ships a few skills, at grades that their levels allow.</summary>
    private void School(PlayGame state, Random chance)
    {
        var lessons = (state.roleLevel - FirstLesson) / LevelsOfLesson;
        if (lessons <= 0) return;
        Param.KungfuGuide[] guides = [.. tables.kungfu_guide.Where(static guide => SkillSlots.Fits(guide, SkillSlots.MainTab))];
        foreach (var member in state.captainlist.Where(member => state.shiplist.Exists(ship => ship.captain == member.captainid)))
        {
            chance.Shuffle(guides);
            var free = SkillSlots.Count(member) - SkillSlots.Learnt(member, SkillSlots.MainTab).Count;
            foreach (var guide in guides.Where(guide => !guide.kungfu.Exists(member.kungfulist.Contains)).Take(Math.Min(free, chance.Next(1, lessons + 1))))
                member.kungfulist.Add(guide.kungfu[chance.Next(guide.kungfu.Take(lessons).Count(id => tables.kungfu.Find(id)!.level <= member.level))]);
        }
    }

    /// <summary>Goods of their camp in the flagship and in most others, and a few things in the treasure hold.</summary>
    internal static void Load(PlayGame state, GameData tables, Random chance)
    {
        var sold = tables.gcity.Where(market => tables.city.Find(market.city)?.campid == state.campid)
            .SelectMany(static market => market.Goods).ToHashSet();
        var goods = tables.goods.Where(row => sold.Contains(row.id) && row.unlock_formula == 0 && row.unlock_level <= state.roleLevel).ToList();
        foreach (var (place, ship) in state.shiplist.Index())
            if (place == 0 || chance.Next(4) > 0) ship.cargo = new Cargo { goodsid = chance.OneOf(goods).id, num = ship.volume * chance.Next(60, 101) / 100 };

        var things = tables.item.Where(item => item.is_robbed && item.quality <= 1 + state.roleLevel / 15).ToArray();
        chance.Shuffle(things);
        state.treasure = [.. things.Take(chance.Next(1, 4)).Select((item, slot) => new Booty { id = slot + 1, itemsn = item.id, count = chance.Next(1, 4) })];
    }
}
