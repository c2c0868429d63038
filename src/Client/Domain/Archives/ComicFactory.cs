/*
 * Builds the comics of the archive, either from all master rows or from the player's own records.
 * Both lists look the row up by comic id and work out whether it is new from the time it was
 * obtained; a comic asked for by item id takes a shorter way. All of them end in the overload that
 * takes a row, which has the item's description added by Describe. ObtainedTime also serves the
 * illustrations.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Archives;

/// <summary>A short film that the player has unlocked.</summary>
public sealed class Comic() : Item(ItemType.Comic, possessionLimit: 1)
{
    public int ComicId { get; set; }
    public string LabelText { get; set; } = "";
    public int Priority { get; set; }
    public bool IsNew { get; set; }
}

public sealed class ComicFactory(MasterContainer masterContainer, UserData userData)
{
    /// <summary>
    /// No player record is consulted: the one obtainedAt passed in decides for all rows whether
    /// they are new.
    /// </summary>
    public Comic[] GetAllComics(DateTime now, DateTime obtainedAt) =>
        [.. masterContainer.Loaded.ComicMasterTable.All.CreateEach(row => Create(row.Id, obtainedAt, now))];

    public Comic[] GetUserComics(DateTime now) => [.. userData.UserComics.Values.CreateEach(record => Create(record.ComicId, ObtainedTime.Of(record.CreatedAt), now))];

    /// <summary>
    /// Takes the id of the item, not of the comic. With no time of obtaining at hand, the result is
    /// never marked new.
    /// </summary>
    public Comic CreateComicByItemId(int itemId, decimal quantity = 1)
    {
        try { return Create(masterContainer.Loaded.ComicMasterTable.FindByItemId(itemId).Found(itemId), isNew: false, quantity); }
        catch (Exception e) { throw new InvalidOperationException($"アイテムID'{itemId}'のコミック情報化に失敗しました。", e); }
    }

    Comic Create(int comicId, DateTime obtainedAt, DateTime now)
    {
        try { return Create(masterContainer.Loaded.ComicMasterTable.FindById(comicId).Found(comicId), ItemConstants.IsNew(obtainedAt, now)); }
        catch (Exception e) { throw new InvalidOperationException($"モーションコミックID'{comicId}'のアイテム情報化に失敗しました。", e); }
    }

    Comic Create(ComicMaster row, bool isNew, decimal quantity = 1) => masterContainer.Loaded.Describe(row.ItemId, quantity, new Comic
    {
        ComicId = row.Id, LabelText = row.Label, Priority = row.Priority, IsNew = isNew,
    });
}

static class ObtainedTime
{
    /// <summary>
    /// Throws when the time can't be converted, since a default date would pass for a real one.
    /// </summary>
    public static DateTime Of(long unixTime) => DateTimeUtility.TryConvertUnixTimeToJstDateTime(unixTime, out var time) ? time
        : throw new InvalidOperationException("UnixTimeからDateTimeへの変換に失敗しました。");
}
