namespace Client.boot.feedback;

/// <summary>A long text to read, such as the rules of a feature.</summary>
public sealed class ReadMe : Panel
{
    private string intro = "";
    private Text txt = null!;

    public static void Show(string intro) => InitPanel<ReadMe>("readme", LayerDistance.Lv3).intro = intro;

    protected override void InitFace() => txt = GetChild<Text>("introTxt/view/content/txt");

    protected override void OnLive()
    {
        txt.Value = intro;
        GetChild<ScrollView>("introTxt").ToStart();
        SetVisible(true);
    }
}
