namespace Hidamari.Client.Ui.Kit;

/// <summary>A frame in which the player writes one line. Follow Field.Changes and Field.Left.</summary>
public sealed class InputBox : Component, ICompound
{
    const float Margin = 36;

    readonly Skin skin = new(Sprites.Input) { TakesTouches = false };
    readonly Label note = new("", TextLook.Text(28, TextLook.Red) with { SmallestSize = 20, Wraps = false });
    readonly SceneObject sign = new("Sign", Place.Left(18, 0, 38, 38)) { Pictures.Of(Sprites.BadgeAlert) };

    /// <param name="place">104 high; the complaint stands below it.</param>
    public InputBox(RectTransform place, string placeholder = "")
    {
        Field = new TextField { Style = TextLook.Text(42), Placeholder = placeholder, Margin = Margin };
        _ = new SceneObject("Input", place)
        {
            this, skin, new SceneObject("Field", Place.Fill(Margin, 0, Margin)) { Field },
            new SceneObject("Complaint", Place.BottomBar(40, -54, 4)) { sign, new SceneObject("Text", Place.Fill(48)) { note } },
        };
        sign.Active = false;
    }

    public TextField Field { get; }
    public string Text { get => Field.Text; set => Field.Text = value; }

    /// <summary>What is wrong with the text; none or empty when all is well.</summary>
    public string? Complaint
    {
        get => note.Text;
        set
        {
            note.Text = value;
            sign.Active = note.Text.Length > 0;
        }
    }

    protected override void OnUpdate() => skin.Sprite = note.Text.Length > 0 ? Sprites.InputError : Field.IsFocused ? Sprites.InputActive : Sprites.Input;
}
