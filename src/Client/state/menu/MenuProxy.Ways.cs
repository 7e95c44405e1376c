namespace Client.state;

// One way for each window. A window is named with its room, as in boot.settings.Setup, and the ways stand apart,
// so that opening one changes a single line.
public sealed partial class MenuProxy
{
    public void ShowSysSetup() => boot.settings.Setup.Show();

    public void ShowReadMe(string intro) => boot.feedback.ReadMe.Show(intro);

    // The sea and its ports

    private void ShowMiniMap() => world.minimap.MiniMap.Show();

    private void ShowCaribMiniMap() => caribbean.chart.CaribMiniMap.Show();

    public void ShowExchange() => world.market.Exchange.Show();

    public void ShowCaribExchange() => caribbean.market.CaribExchange.Show();

    public void ShowCampProfit() => world.war.CampProfit.Show();

    public void ShowBusiness() => world.business.Business.Show();

    public void ShowNearBy() => world.nearby.NearBy.Show();

    // Other players

    public void ShowRoleInfo(int id) => mainui.roleinfo.RoleInfo.Show(id);

    public void ShowShipInfo(string roleid, int id) => mainui.roleinfo.ShipInfo.Show(roleid, id);

    public void ShowCaptainInfo(string roleid, int id) => mainui.roleinfo.CaptainInfo.Show(roleid, id);

    public void ShowMail() => mainui.mail.Mail.Show();

    public void ShowSysNotice(LayerDistance lv) => mainui.mail.Mail.ShowSysNotice(lv);

    public void ShowPrivateMsg(string name, string server) => mainui.mail.Mail.ShowPrivateMsg(name, server);

    // Ships and captains

    public void ShowFleet() => fleet.ships.Fleet.Show();

    public void ShowCaptain() => fleet.captains.Captain.Show(None);

    public void ShowShipLvUp() => fleet.cards.ShipLvUp.Show(isShipExp: true);

    public void ShowCaptainExpUp() => fleet.cards.ShipLvUp.Show(isShipExp: false);

    public void ShowHire() => fleet.pub.Hire.Show(0);

    public void ShowCaptainCombo() => fleet.pub.Hire.Show(2);

    public void ShowSkillLook(int tab) => fleet.pub.Hire.Show(3);

    // The yard and the depot

    public void ShowFactory() => shipyard.tree.FactoryTree.Show();

    public void ShowFactory21() => shipyard.legends.FactoryTree21.Show();

    public void ShowStrengthen() => shipyard.strength.Strength.Show();

    public void ShowDepot() => shipyard.depot.Depot.Show();

    private void ShowCardFormula(int tab, int sid) => shipyard.formula.Formula.Show(tab, sid);

    private void ShowComboMenu() => caribbean.crafting.ComboMenu.Show();

    // Voyages and ranks

    public void ShowFuben(int tab) => battle.voyages.Fuben.Show(tab);
    public void ShowFubenBooty(List<down.Booty> treasure, List<down.Booty> rawTreasure) => battle.voyages.FubenBooty.Show(treasure, rawTreasure);
    public void ShowFubenLose() => battle.voyages.FubenBooty.ShowLose();

    public void ShowRank(int tab) => battle.boards.Rank.Show(tab == None ? 0 : tab);

    private void ShowCampfightMenu() => battle.ranking.CampfightMenu.Show();

    public void ShowDare() => battle.ranking.Dare.Show();

    public void ShowTianti() => caribbean.ladder.Tiant.Show();

    // Tasks and activities

    /// <summary>Without a tab it opens the daily tasks.</summary>
    public void ShowTask(int tab) => quests.tasks.Task.Show(tab == None ? 1 : tab);

    private void ShowActMenu() => quests.activities.ActMenu.Show();

    public void ShowWeekAct() => quests.activities.Act.Show(quests.activities.Act.ActViewType.week, None);

    public void ShowLimitAct(int sid) => quests.activities.Act.Show(quests.activities.Act.ActViewType.limit, sid);

    public void ShowNewbieAct(int sid) => quests.activities.Act.Show(quests.activities.Act.ActViewType.newbie, sid);

    // The Caribbean

    public void ShowArmy() => caribbean.army.Army.Show();

    public void ShowTiantiResult(down.TiantiDareEnd end) => caribbean.ladder.TiantiDareEndExp.Show(end);

    public void ShowDiaobao() => caribbean.fishing.Diaobao.Show();

    public void ShowCaribQueue() => caribbean.army.CaribQueue.Show();

    public void ShowCaribRank() => caribbean.honours.CaribRank.Show();

    public void ShowPalace() => caribbean.honours.Palace.Show();

    public void ShowUpCapacity() => caribbean.promotion.Caribcapacity.Show();

    public void ShowTitle() => caribbean.honours.CaribTitle.Show();

    public void ShowCaribDaily(int tab) => caribbean.paper.CaribDaily.Show(tab);

    public void ShowXunbao(int cityid) => caribbean.hunt.Xunbao.Show(cityid);

    public void ShowSiegeQueue(List<down.YuanyangTeam> helperlist, List<int> masterList2) => caribbean.siege.SiegeQueue.Show(helperlist, masterList2);

    public void ShowCaribCompose(int tab) => caribbean.crafting.CaribCompose.Show(tab);

    public void ShowSiege(int cityid) => caribbean.siege.Siege.Show(cityid);

    public void ShowJewellery(int? badge) => caribbean.crafting.Jewellery.Show(badge);

    public void ShowWuzi() => caribbean.supplies.CaribWuzi.Show();

    // Contests

    public void ShowGovernor(int cityid) => contests.governor.Governor.Show(cityid);

    public void ShowCaribBoss(int tab) => contests.boss.CaribBoss.Show(tab);

    public void ShowCaribBossInfo(down.SceneWatch boss) => contests.boss.CaribBossInfo.Show(boss);

    public void ShowZhengba() => contests.tournament.Zhengba.Show();

    // The shop, gifts and help

    public void ShowMall(int tab, int sid) => shop.mall.Mall.Show(tab == None ? 0 : tab, sid);

    public void ShowCaribMall() => shop.mall.CaribMall.Show(0, 0);

    public void ShowFristRecharge(LayerDistance lv = LayerDistance.Lv1) => shop.charge.FirstRecharge.Show(lv);

    public void ShowFuli(LayerDistance lv = LayerDistance.Lv1) => shop.welfare.Fuli.Show(lv);

    public void ShowSignAward() => shop.signin.SigninAward.Show();

    public void ShowInvite() => shop.friends.Invite.Show();

    public void ShowShare(int type, int param) => shop.friends.Share.Show(type, param);

    public void ShowHelp() => shop.help.Help.Show();

    public void ShowHelpIntro(int type) => shop.help.HelpIntro.Show(type);

    public void ShowService() => shop.help.Service.Show();

    public void ShowAccount() => boot.bind.BindAccount.Show();
}
