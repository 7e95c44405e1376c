using Client.boot.create;
using Client.boot.signin;
using Engine.ui;

namespace Gallery.signin;

/// <summary>A new captain.</summary>
public sealed class RoleCreatePage : SigninStage
{
    [Case] public void Red_north() => Show(1);
    [Case] public void Blue_west() => Show(2);

    [Case]
    public void Longest_name()
    {
        var view = Show(2);
        Client.framework.Core.delay.SetTimeOut(() => view.GetChild<TextField>("nameTxt").Value = "菲歐娜·斯威夫特一世", 1);
    }

    private static RoleCreate Show(int camp) => RoleCreate.Show(new RegDown { campid = camp });
}
