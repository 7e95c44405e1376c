namespace Client.caribbean.hunt;

public sealed record Finder(string Name, string Server, int Title, int Item);

public sealed class RareModel : Model
{
    public void XunbaoRareWatch(int cityid, Action<List<Finder>> done, Action refused) =>
        conn.Fetch(CMD.XunbaoRareWatch, recv =>
        {
            if (Errors.CheckOk(recv)) done(((down.XunbaoRareWatch)recv.param).ranklist.ConvertAll(static it => new Finder(it.rolename, it.server, it.titleId, it.id)));
            else refused();
        }, new up.XunbaoRareWatch { cityid = cityid });

    public void DiaobaoRareWatch(Action<List<Finder>> done, Action refused) =>
        conn.Fetch(CMD.DiaobaoRareWatch, recv =>
        {
            if (Errors.CheckOk(recv)) done(((down.DiaobaoRareWatch)recv.param).ranklist.ConvertAll(static it => new Finder(it.rolename, it.server, it.titleId, it.id)));
            else refused();
        }, new up.DiaobaoRareWatch());
}
