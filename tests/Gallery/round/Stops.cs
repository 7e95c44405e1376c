using Client.battle.boards;
using Client.battle.ranking;
using Client.battle.settlement;
using Client.battle.voyages;
using Client.boot;
using Client.boot.bind;
using Client.boot.exit;
using Client.boot.feedback;
using Client.boot.settings;
using Client.boot.signin;
using Client.boot.version;
using Client.caribbean;
using Client.caribbean.army;
using Client.caribbean.chart;
using Client.caribbean.crafting;
using Client.caribbean.fishing;
using Client.caribbean.honours;
using Client.caribbean.hunt;
using Client.caribbean.ladder;
using Client.caribbean.market;
using Client.caribbean.paper;
using Client.caribbean.promotion;
using Client.caribbean.siege;
using Client.caribbean.supplies;
using Client.contests.boss;
using Client.contests.governor;
using Client.contests.tournament;
using Client.data;
using Client.fleet.boarding;
using Client.fleet.captains;
using Client.fleet.cards;
using Client.fleet.pub;
using Client.fleet.ships;
using Client.fleet.skills;
using Client.framework.alerts;
using Client.framework.gui;
using Client.framework.text;
using Client.mainui.mail;
using Client.mainui.roleinfo;
using Client.quests.activities;
using Client.shipyard.building;
using Client.shipyard.depot;
using Client.shipyard.formula;
using Client.shipyard.legends;
using Client.shipyard.strength;
using Client.shipyard.tree;
using Client.shop.charge;
using Client.shop.codes;
using Client.shop.friends;
using Client.shop.help;
using Client.shop.mall;
using Client.shop.pay;
using Client.shop.signin;
using Client.shop.welfare;
using Client.state;
using Client.ui.money;
using Client.world.business;
using Client.world.market;
using Client.world.minimap;
using Client.world.nearby;
using Client.world.permits;
using Client.world.war;
using Protocol.codes;
using static Gallery.contests.Exploits;
using static Gallery.round.Move;
using static Gallery.round.Stop;

namespace Gallery.round;

/// <summary>
/// Every scene and window of the veteran. A way begins at the router and goes on by taps. A window that takes luck or a certain hour
/// is opened by its own Show, with what the harbour would have said.
/// </summary>
public static partial class Stops
{
    public const string Home = "里斯本";

    private const int None = MenuProxy.None;

    public static Stop[] All { get; } = [.. InPort(), .. OfTheFleet(), .. OfTheYard(), .. OfTheShop(), .. Questions(), .. AtSea(), .. InTheCaribbean(), .. OfTheContests(), .. Homewards()];

    /// <summary>The windows that aren't on the round, and why.</summary>
    public static Dictionary<Type, string> Elsewhere { get; } = new()
    {
        [typeof(Client.boot.signin.Protocol)] = "belongs to the sign-in",
        [typeof(ServerListUI)] = "belongs to the sign-in",
        [typeof(AlertConfirmBig)] = "belongs to the sign-in",
        [typeof(Share)] = "opens only in editions where a social app signs players in",
        [typeof(CaribBossInfo)] = "opens only while the boss is at sea, for some hours of a Sunday",
    };

    private static MenuProxy Menu => Proxies.menu;

