namespace Gallery.signin;

public sealed class ServerListPage : SigninStage
{
    [Case] public void One_server() => Show(1);
    [Case] public void A_full_page() => Show(15);
    [Case] public void Forty_servers() => Show(40);

    private static void Show(int count)
    {
        Servers(count);
        Account("isabel_vane");
        Open();
        Click("serverBtn");
    }
}
