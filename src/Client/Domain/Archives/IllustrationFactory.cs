/*
 * Builds the illustrations of the archive, from all master rows or from the player's records,
 * whose times ObtainedTime converts. Both lists meet in Create, which finds the row by
 * illustration id, has Describe complete the item and sets whether it is new.
 */
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Archives;

public sealed class Illustration() : Item(ItemType.Illustration, possessionLimit: 1)
{
    public int IllustrationId { get; set; }
    public int Priority { get; set; }
    public bool IsNew { get; set; }
}

public sealed class IllustrationFactory(MasterContainer masterContainer, UserData userData)
{
    /// <summary>
    /// All rows share the given obtainedAt, whether the player owns them or not.
    /// </summary>
    public Illustration[] GetAllIllustrations(DateTime now, DateTime obtainedAt) =>
        [.. masterContainer.Loaded.IllustrationMasterTable.All.CreateEach(row => Create(row.Id, obtainedAt, now))];

    public Illustration[] GetUserIllustrations(DateTime now) =>
        [.. userData.UserIllustrations.Values.CreateEach(record => Create(record.IllustrationId, ObtainedTime.Of(record.CreatedAt), now))];

    Illustration Create(int illustrationId, DateTime obtainedAt, DateTime now)
    {
        // The lookup and the description are both inside the try, so a failure in either names the
        // illustration id and keeps its cause as the inner exception.
        try
        {
            var row = masterContainer.Loaded.IllustrationMasterTable.FindById(illustrationId).Found(illustrationId);
            return masterContainer.Loaded.Describe(row.ItemId, 1, new Illustration
            {
                IllustrationId = row.Id, Priority = row.Priority, IsNew = ItemConstants.IsNew(obtainedAt, now),
            });
        }
        catch (Exception e) { throw new InvalidOperationException($"イラストID'{illustrationId}'のアイテム情報化に失敗しました。", e); }
    }
}
