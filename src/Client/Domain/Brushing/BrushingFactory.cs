/*
 * Supplies what a brushing needs: brushes, postures, the areas a posture leaves within reach, the
 * cat's likings, background and fur colours, and the state of today's advert. Most of it is read
 * from the master tables by id, and the player's data adds which brushes are owned and how high a
 * friendship is. Nothing is stored or changed here. Missing single rows go through Found with the
 * id that was sought, while lists of areas are returned as they are, even when empty.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Brushing;

public sealed class BrushingFactory(UserData userData, MasterContainer masterContainer, AppDateTime dateTime)
{
    /// <summary>
    /// Read anew at each use and not kept in a field, so that the factory follows what the
    /// container has loaded at that moment.
    /// </summary>
    MemoryDatabase Masters => masterContainer.Loaded;

    public Brush CreateBrushByItemId(int itemId, decimal quantity) => Create(FindBrush(itemId), quantity);
    public Brush CreateBrushByBrushId(int brushId, decimal quantity) => Create(Masters.BrushMasterTable.FindById(brushId).Found(brushId), quantity);
    /// <summary>
    /// The quantity is fixed at 1, which is also the possession limit of a brush.
    /// </summary>
    public Brush[] CreateUserBrushes() => [.. userData.UserBrushes.Values.CreateEach(record => CreateBrushByBrushId(record.BrushId, 1))];

    /// <summary>With quantity 0 when the player has none.</summary>
    public Brush CreateUserBrushByItemId(int itemId) => CreateOwnedOrNot(FindBrush(itemId));

    /// <summary>
    /// Every brush of the master table, owned or not; quantity 0 marks those the player lacks.
    /// </summary>
    public List<Brush> CreateBrushItemDataList() => [.. Masters.BrushMasterTable.All.CreateEach(CreateOwnedOrNot)];

    /// <summary>
    /// Locked postures are included: each carries the cat's present level beside the required one,
    /// so the caller can compare them. The cat must be the player's own, as the level comes from
    /// its record.
    /// </summary>
    public BrushingPosture[] CreatePostures(int playableCharacterId)
    {
        if (!userData.TryGetCharacter(playableCharacterId, out var character))
            throw new ArgumentOutOfRangeException(nameof(playableCharacterId), $"playableCharacterId={playableCharacterId}のPlayableCharacterを所持していません");
        return [.. Masters.BrushingPostureMasterTable.FindByPlayableCharacterId(playableCharacterId).OrderBy(row => row.Id)
            .Select(row => new BrushingPosture(row.Id, character.FriendshipLv, row.RequiredFriendshipLv, (BrushingPose)row.PostureType))];
    }

    public BrushingPose GetPostureType(int postureId) => (BrushingPose)FindPosture(postureId).PostureType;

    public BrushingPostureCoefficient GetPostureCoefficient(int postureId)
    {
        var row = FindPosture(postureId);
        return new(row.DifficultyCoefficient, row.RewardCoefficient);
    }

    public List<BrushingArea> GetPossibleAreaList(BrushingPose postureType) =>
        [.. Masters.PosturePossibleAreaMasterTable.FindByPostureType((int)postureType).Select(row => (BrushingArea)row.PossibleArea)];

    /// <summary>
    /// Makes new objects on each call. A LikeArea can have its like replaced during a brushing, and
    /// shared ones would carry that change into the next.
    /// </summary>
    public List<LikeArea> GetDefaultLikeAreaList(int playableCharacterId) =>
        [.. Masters.DefaultCharaLikeAreaMasterTable.FindByPlayableCharacterId(playableCharacterId)
            .Select(row => new LikeArea((BrushingArea)row.Area, (BrushingLike)row.DefaultLike))];

    public int GetBackgroundResourceId(int postureId) => Masters.BrushingBackgroundMasterTable.FindByBrushingPostureId(postureId).Found(postureId).ResourceId;

    /// <summary>
    /// A cat has a row for each coat that can be seen, so the posture is first reduced to a fur
    /// type: Supine gives 1, Prone 2, and postures seen from the side 3. Both colours must be
    /// readable; if either is not, this throws and does not substitute one.
    /// </summary>
    public BrushingFurColor GetFurColor(int playableCharacterId, BrushingPose postureType)
    {
        var furType = BrushingConstant.ToFurType(postureType);
        var row = Masters.BrushingFurMasterTable.FindByPlayableCharacterId(playableCharacterId)
            .FirstOrDefault(row => row.FurType == furType).Found(playableCharacterId);
        return row.PrimaryColor.TryToColor(out var primary) && row.SecondaryColor.TryToColor(out var secondary) ? new(primary, secondary)
            : throw new InvalidCastException("カラーコード変換に失敗しました。");
    }

    /// <summary>By the calendar of Japan.</summary>
    public bool IsAdViewedToday() =>
        DateTimeUtility.TryConvertUnixTimeToJstDateTime(userData.UserBrushing.AdViewsAt, out var viewedAt) && viewedAt.Date == dateTime.Now.Date;

    public int GetAdExecCount() => userData.UserBrushing.AdExecCount;

    /// <summary>
    /// Ownership is found by searching the player's records for the brush id, and becomes quantity
    /// 1 or 0.
    /// </summary>
    Brush CreateOwnedOrNot(BrushMaster row) => Create(row, userData.UserBrushes.Values.Any(record => record.BrushId == row.Id) ? 1 : 0);
    Brush Create(BrushMaster row, decimal quantity) => Masters.Describe(row.ItemId, quantity, new Brush { BrushId = row.Id });
    BrushMaster FindBrush(int itemId) => Masters.BrushMasterTable.FindByItemId(itemId).Found(itemId);
    BrushingPostureMaster FindPosture(int id) => Masters.BrushingPostureMasterTable.FindById(id).Found(id);
}
