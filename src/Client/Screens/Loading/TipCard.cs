using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Text;

namespace Hidamari.Client.Screens.Loading;

/// <summary>Something worth knowing about the diner, for whoever has to wait.</summary>
public sealed class TipCard : Component, ICompound
{
    readonly Image picture = new() { TakesTouches = false, HidesWithoutSprite = true };
    readonly Tag tag = new("Tag", Sprites.TagTeal, Place.TopLeft(538, 68, 0, 48));
    readonly Label header = new("", TextLook.Title(44) with { Horizontal = HorizontalAlignment.Left, SmallestSize = 30 });
    readonly Label body = new("", TextLook.Text(33, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left, Vertical = VerticalAlignment.Top, SmallestSize = 26 });

    public TipCard() => _ = new SceneObject("Tip", Place.Top(0, 1170, 936, 420))
    {
        this,
        new SceneObject("Card", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.Card) },
        Pictures.Rounded(Place.TopLeft(210, 210, 360, 360), picture),
        tag,
        new SceneObject("Header", Place.TopLeft(664, 148, 476, 60)) { header },
        new SceneObject("Body", Place.TopLeft(664, 280, 476, 170)) { body },
    };

    /// <summary>Without one the card is not there.</summary>
    public void Show(LoadingTip? tip)
    {
        Object.Active = tip != null;
        if (tip == null) return;
        picture.Sprite = tip.Picture;
        (tag.Text, header.Text, body.Text) = (tip.Tag, tip.Header, tip.Body);
        // The tag is held by its left end, however long its word is.
        var place = (RectTransform)tag.Transform;
        place.AnchoredPosition = place.AnchoredPosition with { X = 426 + place.Width / 2 };
    }
}
