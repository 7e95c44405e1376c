using Client.boot;
using Client.boot.plat;
using Engine.ui;

namespace Gallery.signin;

/// <summary>The sign-in screen.</summary>
public sealed class SigninPage : SigninStage
{
    [Case]
    public void Signed_in()
    {
        Account("isabel_vane");
        Open();
    }

    [Case]
    public void Signed_out()
    {
        Open();
        Click("login/bg/closeBtn");
    }

    [Case] public void Log_in() => Open();

    [Case]
    public void Log_in_without_a_password()
    {
        Open();
        At<TextField>("login/aTxt").Value = "isabel_vane";
        Click("login/btn1");
    }

    [Case]
    public void Registration_refused()
    {
        Open();
        Click("login/btn0");
        At<TextField>("reg/aTxt").Value = "isabel_vane";
        (At<TextField>("reg/pTxt").Value, At<TextField>("reg/p1Txt").Value) = ("amber", "ember");
        Click("reg/btn0");
    }

    [Case]
    public void Longest_names()
    {
        Proxies.conf.versionData.datas[0].servername = "風暴與黎明之間的最後一座燈塔·二百三十七區";
        Account("the_very_last_of_the_great_northern_navigators@example.com");
        Open();
    }

    [Case]
    public void No_servers()
    {
        Servers(0);
        Account("isabel_vane");
        Open();
    }

    [Case]
    public void A_guest_leaves()
    {
        Account("guest4711", PlatPlugins.GUEST_SIGN);
        Open();
        Click("btnStatus");
    }
}
