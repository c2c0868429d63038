/*
 * Answers which decoration an item ID stands for and which ticket replaces a decoration, by
 * passing each question to a factory.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Reveals;

public interface IDecorationRepository
{
    Decoration GetDecorationByItemId(int itemId);

    /// <summary>What the player gets in place of a copy that finds no room.</summary>
    Ticket GetConvertedTicket(Decoration decoration);
}

public sealed class DecorationRepository(DecorationFactory factory, TicketFactory ticketFactory, AppDateTime dateTime) : IDecorationRepository
{
    /// <summary>
    /// Reads the clock on each call, so the factory judges by the moment of the lookup and not by
    /// that of construction.
    /// </summary>
    public Decoration GetDecorationByItemId(int itemId) => factory.GetDecorationDataFromItemId(itemId, dateTime.Now);
    public Ticket GetConvertedTicket(Decoration decoration) => ticketFactory.GetTicketByRarity(decoration.Rarity, 0);
}
