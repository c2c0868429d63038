/*
 * Checks the models that the factories make from a master row together with the player's own
 * record of it. Each test has the TestDiner answer as the server would, then asks a factory and
 * compares the model with both sources. Things that the player lacks must still give a model, with
 * zero or null where the record would count.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Domain;

public sealed class PossessionTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test sees the possessions that
    /// another one was given.
    /// </summary>
    readonly TestDiner diner = new();

    public void Dispose() => diner.Dispose();

    [Fact]
    public void Every_item_of_the_game_has_a_model_of_its_kind()
    {
        var items = diner.Get<ItemFactory>();
        // Passes are left out of the walk, so nothing here tells how the factory treats
        // ItemType.EventMissionPass.
        foreach (var row in diner.Masters.ItemMasterTable.All.Where(row => row.Type != (int)ItemType.EventMissionPass))
        {
            var (granted, held) = (items.CreateItemData(row.Id, 1), items.CreateUserItemData(row.Id, TestDiner.Now));
            Assert.Equal((row.Id, (ItemType)row.Type, row.Name), (granted.ItemId, granted.ItemType, granted.Name));
            Assert.True(held.Qty == 0, $"{held} is not owned");
        }
        // Id 5 has no row. The message must name table and id, so that a hole in the data can be
        // found from the error alone.
        var unknown = Assert.Throws<KeyNotFoundException>(() => items.CreateItemData(5, 1));
        Assert.Contains("ItemMaster has no row for 5", unknown.Message);
    }

    [Fact]
    public void A_cat_wears_the_costume_that_its_record_names()
    {
        var cats = diner.Get<CharacterFactory>();
        var unworn = cats.CreatePlayableCharacter(1).DefaultCostume.CostumeId;
        // A costume other than the default one, or the test could not tell a worn costume from the
        // fallback.
        var costume = diner.Masters.CostumeMasterTable.FindByPlayableCharacterId(1).First(row => row.Id != unworn);
        UserCharacter Cat(string wears) => new() { Id = "c1", PlayableCharacterId = 1, WearCostumeId = wears, FriendshipLv = 10, FriendshipPoint = 7 };
        // WearCostumeId holds the Id of the player's costume record, "k1", and not the id of the
        // costume's master row. The model gets from one to the other through UserCostumes.
        diner.Answer(new() { UserCostumes = [new() { Id = "k1", CostumeId = costume.Id }], UserCharacters = [Cat("k1")] });

        var panel = cats.CreateCharaInfoPanelDataList();
        var cell = Assert.Single(panel, cell => cell.CharacterIdType == CharacterIdType.Playable);
        Assert.Equal((costume.Id, 1m), (cell.PlayableCharacter?.WearCostume?.CostumeId, cell.PlayableCharacter?.WearCostume?.Qty));
        // Level 10 and 7 points are taken over from the record, and level 10 counts as the
        // highest.
        Assert.Equal(new Friendship(10, 7, 20, IsLevelMax: true), cell.Friendship);

        // Here the cat names the master id, which no costume record bears, so nothing is found and
        // WearCostume is null. Cat 2 has no record at all and ends the same way.
        diner.Answer(new() { UserCharacters = [Cat(costume.Id.ToString())] });
        Assert.Null(cats.CreatePlayableCharacter(1).WearCostume);
        Assert.Null(cats.CreatePlayableCharacter(2).WearCostume);
    }

    [Fact]
    public void Decorations_show_copies_effects_and_where_they_stand()
    {
        var rows = diner.Masters.DecorationMasterTable.All;
        // Records carry Unix seconds while the tests think in Japanese time, hence the fixed
        // offset of nine hours.
        long At(DateTime japan) => new DateTimeOffset(japan, TimeSpan.FromHours(9)).ToUnixTimeSeconds();
        UserDecoration Copy(string id, int row, int copies, DateTime at) =>
            new() { Id = id, DecorationId = rows[row].Id, Value = copies, EffectValue = 12, CreatedAt = At(at) };
        var today = TestDiner.Now.Date;
        diner.Answer(new()
        {
            UserDecorations = [Copy("a", 0, 1, today.AddDays(-7)), Copy("b", 1, 300, today.AddDays(-7).AddSeconds(-1)), Copy("twin", 0, 9, today)],
            UserRooms = [new() { Id = "r", UserDecorationId = "b" }],
        });

        var all = diner.Get<DecorationFactory>().GetDecorationsAll(TestDiner.Now);
        Assert.Equal(rows.Count, all.Count);
        var shown = rows.Take(3).Select(row => all[row.Id]).Select(item => (item.BreakLimitCount, item.EffectValue, item.IsPlace, item.IsNewDecoration));
        // The third decoration has no record, and yet it is in the list with zeros.
        Assert.Equal([(1, 12, false, true), (300, 12, true, false), (0, 0, false, false)], shown);

        var granted = diner.Get<DecorationFactory>().GetDecorationDataAsDefault(rows[0].ItemId, rows[0].BreakLimit);
        // With as many copies as the row's BreakLimit the piece is at its limit, while its effect
        // still starts from EffectMin.
        Assert.Equal((rows[0].EffectMin, true, (decimal)rows[0].BreakLimit), (granted.EffectValue, granted.IsMaxBreakLimit, granted.PossessionLimit));
    }

    [Fact]
    public void Every_level_of_every_facility_can_be_shown()
    {
        var facilities = diner.Get<FacilityFactory>();
        foreach (var row in diner.Masters.FacilityMasterTable.All)
        {
            diner.Answer(new() { UserFacilities = [new() { Id = "f", FacilityId = row.Id, Level = row.LevelLimit }] });
            // The highest level is included, so NextUpgradeCost has to be readable there too.
            for (var level = 1; level <= row.LevelLimit; level++) Assert.True(facilities.CreateFacility(row.Id, level, 0, 0).NextUpgradeCost >= 0);
            Assert.Equal(row.LevelLimit, facilities.CreateUserFacility(row.Id).Level);
        }
        // An impossible id is refused with an exception and not answered with an empty facility.
        Assert.Throws<ArgumentOutOfRangeException>(() => facilities.CreateUserFacility(-1));
    }
}
