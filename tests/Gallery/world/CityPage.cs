using Client.boot;
using Protocol.codes;

namespace Gallery.world;

/// <summary>Ports of all three seas, at all hours.</summary>
public sealed class CityPage : PortStage
{
    [Case] public void Lisbon_at_noon() => Enter(14, ship: 8);
    [Case] public void Bremen_in_the_morning() => Enter(2, hour: 7.5, sex: SexType.MALE, ship: 1);
    [Case] public void London_in_the_evening() => Enter(13, hour: 18.5, ship: 27);
    [Case] public void Constantinople_at_night() => Enter(21, hour: 23, sex: SexType.MALE, ship: 12);
    [Case] public void Bergen_while_the_sun_goes_down() => Enter(3, hour: 17.2, ship: 2);
    [Case] public void A_guest_from_the_north() => Enter(20, hour: 8, camp: CampType.CAMP_N, ship: 26);

    [Case] public void Genoa_in_the_morning() => Enter(17, hour: 8, ship: 15);
    [Case] public void Famagusta_at_noon() => Enter(22, ship: 30);
    [Case] public void Barcelona_in_the_evening() => Enter(15, hour: 18.5);
    [Case] public void Reval_in_the_morning() => Enter(8, hour: 8, ship: 29);

    [Case]
    public void Havana_under_a_governor()
    {
        Enter(43, hour: 18.5, sex: SexType.MALE, ship: 28);
        (Proxies.carib.data ??= new()).updateCity.Add(new down.YuanyangCity { cityid = 43, governor = new down.UserBrief { name = "卡塔琳娜·索托", server = "晨風灣·一區", titleId = 5 } });
    }

    [Case]
    public void Longest_names()
    {
        Enter(52, hour: 8);
        (Proxies.carib.data ??= new()).updateCity.Add(new down.YuanyangCity { cityid = 52, governor = new down.UserBrief { name = "菲歐娜·斯威夫特·馮·霍恩海姆", server = "風暴與黎明·九十九區", titleId = 10 } });
    }

    [Case] public void Tortuga_without_a_governor() => Enter(51, hour: 22, ship: 21);
}
