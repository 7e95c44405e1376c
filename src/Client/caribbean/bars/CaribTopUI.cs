using Client.mainui.buttons;

namespace Client.caribbean.bars;

/// <summary>The small buttons in the upper right corner. In the Caribbean all are there from the start.</summary>
public sealed class CaribTopUI : MainBtnBar, IDisposable
{
    public CaribTopUI(SceneObject parent) : base(MonoWapper.GetView("module/carib/caribTop", parent))
    {
        foreach (var (name, id) in ((string, int)[])[("mapBtn", 4), ("sysBtn", 3), ("rankBtn", 31), ("palaceBtn", 32), ("dailyBtn", 38), ("mallBtn", 36)])
            Add(new MainBtnItem(Find(name)!, id)).SetActive(true);
    }

    public void Dispose() => transform.Destroy();
}
