/*
 * Builds tickets with type, limit and period from the ticket master and the name from the item
 * master. GetTicketByTicketId does the work; the other methods find the ticket id from an item id,
 * a rarity or the player's records and pass it on with a quantity. An id without a row throws,
 * except in the lists of the player's tickets, where it is logged and left out. The period is only
 * put on the ticket: nothing here drops one because of its dates.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Tables;

namespace Hidamari.Client.Domain.Items;

public sealed class Ticket() : Item(ItemType.Ticket)
{
    public int TicketId { get; set; }
    public TicketType TicketType { get; set; }
    /// <summary>
    /// The matching end is the EndAt that Item already has.
    /// </summary>
    public DateTime StartAt { get; set; }
}

public sealed class TicketFactory(MasterContainer masterContainer, UserData userData)
{
    TicketMasterTable Table => masterContainer.Loaded.TicketMasterTable;

    public Ticket GetTicketByTicketId(int ticketId, decimal quantity)
    {
        var row = Table.FindById(ticketId).Found(ticketId);
        var period = Period.Read(row.StartAt, row.EndAt);
        return masterContainer.Loaded.Describe(row.ItemId, quantity, new Ticket
        {
            TicketId = ticketId, TicketType = (TicketType)row.Type, PossessionLimit = row.PossessionLimit, StartAt = period.StartAt, EndAt = period.EndAt,
        });
    }

    public Ticket GetTicketByItemId(int itemId, decimal quantity) => GetTicketByTicketId(IdOf(itemId), quantity);

    public Ticket[] GetAllUserTickets() => [.. userData.UserTickets.Values.CreateEach(record => GetTicketByTicketId(record.TicketId, record.Value))];
    /// <summary>
    /// Builds all of the player's tickets anew on each call, since the type is known only once a
    /// ticket has been made.
    /// </summary>
    public Ticket[] GetUserTickets(TicketType ticketType) => [.. GetAllUserTickets().Where(ticket => ticket.TicketType == ticketType)];

    /// <summary>With quantity 0 when the player holds none.</summary>
    public Ticket GetUserTicketByTicketId(int ticketId) =>
        GetTicketByTicketId(ticketId, userData.UserTickets.Values.FirstOrDefault(record => record.TicketId == ticketId)?.Value ?? 0);

    public Ticket GetUserTicketByItemId(int itemId) => GetUserTicketByTicketId(IdOf(itemId));

    /// <summary>The ticket into which a decoration of that rarity turns when the player cannot hold another copy.</summary>
    public Ticket GetTicketByRarity(Rarity rarity, decimal quantity)
    {
        // Whatever goes wrong inside, be it a rarity without a ticket or a missing row, reaches
        // the caller as one InvalidOperationException that names the rarity and keeps the cause.
        try
        {
            var type = rarity switch
            {
                Rarity.OneStar => TicketType.DecorationRare1,
                Rarity.TwoStar => TicketType.DecorationRare2,
                Rarity.ThreeStar => TicketType.DecorationRare3,
                _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, null),
            };
            // TwoStar, for example, looks for the first row of type DecorationRare2. If several
            // rows share the type, the order of the table decides; if there is none, First throws.
            return GetTicketByTicketId(Table.All.First(row => row.Type == (int)type).Id, quantity);
        }
        catch (Exception e) { throw new InvalidOperationException($"レアリティ'{rarity}'に対応するチケット情報の取得に失敗しました。", e); }
    }

    int IdOf(int itemId) => Table.FindByItemId(itemId).Found(itemId).Id;
}
