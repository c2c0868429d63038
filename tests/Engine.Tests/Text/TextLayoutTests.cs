/*
 * Checks how a TextLayout breaks, measures and cuts a text and how it finds places in it. A test
 * sets Text, Style and Area and reads the results; setting another Style on the same layout must
 * give new results. Most numbers rest on Japanese letters being as wide as the font size, so
 * widths can be counted in letters. Positions in the text count the signs of PlainText, in which
 * understood tags are gone.
 */
using System.Numerics;
using Hidamari.Engine.Text;
using Xunit;

namespace Hidamari.Engine.Tests.Text;

public class TextLayoutTests
{
    static TextStyle Plain(float size) => new() { Size = size };

    /// <summary>
    /// Start and End are places in PlainText. The ellipsis is no part of it and is added here from
    /// the flag of the line.
    /// </summary>
    static string LinesOf(TextLayout layout)
    {
        var lines = new List<string>();
        foreach (var line in layout.Lines) lines.Add(layout.PlainText[line.Start..line.End] + (line.EndsWithEllipsis ? "…" : ""));
        return string.Join('|', lines);
    }

    /// <summary>
    /// The width is given in letters of size 10. In the first case 。 would be the sixth of five and
    /// may not begin a line, so it takes は down with it. Latin letters are narrower: nine of
    /// "Antidisestablish" fit into the width of five. A line break at the very end opens no further
    /// line.
    /// </summary>
    [Theory]
    [InlineData("こんにちは。", 5, "こんにち|は。")]
    [InlineData("あい「うえ」お", 3, "あい|「う|え」お")]
    [InlineData("おもちゃの箱", 3, "おも|ちゃの|箱")]
    [InlineData("ラーメンを食べる", 5, "ラーメンを|食べる")]
    [InlineData("あのラーメン", 3, "あの|ラーメ|ン")]
    [InlineData("売上は12,800円です", 5, "売上は|12,800円|です")]
    [InlineData("全部で１２３コ", 5, "全部で|１２３コ")]
    [InlineData("そうか……ね", 4, "そう|か……ね")]
    [InlineData("あと100%です", 4, "あと|100%で|す")]
    [InlineData("お菓子 お茶", 3, "お菓子|お茶")]
    [InlineData("いいねの こうかが ふえる", 7, "いいねの|こうかが|ふえる")]
    [InlineData("え いいねのこうか", 6, "え いいねの|こうか")]
    [InlineData("お菓子\u00A0お茶", 4, "お菓|子\u00A0お茶")]
    [InlineData("a cat's well-kept bowl", 4, "a cat's|well-|kept|bowl")]
    [InlineData("All sales:\u00A05,000 today", 7, "All|sales:\u00A05,000|today")]
    [InlineData("Antidisestablish", 5, "Antidises|tablish")]
    [InlineData("上\n\n下\n", 5, "上||下")]
    [InlineData("一行\r\n二行", 5, "一行|二行")]
    [InlineData("", 5, "")]
    public void Lines_end_where_a_reader_expects_it(string text, float letters, string lines) =>
        Assert.Equal(lines, LinesOf(new() { Text = text, Style = Plain(10), Area = new(letters * 10, 0) }));

    [Fact]
    public void Tags_change_sizes_places_and_widths()
    {
        static float WidthOf(string text) => new TextLayout { Text = text, Style = Plain(20) }.PreferredWidth;

        Assert.Equal(40, WidthOf("ねこ"), .01f);
        // 40 + 20 = 60. Below, the space adds 5 to 40, and the indent puts こ at 40, where it ends
        // at 60; color and voffset add no width.
        Assert.Equal(60, WidthOf("<size=40>ね</size>こ"), .01f);
        Assert.Equal(45, WidthOf("ね<space=5>こ"), .01f);
        Assert.Equal(60, WidthOf("ね<indent=40pix>こ"), .01f);
        Assert.Equal(40, WidthOf("<color=#FF0000>ね</color><voffset=8>こ</voffset>"), .01f);
        Assert.True(WidthOf("AV") < WidthOf("A") + WidthOf("V"), "letters that lean apart move together");
    }

