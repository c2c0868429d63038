/*
 * Builds Decoration objects from the decoration master, its place, size and item rows, and the
 * player's records. The public lookups differ in the key they start from and in how many copies
 * they assume, and they all end in GetDecorationData, which fills in the object. A missing master
 * row throws KeyNotFoundException with the id that was sought. Default furnishings take a shorter
 * path of their own, which shares only the lookups of place and size.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Decorating;

public sealed class DecorationFactory(UserData userData, MasterContainer masterContainer)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <summary>
    /// The record's Value is the number of copies. Whether the piece is placed is not taken from
    /// the record's fields but asked of the user data.
    /// </summary>
    public Decoration GetUserDecoration(UserDecoration record, DateTime now) => GetDecorationDataFromDecorationId(
        record.DecorationId, now, record.Value, record.EffectValue, userData.IsPlacedDecorationInRooms(record), record.CreatedAt, record.LastObtainedAt);

    public Decoration[] GetUserDecorations(DateTime now) => [.. userData.UserDecorations.CreateEach(record => GetUserDecoration(record, now))];

    /// <summary>Every decoration there is by its id, with the player's own data where it is owned.</summary>
    public Dictionary<int, Decoration> GetDecorationsAll(DateTime now)
    {
        // Owned pieces go in first, because the second pass only adds ids that are still absent.
        // If two records share a decoration id, TryAdd keeps the earlier one.
        var all = new Dictionary<int, Decoration>();
        foreach (var owned in GetUserDecorations(now)) all.TryAdd(owned.DecorationId, owned);
        // The pieces left over get a count of 0, which is how callers tell them from owned ones.
        foreach (var other in Masters.DecorationMasterTable.All.Where(row => !all.ContainsKey(row.Id)).CreateEach(row => GetDecorationData(row, now, 0)))
            all.Add(other.DecorationId, other);
        return all;
    }

    /// <summary>How many copies the player has.</summary>
    public int GetDecorationLimitBreakByItemId(int itemId)
    {
        // An item that is no decoration throws here, before the player's records are looked at; a
        // decoration without a record gives 0.
        var decorationId = FindByItemId(itemId).Id;
        return userData.UserDecorations.FirstOrDefault(record => record.DecorationId == decorationId)?.Value ?? 0;
    }

    /// <summary>All that can stand in one place.</summary>
    public Decoration[] GetDecorationDataArrayFromPlaceId(int placeId, DateTime now) =>
        [.. Masters.DecorationMasterTable.FindByPlaceId(placeId).CreateEach(row => GetDecorationData(row, now, 1))];

    /// <summary>
    /// Describes one copy whatever the player owns: the effect stays 0, the piece counts as not
    /// placed and it has no dates.
    /// </summary>
    public Decoration GetDecorationDataFromItemId(int itemId, DateTime now) => GetDecorationData(FindByItemId(itemId), now, 1);

    /// <summary>As it is granted: with the least effect that it can have.</summary>
    public Decoration GetDecorationDataAsDefault(int itemId, int breakLimitCount)
    {
        var row = FindByItemId(itemId);
        // The caller gives no current time. It is needed only to decide whether the piece is new,
        // and the creation time stays 0 here.
        return GetDecorationData(row, DateTime.MaxValue, breakLimitCount, row.EffectMin);
    }

    /// <summary>
    /// With only an id and a time, the defaults describe a single copy that is not placed and has
    /// neither effect nor dates.
    /// </summary>
    public Decoration GetDecorationDataFromDecorationId(
        int decorationId, DateTime now, int breakLimitCount = 1, int effectValue = 0, bool isPlace = false, long createdAt = 0, long lastObtainedAt = 0)
    {
        var row = Masters.DecorationMasterTable.FindById(decorationId)
            ?? throw new KeyNotFoundException($"master_decorationのレコードが見つかりません。master_decoration.id：{decorationId}");
        return GetDecorationData(row, now, breakLimitCount, effectValue, isPlace, createdAt, lastObtainedAt);
    }

    /// <summary>The times are Unix seconds; 0 stands for long ago.</summary>
    public Decoration GetDecorationData(
        DecorationMaster row, DateTime now, int breakLimitCount, int effectValue = 0, bool isPlace = false, long createdAt = 0, long lastObtainedAt = 0)
    {
        // Place and size are resolved before anything is built, so a row that points to a missing
        // one throws instead of giving a piece without position or size.
        var (place, size) = (FindPlace(row.PlaceId), FindSize(row.SizeId));
        if (Masters.ItemMasterTable.FindById(row.ItemId) == null) throw new KeyNotFoundException($"item_id {row.ItemId}のItem情報を取得できませんでした");
        // The result is kept because a piece without a usable creation time must not be tested for
        // being new. For the last time obtained, only the converted value is used.
        var isDated = DateTimeUtility.TryConvertUnixTimeToJstDateTime(createdAt, out var created);
        DateTimeUtility.TryConvertUnixTimeToJstDateTime(lastObtainedAt, out var lastObtained);
        // The copy count is passed to Describe and also stored as BreakLimitCount, and the row's
        // BreakLimit serves as both possession limit and maximum. With a BreakLimit of 5, a piece
        // with 5 copies is at its maximum and one with 4 is not.
        return Masters.Describe(row.ItemId, breakLimitCount, new Decoration
        {
            DecorationId = row.Id, Rarity = (Rarity)row.Rarity, Genre = row.Genre, IsAnimation = row.IsAnimation, RoomNumber = (RoomType)row.RoomNumber,
            BreakLimitCount = breakLimitCount, MaxBreakLimitCount = row.BreakLimit, PossessionLimit = row.BreakLimit,
            EffectValue = effectValue, EffectMax = row.EffectMax, EffectMin = row.EffectMin,
            PlaceId = row.PlaceId, IsPlace = isPlace, PositionX = place.PositionX, PositionY = place.PositionY, PositionZ = place.PositionZ,
            SizeX = size.SizeX, SizeY = size.SizeY, SizeZ = size.SizeZ,
            CreateAt = created, LastObtainedAt = lastObtained, IsNewDecoration = isDated && ItemConstants.IsNew(created, now),
        });
    }

    /// <summary>
    /// A field without default rows gives an empty list.
    /// </summary>
    public List<DefaultDecoration> GetDefaultDecorationList(int fieldId) =>
        [.. Masters.DefaultDecorationMasterTable.All.Where(row => row.FieldId == fieldId).CreateEach(GetDefaultDecorationData)];

    /// <summary>
    /// DecorationId receives the id of the default decoration's own row, not one from the
    /// decoration master.
    /// </summary>
    public DefaultDecoration GetDefaultDecorationData(DefaultDecorationMaster row)
    {
        var (place, size) = (FindPlace(row.PlaceId), FindSize(row.SizeId));
        return new(row.Id, row.PlaceId, place.PositionX, place.PositionY, place.PositionZ, size.SizeX, size.SizeY, size.SizeZ);
    }

    /// <summary>
    /// The three lookups below turn a missing row into an exception that names the table and the
    /// id, so callers need no null checks.
    /// </summary>
    DecorationMaster FindByItemId(int itemId) => Masters.DecorationMasterTable.FindByItemId(itemId)
        ?? throw new KeyNotFoundException($"master_decorationのレコードが見つかりません。master_decoration.item_id：{itemId}");

    DecorationPlaceMaster FindPlace(int id) => Masters.DecorationPlaceMasterTable.FindById(id)
        ?? throw new KeyNotFoundException($"master_decoration_placeのレコードが見つかりません。ID：{id}");

    DecorationSizeMaster FindSize(int id) => Masters.DecorationSizeMasterTable.FindById(id)
        ?? throw new KeyNotFoundException($"master_decoration_sizeのレコードが見つかりません。ID：{id}");
}
