using System.Globalization;

namespace Hidamari.Engine.Ui.Text;

/// <summary>One line of text with a caret, a selection and what an input method is still putting together.</summary>
public sealed class EditableText
{
    string shown = "";

    /// <summary>Without the composition: that is no text yet.</summary>
    public string Text { get; private set; } = "";

    /// <summary>Place in <see cref="Text"/>; everything typed goes there.</summary>
    public int Caret { get; private set; }

    /// <summary>The other end of the selection; the caret itself when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public string Composition { get; private set; } = "";
    int compositionCaret;

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public string Selected => Text[SelectionStart..SelectionEnd];

    /// <summary>The text with the composition in its place.</summary>
    public string Shown => Composition == "" ? Text : shown;
    public int ShownCaret => Composition == "" ? Caret : Caret + compositionCaret;

    /// <summary>Another text from outside. The caret stays where it was among the letters around it, and a composition goes on.</summary>
    public void Replace(string text)
    {
        if (text == Text) return;
        var same = text.AsSpan().CommonPrefixLength(Text);
        (Caret, Anchor) = (Follow(Caret), Follow(Anchor));
        Text = text;
        Compose(Composition, compositionCaret);

        int Follow(int place) => place <= same ? place : Math.Clamp(text.Length - (Text.Length - place), same, text.Length);
    }

    /// <summary>Types or pastes in place of the selection; a line has no line feeds.</summary>
    public void Insert(string typed)
    {
        if (typed.AsSpan().ContainsAnyInRange('\0', '\x1f')) typed = string.Concat(typed.Where(sign => !char.IsControl(sign)));
        var start = SelectionStart;
        Text = string.Concat(Text.AsSpan(0, start), typed, Text.AsSpan(SelectionEnd));
        Caret = Anchor = start + typed.Length;
        Composition = "";
    }

    /// <summary>What the input method shows now; empty when it is done or gave up.</summary>
    public void Compose(string composition, int caret)
    {
        if (composition != "" && Caret != Anchor) Insert("");
        Composition = composition;
        compositionCaret = Math.Clamp(caret, 0, composition.Length);
        shown = composition == "" ? "" : Text.Insert(Caret, composition);
    }

    /// <summary>Takes the composition over as it stands.</summary>
    public void FinishComposition()
    {
        if (Composition != "") Insert(Composition);
    }

    /// <summary>Removes the selection, or the letter before or after the caret.</summary>
    public void Delete(bool forward)
    {
        if (Caret == Anchor) Caret = Beside(forward);
        Insert("");
    }

    /// <summary>One letter to the left or right, or out of a selection at that end.</summary>
    public void Step(bool forward, bool select)
    {
        if (Caret != Anchor && !select) Place(forward ? SelectionEnd : SelectionStart);
        else Place(Beside(forward), select);
    }

    public void Place(int caret, bool select = false)
    {
        Caret = Math.Clamp(caret, 0, Text.Length);
        if (!select) Anchor = Caret;
        if (Composition != "") Compose(Composition, compositionCaret);
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    /// <summary>Letters can consist of several characters, such as a kana with its own voicing mark.</summary>
    int Beside(bool forward)
    {
        if (forward) return Caret + StringInfo.GetNextTextElementLength(Text.AsSpan(Caret));
        var at = 0;
        for (var next = 0; next < Caret; next += StringInfo.GetNextTextElementLength(Text.AsSpan(next))) at = next;
        return at;
    }
}
