/*
 * Shows one costume in the list as a closet with its picture and, below, its effect or the note
 * that it is not owned. UpdateContent may run again with another costume, so it sets everything
 * that depends on the item.
 */
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Costumes.List;

/// <summary>A costume on its hanger. A tap tells where it comes from.</summary>
public sealed class CostumeItemView : Component, IListCell<CostumeItemIconPresenter>
{
    const float NotOwned = .42f;

    // Not static: the thumb comes from the content that is open now.
    readonly TextStyle bonus = TextLook.Title(48, TextLook.Teal).Behind(Sprites.Thumb), missing = TextLook.Title(32, TextLook.SoftInk);

    public required SurfaceButton Closet { get; init; }
    public required CanvasGroup Look { get; init; }
    public required Image Picture { get; init; }
    public required Label EffectValueText { get; init; }

    readonly SerialDisposable subscriptions = new();

    protected override void OnDestroy() => subscriptions.Dispose();

    public void UpdateContent(CostumeItemIconPresenter item, int index)
    {
        var (icon, isOwned) = (item.ItemIconPresenter, item.Costume.Qty > 0);
        // Replaces and disposes the subscriptions to the former item; otherwise its picture and
        // its tap would still reach this cell.
        subscriptions.Disposable = Disposable.Combine(
            icon.IconSprite.Subscribe(sprite => Picture.Sprite = sprite), Closet.OnClickAsObservable.Subscribe(_ => icon.OnClickButton()));
        // Set in both cases, or a reused cell would stay faint for an owned costume.
        Look.Alpha = isOwned ? 1 : NotOwned;
        EffectValueText.Text = isOwned ? AmountText.Of($"+{item.Costume.EffectValue}") : SceneText.Common.NonPossession.ToText();
        EffectValueText.Style = isOwned ? bonus : missing;
    }
}
