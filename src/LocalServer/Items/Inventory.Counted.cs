/*
 * Handles tickets, pouches, event points and koban through one small type, Pile, which holds the
 * number owned, the limit and a way to store a new number. The Of overloads build a pile from a
 * master row, and PileOf picks the right one for an item id. Add and TryUse then work on any pile
 * without knowing its kind.
 */
using Hidamari.LocalServer.Events;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Items;

/// <summary>Things of which a player holds a number. Each method that adds some returns how many the player could not carry.</summary>
sealed partial class Inventory
{
    public int AddTicket(int id, int count) => Add(Of(masters.TicketMasterTable.FindById(id)!), count);

    public int AddPouch(int id, int count) => Add(Of(masters.PouchMasterTable.FindById(id)!), count);

    public int AddEventPoint(int id, int count) => Add(Of(masters.EventPointMasterTable.FindById(id)!), count);

    public int AddOvalCoin(int id, int count) => Add(Of(masters.OvalCoinMasterTable.FindById(id)!), count);

    /// <summary>Uses up so many of a ticket, pouch, event point or koban. With too few of them nothing changes and the answer is false.</summary>
    public bool TryUse(int itemId, decimal count)
    {
        // Items of other kinds have no pile and give false, just as too few do.
        if (PileOf(itemId) is not { } pile || pile.Held < count) return false;
        pile.Set(pile.Held - (int)count);
        return true;
    }

    static int Add(Pile pile, int count)
    {
        // Stores the part that fits and returns the rest: if 3 of 5 fit, the answer is 2.
        var fitting = (int)Fitting(count, pile.Held, pile.Limit);
        pile.Set(pile.Held + fitting);
        return count - fitting;
    }

    /// <summary>
    /// Null means that the item isn't counted in a pile; Room takes that as no limit.
    /// </summary>
    Pile? PileOf(int itemId) => KindOf(itemId) switch
    {
        ItemType.Ticket => Of(masters.TicketMasterTable.FindByItemId(itemId)!),
        ItemType.DecoPouch => Of(masters.PouchMasterTable.FindByItemId(itemId)!),
        ItemType.EventPoint => Of(masters.EventPointMasterTable.FindByItemId(itemId)!),
        ItemType.OvalCoin => Of(masters.OvalCoinMasterTable.FindByItemId(itemId)!),
        _ => null,
    };

    Pile Of(TicketMaster row) => Of(player.Tickets, $"ticket-{row.Id}", row.PossessionLimit, held => held.Value,
        (id, value) => new() { Id = id, UserId = player.Id, TicketId = row.Id, Value = value });

    Pile Of(PouchMaster row) => Of(player.Pouches, $"pouch-{row.Id}", row.PossessionLimit, held => held.Value,
        (id, value) => new() { Id = id, UserId = player.Id, PouchId = row.Id, Value = value });

    /// <summary>
    /// The id contains the start of the event's current run, so a new run begins at 0 while points
    /// of an earlier one stay in their own record until PastRuns.Close deals with them.
    /// </summary>
    Pile Of(EventPointMaster row) => Of(player.EventPoints, PastRuns.IdOf(row, PastRuns.BeginningOf(row.EventId, masters)), row.PossessionLimit, held => held.Value,
        (id, value) => new() { Id = id, UserId = player.Id, EventPointId = row.Id, Value = value });

    Pile Of(OvalCoinMaster row) => Of(player.OvalCoins, $"oval-coin-{row.Id}", row.PossessionLimit, held => held.Value,
        (id, value) => new() { Id = id, UserId = player.Id, OvalCoinId = row.Id, Value = value });

    /// <summary>
    /// A missing record counts as 0. Set replaces the whole record and takes the new total, not the
    /// difference.
    /// </summary>
    static Pile Of<T>(RecordSet<T> records, string id, decimal limit, Func<T, int> valueOf, Func<string, int, T> create) where T : class, IUserRecord =>
        new(records.Find(id) is { } owned ? valueOf(owned) : 0, limit, value => records.Put(create(id, value)));

    /// <summary>
    /// Held is the number at the time the pile was built and doesn't follow Set, so build a new
    /// pile for each change.
    /// </summary>
    readonly record struct Pile(int Held, decimal Limit, Action<int> Set);
}
