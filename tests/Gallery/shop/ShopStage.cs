using Gallery.harbour;
using Harbour;
using Harbour.ready;
using Harbour.shop;

namespace Gallery.shop;

/// <summary>A trader who has bought nothing yet, at a real harbour.</summary>
public abstract class ShopStage : HarbourPage
{
    /// <param name="bought">Products that the trader has paid for after all.</param>
    protected void Open(Action window, Action<Captain>? prepare = null, params string[] bought)
    {
        var roleid = Home.NewCaptain(Ready.Trader);
        Home.With(roleid, captain =>
        {
            ReadyCustomer.HasBoughtNothing(captain);
            var products = Home.Get<Harbour.shop.pay.Products>();
            foreach (var id in bought) Home.Get<Harbour.shop.pay.Deliveries>().Deliver(captain, products.Named(id), 1, products.Monday.DayNumber);
            prepare?.Invoke(captain);
        });
        LogIn(roleid, window);
    }

    /// <summary>Opens a window and, once it has had its answer, taps what lies at these paths in it.</summary>
    protected static Action Tapping(Action window, params string[] paths) => () =>
    {
        window();
        for (var i = 0; i < paths.Length; i++)
        {
            var path = paths[i];
            Client.framework.Core.delay.SetTimeOut(() => Tap(Client.framework.gui.Panel.Front!.Find(path)), .15f * (i + 1));
        }
    };

    private static void Tap(Engine.scene.SceneObject it) => (it.Get<Engine.ui.Button>()?.Clicked ?? it.Get<Client.framework.gui.UIInteractiveObject>()?.onClick)?.Invoke();
}
