namespace Client.shop.friends;

/// <summary>Takes the code of whoever has invited the player.</summary>
public sealed class InviteCode : Panel
{
    public static void Show(InviteModel pm) => InitPanel<InviteCode>("inviteCode", LayerDistance.Lv2).pm = pm;

    private InviteModel pm = null!;

    protected override void InitFace()
    {
        var award = PlatData.invitecodeAward.FirstOrDefault() ?? new();
        new IconShelf(Find("icons")).Show(new AwardIconVo { money = award.money, feiqian = award.feiqian, items = ProtobufUtils.GetItems(award.item) });
        _ = new XButton(Find("btn"), C.c("确定"), ClickOk);
        Object.Add<FormKeys>().Use(ClickOk, [GetChild<TextField>("input")]);
        SetVisible(true);
    }

    private void ClickOk()
    {
        var code = GetChild<TextField>("input").Value;
        Log.C(code);
        pm.FillInviteCode(code);
    }
}
