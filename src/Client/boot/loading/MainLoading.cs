using System.Collections;

namespace Client.boot.loading;

/// <summary>
/// The screen with a ship and its story, shown while the game starts and while a player comes in. It outlives the change of
/// scenes and goes when the player is in the game.
/// </summary>
public sealed partial class MainLoading : UIWapper
{
    public static MainLoading? instance { get; private set; }   // null: the player is in the game

    /// <summary>One covers the screen, perhaps on its way out.</summary>
    public static bool IsInSight => Core.uiCanvas.gameObject.Children.Any(static it => it.Get<MainLoading>() is { isVisible: true });

    private const float Patience = .8f, Rising = .25f, Fading = .6f;   // seconds
    private Text progressText = null!;
    private LoadingCard card = null!;
    private Tween? growth;   // null: the bar has never moved
    private Routine? passage;   // the last coming or going; null: there was none

    /// <summary>The one that lives, or a new one.</summary>
    public static MainLoading Init() => instance ??= InitUI<MainLoading>("module/MainLoading", Core.uiCanvas, (float)LayerDistance.Lv1);

    protected override void InitAwake()
    {
        progressText = GetChild<Text>("txt");
        card = new LoadingCard(this);
        Write("versionTxt", $"{Config.version}({Config.versionCode})");
        card.Stand(0);
        ShowIntro();
    }

    protected override void InitStart() => DispatchEvent(LoadingEvent.INIT_START);

    protected override void OnDispose()
    {
        loginPm?.Clear();
        if (instance == this) instance = null;
    }

    /// <summary>A start that is over in a moment shows none of this: nobody could read it, and its pictures would only take time.</summary>
    public void ShowIfItLasts()
    {
        Screen.IsCovered = true;
        Object.GetOrAdd<FadeGroup>().Opacity = 0;
        passage = Run(Come());
    }

    private IEnumerator Come()
    {
        yield return Wait.Seconds(Patience);
        Screen.IsCovered = false;
        var fade = Object.GetOrAdd<FadeGroup>();
        for (; fade.Opacity < 1; fade.Opacity = MathF.Min(1, fade.Opacity + Clock.Delta / Rising)) yield return null;
    }

    /// <summary>Fades over the scene below, once all that is to be seen there has arrived, and is hidden then.</summary>
    /// <param name="then">Null: nothing follows.</param>
    public void GiveWay(Action? then = null)
    {
        passage?.Stop();
        if (Object.Get<FadeGroup>() is { Opacity: 0 }) Hide(then);
        else passage = Run(Exit(then));
    }

    private IEnumerator Exit(Action? then)
    {
        ShowProgress(1);
        yield return SceneCover.UntilWhole();
        var fade = Object.GetOrAdd<FadeGroup>();
        fade.TakesTouches = false;
        for (var left = Fading; left > 0; left -= Clock.Delta)
        {
            fade.Opacity = left / Fading;
            yield return null;
        }
        Hide(then);
    }

    private void Hide(Action? then)
    {
        SetVisible(false);
        StandWhole();
        then?.Invoke();
    }

    private void StandWhole()
    {
        Screen.IsCovered = false;   // an exit may have been broken off
        var fade = Object.Get<FadeGroup>();
        fade?.Opacity = 1;
        fade?.TakesTouches = true;
    }

    /// <summary>Another ship each time.</summary>
    public void ShowIntro() => ShowIntro(MainLoadingData.shipList[Chance.Between(0, MainLoadingData.shipList.Count)]);

    public void ShowIntro(MainLoadingData.ShipData ship)
    {
        card.Show(ship);
        var logo = Proxies.res.LoadSprite("plat/loading");
        var place = GetChild<Image>("platPic");
        place.Object.Active = logo is not null;
        if (logo is null) return;
        place.Picture = logo;
        place.NaturalSize();
    }

    public void ShowTips(string text) => progressText.Value = text;

    /// <param name="done">How much of the way lies behind, from 0 to 1.</param>
    public void ShowTips(string text, float done)
    {
        ShowTips(text);
        ShowProgress(done);
    }

    public void ShowProgress(float done)
    {
        growth?.Stop();
        var from = card.Done;
        growth = Tween.Start(Object, .6f, t => card.Stand(from + (done - from) * t));
    }
}
