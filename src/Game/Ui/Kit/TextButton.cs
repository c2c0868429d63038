/*
 * Builds a button with a caption in a large or a small form, chosen from the height of its place.
 * The constructor makes label and skin first, since ButtonFace needs both to change the surface
 * and move the text with it.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Streams;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Buttons;
using R3;

namespace Hidamari.Game.Ui.Kit;

/// <summary>A button with a caption: new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, Place.Bottom(0, 110, 420, 108), OnOk).</summary>
public sealed class TextButton : AppButton, ICompound
{
    readonly Label label;

    /// <param name="place">72 to 84 high gives the small form.</param>
    /// <param name="onClick">Only while the button is enabled.</param>
    public TextButton(Caption caption, ButtonLook look, RectTransform place, Action? onClick = null)
    {
        // A height of 84 gives the small form and 90 the large one. Zero also gives the large
        // form.
        var isSmall = place.StoredSize.Y is > 0 and < 90;
        label = new Label(caption.Text, TextLook.Title(isSmall ? 30 : 44, look.Ink));
        var idle = isSmall ? look.Small : look.Large;
        // Touches are left to the TouchArea on the button's own object.
        var skin = new Skin(idle) { TakesTouches = false };
        _ = new SceneObject(caption.Name, place)
        {
            this, new TouchArea(), new Animator { Plan = ButtonMotion.Plan },
            new SceneObject("Look", Place.Fill())
            {
                skin, new ButtonFace(skin, idle, isSmall ? Sprites.SmallOff : Sprites.LargeOff) { Lip = isSmall ? 5 : 7, Label = label },
                new SceneObject("Caption", Place.Fill(26, 0, 26, isSmall ? 4 : 6)) { label },
            },
        };
        // The stream also carries clicks on a disabled button, as false; the filter keeps them
        // from onClick.
        if (onClick != null) OnClickAsObservable.Where(isEnable => isEnable).Subscribe(_ => onClick()).AddTo(this);
    }

    public string Text { get => label.Text; set => label.Text = value; }
}
