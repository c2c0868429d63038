/*
 * Builds one row of a dropdown as a button with its text and a mark for the chosen state. The row
 * only reports clicks through onClick; its owner decides what is chosen and calls SetSelected.
 */
using Hidamari.Engine.Objects;
using Hidamari.Engine.Streams;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Buttons;
using Hidamari.Game.Ui.Kit;
using R3;

namespace Hidamari.Game.Ui.Dropdowns;

/// <summary>One text in the list of a dropdown.</summary>
public sealed class AppDropdownItem : Component, ICompound
{
    readonly SceneObject mark;

    public AppDropdownItem(string text, RectTransform place, Action onClick)
    {
        Text = text;
        var button = new AppButton();
        // The row's picture takes no touches, as it fills the same place as the button.
        mark = new SceneObject("Chosen", Place.Fill()) { new Skin(Sprites.DropdownRow) { TakesTouches = false }, new SceneObject("Tick", Place.Right(60, 0, 56, 56)) { Pictures.Of(Sprites.Tick) } };
        _ = new SceneObject(text, place)
        {
            this, button, new TouchArea(), mark,
            new SceneObject("Text", Place.Fill(32, 0, 110, 2)) { new Label(text, TextLook.Text(40) with { SmallestSize = 24, Wraps = false }) },
        };
        button.OnClickAsObservable.Subscribe(_ => onClick()).AddTo(this);
    }

    public string Text { get; }

    /// <summary>
    /// The constructor doesn't hide the mark, so rows that aren't chosen need a call with false.
    /// </summary>
    public void SetSelected(bool isSelected) => mark.Active = isSelected;
}
