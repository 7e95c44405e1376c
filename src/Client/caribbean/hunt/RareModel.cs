namespace Client.caribbean.hunt;

public sealed record Finder(string Name, string Server, int Title, int Item);

public sealed class RareModel(Panel window, Action<List<Finder>> done) : WindowModel(window)
{
    public void XunbaoRareWatch(int cityid) => Ask<down.XunbaoRareWatch>(new up.XunbaoRareWatch { cityid = cityid },
        answer => done(answer.ranklist.ConvertAll(static it => new Finder(it.rolename, it.server, it.titleId, it.id))));

    public void DiaobaoRareWatch() => Ask<down.DiaobaoRareWatch>(new up.DiaobaoRareWatch(),
        answer => done(answer.ranklist.ConvertAll(static it => new Finder(it.rolename, it.server, it.titleId, it.id))));
}
