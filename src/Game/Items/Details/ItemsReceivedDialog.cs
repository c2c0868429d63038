using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Items.Details;

/// <summary>Shows what the player just got. A tap on an item tells more about it.</summary>
public sealed class ItemsReceivedDialog : DialogBase
{
    /// <param name="Items">In the order in which they are shown.</param>
    public sealed record Input(IEnumerable<IItem> Items) : IDialogInput<Output>;

    public sealed record Output;
}
