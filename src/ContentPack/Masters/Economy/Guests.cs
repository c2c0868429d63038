using Hidamari.ContentPack.Masters.Floor;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Fifteen guests and the parties in which they come.</summary>
static class Guests
{
    public const int FirstId = 900000001;

    static readonly (Words Name, string Color)[] all =
    [
        (("ミミ", "Mimi"), "#f3b8b2"), (("クマゴロウ", "Kumagoro"), "#a5c094"), (("ポチ", "Pochi"), "#9db3d8"), (("マル", "Maru"), "#a5c094"), (("アズキ", "Azuki"), "#b5c8e6"),
        (("キナコ", "Kinako"), "#b5a6de"), (("ハナ", "Hana"), "#f3b8b2"), (("トラ", "Tora"), "#f0c375"), (("チョコ", "Choco"), "#c98f58"), (("ゴマ", "Goma"), "#b9b2b4"),
        (("ムギ", "Mugi"), "#ecc272"), (("フク", "Fuku"), "#9db4d6"), (("たびの ヤマネコ", "Wandering Lynx"), "#8f92c6"), (("グルメ先生", "Professor Gourmet"), "#e8907f"),
        (("むかしの 店長", "The Old Boss"), "#ecc272"),
    ];

    /// <summary>Special guests come alone, once a day, from a store level on.</summary>
    static readonly Dictionary<int, int> special = new() { [13] = 5, [14] = 9, [15] = 14 };

    static readonly int[][] parties =
    [
        .. Enumerable.Range(1, 15).Select(guest => new[] { guest }),
        [1, 4], [2, 6], [3, 5], [7, 8], [9, 10], [11, 12],
        [1, 7, 5], [2, 3, 9], [4, 8, 10], [6, 11, 12],
        [1, 2, 3, 4], [5, 6, 7, 8], [9, 10, 11, 12], [2, 6, 9, 11],
    ];

    /// <summary>
    /// So many guests a day keep one stool warm, and a few more stand in line for it. The bar is what a player sees first, and its guests take less
    /// time as the kitchen gets quicker; out on the terrace everything takes longer.
    /// </summary>
    static readonly (double First, double Last) barStool = (10, 12);
    const double TerraceStool = 7.5;

    /// <summary>The table top of the bar.</summary>
    const int Bar = 1031;

    /// <summary>Parties of two, three and four in a day, on the first store level and on the last.</summary>
    static readonly (double First, double Last)[] largerParties = [(9, 16), (2.5, 3), (2.5, 3)];

    static readonly Words[] partyNames = [("ふたりづれ", "Pair"), ("なかよし3にん", "Three Friends"), ("かぞく", "Family")];

    public static Words NameOf(int id) => all[id - FirstId].Name;

    public static void Add(MasterRows rows)
    {
        for (var guest = 1; guest <= all.Length; guest++)
        {
            var id = FirstId + guest - 1;
            rows.Add(new UnplayableCharacterMaster { Id = id, Name = rows.Text(all[guest - 1].Name), Color = all[guest - 1].Color });
            rows.Add(new CustomerMaster
            {
                Id = guest, CustomerType = (int)(special.ContainsKey(guest) ? CustomerType.Unique : CustomerType.Normal), RigPath = $"Prefab/Spines/Main/{id}",
                UnplayableCharacterId = id,
            });
        }
        for (var number = 0; number < parties.Length; number++) AddParty(rows, GroupId(number), parties[number]);
        for (var level = 1; level <= StoreLevels.Top; level++)
        {
            var sizes = PartiesOfDay(level);
            for (var size = 1; size <= sizes.Length; size++) AddWeights(rows, level, size, (int)(10_000 * sizes[size - 1] / sizes.Sum()));
        }
    }

    /// <summary>How many parties of one, two, three and four a restaurant of that level can expect.</summary>
    public static double[] PartiesOfDay(int level) =>
    [
        FloorPlan.Restaurant.Tables.Where(table => table.SeatCount == 1 && table.OpenStoreLevel <= level)
            .Sum(table => table.Top == Bar ? StoreLevels.Between(barStool.First, barStool.Last, level) : TerraceStool),
        .. largerParties.Select(size => StoreLevels.Between(size.First, size.Last, level)),
    ];

    static int GroupId(int number) => parties[number].Length * 100 + number + 1;

    static void AddParty(MasterRows rows, int group, int[] party)
    {
        var first = all[party[0] - 1].Name;
        var name = party.Length == 1 ? first
            : new($"{first.Ja}の {partyNames[party.Length - 2].Ja}", $"{first.En}'s {partyNames[party.Length - 2].En}");
        rows.Add(new CustomerGroupMaster { Id = group, Name = rows.Text(name), SeatsNum = party.Length });
        for (var seat = 0; seat < party.Length; seat++)
            rows.Add(new CustomerSetMaster { Id = group * 10 + seat + 1, CustomerGroupId = group, CustomerId = party[seat] });
    }

    static void AddWeights(MasterRows rows, int level, int size, int share)
    {
        var open = Enumerable.Range(0, parties.Length)
            .Where(number => parties[number].Length == size && (size > 1 || level >= special.GetValueOrDefault(parties[number][0], 1))).ToArray();
        var weights = Shares.Split(share, [.. open.Select(number => special.ContainsKey(parties[number][0]) ? 1 : 3)]);
        for (var i = 0; i < open.Length; i++)
            rows.Add(new StoreCustomerMaster { Id = level * 1000 + GroupId(open[i]), Level = level, CustomerGroupId = GroupId(open[i]), Weight = weights[i] });
    }
}
