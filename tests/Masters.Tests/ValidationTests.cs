/*
 * Covers a whole database rather than one table: the messages collected by validation, and the
 * metadata that describes tables, properties and indexes. The first test builds a database from
 * deliberately broken rows and compares the full message list; the second reads static metadata
 * and then looks up a table by name on a database instance.
 */
namespace Hidamari.Masters.Tests;

public class ValidationTests
{
    /// <summary>
    /// Rows that must pass sit beside those that must fail. Items 7, 8 and 9 exist so that the
    /// characters' ItemId references resolve and only their colours are reported, while no item 0
    /// exists, so both brushes fail. The duplicated brush key yields one Unique message per index
    /// but one Exists message per row.
    /// </summary>
    [Fact]
    public void Every_failure_is_told_in_order_and_in_full()
    {
        var database = new MemoryDatabase(new DatabaseBuilder()
            .Append([new BrushMaster { Id = 3, ItemId = 0 }, new BrushMaster { Id = 3, ItemId = 0 }])
            .Append([new BrushTypeMaster { Id = 1, BrushId = 3, Type = 9 }])
            .Append([new CustomerMaster { Id = 1, CustomerType = 1, UnplayableCharacterId = 7, RigPath = "" }])
            .Append([new GachaGroupMaster { Id = 1, GachaPointIconName = "a b" }, new GachaGroupMaster { Id = 2, GachaPointIconName = " " },
                new GachaGroupMaster { Id = 3, GachaPointIconName = "\u3000" }])
            .Append([new MiniGameMedalMaster { Id = 1, MedalType = 8 }])
            .Append([new PlayableCharacterMaster { Id = 1, ItemId = 7, Color = "#12345", FavoriteBrushType = 1 },
                new PlayableCharacterMaster { Id = 2, ItemId = 8, Color = "#aBc123", FavoriteBrushType = 1 },
                new PlayableCharacterMaster { Id = 3, ItemId = 9, FavoriteBrushType = 1 }])
            .Append([new ItemMaster { Id = 7 }, new ItemMaster { Id = 8 }, new ItemMaster { Id = 9 }])
            .Append([new UnplayableCharacterMaster { Id = 7 }])
            .Build());

        // The comparison is exact in text, count and order, so rewording a rule or reordering the
        // checks breaks it. Colour "#12345" fails for having five digits, "#aBc123" passes because
        // both letter cases match, and the character with no colour set fails with an empty value
        // in its message.
        Assert.Equal(
        [
            "Unique failed: Id, value = 3",
            "Unique failed: ItemId, value = 0",
            "Exists failed: BrushMaster.ItemId -> ItemMaster.Id, value = 0, PK(Id) = 3",
            "Exists failed: BrushMaster.ItemId -> ItemMaster.Id, value = 0, PK(Id) = 3",
            "Validate failed: IsDefined(this.Type), Type = 9, PK(BrushId) = 3",
            "Validate failed: Not(IsNullOrEmpty(value(Hidamari.Masters.CustomerMaster).RigPath)), , PK(Id) = 1",
            "ID：2→ガチャポイントのアイコン名の部分に半角スペースまたは全角スペースが入ってしまっています, PK(Id) = 1",
            "ID：3→ガチャポイントのアイコン名の部分に半角スペースまたは全角スペースが入ってしまっています, PK(Id) = 1",
            "Validate failed: IsDefined(Convert(this.MedalType, Int32)), MedalType = 8, PK(Id) = 1",
            "Validate failed: IsMatch(this.Color, \"^#[0-9a-fA-F]{6}$\"), Color = #12345, PK(Id) = 1",
            "Validate failed: IsMatch(this.Color, \"^#[0-9a-fA-F]{6}$\"), Color = , PK(Id) = 3",
        ], database.Validate().Failures.Select(failure => failure.Message));
    }

    [Fact]
    public void Tables_are_described_and_found_by_name()
    {
        var all = MemoryDatabase.GetMetaDatabase();
        var costume = all.FindTable("CostumeMaster")!;

        // Adding or removing a master table changes this count, and a new name sorting outside
        // these two would change the ends.
        Assert.Equal((119, "BrushMaster", "VoiceMaster"), (all.Count, all.AllTables[0].TableName, all.AllTables[^1].TableName));
        Assert.Equal(["Id", "ItemId", "PlayableCharacterId", "ViewStartAt", "ViewEndAt", "EffectValue", "Description"],
            costume.Properties.Select(property => property.Name));
        Assert.Equal("playable_character_id", costume.Properties[2].NameSnakeCase);
        // ItemId is a unique secondary index, whereas PlayableCharacterId is not unique, so
        // several costumes may share one character.
        Assert.Equal([("Id", true, true), ("ItemId", false, true), ("PlayableCharacterId", false, false)],
            costume.Indexes.Select(index => (index.ToString(), index.IsPrimary, index.IsUnique)));

        var database = new MemoryDatabase([0x80]);
        // Assert.Same requires the very instance the property returns, so an equal copy would
        // fail.
        Assert.Same(database.ItemMasterTable, MemoryDatabase.GetTable(database, "ItemMaster"));
        // Names match case-sensitively, and an unknown name gives null rather than an exception.
        Assert.Null(MemoryDatabase.GetTable(database, "itemmaster"));
    }
}
