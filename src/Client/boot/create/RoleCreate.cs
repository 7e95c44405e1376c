using System.Globalization;
using Client.boot.signin;

namespace Client.boot.create;

/// <summary>A new captain: a camp, a face, a name. It ends with COMPLETE once the game server has taken the captain in.</summary>
public sealed class RoleCreate : UIWapper
{
    private const float Widest = 350;   // where the name stands in the game
    private const int Turns = 9;        // names that pass before one stays

    private static readonly Color Red = Color.Parse("#D9604A"), Blue = Color.Parse("#4C86C8"), Unchosen = Color.Parse("#B9AE98");

    private RegDown regDown = new();
    private Question<CreateRoleDown>? www;   // null: no answer is awaited
    private TextField nameTxt = null!;
    private SceneObject sexGou = null!;
    private Tween? rolling;                  // null: no name has been rolled yet
    private int campid, sex;
    private string rolename = "";

    public static RoleCreate Show(RegDown regDown)
    {
        var view = InitUI<RoleCreate>("module/RoleCreate", Core.uiCanvas, (float)LayerDistance.Lv1);
        view.regDown = regDown;
        return view;
    }

    protected override void InitStart()
    {
        OnTap("sexBtn1", ClickSex1);
        OnTap("sexBtn2", ClickSex2);
        OnTap("camp1Btn", ClickCamp1);
        OnTap("camp2Btn", ClickCamp2);
        OnTap("rollBtn", RollName);
        for (var camp = 1; camp <= 2; camp++)
        {
            var side = GetChild<StateButton>($"camp{camp}Btn");
            var dusk = Find("dusk" + camp);
            side.onHighlighted = () => Shade(dusk, .5f);
            side.onNormal = () => Shade(dusk, 1);
        }
        _ = new XButton(Find("btn"), clickHandler: ClickOk);
        nameTxt = GetChild<TextField>("nameTxt");
        sexGou = Find("sexGou");
        nameTxt.Limit = Rules.LongestRoleName;
        Write("limitTxt", Txt.Format(C.c("最多{0}个字"), Rules.LongestRoleName));
        nameTxt.Ended = OnEdit;
        After(FormKeys.Unread, () => Object.Add<FormKeys>().Use(ClickOk, [nameTxt]));

        GetChild<Image>("face1/head").Picture = Proxies.res.GetRes(ResidData.BODY_MALE);
        GetChild<Image>("face2/head").Picture = Proxies.res.GetRes(ResidData.BODY_FEMALE);

        if (regDown.campid == 1) ClickCamp1();
        else ClickCamp2();
        if (XMath.GetRandom(0, 2) == 1) ClickSex2();
        else ClickSex1();
        Proxies.point.Record(PointProxy.RoleOpened);
        RollName();
    }

    protected override void OnDispose()
    {
        if (www is null) return;
        www.Drop();
        Settle();
    }

    private void OnTap(string element, Action click) => Find(element).GetOrAdd<UIInteractiveObject>().onClick = click;

    private void ClickCamp1() => ChooseCamp(1);
    private void ClickCamp2() => ChooseCamp(2);

    // The chosen camp's ship is alive, the other one lies in shade.
    private void ChooseCamp(int camp)
    {
        campid = camp;
        Find("ship1").Active = Find("ani2").Active = Find("dusk1").Active = Find("chosen2").Active = camp == 2;
        Find("ship2").Active = Find("ani1").Active = Find("dusk2").Active = Find("chosen1").Active = camp == 1;
        ShowFaces();
    }

    // Dawn comes over the other ship when the player's hand does.
    private static void Shade(SceneObject dusk, float depth)
    {
        var fade = dusk.GetOrAdd<FadeGroup>();
        var from = fade.Opacity;
        Tween.Start(dusk, .25f, t => fade.Opacity = from + (depth - from) * t);
    }

    private void ClickSex1() => ChooseSex(1);
    private void ClickSex2() => ChooseSex(2);

    private void ChooseSex(int figure)
    {
        sex = figure;
        sexGou.Position = Find("sexBtn" + figure).Position;
        ShowFaces();
    }

    private void ShowFaces()
    {
        for (var figure = 1; figure <= 2; figure++)
        {
            var isChosen = figure == sex;
            GetChild<Image>("sexBtn" + figure).Picture = Pictures.Get(isChosen ? "kit/card-on" : "kit/card");
            GetChild<Image>($"face{figure}/ground").Tint = !isChosen ? Unchosen : campid == 1 ? Red : Blue;
            GetChild<Text>("sex" + figure).Tint = isChosen ? Color.Parse("#FFF0C2") : Color.Parse("#A9BDD3");
        }
    }

    private void RollName()
    {
        var (first, second) = sex == 1 ? (RoleNameData.male1st, RoleNameData.male2nds) : (RoleNameData.female1st, RoleNameData.female2nds);
        string Draw() => ObjectUtils.GetRandom(first ?? []) + ObjectUtils.GetRandom(second ?? []);

        rolling?.Stop();
        rolename = Draw();
        var shown = -1;
        var final = rolename;
        rolling = Tween.Start(Object, .7f, t =>
        {
            var turn = (int)(t * Turns);
            // Whoever begins to type has enough of rolling.
            if (turn == shown || nameTxt.IsFocused) return;
            shown = turn;
            nameTxt.Value = turn < Turns ? Draw() : final;
        });
        nameTxt.Value = final;
        Tween.Start(Find("rollBtn/die"), .7f, t => Find("rollBtn/die").Turn = -360 * t);
    }

    private void OnEdit(string text)
    {
        if (Find("nameTxt/view/txt").Get<Text>() is not { } letters) return;
        while (letters.PreferredWidth > Widest && nameTxt.Value.Length > 0)
            nameTxt.Value = nameTxt.Value[..^(char.IsLowSurrogate(nameTxt.Value[^1]) ? 2 : 1)];
    }

    private void ClickOk()
    {
        if (www is not null) return;
        rolling?.Stop(complete: true);
        rolename = nameTxt.Value;
        if (rolename.Length == 0)
        {
            Alert.Show(C.c("请输入角色名"));
            return;
        }
        Log.C("www create");
        var conf = Proxies.conf;
        var url = Address.Of(URLData.Create, conf.httpHost, conf.plat.name, conf.username, conf.serverid, rolename, Number(campid), Number(sex));
        Core.useWaiting = true;
        Core.FetchBegin();
        www = new Question<CreateRoleDown>(BinaryCodec.ProcessUrl(url, conf.username), CreateDone);
        Proxies.point.Record(PointProxy.RoleSent);
    }

    private void CreateDone(CreateRoleDown? result)
    {
        Settle();
        if (result is null) Alert.Show(Outage.Text, ClickOk, okLabel: C.c("重连"));
        else if (result.status == Status.HasRole) Alert.Show(Errors.ReadError(Status.HasRole, Errors.REG_ERRORS), Back, Back);
        else if (result.status != 0) Alert.Show(Errors.ReadError(result.status, Errors.REG_ERRORS));
        else
        {
            Proxies.conf.roleid = result.roleid;
            Proxies.conf.rolename = rolename;
            Proxies.conf.hashcode = result.hashcode;
            Proxies.plat.CreateRole();
            DispatchEvent(Event.COMPLETE);
            Object.Destroy();
        }
    }

    // The captain was made on another machine, or by a request whose answer was lost. The next registration finds them.
    private static void Back() => Proxies.scene.LoadScene(SceneName.Signin);

    private void Settle()
    {
        www = null;
        Core.FetchDone();
        Core.useWaiting = false;
    }

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
