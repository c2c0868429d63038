using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Ui.Kit;

/// <summary>A frame in which the player writes one line. Follow Field.Changes and Field.Left.</summary>
public sealed class InputBox : Component, ICompound
{
    readonly Skin skin = new(Sprites.Input) { TakesTouches = false };
    readonly Label note = new("", TextLook.Text(28, TextLook.Red));

    /// <param name="place">104 high; the complaint stands below it.</param>
    public InputBox(RectTransform place, string placeholder = "")
    {
        Field = new TextField { Style = TextLook.Text(42), Placeholder = placeholder };
        _ = new SceneObject("Input", place)
        {
            this, skin, new SceneObject("Field", Place.Fill(36, 0, 36)) { Field },
            new SceneObject("Complaint", Place.BottomBar(40, -52, 12)) { note },
        };
    }

    public TextField Field { get; }
    public string Text { get => Field.Text; set => Field.Text = value; }

    /// <summary>What is wrong with the text; none or empty when all is well.</summary>
    public string? Complaint { get => note.Text; set => note.Text = value; }

    protected override void OnUpdate() => skin.Sprite = note.Text.Length > 0 ? Sprites.InputError : Field.IsFocused ? Sprites.InputActive : Sprites.Input;
}
