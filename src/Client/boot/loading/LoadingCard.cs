using System.Numerics;

namespace Client.boot.loading;

/// <summary>What all loading screens show: a ship with its story, and a bar.</summary>
public sealed class LoadingCard
{
    private static readonly (string Word, string Art)[] Marks = [("火炮", "first/bar-red"), ("航速", "first/bar-blue"), ("货舱", "first/bar-gold")];

    private readonly MonoWapper view;
    private readonly Bar bar;

    public LoadingCard(MonoWapper view)
    {
        this.view = view;
        bar = view.GetChild<Bar>("progress");
        foreach (var (i, (word, art)) in Marks.Index())
        {
            view.Write("wordG/" + i, C.c(word));
            view.GetChild<Image>($"barG/{i}/fill").Picture = Pictures.Get(art);
        }
    }

    /// <summary>How full the bar is, from 0 to 1.</summary>
    public float Done => bar.Value;

    public void ShowAnyOf(IReadOnlyList<MainLoadingData.ShipData> ships) => Show(ships[Chance.Between(0, ships.Count)]);

    public void Show(MainLoadingData.ShipData ship)
    {
        view.GetChild<Image>("imgPic").Picture = Proxies.res.LoadSprite("View/Loading/loadPic_" + ship.id);
        view.Write("nameTxt", C.c(ship.name));
        view.Write("ageTxt", C.c(ship.age));
        view.Write("introTxt", C.c(ship.intro).Replace("。", "。\n").TrimEnd());
        foreach (var (i, value) in new[] { ship.guns, ship.speed, ship.hold }.Index()) view.GetChild<Bar>("barG/" + i).Value = value;
    }

    public void Stand(float done)
    {
        bar.Value = done;
        view.Write("percentTxt", $"{MathF.Round(done * 100)}%");
        var knob = view.Find("progress/knob").Rect!;
        knob.Pivot = new Vector2(.5f);
        knob.Anchor = new Vector2(done, .5f);
        knob.AnchoredPosition = default;
    }
}
