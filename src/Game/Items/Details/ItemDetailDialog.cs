using Hidamari.Client.Domain.Items;
using Hidamari.Game.Items.Icons;
using Voice = Hidamari.Client.Domain.Items.Voice;

namespace Hidamari.Game.Items.Details;

/// <summary>Tells what an item is, and on wish how much of it the player has and how long it lasts.</summary>
public sealed class ItemDetailDialog : DialogBase
{
    public sealed record Input(IItem ItemData, bool EnableQuantity, bool EnableExpiration) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class ItemDetailDialogModel(ItemDetailDialog.Input input, IDialogManager dialogManager, AppDateTime dateTime) : DialogModelBase
{
    readonly IItem item = input.ItemData;

    public ItemIconModel ItemIconModel { get; } = new(input.ItemData, dialogManager);
    public string Name => item.Name;
    public string Description => item.Description;
    public decimal Qty => item.Qty;
    public string ExpirationText => item.GetExpirationText(dateTime.Now);
    public bool EnableQuantity => input.EnableQuantity;
    public bool EnableExpiration => input.EnableExpiration;

    /// <summary>A voice has a picture of its own.</summary>
    public string IconPath => item is Voice voice ? voice.IconImagePath : "";

    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(new ItemDetailDialog.Output());
}

public static class ItemExpiration
{
    /// <summary>How long an item can still be used; empty when it lasts, or for more than a year.</summary>
    public static string GetExpirationText(this IItem item, DateTime now) =>
        item.EndAt is { } end && now.Date.AddYears(1) >= end.Date ? DateTimeUtility.GetFutureTimeTextSimple(end, now) : "";
}
