/*
 * Lists, hands out and records the player's gifts for the length of one call. A present stores no
 * expiry: it follows from the text id and the sending time. LeaveOutExpired has to come first, as
 * listing and receiving don't check expiry themselves. Receive moves what fits from Presents to
 * ReceivedPresents by way of an Inventory, and History reads the result.
 */
using System.Globalization;

namespace Hidamari.LocalServer.Items;

/// <summary>Gifts that wait until the player takes them.</summary>
sealed class PresentBox(Call call)
{
    /// <summary>Who looks back further than this remembers what it was.</summary>
    const int Remembered = 100;

    readonly Player player = call.Player;

    /// <summary>The most urgent first, then the newest.</summary>
    IEnumerable<Present> Waiting =>
        player.Presents.OrderBy(present => ExpiresAt(present) ?? long.MaxValue).ThenByDescending(present => present.SentAt).ThenBy(present => present.ItemId);

    public bool IsEmpty => player.Presents.Count == 0;

    /// <summary>
    /// A present without a limit has a null expiry, and null &lt; Now is false, so it stays. One
    /// that ends exactly now stays too.
    /// </summary>
    public void LeaveOutExpired() => player.Presents.Turn(present => ExpiresAt(present) < call.Now);

    public PresentResponse List() => new()
    {
        List = [.. Waiting.Select(present => new PresentData
        {
            PresentId = present.Id, ItemId = present.ItemId, Value = Text(present.Value), PresentTextId = present.PresentTextId,
            LimitDatetime = ExpiresAt(present) is { } end ? JapanTime.Write(end) : null,
        })],
    };

    public PresentHistoriesResponse History() => new()
    {
        List = [.. Received.Select(present => new PresentHistoryData
        {
            ItemId = present.ItemId, Value = Text(present.Value), PresentTextId = present.PresentTextId, ReceivedAt = JapanTime.Write(present.ReceivedAt),
        })],
    };

    /// <summary>Each present comes out whole or stays.</summary>
    public ReceivedPresentResponse Receive(IReadOnlyCollection<string> ids)
    {
        var chosen = Waiting.Where(present => ids.Contains(present.Id)).ToList();
        if (chosen.Count == 0) throw new Refusal(StatusCode.PRESENT_IS_EXPIRED);
        var inventory = new Inventory(player, call.Masters, call.Now);
        var (taken, raised) = (new List<Present>(), new List<DecorationBreakInfo>());
        // Where is lazy, so Room is asked just before each gift and sees what earlier ones filled:
        // with room for 10 and two presents of 6 of one item, the first is taken and the second
        // waits.
        foreach (var present in chosen.Where(present => inventory.Room(present.ItemId) >= present.Value))
        {
            raised.AddRange(inventory.Give(present.ItemId, present.Value).Decorations);
            player.Presents.Remove(present);
            player.ReceivedPresents.Put(new ReceivedPresent(present.Id, present.ItemId, present.Value, present.PresentTextId, call.Now));
            taken.Add(present);
        }
        // Received is newest first, so Skip leaves the oldest. ToList ends the enumeration before
        // Remove changes the collection.
        foreach (var old in Received.Skip(Remembered).ToList()) player.ReceivedPresents.Remove(old);
        // Compared with the presents found, not the ids sent: five ids, three found and three
        // taken is still OK.
        call.Status = taken.Count == chosen.Count ? StatusCode.OK
            : taken.Count > 0 ? StatusCode.FAIL_TO_RECEIVE_PART_OF_PRESENT_BY_EXCEEDING : StatusCode.NO_RECEIVABLE_PRESENT_BY_EXCEEDING;
        return new() { ReceivedPresents = [.. taken.Select(present => new ReceivedPresentData { PresentId = present.Id })], DropDecorations = [.. raised] };
    }

    IEnumerable<ReceivedPresent> Received =>
        player.ReceivedPresents.OrderByDescending(present => present.ReceivedAt).ThenBy(present => present.ItemId);

    /// <summary>
    /// Text ids without an entry in PresentDays give no limit; 30 days add 2,592,000 seconds to
    /// SentAt.
    /// </summary>
    long? ExpiresAt(Present present) => call.Rules.PresentDays.TryGetValue(present.PresentTextId, out var days) ? present.SentAt + days * 24L * 3600 : null;

    static string Text(decimal value) => value.ToString(CultureInfo.InvariantCulture);
}