    private static Stop[] InPort() =>
    [
        Scene("port"),
        At<Exchange>(() => Menu.ShowExchange()),
        At<UnlockExplain>(() => UnlockExplain.Show(62)),
        At<Business>(() => Menu.ShowBusiness()),
        At<CityGoAlert>(() => CityGoAlert.Show(CityData.GetCityById(13)!)),
        At<CampProfit>(() => Menu.ShowCampProfit()),
        At<SnumAddPanel>("snumBtn"),
        At<MiniMap>("mapBtn"),
        At<MinimapCityIntro>("mapBtn", "items/city13"),
        At<Client.quests.tasks.Task>(() => Menu.ShowTask(None)),
        At<ActMenu>("actBtn"),
        At<Act>(() => Menu.ShowWeekAct()).Of("the week"),
        At<Act>(() => Menu.ShowLimitAct(None)).Of("limited time"),
        At<Act>(() => Menu.ShowNewbieAct(None)).Of("newcomers"),
        At<Mail>("mailBtn"),
        At<Rank>(() => Menu.ShowRank(None)),
        At<RoleInfo>(() => RoleInfo.ResultWatch(Rival())),
        At<ShipInfo>(() => Menu.ShowRank(3), "txtListG/0/btn"),
        At<CaptainInfo>(() => Menu.ShowRank(4), "txtListG/0/btn"),
        At<Throw>(() => Throw.Show(Rival())),
        At<MonsterInfo>(() => MonsterInfo.Show(new down.SceneWatch { foo = FooType.TYPE_NPC, fooId = 25, power = 2480 })),
        At<CampfightMenu>("campFightBtn"),
        At<Dare>(() => Menu.ShowDare()),
        At<DareHistory>(() => Menu.ShowDare(), "historyBtn"),
        At<DareRank>(() => Menu.ShowDare(), "dare/rankBtn"),
        At<DareAward>(() => Menu.ShowDare(), "awardInfoBtn"),
        At<Fuben>("fubenBtn"),
        At<FubenAlert>("fubenBtn", "龙关", "蓝钢熔炉"),
        At<FubenEnd>(() => FubenEnd.Show(1, leftBoss: 0, oldPassNum: 1, passNum: 2)),
        At<FubenBooty>(() => Menu.ShowFubenBooty(Booty(2101), Booty(2102, 2105, 2121, 6501, 4101, 205))),
        At<Setup>("sysBtn"),
        At<Bao>(Bao.Show),
        At<BindAccount>(() => Menu.ShowAccount()),
        At<ExitGame>(ExitGame.Show),
        At<CaribRemind>(CaribRemind.ShowTimeClosed),
    ];

    private static Stop[] OfTheFleet() =>
    [
        At<Fleet>(() => Menu.ShowFleet()),
        At<EquipChange>(() => Menu.ShowFleet(), "tabs/0", "tabLv2/1", "equip/iconGroup1/0"),
        At<CaptainCarry>(() => CaptainCarry.Show(Flagship)),
        At<CaptainCarry2>(() => CaptainCarry.Show(Flagship), "comboBg0/button"),
        At<CaptainChange>(() => CaptainChange.Show(Flagship)),
        At<ShipLvUp>(() => Menu.ShowShipLvUp()).Of("ships"),
        At<ShipLvUp>(() => Menu.ShowCaptainExpUp()).Of("captains"),
        At<ExpCardHelp>(() => ExpCardHelp.Show()),
        At<Captain>(() => Menu.ShowCaptain()),
        At<CaptainLvUp>(() => Menu.ShowCaptain(), "content/row3", "upBtn"),
        At<CaptainStarUp>(() => Menu.ShowCaptain(), "content/row5", "starBtn"),
        At<CaptainSkillStudy>(() => Menu.ShowCaptain(), "content/row0", "icons/1"),
        At<CaptainSkillUp>(() => Menu.ShowCaptain(), "content/row3", "主船长技能", "icons/0"),
        At<Hire>(() => Menu.ShowHire()),
        At<HireAutoRefresh>(() => Menu.ShowHire(), "btnAuto"),
    ];

    private static Stop[] OfTheYard() =>
    [
        At<FactoryTree>(() => Menu.ShowFactory()),
        At<FactoryTreeRank>(() => Menu.ShowFactory(), "rankBtn"),
        At<FactoryShip>(() => Menu.ShowFactory(), Presses("shiptreeitem16/btn")),
        At<FactoryCost>(() => Menu.ShowFactory(), Presses("shiptreeitem16/btn"), "factoryship/btn"),
        At<FactoryTree21>(() => Menu.ShowFactory21()),
        At<FactoryShip21>(() => Menu.ShowFactory21(), "btn"),
        At<FactorySelectShip>(() => Menu.ShowFactory21(), "btn", "iconG/0/icon"),
        At<Depot>(() => Menu.ShowDepot()),
        At<Strength>(() => Menu.ShowStrengthen()),
        At<ChooseEquip>(() => Menu.ShowStrengthen(), "equip/icon"),
        At<Formula>(() => Menu.ShowFormula(0, 0)),
    ];

