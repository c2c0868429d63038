/*
 * Carries an item into its dialog, with switches for quantity and expiration; Output is empty, so
 * the dialog hands back no data.
 */
using Hidamari.Game.Domain.Items;

namespace Hidamari.Game.Menus.Details;

/// <summary>Tells what an item is.</summary>
public sealed partial class ItemDetailDialog
{
    public sealed record Input(IItem ItemData, bool EnableQuantity, bool EnableExpiration);
    public sealed record Output;
}
