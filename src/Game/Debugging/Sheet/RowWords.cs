namespace Hidamari.Game.Debugging.Sheet;

/// <summary>What a row says, with a smaller line below it when there is more to know.</summary>
public sealed class RowWords : Component, ICompound
{
    const float NoteHeight = 44;

    readonly Label text, note;

    /// <param name="left">Room for what stands before the words, and after them.</param>
    public RowWords(string text, string note = "", Color? color = null, float left = 40, float right = 40)
    {
        this.text = new("", TextLook.Text(32, color) with { SmallestSize = 20 });
        this.note = new("", TextLook.Text(24, TextLook.SoftInk) with { SmallestSize = 16 });
        _ = new SceneObject("Words", Place.Fill(left, 0, right, 0)) { this, new SceneObject("Text", Place.Fill()) { this.text }, new SceneObject("Note", Place.BottomBar(NoteHeight, 8)) { this.note } };
        (Text, Note) = (text, note);
    }

    public string Text { get => text.Text; set => text.Text = value; }

    public string Note
    {
        get => note.Text;
        set
        {
            note.Text = value;
            ((RectTransform)text.Transform).AnchoredPosition = new(0, value == "" ? 0 : NoteHeight / 2);
        }
    }
}

/// <summary>A row to press.</summary>
public sealed class RowButton : SurfaceButton
{
    readonly RowWords words;

    internal RowButton(string text, string note, Color? color, RectTransform place, Action onClick) : base(Sprites.RowPlain, place, onClick)
    {
        Name = text;
        Add(words = new(text, note, color));
    }

    public string Text { get => words.Text; set => words.Text = value; }
    public string Note { get => words.Note; set => words.Note = value; }
}
