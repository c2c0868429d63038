/*
 * Tests how databases are built and changed, with BrushMaster as the example table. Brushes makes
 * a small database and Rows turns its table into pairs that can be compared. An immutable builder
 * starts from a finished database and gives out new ones, while DatabaseBuilder writes the bytes.
 */
namespace Hidamari.Masters.Tests;

public class BuilderTests
{
    static MemoryDatabase Brushes(params int[] ids) => new(new DatabaseBuilder().Append(ids.Select(id => new BrushMaster { Id = id, ItemId = 1 })).Build());

    static IEnumerable<(int, int)> Rows(MemoryDatabase database) => database.BrushMasterTable.All.Select(row => (row.Id, row.ItemId));

    [Fact]
    public void A_changed_copy_leaves_the_first_database_alone_and_shares_its_other_tables()
    {
        var first = Brushes(1, 3, 5);
        var builder = first.ToImmutableBuilder();
        // Without changes there is nothing to copy, and the same object comes back.
        Assert.Same(first, builder.Build());

        builder.Diff([new BrushMaster { Id = 3, ItemId = 2 }, new BrushMaster { Id = 4, ItemId = 2 }]);
        var second = builder.Build();
        // Comes after second was built, which must keep its row 5. The unknown 99 and the repeated
        // 5 do no harm.
        builder.RemoveBrushMaster([5, 99, 5]);

        Assert.Equal([(1, 1), (3, 1), (5, 1)], Rows(first));
        Assert.Equal([(1, 1), (3, 2), (4, 2), (5, 1)], Rows(second));
        Assert.Equal([(1, 1), (3, 2), (4, 2)], Rows(builder.Build()));
        Assert.Same(first.ItemMasterTable, second.ItemMasterTable);
        // Row 3 had ItemId 1 before, so the search by ItemId has to know the new rows.
        Assert.Equal(2, second.BrushMasterTable.FindClosestByItemId(2)!.ItemId);
    }

    [Fact]
    public void Two_new_rows_for_one_present_key_change_nothing()
    {
        var first = Brushes(1);
        var builder = first.ToImmutableBuilder();

        // Both rows would replace row 1. The exception must come before the builder takes over
        // either of them.
        Assert.Throws<ArgumentException>(() => builder.Diff([new BrushMaster { Id = 1 }, new BrushMaster { Id = 1 }]));

        Assert.Same(first, builder.Build());
    }

    [Fact]
    public void A_table_is_written_once()
    {
        // Null doesn't count as writing the table, or the empty array after it would be refused.
        // The empty array does count, and then even null is too much.
        var builder = new DatabaseBuilder().Append((IEnumerable<BrushMaster>?)null).Append(Array.Empty<BrushMaster>());

        var fault = Assert.Throws<InvalidOperationException>(() => builder.Append((IEnumerable<BrushMaster>?)null));

        Assert.Equal("TableName is already appended in builder. TableName: BrushMaster Type:Hidamari.Masters.BrushMaster", fault.Message);
        // In MessagePack 0x80 is a map without entries, here the header; 0x90 is an array without
        // elements, the body of the empty table.
        Assert.Equal([0x80], new DatabaseBuilder().Build());
        Assert.Equal(0x90, builder.Build()[^1]);
    }
}