    private static Stop[] OfTheShop() =>
    [
        At<Mall>(() => Menu.ShowMall(None, None)),
        At<PayChooseCn>(() => Menu.ShowMall(None, None), "获得金币", "row1/btn"),
        At<FirstRecharge>(() => Menu.ShowFristRecharge()),
        At<Fuli>(() => Menu.ShowFuli()),
        At<SigninAward>(() => Menu.ShowSignAward()),
        At<Invite>(() => Menu.ShowInvite()),
        At<InviteCode>(() => Menu.ShowInvite(), "codeBtn"),
        At<Help>(() => Menu.ShowHelp()),
        At<HelpIntro>(() => Menu.ShowHelp(), "升贸易等级"),
        At<Service>(() => Menu.ShowService()),
        At<Gift>(() => Menu.ShowService(), "礼包"),
    ];

    private static Stop[] Questions() =>
    [
        At<Alert>(() => Alert.Show(C.c("确定退出当前副本吗"))),
        At<AlertGlobla>(() => AlertGlobla.Show(C.c("确定退出游戏?"))),
        At<AlertConfirm>(() => AlertConfirm.Show(C.c("连接中断,请重新登录游戏"))),
        At<AlertTxt>(() => AlertTxt.Show(C.c("掉落说明"), TextData.GetTxt(TextData.DIAOBAO_RULE))),
        At<ReadMe>(() => Menu.ShowReadMe(TextData.GetTxt(TextData.DIAOBAO_RULE))),
        At<FreeAlert>(() => FreeAlert.Show(C.c("跳过战斗,立即完成本次副本"), null, null, C.c("立即完成"), Txt.Format(C.c("您是VIP{0}，今日还可免费使用{1}次"), 6, 2))),
        At<MoneyAlert>(() => MoneyAlert.Show(C.c("当前贸易许可证数量为0 是否花费金币强行卖出"), null, null, C.c("卖出"), 30, CurrencyType.TYPE_TONGBAO)),
        At<MoneyAlert2>(() => MoneyAlert2.Show(C.c("解锁当前货物"), null, null, C.c("银币解锁"), C.c("金币解锁"), 25_000, 50, CurrencyType.TYPE_MONEY, CurrencyType.TYPE_TONGBAO)),
        At<MoneySlider>(() => MoneySlider.Show(null).ShowRecycle(new() { itemsn = 2101, count = 37 })),
    ];

    private static Stop[] AtSea() =>
    [
        Scene("sea", "出港", Arrives(SceneName.Map)),
        At<NearBy>("watchBtn"),
        Scene("battle", Do(Attack), Await(() => Proxies.fight.IsInFight), Passes(seconds: 2)),
        At<FightRob>(Await(() => Panel.Front is FightRob)).AndOn(),
        Scene("sea after the battle", "fightrob/btn", Await(() => !Proxies.fight.IsInFight)),
        Scene("passage", "mapBtn", "items/city2", "航行前往", Arrives(SceneName.Road), Passes(seconds: 5)),
        Scene("port of the north", Arrives(SceneName.City)),
        Scene("port of the west", "mapBtn", "items/city13", "航行前往", Arrives(SceneName.Road), Arrives(SceneName.City)),
    ];

