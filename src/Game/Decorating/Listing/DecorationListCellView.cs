using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Listing;

public sealed class DecorationListCellView : Component, IListCell<DecorationListCellPresenter>
{
    // Not static: the thumb comes from the content that is open now.
    readonly TextStyle bonus = TextLook.Title(31, TextLook.Teal).Behind(Sprites.Thumb), missing = TextLook.Title(24, TextLook.SoftInk);

    public required DecorationItemIconView DecorationItemIcon { get; init; }

    /// <summary>Below the icon, where it hides nothing of the picture.</summary>
    public required Label EffectValueText { get; init; }

    public void UpdateContent(DecorationListCellPresenter item, int index)
    {
        DecorationItemIcon.Initialize(item.DecorationIconPresenter);
        DecorationItemIcon.EnableGrayText(false, "");
        EffectValueText.Text = item.IsOwned ? AmountText.Of($"+{item.EffectValue}") : SceneText.Common.NonPossession.ToText();
        EffectValueText.Style = item.IsOwned ? bonus : missing;
        DecorationItemIcon.EnableSelect(item.IsDecoDeck);
    }
}
