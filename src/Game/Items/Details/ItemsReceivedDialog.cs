using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Items.Details;

/// <summary>Shows what the player just got. A tap on an item tells more about it.</summary>
public sealed class ItemsReceivedDialog : DialogBase
{
    /// <param name="Items">In the order in which they are shown.</param>
    public sealed record Input(IEnumerable<IItem> Items) : IDialogInput<Output>;

    public sealed record Output;
}

public static class ReceivedItems
{
    /// <summary>Shows what came, and says so when some of it had no room and waits among the presents.</summary>
    public static async Task TellReceivedAsync(this IDialogManager dialogs, IEnumerable<IItem> items, bool existsSentPresentBoxItem)
    {
        await dialogs.ShowAsync(new ItemsReceivedDialog.Input(items));
        if (existsSentPresentBoxItem) await dialogs.TellAsync(SceneText.Common.Confirm, SceneText.Common.RewardSentPresentboxMessage);
    }
}
