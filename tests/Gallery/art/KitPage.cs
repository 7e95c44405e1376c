/*
 * Builds one layout text on a panel of 1920 by 1080 and hangs it on Stage, which Prepare has made
 * anew for the case. Art with states is written by States, four panels at a time, and Row puts
 * such a set into a row of its own. Glyphs and wells come from short lists inside the text; the
 * other parts are spelled out at fixed places, so whatever grows has to be checked against its
 * neighbours by hand.
 */
using Engine.layouts;

namespace Gallery.art;

/// <summary>All parts of the interface on one page. Look at it at 1280x720, 1920x1080 and 2560x1440: each is crisp.</summary>
public sealed class KitPage : GalleryPage
{
    /// <summary>
    /// Quotes need no escape in this raw text, but each brace opens a C# expression, so the layout
    /// itself can't contain one. The glyph list is split at single spaces: "lock" becomes kit/lock,
    /// and a doubled space would ask for a picture named "kit/". Range(0, 9) gives the wells 0 to
    /// 8.
    /// </summary>
    [Case]
    public void All_parts() => Layouts.BuildText($"""
        <panel color="#1D4A5E" size="1920 1080">
          <group x="40" y="40" width="600" height="400"><panel art="kit/shadow" x="-40" y="-30" right="-40" bottom="-50"/><panel art="kit/window"/><label style="title" y="8" height="72">窗口</label><picture art="kit/title-left" x="120" y="32"/><picture art="kit/title-right" right="120" y="32"/>
            <picture art="kit/back" x="22" y="10"/><picture art="kit/close" right="22" y="10"/>
            <panel art="kit/panel-sunk" x="30" y="122" width="260" height="246"/><panel art="kit/panel-raised" x="308" y="122" width="262" height="112"/><panel art="kit/card" x="308" y="250" width="122" height="118"/><panel art="kit/card-on" x="448" y="250" width="122" height="118"/></group>

          <column x="690" y="40" width="700" gap="14">
            {Row("kit/button-main", "238 72")}{Row("kit/button-plain", "238 72")}{Row("kit/button-quiet", "238 72")}
            <row gap="14">{States("kit/button-small", "104 52")}{States("kit/button-round", "52")}</row>
            <row gap="14">{States("kit/button-medal", "88")}<picture art="kit/badge-level"/><panel art="kit/plate" size="200 46"/></row>
          </column>

          <column x="1430" y="40" width="450" gap="16">
            <row gap="6"><panel art="kit/tab-on" size="144 64"/><panel art="kit/tab" size="144 64"/><panel art="kit/tab" size="144 64"/></row>
            <row gap="20">
              <column width="150" gap="8"><panel art="kit/side-tab-on" size="150 62"/><panel art="kit/side-tab" size="140 62"/><panel art="kit/side-tab" size="140 62"/></column>
              <column gap="8"><panel art="kit/row" height="62"/><panel art="kit/row-on" height="62"/></column>
            </row>
            <panel art="kit/heading" height="44"/><panel art="kit/divider" height="30"/>
          </column>

          <column x="40" y="500" width="600" gap="16">
            <row gap="20"><panel art="kit/field" size="290 56"/><panel art="kit/field-search" size="290 56"/></row>
            <row gap="20"><bar value=".9" width="290"/><bar style="green" value=".7" width="290"/></row><row gap="20"><bar style="red" value=".5" width="290"/><bar style="blue" value=".3" width="290"/></row>
            <row gap="22" height="56" align="left middle"><slider name="s" min="0" max="10" value="6" width="240"/><picture art="kit/toggle-on"/><picture art="kit/toggle"/><picture art="kit/wait" size="56"/></row>
            <row gap="22" align="left middle"><picture art="kit/check-on"/><picture art="kit/check"/><picture art="kit/radio-on"/><picture art="kit/radio"/><picture art="kit/star"/><picture art="kit/dot"/><panel art="kit/dot-number" size="44 34"/><picture art="kit/page-on"/></row>
          </column>

          <row x="690" y="500" size="700 160" gap="20"><panel art="kit/tooltip" size="216 130"/><panel art="kit/alert" size="216 130"/></row>
          <panel art="kit/toast" x="690" y="690" size="700 70"/>
          <column x="1430" y="450" size="450 340" gap="18" align="center"><panel art="kit/ribbon" size="440 84"/><panel art="kit/plaque" size="360 64"/><row gap="40" align="center"><picture art="kit/portrait-round" size="140"/><picture art="kit/portrait-square" size="140"/></row></column>

          <row x="40" y="810" size="1840 70" gap="26" align="left middle">{string.Concat("lock plus minus question magnifier tick cross arrow-left arrow-right arrow-up arrow-down".Split(' ').Select(static glyph => $"<picture art=\"kit/{glyph}\"/>"))}</row>
          <row x="40" y="920" size="1840 120" gap="18" align="left middle">{string.Concat(Enumerable.Range(0, 9).Select(static quality => $"<picture art=\"kit/well-{quality}\" size=\"110\"/>"))}<space width="30"/><money name="gold"/></row>
        </panel>
        """, Stage);

    /// <summary>
    /// Four panels of 160 and three gaps of 14 make 682, which fits the column of 700. At 238 they
    /// would take 994 and run from 690 to 1684, over the column that begins at 1430. The
    /// replacement is plain text: "238 72" becomes "160 72", and a size without 238 stays as it is.
    /// </summary>
    private static string Row(string art, string size) => $"<row gap=\"14\">{States(art, size.Replace("238", "160"))}</row>";

    /// <summary>
    /// The bare name comes first, then the three suffixes: kit/tab would give kit/tab,
    /// kit/tab-hover and so on. There is no row around the panels, so the caller has to bring one,
    /// and two sets can share it. One more suffix would widen each Row by 174, to 856.
    /// </summary>
    private static string States(string art, string size) => string.Concat(((string[])["", "-hover", "-pressed", "-disabled"]).Select(state => $"<panel art=\"{art}{state}\" size=\"{size}\"/>"));
}
