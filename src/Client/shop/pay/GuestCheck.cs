namespace Client.shop.pay;

/// <summary>A guest's account lives on one device only, and so would what they pay for.</summary>
public static class GuestCheck
{
    public static void Then(Action charge)
    {
        if (AccountsFile.Read()?.dReg?.accountPlat != PlatPlugins.GUEST_SIGN) charge();
        else Alert.Show(C.c("您目前处于游客状态，建议您先绑定账号，保证充值结果不会丢失"), Proxies.menu.ShowAccount, charge,
            okLabel: C.c("绑定账号"), cancelLabel: C.c("继续充值"));
    }
}
