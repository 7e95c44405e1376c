namespace Client.contests.boss;

/// <summary>The draw as a show: the roll slows down until it stands on the winner, and the prize appears.</summary>
public sealed class CaribDrawAni : Panel
{
    private const int WinnersPlace = 4;
    private const float SecondsToThePrize = 26;

    /// <param name="data">Null: there is nothing to show.</param>
    public static void Show(down.Act4BossDrawAni? data)
    {
        if (data is not null) InitPanel<CaribDrawAni>("carib/caribDrawAni", LayerDistance.Lv1).data = data;
    }

    private down.Act4BossDrawAni data = new();
    private RoleDrawItem[] drawList;
    private Icon awardIcon;

    /// <summary>Its own, so that the call goes with the window.</summary>
    private Delay delay;

    protected override void InitFace()
    {
        awardIcon = new Icon(Find("prize/icon"), 156, 156);
        drawList = [.. Find("mask/Grid/slots").Children.Select(static slot => new RoleDrawItem(slot))];
        delay = new Delay(Object.GetOrAdd<MonoEventObject>());
        SetVisible(true);
    }

    protected override void OnLive()
    {
        var prize = Roll.PrizeOf(data);
        awardIcon.ShowData(prize);
        Write("prize/nameTxt", prize is null ? "" : ProtobufUtils.GetName(prize, true));
        Find("prize").Active = false;
        delay.ClearTimeOut();
        delay.SetTimeOut(() => Find("prize").Active = prize is not null, SecondsToThePrize);

        var roll = Roll.Of(data, WinnersPlace);
        foreach (var (i, slot) in drawList.Index()) slot.Show(roll.ElementAtOrDefault(i));
    }

    /// <summary>The player may be steering when it opens: a tap beside it must not end the show.</summary>
    public override void ClickBlock() { }

    protected override void OnDead() => Delete(this);
}

public sealed class RoleDrawItem(SceneObject node) : ContestItem(node)
{
    /// <param name="data">Null: the roll has ended before this slot.</param>
    public void Show(down.Act4BossDrawInfo? data)
    {
        SetActive(data is not null);
        if (data is not null) Write("roleName", Roll.NameOf(data));
    }
}
