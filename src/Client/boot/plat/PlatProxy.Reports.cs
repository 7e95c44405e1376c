namespace Client.boot.plat;

// What channels want to know of a role and its doings. They come with the channels' adapters; without one nobody asks.
public sealed partial class PlatProxy
{
    public void Init() { }
    public void SetData(string key) { }
    public void LevelChanged(Event e) { }
    public void CreateRole() { }
    public void Pruchased(Event e) { }

    /// <param name="e">Null: the game ends.</param>
    public void LogOut(Event? e) { }
    public void OnLogin(string username) { }
    public void RegSelfAccount(string username) { }
    public void RecordFeiqian(long feiqian, string typeName) { }
    public void UseTongbao(long tongbao, string typeName) { }
    public void UseItem(string itemName, int count) { }
}
