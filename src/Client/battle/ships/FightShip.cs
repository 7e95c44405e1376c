using System.Numerics;
using Client.battle.hud;
using Client.battle.playback;
using Client.battle.shots;

namespace Client.battle.ships;

/// <summary>A slot of the battle, and the ship in it: its picture, what is written around it, and its part in an act.</summary>
public sealed class FightShip : MonoFrameObject
{
    private const int Taunt = 10, Sniping = 23, TrumpCard = 24;
    private const float TauntTime = 1, AimingTime = 2.7f;

    /// <summary>The skills that meet a hit, in the order in which they are shown.</summary>
    private static readonly (int Type, string Effect)[] Defences =
        [(6, FightEftName.SHIELD), (25, FightEftName.ATKUP), (26, FightEftName.BIGSHILD), (27, FightEftName.GUARD)];

    private readonly Param.Kungfu?[] defences = new Param.Kungfu?[Defences.Length];
    private FightLifeUI lifeUI = null!;
    private FightSkillUI skillUI = null!;
    private FightCaptainUI captainUI = null!;
    private Delay delay = null!;
    private SceneObject deck = null!;
    private Vector3 size;

    public bool isNear { get; private set; }

    /// <summary>Null: the slot is empty.</summary>
    public down.ShipDetail? data { get; private set; }

    /// <summary>Only while the slot holds a ship.</summary>
    public FightShipFace face { get; private set; } = null!;

    /// <summary>Who lies further down is drawn later. What splashes before or behind the ship takes the numbers beside it.</summary>
    public int order => (int)(-Object.Position.Y * 100);

    public FightShip Init(bool isNear)
    {
        this.isNear = isNear;
        size = Object.Scale;
        delay = new Delay(this);
        deck = new SceneObject("deck", Object);
        deck.Add(new Swell { Rise = .035f, Lean = .9f, Seconds = XMath.GetRandom(6.5f, 8.5f), Phase = XMath.GetRandom(0f, 1f) });
        lifeUI = new FightLifeUI(Object, isNear);
        skillUI = new FightSkillUI(Object);
        captainUI = new FightCaptainUI(Object);
        return this;
    }

    /// <summary>A ship of a type that has no picture leaves the slot empty.</summary>
    public void ShowShip(down.ShipDetail ship, float nearer)
    {
        if (FightPool.GetFace(ship.id, isNear) is not { } picture)
        {
            Log.C($"The ship {ship.shipid} is of the unknown type {ship.id}.");
            return;
        }
        data = ship;
        face = picture;
        Object.Scale = size * nearer;
        Object.Active = true;
        face.Show(deck, order, MouseDown);
        face.ShowLife(ship.life, ship.lifemax);

        lifeUI.SetLife(face.width, ship.life, ship.lifemax);
        lifeUI.transform.Position = face.uiPos + new Vector3(0, -.32f, 0);
        skillUI.transform.Position = lifeUI.transform.Position + new Vector3(0, .35f, 0);
        captainUI.SetCaptain(ship.captainDetail);
        captainUI.transform.Position = face.ui1Pos;
    }

    public void ShowWave()
    {
        if (data is not null) face.ShowWave();
    }

    /// <summary>Ends with Suffer_Ready.</summary>
    public void ReadySuffer(List<int> kungfu)
    {
        Array.Clear(defences);
        var taunts = false;
        foreach (var skill in Known(kungfu))
        {
            var defence = Array.FindIndex(Defences, kind => kind.Type == skill.type);
            if (defence >= 0) defences[defence] = skill;
            if (skill.type != Taunt) continue;
            taunts = true;
            skillUI.ShowSkill([skill]);
            ShowTauntAni();
        }
        delay.SetTimeOut(SufferReadyDone, taunts ? TauntTime : 0);
    }

    /// <summary>Ends with Fire_Ready.</summary>
    public void ReadyFire(List<int> kungfu, FightShip defShip)
    {
        var skills = Known(kungfu);
        if (skills.Count > 0) skillUI.ShowSkill(skills);
        captainUI.Show();
        var aimed = skills.FindAll(static skill => skill.type is Sniping or TrumpCard);
        foreach (var skill in aimed) Snipe.ShowAni(skill.type == Sniping ? FightEftName.SNIPE : FightEftName.TRUMP, this, defShip);
        delay.SetTimeOut(FireReadyDone, aimed.Count > 0 ? AimingTime : 0);
    }

    private static List<Param.Kungfu> Known(List<int> kungfu)
    {
        var skills = new List<Param.Kungfu>();
        foreach (var id in kungfu)
            if (SkillData.GetSkill(id) is { } skill) skills.Add(skill);
            else Log.C($"The account names the unknown skill {id}.");
        return skills;
    }

    private void SufferReadyDone()
    {
        skillUI.Close();
        DispatchEvent(FighEffectEvent.Suffer_Ready);
    }

    private void FireReadyDone() => DispatchEvent(FighEffectEvent.Fire_Ready);

    /// <summary>The volley leaves: the skill that will meet it is named.</summary>
    public void ShowDefSkill()
    {
        if (defences.LastOrDefault(static skill => skill is not null) is { } skill) skillUI.ShowSkill([skill]);
    }

    /// <summary>The first shot has arrived.</summary>
    public void FirstSuffer()
    {
        for (var kind = 0; kind < Defences.Length; kind++)
            if (defences[kind] is not null) Cover(Defences[kind].Effect);
    }

    public void FireDone()
    {
        captainUI.Close();
        skillUI.Close();
    }

    public void EndSuffer() => skillUI.Close();

    public void ShowDamage(int damage, int effect)
    {
        switch (effect)
        {
            case ShotEffect.Critical:
                ShowNumAni(FightEftName.CRIT_DAMAGE, Txt.Format("-{0}", damage));
                ShowAni(FightEftName.CRIT, -.95f);
                break;
            case ShotEffect.Hit: ShowNumAni(FightEftName.NORMAL_DAMAGE, Txt.Format("-{0}", damage)); break;
            default: ShowAni(FightEftName.MISS, -1.1f); break;
        }
        RefreshLife();
    }

    public void ShowRemedy(int num)
    {
        ShowNumAni(FightEftName.LIFE, Txt.Format("+{0}", num));
        Cover(FightEftName.ZL);
        RefreshLife();
    }

    public void DieAct()
    {
        face.DieAct();
        FightPool.Play(FightEftName.IDE_BEATEN, Object, Vector3.Zero, face.eftScale);
    }

    private void ShowTauntAni() => FightPool.Play(FightEftName.CF, Object, face.eftPos, face.eftScale);

    private void Cover(string effect) => FightPool.Play(effect, face.transform, face.eftPos, face.eftScale);

    private SceneObject ShowAni(string word, float belowBar) => FightPool.Play(word, Object, lifeUI.transform.Position + new Vector3(0, belowBar, 0), .8f);

    private void ShowNumAni(string kind, string num) => ShowAni(kind, -1.55f).Find("canvas/ani")!.Get<Text>()!.Value = num;

    private void RefreshLife()
    {
        lifeUI.SetProgress(data!.life, data.lifemax);
        face.ShowLife(data.life, data.lifemax);
        if (FightPool.Tips.data == data) FightPool.Tips.UpdateLife();
    }

    private void MouseDown(Area bounds) => FightPool.Tips.ShowData(data!, bounds);

    public void Clear()
    {
        if (data is not null) FightPool.ReturnFace(face);
        data = null;
        delay.ClearTimeOut();
        lifeUI.Clear();
        skillUI.Close();
        captainUI.Close();
    }
}
