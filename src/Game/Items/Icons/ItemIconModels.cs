/*
 * Decides what a tap or a long tap on an icon does: the caller's action if there is one, otherwise
 * a dialog about the item. ItemIconView only knows ItemIconModel, so the models for decorations
 * and costumes each hold one inside, whose actions lead back to their own Run. A tap thus goes
 * from view to presenter to inner model to outer model.
 */
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Game.Items.Details;

namespace Hidamari.Game.Items.Icons;

/// <summary>An item with what a tap and a long tap on its icon do; left out, they tell about the item.</summary>
public sealed class ItemIconModel(IItem item, IDialogManager dialogManager, Action<ItemIconModel>? onTap = null, Action<ItemIconModel>? onLongTap = null)
{
    public IItem Item => item;

    public void OnClickButton() => Run(onTap);
    public void OnLongTapButton() => Run(onLongTap);

    /// <summary>
    /// Tap and long tap are judged separately: with only onTap given, a long tap still opens the
    /// dialog. Nothing awaits that dialog, hence Forget.
    /// </summary>
    void Run(Action<ItemIconModel>? action)
    {
        if (action != null) action(this);
        else ShowItemDetailDialogAsync(enableQuantity: false, enableExpiration: false).Forget();
    }

    public Task ShowItemDetailDialogAsync(bool enableQuantity, bool enableExpiration) =>
        dialogManager.ShowAsync(new ItemDetailDialog.Input(item, enableQuantity, enableExpiration));
}

/// <summary>The same for a decoration.</summary>
public sealed class DecorationItemIconModel
{
    readonly IDialogManager dialogManager;

    public DecorationItemIconModel(
        Decoration decoration, IDialogManager dialogManager, Action<DecorationItemIconModel>? onTap = null, Action<DecorationItemIconModel>? onLongTap = null)
    {
        (Decoration, this.dialogManager) = (decoration, dialogManager);
        // These lambdas are never null, so the inner model does not fall back to its general
        // dialog; a missing onTap is settled in Run below, which opens the one for decorations.
        // The argument is dropped because callers expect this model, not the inner one.
        ItemIconModel = new(decoration, dialogManager, _ => Run(onTap), _ => Run(onLongTap));
    }

    public Decoration Decoration { get; }
    public ItemIconModel ItemIconModel { get; }

    void Run(Action<DecorationItemIconModel>? action)
    {
        if (action != null) action(this);
        else ShowDetailDialogAsync().Forget();
    }

    public Task ShowDetailDialogAsync() => dialogManager.ShowAsync(new DecorationDetailDialog.Input(Decoration));
}

/// <summary>The same for a costume.</summary>
public sealed class CostumeItemIconModel
{
    readonly IDialogManager dialogManager;

    public CostumeItemIconModel(Costume costume, IDialogManager dialogManager, Action<CostumeItemIconModel>? onTap = null, Action<CostumeItemIconModel>? onLongTap = null)
    {
        (Costume, this.dialogManager) = (costume, dialogManager);
        // Wired as for decorations, so that a missing action ends in the costume dialog.
        ItemIconModel = new(costume, dialogManager, _ => Run(onTap), _ => Run(onLongTap));
    }

    public Costume Costume { get; }
    public ItemIconModel ItemIconModel { get; }

    void Run(Action<CostumeItemIconModel>? action)
    {
        if (action != null) action(this);
        else ShowDetailDialogAsync().Forget();
    }

    public Task ShowDetailDialogAsync() => dialogManager.ShowAsync(new CostumeDetailDialog.Input(Costume));
}
