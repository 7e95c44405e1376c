using Client.data;
using Client.ui;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Tests.ui;

public sealed class PlayerFaceTests : WidgetTest
{
    private static readonly string[] Names = [.. Enumerable.Range(0, 200).Select(static i => $"玩家{i}")];

    private static Image Place() => Build("""<picture name="face" size="100"/>""").Get<Image>()!;

    private static (Picture?, Picture?, bool) LookOf(Image place) =>
        (place.Picture, place.Object.Find("flag")!.Get<Image>()!.Picture, place.Object.Find("bust")!.Get<Image>()!.Mirrored);

    [Fact]
    public void Two_hundred_players_with_one_face_look_apart_and_each_is_the_same_in_every_place()
    {
        var (one, other) = (Place(), Place());
        var looks = Names.Select(name =>
        {
            PlayerFace.Show(one, ResidData.BODY_MALE, name);
            PlayerFace.Show(other, "captain_128tx13.psd", name);
            Assert.Equal(LookOf(one), LookOf(other));
            return LookOf(one);
        }).ToList();
        Assert.InRange(looks.Distinct().Count(), 180, 200);
    }

    [Fact]
    public void A_place_that_showed_a_player_shows_a_pirate_alone()
    {
        var place = Place();
        PlayerFace.Show(place, ResidData.BODY_FEMALE, Names[0]);
        PlayerFace.Show(place, "captain_101", Names[0]);
        Assert.All(place.Object.Children, static part => Assert.False(part.Active));
    }
}
