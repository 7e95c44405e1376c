using System.Numerics;

namespace Client.caribbean.fishing;

/// <summary>One place of the treasure hold.</summary>
public sealed class DiaobaoFeiIcon(Icon icon, SceneObject padlock)
{
    private const float Flight = .8f;

    /// <summary>What it shows, or what is on its way there. Null: it is free.</summary>
    public down.Booty? booty { get; private set; }

    public void ShowNone()
    {
        booty = null;
        padlock.Active = false;
        icon.ShowNone();
    }

    /// <param name="vip">The level that opens it. Null: none does.</param>
    public void ShowLocked(int? vip)
    {
        ShowNone();
        padlock.Active = true;
        if (vip is not null) icon.ShowIntro(Txt.Format("VIP{0}", vip));
    }

    public void ShowBooty(down.Booty booty)
    {
        this.booty = booty;
        padlock.Active = false;
        icon.ShowData(new down.UpdateItem { itemsn = booty.itemsn });
        ShowIntro(booty.count);
    }

    public void ShowIntro(int count)
    {
        if (count > 0) icon.ShowIntro(count);
    }

    public void ShowFei(Vector3 beginPos, down.Booty nowBooty)
    {
        booty = nowBooty;
        var feiAni = Layouts.Build("flyingCatch", Core.aniCanvas.gameObject);
        feiAni.WorldPosition = beginPos with { Z = feiAni.WorldPosition.Z };
        new Icon(feiAni, 100, 100).ShowData(new down.UpdateItem { itemsn = nowBooty.itemsn });
        feiAni.FlyTo(icon.transform.WorldPosition, Flight).Ease(Easing.In).Then(() =>
        {
            if (booty is not null && !icon.transform.IsDestroyed) ShowBooty(booty);
            feiAni.Destroy();
        });
        ShowIntro(nowBooty.count);
    }
}
