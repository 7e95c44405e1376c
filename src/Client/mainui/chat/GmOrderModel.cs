using System.Globalization;

namespace Client.mainui.chat;

/// <summary>What staff type after an "@": a function and its values, as in "item#id:2101#num:5". The server decides who may.</summary>
public sealed class GmOrderModel : Model
{
    public GmOrderModel() => conn.AddEventListener(CMD.Gm, ResultGM);

    /// <summary>False: a number can't be read, and nothing was sent.</summary>
    public bool Gm(string order)
    {
        var pieces = order.Split('#');
        var gm = new up.Gm { func = pieces[0] };
        foreach (var piece in pieces.Skip(1))
        {
            if (piece.Split(':') is not [var key, var value]) continue;
            var isNumber = int.TryParse(value, CultureInfo.InvariantCulture, out var number);
            switch (key)
            {
                case "num" or "id" or "arg1" when !isNumber: return false;
                case "num": gm.num = number; break;
                case "id": gm.id = number; break;
                case "arg1": gm.arg1 = number; break;
                case "name": gm.name = value; break;
                case "arg2": gm.arg2 = value; break;
            }
        }
        conn.Send(CMD.Gm, gm);
        return true;
    }

    private static void ResultGM(Event e)
    {
        if (Errors.CheckOk((RecvEvent)e)) Proxies.notice.NoticeToChat(C.c("命令发送成功"));
    }
}
