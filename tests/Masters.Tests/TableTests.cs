/*
 * Checks lookups on in-memory master tables: by unique key, by shared key, by range, and on a
 * table with no rows. Two static tables are built once and only read by the theories, so the
 * expected numbers in the inline data depend on the rows given here.
 */
using Hidamari.Masters.Tables;

namespace Hidamari.Masters.Tests;

public class TableTests
{
    /// <summary>
    /// ItemId is the negated Id, so ascending ItemId order is the reverse of ascending Id order and
    /// a lookup that used the wrong order would miss.
    /// </summary>
    static readonly BrushMasterTable unique = new([.. new[] { 10, 20, 30 }.Select(id => new BrushMaster { Id = id, ItemId = -id })]);
    /// <summary>
    /// The array index becomes Id and the value the shared key: key 1 has two rows, key 2 three and
    /// key 5 one, deliberately out of key order.
    /// </summary>
    static readonly BrushingPostureMasterTable grouped =
        new([.. new[] { 1, 2, 5, 2, 1, 2 }.Select((cat, id) => new BrushingPostureMaster { Id = id, PlayableCharacterId = cat })]);

    [Theory]
    [InlineData(20, 20, 20, 20)]
    [InlineData(25, null, 20, 30)]
    [InlineData(5, null, null, 10)]
    [InlineData(35, null, 30, null)]
    public void A_unique_key_finds_its_row_or_a_neighbour(int key, int? row, int? lower, int? upper)
    {
        Assert.Equal(row, unique.FindById(key)?.Id);
        Assert.Equal(row is not null, unique.TryFindById(key, out _));
        // An exact hit is its own neighbour on both sides; past either end, as with 5 or 35, the
        // side without rows gives null.
        Assert.Equal((lower, upper), (unique.FindClosestById(key, selectLower: true)?.Id, unique.FindClosestById(key, selectLower: false)?.Id));
        Assert.Equal(row, unique.FindByItemId(-key)?.Id);
    }

    [Theory]
    [InlineData(15, 30, new[] { 20, 30 })]
    [InlineData(20, 20, new[] { 20 })]
    [InlineData(30, 10, new int[0])]
    [InlineData(31, 40, new int[0])]
    public void A_range_of_a_unique_key_can_be_read_both_ways(int min, int max, int[] ids)
    {
        Assert.Equal(ids, unique.FindRangeById(min, max).Select(row => row.Id));
        Assert.Equal(ids.Reverse(), unique.FindRangeById(min, max, ascendant: false).Select(row => row.Id));
    }

    /// <summary>
    /// Key 3 has no rows, so the lower neighbour is key 2 with three rows and the upper is key 5
    /// with one.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 3, 3)]
    [InlineData(3, 0, 3, 1)]
    [InlineData(6, 0, 1, 0)]
    [InlineData(0, 0, 0, 2)]
    public void A_shared_key_finds_all_its_rows_or_those_of_a_neighbour(int key, int rows, int lower, int upper) =>
        Assert.Equal((rows, lower, upper), (grouped.FindByPlayableCharacterId(key).Count,
            grouped.FindClosestByPlayableCharacterId(key, selectLower: true).Count, grouped.FindClosestByPlayableCharacterId(key, selectLower: false).Count));

    /// <summary>
    /// Both bounds are inclusive: 2 to 5 counts 3 + 1 = 4 rows, while the reversed 5 to 2 counts
    /// none.
    /// </summary>
    [Theory]
    [InlineData(2, 5, 4)]
    [InlineData(3, 4, 0)]
    [InlineData(5, 2, 0)]
    [InlineData(-9, 9, 6)]
    public void A_range_of_a_shared_key_counts_all_rows_in_it(int min, int max, int rows) =>
        Assert.Equal(rows, grouped.FindRangeByPlayableCharacterId(min, max).Count);

    [Fact]
    public void An_empty_table_answers_everything_with_nothing()
    {
        var empty = new CostumeMasterTable([]);
        Assert.Null(empty.FindById(1));
        Assert.Null(empty.FindClosestById(1));
        Assert.Empty(empty.FindRangeById(0, 9));
        Assert.Empty(empty.FindByPlayableCharacterId(1));
        Assert.Empty(empty.FindRangeByPlayableCharacterId(0, 9));
        Assert.Empty(empty.SortByItemId);
        // Reading First on an empty view throws instead of returning null, unlike the single-row
        // finders above.
        Assert.Contains("view is empty", Assert.Throws<ArgumentOutOfRangeException>(() => empty.All.First).Message);
    }
}
