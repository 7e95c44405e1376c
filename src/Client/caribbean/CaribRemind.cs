namespace Client.caribbean;

/// <summary>Tells at the gate why the Caribbean can't be entered.</summary>
public sealed class CaribRemind : Panel
{
    /// <summary>False: the player may not enter, and has been told why.</summary>
    public static bool Show()
    {
        var player = Proxies.player.vo;
        if (!Connection.IsAddress(player.caribHost, player.caribPort))
        {
            Alert.Show(C.c("运营商没有加勒比海域的服务器，舰队无法前往"));
            return false;
        }
        if (!player.caribIsOpen)
        {
            InitPanel<CaribRemind>("caribremind", LayerDistance.Lv1);
            return false;
        }
        var grade = VariableData.CaribShipGrade();
        var level = VariableData.CaribRoleLevel();
        if (Proxies.ship.GetMaxGrade() >= grade || player.roleLevel >= level) return true;
        Alert.ShowNotice(Txt.Format(C.c("造出{0}阶船或者贸易等级达到{1}才能进入"), grade, level));
        ShowTimeClosed();
        return false;
    }

    /// <summary>For a weak captain, and for a gate that the server has found closed.</summary>
    public static void ShowTimeClosed() => InitPanel<CaribRemind>("caribremindClosed", LayerDistance.Lv1);

    protected override void InitFace()
    {
        // The layouts have the words, the tables the numbers.
        var terms = GetChild<Text>("termsTxt");
        terms.Value = Txt.Format(terms.Value, VariableData.CaribShipGrade(), VariableData.CaribRoleLevel());
        Write("hoursTxt", world.sea.places.MapRoad.OpeningHours());
        _ = new XButton(Find("okBtn"), null, ClickClose);
        SetVisible(true);
    }
}
