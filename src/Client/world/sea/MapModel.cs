using Client.caribbean;
using Protocol.sea;

namespace Client.world.sea;

/// <summary>
/// The sea map's link to the server. No positions are exchanged while fleets sail: each line and each stop is told once, and every
/// client moves all fleets by itself. Rows count downwards here.
/// </summary>
public sealed class MapModel : Model
{
    private const int Knocks = 120;   // a second apart

    public down.Zone zone { get; private set; } = new();

    /// <summary>The id by which others see the player's fleet.</summary>
    public int teamid { get; private set; }
    public int speed { get; private set; }

    /// <summary>Booty that waits to be landed.</summary>
    public List<down.Booty> treasure { get; private set; } = [];
    public List<down.Booty> rawTreasure { get; private set; } = [];

    /// <summary>The answer is told under the command's name, a refusal as Event.ERROR.</summary>
    public void SceneDone()
    {
        conn.Ask<down.SceneDone>(new up.SceneDone(), ResultSceneDone, () => DispatchEvent(Event.ERROR));
        conn.AddEventListener(CMD.SceneAoi, ResultAoi);
        conn.AddEventListener(CMD.SceneLineUp, LineUpdate);
        conn.AddEventListener(CMD.Act4BossDrawAni, ResultDrawAni);
    }

    public void Destory()
    {
        conn.RemoveEventListener(CMD.SceneAoi, ResultAoi);
        conn.RemoveEventListener(CMD.SceneLineUp, LineUpdate);
        conn.RemoveEventListener(CMD.Act4BossDrawAni, ResultDrawAni);
        RemoveAllListener();   // an answer may still be on its way
    }

    public void SceneLine(int lx, int ly, IEnumerable<NodeO> path) => conn.AskQuietly<down.SceneLine>(
        new up.SceneLine { line = [new up.Pos { x = lx, y = ly }, .. path.Select(static node => new up.Pos { x = node.x, y = node.y })] }, isReport: true);

    public void SceneStop(int lx, int ly) => conn.AskQuietly<down.SceneStop>(new up.SceneStop { x = lx, y = ly }, isReport: true);

    public void ArrivePort(Param.City city)
    {
        if (city.is_entry == CityEntry.BIG_SEA_Z) return;
        if (city is { is_entry: CityEntry.CARIB, campid: not CampType.CAMP_CARIB } && !CaribRemind.Show()) return;
        AskToEnter(city, Knocks);
    }

    private void ResultDrawAni(Event e) => contests.boss.CaribDrawAni.Show(((RecvEvent)e).param as down.Act4BossDrawAni);

    // After a long frame, or a way that was sailed without a link, the fleet is at the port before the server has it there.
    private static void AskToEnter(Param.City city, int knocksLeft) =>
        conn.AskQuietly<down.ArrivePort>(new up.ArrivePort { cityid = city.id }, ResultArrivePort, refusal =>
        {
            if (refusal.status == Status.WrongPlace && knocksLeft > 1) Map._instance?.After(1, KnockAgain);
            else if (refusal.status == Status.NotOpenNow) CaribRemind.ShowTimeClosed();
            else Errors.ShowGameError(refusal.status);

            void KnockAgain()
            {
                if (city.pos.SequenceEqual([Proxies.map.lx, Proxies.map.ly])) AskToEnter(city, knocksLeft - 1);
            }
        });

    private void ResultSceneDone(down.SceneDone answer)
    {
        conn.GetSocket()?.Forget(CMD.SceneDone);    // earlier ones that were lost
        zone = answer.zone ?? new down.Zone();
        teamid = answer.id;
        speed = answer.speed;
        treasure = answer.treasure;
        rawTreasure = answer.rawTreasure;
        var vo = Proxies.player.vo;
        vo.treasure.Clear();
        vo.treasure.AddRange(treasure);
        vo.rawTreasure.Clear();
        vo.rawTreasure.AddRange(rawTreasure);
        DispatchEvent(CMD.SceneDone);
    }

    private static void ResultArrivePort(down.ArrivePort answer)
    {
        var award = Landfall.Take(answer, answer.treasure, answer.tipsBuyGoods);
        if (answer.zone is { } arrived) Proxies.player.ChangeZone(arrived);
        Proxies.ani.ShowAward(award);
    }

    private void ResultAoi(Event e) => DispatchEvent(new AoiEvent(AoiEvent.SCENE_AOI) { aoiData = ((RecvEvent)e).param as down.SceneAoi });
    private void LineUpdate(Event e) => DispatchEvent(new AoiEvent(AoiEvent.LINE_UPDATE) { lineData = ((RecvEvent)e).param as down.SceneLineUp });
}
