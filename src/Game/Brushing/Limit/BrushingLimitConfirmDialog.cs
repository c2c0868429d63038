using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Brushing.Limit;

/// <summary>Offers the other ways to brush once the free brushing of the day is used up.</summary>
public sealed class BrushingLimitConfirmDialog : DialogBase
{
    public sealed record Input(CharacterInfoPanelItemData CharacterInfoPanelItemData, BrushingRightInfo BrushingRightInfo) : IDialogInput<Output>;

    /// <param name="ConsumeType">None when the player chose nothing.</param>
    /// <param name="TicketId">A ticket that the player has, whatever the choice; 0 without one.</param>
    public sealed record Output(ConsumeType ConsumeType, int TicketId)
    {
        public bool IsPositive => ConsumeType != ConsumeType.None;
    }
}
