using Hidamari.LocalServer.Storage;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Items;

/// <summary>Things of which a player holds a number. Each method returns how many the player could not carry.</summary>
internal sealed partial class Inventory
{
    public int AddTicket(int id, int count) => Add(player.Tickets, $"ticket-{id}", count, masters.TicketMasterTable.FindById(id)!.PossessionLimit,
        held => held.Value, (record, value) => new UserTicket { Id = record, UserId = player.Id, TicketId = id, Value = value });

    public int AddPouch(int id, int count) => Add(player.Pouches, $"pouch-{id}", count, masters.PouchMasterTable.FindById(id)!.PossessionLimit,
        held => held.Value, (record, value) => new UserPouch { Id = record, UserId = player.Id, PouchId = id, Value = value });

    public int AddEventPoint(int id, int count) => Add(player.EventPoints, $"event-point-{id}", count, masters.EventPointMasterTable.FindById(id)!.PossessionLimit,
        held => held.Value, (record, value) => new UserEventPoint { Id = record, UserId = player.Id, EventPointId = id, Value = value });

    public int AddOvalCoin(int id, int count) => Add(player.OvalCoins, $"oval-coin-{id}", count, masters.OvalCoinMasterTable.FindById(id)!.PossessionLimit,
        held => held.Value, (record, value) => new UserOvalCoin { Id = record, UserId = player.Id, OvalCoinId = id, Value = value });

    private static int Add<T>(RecordSet<T> records, string record, int count, decimal limit, Func<T, int> valueOf, Func<string, int, T> create) where T : class
    {
        var held = records.Find(record) is { } owned ? valueOf(owned) : 0;
        var fitting = (int)Fitting(count, held, limit);
        records.Put(create(record, held + fitting));
        return count - fitting;
    }
}