    private static Stop[] InTheCaribbean() =>
    [
        Scene("crossing", "mapBtn", "items/carib", Await(() => Scenes.ActiveName == SceneName.CaribLoading)),
        Scene("sea of the Caribbean", Arrives(SceneName.Map)),
        At<Diaobaoload>(() => Menu.ShowDiaobao()).AndOn(),
        At<Diaobao>(Await(() => FullScreenView.Shown.Any())),
        At<CaribTreasure>(() => CaribTreasure.Show(Booty(7201, 4705, 7409), Booty(7233), isRareTreasure: false, FishingThrow.Hit, () => { })),
        Scene("port of the Caribbean", "日报", "实时需求", "citys/port", Arrives(SceneName.City)),
        At<CaribExchange>(() => Menu.ShowCaribExchange()),
        At<CaribExchangeRank>(() => Menu.ShowCaribExchange(), "获利排名"),
        At<CaribMiniMap>("mapBtn"),
        At<Client.quests.tasks.Task>(() => Menu.ShowCaribTask(1)).Of("the Caribbean"),
        At<CaribDaily>("dailyBtn"),
        At<CaribTitle>("titleBtn"),
        At<CaribTitleProgress>("titleBtn", "progressBtn"),
        At<CaribRank>(() => Menu.ShowCaribRank()),
        At<Palace>("palaceBtn"),
        At<CaribMall>(() => Menu.ShowCaribMall()),
        At<CaribWuzi>(() => Menu.ShowWuzi()),
        At<Army>("armyBtn"),
        At<ArmySellMe>("armyBtn", "玩家佣兵", "成为佣兵"),
        At<CaribQueue>("queueBtn"),
        At<Siege>(() => Menu.ShowSiege(45)),
        At<SiegeQueue>(() => Menu.ShowSiege(45), "helpBtn"),
        At<Tiant>("tiantiBtn"),
        At<TiantiAwardNew>("tiantiBtn", "ruleBtn"),
        At<TiantiAward>(TiantiAward.Show),
        At<TiantiDareEndExp>(() => Menu.ShowTiantiResult(new() { point = 2340, prevPoint = 2240, addPoint = 100, dan = 3, rank = 109, oldRank = 113 })),
        At<Xunbao>(() => Menu.ShowXunbao(Havana)),
        At<AlertTxt>(() => Menu.ShowXunbao(Havana), "readmeBtn").Of("the hunt"),
        At<Rare>(() => Menu.ShowXunbao(Havana), "miBtnR"),
        At<ComboMenu>(() => Menu.ShowFormula(0, 0)),
        At<CaribCompose>(() => Menu.ShowCaribCompose(0)),
        At<Jewellery>(() => Menu.ShowJewellery(null)),
        At<Caribcapacity>(() => Menu.ShowUpCapacity()),
        At<CaribcapacityRank>(() => CaribcapacityRank.Show(CaptainData.upcapacity[0].id)),
    ];

    private static Stop[] OfTheContests() =>
    [
        At<Governor>(() => Menu.ShowGovernor(Havana)),
        At<GovernorHistory>(() => Menu.ShowGovernor(Havana), "historyBtn"),
        At<GovernorWuzhuang>(() => Menu.ShowGovernor(Havana), "btnAdd"),
        At<GovernorLog>(() => Menu.ShowGovernor(Havana), "btnLog"),
        At<GovernorAlert>(() => GovernorAlert.Show(Txt.Format(C.c("昨日城市贸易总额为{0}银币，作为城主，您将获得{1}的税收奖励！"), 240_000, 12_000), 12_000, () => { })),
        At<GovernorCompete>(() => Menu.ShowGovernor(Havana), "btnCompete"),
        At<CompeteJoin>(() => Menu.ShowGovernor(Havana), "btnCompete", "seat5/btn"),
        At<AlertTxt>(() => Menu.ShowGovernor(Havana), "btnCompete", "ruleBtn").Of("the contest"),
        At<Zhengba>(() => Menu.ShowZhengba()),
        At<AlertTxt>(() => Menu.ShowZhengba(), "查看规则").Of("the tournament"),
        At<ZhengbaAward>(() => Menu.ShowZhengba(), "GroupB/awardBtn"),
        At<ZhengbaList>(() => Menu.ShowZhengba(), "GroupB/listBtn"),
        At<ZhengbaAwardTop8>(ZhengbaAwardTop8.Show),
        At<ChampionList>(() => ChampionList.Show(new ZhengbaModel())),
        At<CaribBoss>(() => Menu.ShowCaribBoss(0)),
        At<AlertTxt>(() => Menu.ShowCaribBoss(0), "watchRulesBtn").Of("the boss"),
        At<DamageReward>(() => Menu.ShowCaribBoss(2), "watchAwardBtn"),
        At<LuckyDrawPool>(() => Menu.ShowCaribBoss(1), "watchAwardBtn"),
        At<LuckyDrawRecord>(() => Menu.ShowCaribBoss(1), "watchRecordBtn"),
        At<CaribDrawAni>(() => CaribDrawAni.Show(Draw())),
    ];

    private static Stop[] Homewards() =>
    [
        Scene("team battle", Do(AttackWithTeams), Await(() => Proxies.fight.IsInFight), Passes(seconds: 2)),
        At<FightEndExp>("endBtn", "fightrob/btn").AndOn(),
        Scene("sea of Europe", "fightend/bg/closeBtn", "mapBtn", "items/road", Await(() => !Proxies.player.InCarib()), Arrives(SceneName.Map)),
        Scene("port again", "mapBtn", "items/city14", "航行前往", Arrives(SceneName.City)),
    ];
}
