using Client.framework;
using Engine.effects;
using Engine.ui;
using Gallery.effects;
using Protocol.texts;
using Tests.engine;

namespace Tests.state;

/// <summary>The gallery plays every effect as the game does, with its real tables and pictures.</summary>
public sealed class EffectPlayTests : EngineTest
{
    public static TheoryData<string> Cases => [.. GalleryCase.All.Where(it => it.Page == typeof(EffectsPage)).Select(it => it.Name)];

    [Theory, MemberData(nameof(Cases))]
    public void An_effect_has_its_pictures_speaks_traditional_Chinese_and_ends(string name)
    {
        GalleryCase.All.Single(it => it.Page == typeof(EffectsPage) && it.Name == name).Open(Time);
        Play(.4);
        var playing = new[] { Core.aniCanvas, Core.uiCanvas }.SelectMany(canvas => canvas.gameObject.GetBelow<Step>())
            .Select(step => step.Object).Where(it => it.GetAbove<Client.mainui.MainUI>() is null).Distinct().ToList();
        Assert.NotEmpty(playing);
        Assert.DoesNotContain(playing, it => it.Get<Image>() is { IsEnabled: false });
        Assert.All(playing.SelectMany(it => it.GetBelow<Text>()), text => Assert.Equal(Traditional.Of(text.Value), text.Value));

        Play(10);
        Assert.All(playing, it => Assert.True(it.IsDestroyed, it.Name));
    }
}
