/*
 * Tells the limit dialog which further ways to brush there are, how much of each is left and how
 * long the wait is. Tickets and the coming midnight are read once when the dialog opens, while the
 * time left is worked out at each request. Close ends the dialog with the way that was chosen.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Brushing.Limit;

public sealed class BrushingLimitConfirmDialogModel(
    BrushingLimitConfirmDialog.Input input, TicketFactory ticketFactory, BrushingFactory brushingFactory, AppDateTime dateTime) : DialogModelBase
{
    readonly Ticket[] tickets = ticketFactory.GetUserTickets(TicketType.Brushing);
    readonly DateTime nextDay = dateTime.Now.Date.AddDays(1);

    /// <summary>
    /// The first ticket with something left. With quantities 0 and 3 it is the second one; with
    /// none left the id is 0, which IsAvailableTicket takes as no.
    /// </summary>
    int TicketId => tickets.FirstOrDefault(ticket => ticket.Qty > 0)?.TicketId ?? 0;

    /// <summary>
    /// The input must bring both a cat and its friendship; the view reads them without asking.
    /// </summary>
    public PlayableCharacter Cat => input.CharacterInfoPanelItemData.PlayableCharacter!;
    public Friendship Friendship => input.CharacterInfoPanelItemData.Friendship!;
    public int TicketNum => (int)tickets.Sum(ticket => ticket.Qty);
    public bool IsAvailableTicket => TicketId != 0;
    public bool IsAvailableAd => input.BrushingRightInfo.IsAvailableAd;
    public bool IsAvailableSubscribe => input.BrushingRightInfo.IsAvailableSubscribe;
    public int MaxAdCount => input.BrushingRightInfo.MaxAdCount;
    /// <summary>
    /// Does not fall below 0, even when more were used than the maximum allows.
    /// </summary>
    public int RemainAdCount => Math.Max(0, MaxAdCount - brushingFactory.GetAdExecCount());

    /// <summary>Until midnight in Japan; the dialog may stay open beyond it.</summary>
    public TimeSpan RightsUpdateLeftTime => nextDay > dateTime.Now ? nextDay - dateTime.Now : TimeSpan.Zero;

    public void Close(ConsumeType consumeType) => ResultCompletionSource.TrySetResult(new BrushingLimitConfirmDialog.Output(consumeType, TicketId));
}
