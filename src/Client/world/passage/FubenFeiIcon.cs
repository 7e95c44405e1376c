using System.Numerics;

namespace Client.world.passage;

/// <summary>One stack of a voyage's treasure. What a fight adds to it comes flying.</summary>
public sealed class FubenFeiIcon(Icon icon)
{
    private const float Flight = .8f, Life = 1;   // seconds

    private static readonly Vector3 Start = new(0, 200, 0);

    private down.Booty booty = new();

    public void ShowBooty(down.Booty booty)
    {
        this.booty = booty;
        icon.ShowData(new down.UpdateItem { itemsn = booty.itemsn });
        ShowIntro(booty.count);
    }

    public void ShowIntro(int count)
    {
        if (count > 0) icon.ShowIntro(count);
    }

    public void ShowFei(down.Booty nowBooty)
    {
        var feiAni = icon.transform.Clone();
        feiAni.SetParent(Core.aniCanvas.gameObject);
        feiAni.Name = "我飞";
        feiAni.Add(new FadeGroup { TakesTouches = false });
        feiAni.Add(new DelaySuicide { delay = Life });
        feiAni.Position = Start;
        var goal = Core.aniCanvas.gameObject.ToLocal(icon.transform.WorldMatrix.Translation);
        feiAni.MoveTo(new Vector3(goal, 0), Flight).Ease(Easing.InOut).Then(() =>
        {
            // The count lies below the copy, which has done its part.
            feiAni.Get<FadeGroup>()!.Opacity = 0;
            Ani1();
        });

        if (booty.count > nowBooty.count) ShowIntro(booty.count - nowBooty.count);
        else icon.ShowNone();
    }

    public void Ani1() => ShowBooty(booty);
}
