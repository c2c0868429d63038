/*
 * Draws one sheet of sample texts, each row trying something else: outlines and shadows, colours
 * and sizes inside a text, line breaks in Japanese and English, shrinking, an ellipsis and small
 * print. BuildAsync puts a canvas with a paper ground into the scene and stacks the rows on it,
 * top to bottom.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Layout;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery;

/// <summary>What texts can do, in both languages.</summary>
sealed class TextExhibit : IExhibit
{
    public string Name => "text";
    /// <summary>
    /// Both languages are on the same sheet, so Showing makes one picture and not two.
    /// </summary>
    public bool IsWordless => true;

    static readonly Color ink = Color.Hex("#5b3a36"), paper = Color.Hex("#fffcf5"), coral = Color.Hex("#f0846f");

    /// <summary>
    /// A new style at each call; the rows change it through copies.
    /// </summary>
    static TextStyle Ink(float size) => new() { Size = size, Paint = new(ink) };

    /// <summary>
    /// The column keeps the sizes of its rows, so the height given here is the room a text has to
    /// wrap, shrink or be cut in.
    /// </summary>
    static SceneObject Row(string text, TextStyle style, float height) => new("row", Place.Sized(960, height)) { new Label(text, style) };

    public Task BuildAsync(GameHost host)
    {
        // The nine rows take 1048 and their eight gaps 144, together 1192, which a further row has
        // to be added to.
        new SceneObject("canvas", new RectTransform())
        {
            new Canvas(),
            new SceneObject("paper", Place.Fill()) { new Image(paper) },
            new SceneObject("rows", Place.Fill(60, 60, 60, 60))
            {
                new Column { Gap = 18, KeepSizes = true },
                Row("ひだまり食堂", new() { Font = FontFamilies.Black, Size = 110, Paint = new(coral) { Outline = 10, OutlineColor = Color.White, Shadow = new(0, -8), ShadowColor = Color.Hex("#4a2c4055") } }, 160),
                Row("Hidamari Diner", new() { Font = FontFamilies.ExtraBold, Size = 64, Paint = new(Color.Hex("#f2b84b")) { LowerColor = coral, Outline = 6, OutlineColor = ink } }, 100),
                Row("<color=#e0694f>ラーメン</color>が <size=60>880</size> 円。\n「いらっしゃいませ」と、ネコたちが むかえます。", Ink(35), 170),
                Row("長い日本語の文章は、句読点や「かぎかっこ」が行の頭に来ないように折り返されます。小さい「っ」や「ょ」も、数字の 12,480 も同じです。", Ink(35) with { Horizontal = HorizontalAlignment.Left }, 230),
                Row("A longer English sentence breaks between its words, never inside <color=#5fb0a4>Hidamari Diner</color>, and keeps its line.", Ink(35) with { Horizontal = HorizontalAlignment.Left }, 170),
                Row("この文字は箱に合わせて小さくなります Auto size", Ink(60) with { SmallestSize = 20, Wraps = false }, 70),
                Row("この文字は長すぎるので、さいごが点になります。そのあとは見えません。そのあとは見えません。", Ink(35) with { Overflow = TextOverflow.Ellipsis, Horizontal = HorizontalAlignment.Left }, 60),
                Row("14 ちいさな文字 small print ▶×★✓ か゛", Ink(28), 44),
                Row("26 もっとも小さい文字 The smallest in use", Ink(26), 44),
            },
        }.Place(null);
        return Task.CompletedTask;
    }
}
