namespace Client.fleet.captains;

/// <summary>The captain and the skill tab that the captains' window has chosen, and all that it and its dialogs ask for them.</summary>
public sealed class CaptainModel : Model
{
    private const float SkillFeast = 2;   // seconds without touch

    /// <summary>Null: nobody is chosen.</summary>
    public down.CaptainInfo? currCaptain;

    public int skillTab;

    /// <summary>Redraws the captains' window; and what follows a new or lost level. Null: nobody asks.</summary>
    public Action? refreshMain, upgradeLvDone;

    public void CaptainUpgrade(int captainid) =>
        conn.Ask<down.CaptainUpgrade>(new up.CaptainUpgrade { captainid = captainid }, ResultCaptainUpgrade);

    /// <param name="type">1 to 4: life, attack, defence or firing speed.</param>
    public void CaptainExcite(int captainid, int type) =>
        conn.Ask<down.CaptainExcite>(new up.CaptainExcite { captainid = captainid, type = type }, ResultCaptainUpgrade);

    public void CaptainDemote(int captainid) =>
        conn.Ask<down.CaptainDemote>(new up.CaptainDemote { captainid = captainid }, ResultCaptainUpgrade);

    public void CaptainExciteDetail(int captainid, Action? doneFunc) =>
        conn.Ask<down.CaptainExciteDetail>(new up.CaptainExciteDetail { captainid = captainid }, answer => ResultCaptainExciteDetail(answer, doneFunc));

    public void Fire(int captainid) => conn.Ask<down.Fire>(new up.Fire { captainid = captainid }, _ => ResultFire(captainid));

    public void UpStar(up.UpStar msg) => conn.Ask<down.UpStar>(msg, ResultUpStar);

    public void Study(int captainid, int stockId, int stocNum) => conn.Ask<down.Study>(
        new up.Study { captainid = captainid, tab = skillTab, stocklist = [new() { id = stockId, num = stocNum }] }, ResultStudy);

    public void UpKungfu(int captainid, int id, up.IdNum idnum, Action? doneFunc) => conn.Ask<down.UpKungfu>(
        new up.UpKungfu { captainid = captainid, kungfuid = id, tab = skillTab, stocklist = [idnum] }, answer => ResultUpKungfu(answer, id, doneFunc));

    public void Annul(int captainid, int id) =>
        conn.Ask<down.Annul>(new up.Annul { captainid = captainid, kungfuid = id, tab = skillTab }, ResultAnnul);

    private void ResultCaptainUpgrade(object answer)
    {
        Proxies.ani.ShowAward(Take(answer));
        upgradeLvDone?.Invoke();
    }

    private void ResultCaptainExciteDetail(down.CaptainExciteDetail answer, Action? exciteDetailDone)
    {
        Take(answer);
        exciteDetailDone?.Invoke();
    }

    private void ResultFire(int captainid)
    {
        foreach (var ship in Proxies.ship.shiplist)
        {
            if (ship.captain == captainid)
            {
                ship.captain = 0;
                ship.captainDetail = null;
            }
            ship.staff.Remove(captainid);
        }
        Proxies.ani.ShowAward(new AwardVo { captain = Proxies.captain.RemoveCaptain(captainid) });
        if (currCaptain?.captainid == captainid) currCaptain = null;
        refreshMain?.Invoke();
    }

    private void ResultUpStar(down.UpStar answer)
    {
        var award = Take(answer);
        award.captain = null;   // the lost levels are the star's price, and no re-training
        if (answer.updateCaptain is { } risen)
        {
            Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_5, risen.capacity == CapacityType.MASTER ? 0 : risen.id);
            Proxies.ani.ShowCaptainQualityAni(risen.quality, risen.capacity);
        }
        Proxies.ani.ShowAward(award);
        BackToMain();
    }

    private void ResultStudy(down.Study answer)
    {
        Proxies.ani.ShowSkillUp(0, 1);
        Take(answer);
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_3, answer.updateCaptain?.id ?? 0);
        BackToMain();
    }

    private void ResultUpKungfu(down.UpKungfu answer, int upKfid, Action? upSkillDone)
    {
        var grade = SkillData.GetSkill(upKfid)?.grade ?? 0;
        Proxies.ani.ShowSkillUp(grade, grade + 1);
        TouchUtils.DisableInteractiveInTime(SkillFeast);
        Take(answer);
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_4, answer.updateCaptain?.id ?? 0);
        upSkillDone?.Invoke();
    }

    private void ResultAnnul(object answer)
    {
        Proxies.ani.ShowAward(Take(answer));
        BackToMain();
    }

    /// <summary>A captain who has changed is a new record.</summary>
    private AwardVo Take(object answer)
    {
        var award = Proxies.player.UpdateAssets(answer);
        currCaptain = Proxies.captain.GetCaptain(currCaptain?.captainid ?? 0);
        return award;
    }

    private void BackToMain()
    {
        Panel.CloseLv(LayerDistance.Lv2);
        refreshMain?.Invoke();
    }
}
