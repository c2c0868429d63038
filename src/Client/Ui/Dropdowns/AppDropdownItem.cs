/*
 * Builds the usual row and ties a row to its text and its tap. The dropdown copies a template's
 * object for each text, calls Initialize on each copy, and SetSelected whenever the choice
 * changes. A row doesn't know its index: it passes itself to the callback, and the dropdown looks
 * it up.
 */
using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Kit;

namespace Hidamari.Client.Ui.Dropdowns;

/// <summary>One text in the list of a dropdown, which copies a template for each.</summary>
public sealed class AppDropdownItem : Component
{
    public required Label Label { get; init; }
    public required AppButton Button { get; init; }

    /// <summary>Shown for the chosen text.</summary>
    public required SceneObject Checkmark { get; init; }

    /// <summary>
    /// Read back by the dropdown for its title.
    /// </summary>
    public string Text => Label.Text;

    internal static AppDropdownItem Usual()
    {
        var item = new AppDropdownItem
        {
            Label = new("", TextLook.Text(40) with { SmallestSize = 24, Wraps = false }), Button = new(),
            Checkmark = new("Chosen", Place.Fill()) { new Skin(Sprites.DropdownRow) { TakesTouches = false }, new SceneObject("Tick", Place.Right(60, 0, 56, 56)) { Pictures.Of(Sprites.Tick) } },
        };
        var look = Place.Fill();
        _ = new SceneObject("Item", Place.Sized(0, 104))
        {
            item, item.Button, new TouchArea(), new PressMotion { Part = look }, new SceneObject("Look", look) { item.Checkmark, new SceneObject("Text", Place.Fill(32, 0, 110, 2)) { item.Label } },
        };
        return item;
    }

    /// <summary>
    /// Meant to run once for each copy, as every call adds another subscription.
    /// </summary>
    public void Initialize(string text, Action<AppDropdownItem> onClick)
    {
        Label.Text = Object.Name = text;
        Button.OnClickAsObservable.Subscribe(_ => onClick(this)).AddTo(this);
    }

    public void SetSelected(bool isSelected) => Checkmark.Active = isSelected;
}
