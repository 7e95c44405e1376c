namespace Client.battle.hud;

/// <summary>One side of a battle: portrait, camp, name, level and power.</summary>
[Patchable]
public sealed class FightHeadUI(SceneObject image, SceneObject camp, SceneObject powerTxt, SceneObject texts) : UIItem(texts)
{
    private readonly CampUI campUI = new(camp, texts.Find("campTxt")!);
    private string? currRes;   // whose portrait; null: none yet

    /// <summary>Of a display that has the layout fightHeads in it.</summary>
    /// <param name="side">1: the left one; 2: the right.</param>
    public static FightHeadUI Of(UIItem display, int side) =>
        new(display.Find($"bg/UI{side}/head{side}")!, display.Find($"bg/camp{side}")!, display.Find($"power{side}")!, display.Find($"txt{side}")!);

    public void Show(down.Fighter fighter)
    {
        var player = Proxies.player.vo;
        var npc = fighter.foo == 1 ? FubenData.GetNpcName(fighter.fooId) : null;
        var isMine = Proxies.player.InCarib() && fighter.name == player.name && fighter.server == player.server;
        campUI.ShowCamp(fighter.campid);
        Write("name", npc?.name ?? Markup.Plain(fighter.name));
        Write("lvTxt", fighter.roleLevel);
        powerTxt.Get<Text>()!.Value = Txt.Format("{0}", isMine ? Proxies.carib.GetMaxPower() : fighter.power);

        // A pirate would wear the face of a player; the table knows a ship or a face of their own.
        var portrait = npc?.resid ?? (fighter is { foo: 1, fooId: 0, resid: not "" } ? fighter.resid : ResidData.GetLeadBody(fighter.resid));
        if (portrait + fighter.name == currRes) return;
        currRes = portrait + fighter.name;
        var face = image.Get<Image>()!;
        PlayerFace.Show(face, portrait, fighter.name, looksLeft: face.Mirrored);
    }
}