    /// <summary>
    /// Unknown tags and those with unreadable values stay as text, whereas closing tags without an
    /// opening one vanish. A sprite leaves U+FFFC, so it keeps a place in the text.
    /// </summary>
    [Theory]
    [InlineData("<color=#E0694F>赤</color>い<b>字</b>", "赤い字")]
    [InlineData("<wave>1 < 2</wave>", "<wave>1 < 2</wave>")]
    [InlineData("<size=big><color=red>a>b", "<size=big><color=red>a>b")]
    [InlineData("<sprite=0><space=5>120", "\uFFFC120")]
    [InlineData("</size></link>", "")]
    public void Only_tags_that_make_sense_vanish(string text, string plain) => Assert.Equal(plain, new TextLayout { Text = text }.PlainText);

    [Fact]
    public void A_text_without_room_shrinks_then_ends_early()
    {
        var layout = new TextLayout { Text = "ねこのいる食堂へようこそ", Area = new(120, 50) };
        layout.Style = new() { Size = 40, SmallestSize = 10, Overflow = TextOverflow.Ellipsis };
        Assert.Equal("ねこのいる食|堂へようこそ", LinesOf(layout));
        // Twelve letters need two lines of six, and six fit into a width of 120 only up to size
        // 20.
        Assert.InRange(layout.ActualSize, 18, 20);

        layout.Style = layout.Style with { SmallestSize = null };
        Assert.Equal("ねこ…", LinesOf(layout));
        // At size 40 three letters fit a line, so the text needs 12 / 3 = 4 lines. LineCount tells
        // these four although Lines holds only the one that is shown.
        Assert.Equal(4, layout.LineCount);

        layout.Style = new() { Size = 40, MostLines = 2 };
        Assert.Equal("ねこの|いる食", LinesOf(layout));
    }

    [Fact]
    public void Points_find_carets_and_links_in_aligned_lines()
    {
        var layout = new TextLayout
        {
            Text = "規約は<link='https://a.example'>こちら</link>\n読む", Area = new(200, 100),
            Style = new() { Size = 20, Horizontal = HorizontalAlignment.Right, Vertical = VerticalAlignment.Bottom },
        };
        // The first line has six letters of 20 and ends at 200, so it begins at 80. Heights run
        // downwards from 0 to -100, and the second line takes up the lowest 30.
        Assert.Equal(new Vector2(80, -100 + 30), layout.CaretAt(0).Foot, (a, b) => Vector2.Distance(a, b) < .01f);
        Assert.Equal(200, layout.CaretAt(9).Foot.X, .01f);
        // (165 - 80) / 20 = 4.25, nearest to caret 4. In the second line, which begins at 160 with
        // place 7, 181 is nearest to 8.
        Assert.Equal(4, layout.CaretNear(new(165, -60)));
        Assert.Equal(6, layout.CaretNear(new(500, -60)));
        Assert.Equal(8, layout.CaretNear(new(181, -95)));
        // The link begins after three letters, at 80 + 60 = 140: 145 hits it, 135 is still on は.
        Assert.Equal("'https://a.example'", layout.LinkAt(new(145, -60)));
        Assert.Null(layout.LinkAt(new(135, -60)));
        Assert.Null(layout.LinkAt(new(165, -95)));
    }

    [Fact]
    public void The_fonts_have_what_the_texts_of_a_game_need()
    {
        var font = FontFamilies.Bold;
        foreach (var sign in "ひだまり食堂▶×★✓゛゜、。「」！？…～￥") Assert.True(font.Has(sign), sign.ToString());
        // The sign is found only through the fallback font.
        Assert.True(font.Has('嚔') && !font.Has('嚔', orFallback: false));
        Assert.False(font.Has(0x1F600));
    }
}
