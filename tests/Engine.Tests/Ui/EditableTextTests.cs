/*
 * Checks caret, selection and composition of an EditableText without any control around it. With()
 * sets up a text and a caret, a test calls the edits, and Look() draws the outcome as one string
 * to compare.
 */
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Engine.Tests.Ui;

public class EditableTextTests
{
    /// <summary>"[" and "]" mark the anchor and the caret, "|" both.</summary>
    static string Look(EditableText text)
    {
        // The later mark goes in first, so that the place of the earlier one still holds.
        var marked = text.Caret == text.Anchor ? text.Text.Insert(text.Caret, "|")
            : text.Text.Insert(text.SelectionEnd, text.Caret > text.Anchor ? "]" : "[").Insert(text.SelectionStart, text.Caret > text.Anchor ? "[" : "]");
        return marked;
    }

    static EditableText With(string text, int caret)
    {
        var made = new EditableText();
        made.Replace(text);
        made.Place(caret);
        return made;
    }

    [Fact]
    public void Keys_edit_whole_letters()
    {
        // か with its combining mark and the cat are two chars each, so 6 is the end of the text.
        // Deleting or stepping must take such pairs whole.
        var text = With("か\u3099ねこ😺", 6);
        text.Delete(forward: false);
        Assert.Equal("か\u3099ねこ|", Look(text));
        text.Place(0);
        text.Step(forward: true, select: false);
        Assert.Equal("か\u3099|ねこ", Look(text));
        text.Step(forward: true, select: true);
        Assert.Equal("か\u3099[ね]こ", Look(text));
        // With a selection, a step without selecting only drops it and lands on its near edge.
        text.Step(forward: false, select: false);
        Assert.Equal("か\u3099|ねこ", Look(text));
        text.Delete(forward: false);
        text.SelectAll();
        // Replaces the selection and leaves out line breaks and tabs.
        text.Insert("いぬ\r\n\tです");
        Assert.Equal("いぬです|", Look(text));
    }

    [Theory]
    [InlineData("ねこねこ", 2, "ねこねこ", "ねこ|ねこ")]
    [InlineData("ねこ ", 2, "ねこ", "ねこ|")]
    [InlineData(" ねこ", 3, "ねこ", "ねこ|")]
    [InlineData("か゛ねこ", 3, "がねこ", "がね|こ")]
    [InlineData("ながいなまえ", 6, "なまえ", "なまえ|")]
    [InlineData("ねこ", 1, "", "|")]
    public void A_text_written_back_keeps_the_caret_among_its_letters(string before, int caret, string after, string look)
    {
        var text = With(before, caret);
        text.Replace(after);
        Assert.Equal(look, Look(text));
    }

    [Fact]
    public void A_composition_is_shown_but_is_no_text_until_it_is_done()
    {
        var text = With("黒です", 1);
        text.Compose("ねこ", 2);
        // The composition stands at caret 1 with its own caret at 2, so the shown caret is 1 + 2 =
        // 3. After the replacement below the caret is at 2, hence 4.
        Assert.Equal(("黒です", "黒ねこです", 3), (text.Text, text.Shown, text.ShownCaret));
        text.Replace("白黒です");
        Assert.Equal(("白黒ねこです", 4), (text.Shown, text.ShownCaret));
        text.Compose("", 0);
        text.Insert("猫");
        Assert.Equal("白黒猫|です", Look(text));
        text.Compose("たち", 2);
        text.FinishComposition();
        Assert.Equal("白黒猫たち|です", Look(text));
    }
}
