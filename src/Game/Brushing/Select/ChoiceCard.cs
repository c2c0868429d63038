/*
 * A large button showing the current choice, with two independent looks: IsActive marks the card
 * whose list is open with a ring, a pointer and a coloured caption, and IsGrey dulls the picture
 * and its ground. BrushingSelectView sets both and listens to Button.
 */
namespace Hidamari.Game.Brushing.Select;

/// <summary>Shows what is chosen, large, and opens the list of the others.</summary>
public sealed class ChoiceCard : Component, ICompound
{
    static readonly Color ringColor = Color.Hex("#5fb0a4"), greyed = new(.72f, .69f, .68f, 1);

    readonly SceneObject ring = new("Ring", Place.Fill(-10, -10, -10, -10)) { new Skin(Sprites.CardTeal) { TakesTouches = false } };
    readonly SceneObject pointer = new("Pointer", Place.Bottom(0, -42, 110, 60)) { new Skin(Sprites.PopupTail, ringColor) { TakesTouches = false } };
    readonly Skin ground = new(Sprites.LargeFrame(1)) { TakesTouches = false };
    readonly Image picture = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
    readonly Label caption;

    public ChoiceCard(Caption caption, RectTransform place)
    {
        // The parameter supplies text and name; the field of the same name is the label, kept so
        // that IsActive can recolour it.
        this.caption = new Label(caption.Text, TextLook.Title(38));
        Button = new SurfaceButton(Sprites.Card, Place.Fill())
        {
            new SceneObject("Caption", Place.Top(0, 50, 400, 60)) { this.caption },
            new SceneObject("Ground", Place.Top(0, 303, 448, 422)) { ground, new SceneObject("Picture", Place.Fill(24, 24, 24, 24)) { picture } },
        };
        Button.Sound = AppButton.SeType.SwitchingTab;
        _ = new SceneObject(caption.Name, place) { this, pointer, ring, Button };
    }

    public SurfaceButton Button { get; }

    /// <summary>
    /// Null keeps the picture already shown, so the card does not go blank while the sprite of a
    /// new choice is still missing.
    /// </summary>
    public Sprite? Picture { set => picture.Sprite = value ?? picture.Sprite; }

    /// <summary>Its list is the one below.</summary>
    public bool IsActive
    {
        set
        {
            (ring.Active, pointer.Active) = (value, value);
            caption.Color = value ? TextLook.Teal : null;
        }
    }

    /// <summary>
    /// Changes neither ring nor pointer, so a card can be open and grey at once, as when a brush
    /// still to be bought is selected.
    /// </summary>
    public bool IsGrey
    {
        set
        {
            ground.Sprite = Sprites.LargeFrame(value ? 0 : 1);
            picture.Color = value ? greyed : Color.White;
        }
    }
}
