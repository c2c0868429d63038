/*
 * Builds cats, other figures, their profiles and the cells of the footer's panel by joining master
 * rows with the player's records. Playable cats all come from Create, which adds the item's name,
 * the default costume and the one being worn. CreateCell chooses between a cat and an unplayable
 * figure and gives friendship only to the former. The factory reads the player's data but does not
 * change it.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Users;
using Hidamari.Engine.Graphics;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Characters;

public sealed class CharacterFactory(UserData userData, MasterContainer masterContainer, CostumeFactory costumeFactory, GameSettingFactory gameSettingFactory)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public PlayableCharacter CreatePlayableCharacter(int playableCharacterId) =>
        Create(Masters.PlayableCharacterMasterTable.FindById(playableCharacterId).Found(playableCharacterId));

    public PlayableCharacter CreateUserPlayableCharacter(int playableCharacterId) => CreatePlayableCharacter(playableCharacterId);

    /// <summary>Owned or not.</summary>
    public PlayableCharacter[] CreateAllPlayableCharacters() => [.. Masters.PlayableCharacterMasterTable.All.CreateEach(Create)];

    /// <summary>The player's own cats.</summary>
    public PlayableCharacter[] GetPlayableCharacters() =>
        [.. userData.UserCharacters.Values.CreateEach(record => CreatePlayableCharacter(record.PlayableCharacterId))];

    /// <summary>
    /// Hands out the player's record itself and throws if there is none. Callers that must cope
    /// with a cat not owned use TryGetCharacter, as CreateCell does.
    /// </summary>
    public UserCharacter CreateUserCharacter(int playableCharacterId) => userData.TryGetCharacter(playableCharacterId, out var record) ? record
        : throw new InvalidOperationException($"playableCharacterId：{playableCharacterId}のUserCharacterがありません");

    /// <summary>
    /// The required points come from one setting for all levels, so level 1 needs as many as level
    /// 9. The last argument says whether the highest level is reached: with a maximum of 10, it is
    /// false at 9 and true at 10.
    /// </summary>
    public Friendship CreateFriendship(UserCharacter character) => new(
        character.FriendshipLv, character.FriendshipPoint, gameSettingFactory.GetInt(GameSettingConstant.FRIENDSHIP_LEVEL_REQUIRED_POINT, 0),
        character.FriendshipLv == gameSettingFactory.GetInt(GameSettingConstant.FRIENDSHIP_LEVEL_MAX, 0));

    public UnplayableCharacter CreateUnplayableCharacter(int unplayableCharacterId)
    {
        var row = Masters.UnplayableCharacterMasterTable.FindById(unplayableCharacterId).Found(unplayableCharacterId);
        return new(row.Id, row.Name, ToColor(row.Color));
    }

    public int[] GetUnPlayableCharacterIds() => [.. Masters.UnplayableCharacterMasterTable.All.Select(row => row.Id)];

    /// <summary>All lines, also those that the player may not read yet.</summary>
    public PlayableCharacterProfile[] CreatePlayableCharacterProfiles(int playableCharacterId) =>
        [.. Masters.PlayableCharacterProfileMasterTable.FindByPlayableCharacterId(playableCharacterId).OrderBy(row => row.Id)
            .Select(row => new PlayableCharacterProfile(row.Id, row.PlayableCharacterId, row.UnlockLevel, row.ProfileItem, row.ProfileContent))];

    /// <summary>
    /// In this table the PlayableCharacterId column holds the id of the unplayable figure, hence
    /// the lookup by that name. These lines have no unlock level.
    /// </summary>
    public UnplayableCharacterProfile[] CreateUnplayableCharacterProfiles(int unplayableCharacterId) =>
        [.. Masters.UnplayableCharacterProfileMasterTable.FindByPlayableCharacterId(unplayableCharacterId).OrderBy(row => row.Id)
            .Select(row => new UnplayableCharacterProfile(row.Id, row.PlayableCharacterId, row.ProfileItem, row.ProfileContent))];

    /// <summary>The cells of the footer's panel in their order. A cat that the player does not own has none.</summary>
    public List<CharacterInfoPanelItemData> CreateCharaInfoPanelDataList() =>
        [.. Masters.FooterCharacterMasterTable.All.OrderBy(row => row.Priority).CreateEach(CreateCell).OfType<CharacterInfoPanelItemData>()];

    /// <summary>
    /// Null means that the row gets no cell; the caller filters those out with OfType.
    /// </summary>
    CharacterInfoPanelItemData? CreateCell(FooterCharacterMaster row)
    {
        // Ids start at 1, and lower values mean that the row names no such character. The playable
        // id goes first: a row with 3 and 5 stands for cat 3, and if that cat is not owned the row
        // is left out and does not fall back to figure 5.
        if (row.PlayableCharacterId >= 1)
        {
            if (!userData.TryGetCharacter(row.PlayableCharacterId, out var record)) return null;
            var cat = CreatePlayableCharacter(row.PlayableCharacterId);
            return Cell(cat.PlayableCharacterId, CharacterIdType.Playable, cat.Name, cat.FaceId, cat, CreateFriendship(record), cat.Color);
        }
        if (row.UnplayableCharacterId < 1) return null;
        var figure = CreateUnplayableCharacter(row.UnplayableCharacterId);
        // A figure has no face id of its own, so its id also selects the icon. Cat and friendship
        // stay null, which users of the cell must expect.
        return Cell(figure.PlayableCharacterId, CharacterIdType.Unplayable, figure.Name, figure.PlayableCharacterId, null, null, figure.Color);

        // Shares what both kinds have in common and takes the button and panel types from the
        // enclosing row. CharacterIdType must go with the id, because the two kinds are numbered
        // in separate tables.
        CharacterInfoPanelItemData Cell(int id, CharacterIdType idType, string name, int iconId, PlayableCharacter? cat, Friendship? friendship, Color color) => new()
        {
            CharacterId = id,
            CharacterIdType = idType,
            Name = name,
            CharacterItemIconId = iconId,
            PlayableCharacter = cat,
            Friendship = friendship,
            CharacterInfoType = (CharacterInfoType)row.CharacterInfoType,
            FollowButtonType = (FollowButtonType)row.FollowButtonType,
            CostumeChangeType = (CostumeChangeType)row.CostumeChangeType,
            BrushingType = (BrushingType)row.BrushingType,
            CharaIconColor = color,
        };
    }

    /// <summary>
    /// Works for cats that the player does not own: they merely have no worn costume. The default
    /// costume is always looked up, so that a caller has something to show when the worn one is
    /// null. The name comes from the item row, not from the character's.
    /// </summary>
    PlayableCharacter Create(PlayableCharacterMaster row)
    {
        var item = Masters.ItemMasterTable.FindById(row.ItemId).Found(row.ItemId);
        return new(
            row.Id, item.Id, item.Name, ToColor(row.Color), (BrushType)row.FavoriteBrushType, row.OwnRoomAreaId,
            GetWornCostume(row.Id), costumeFactory.GetCostumeByCostumeId(row.DefaultCostumeId));
    }

    /// <summary>A cat's record names the player's record of the costume, not the costume itself.</summary>
    Costume? GetWornCostume(int playableCharacterId) =>
        userData.TryGetCharacter(playableCharacterId, out var character) && character.WearCostumeId is { } worn
            && userData.UserCostumes.TryGetValue(worn, out var costume) && Masters.CostumeMasterTable.FindById(costume.CostumeId) != null
            ? costumeFactory.GetCostumeByCostumeId(costume.CostumeId) : null;

    /// <summary>
    /// An unreadable, empty or missing colour becomes light cream, so a bad table entry does not
    /// keep a character from being built.
    /// </summary>
    static Color ToColor(string text) => text.TryToColor(out var color) ? color : AppColor.LightCream;
}
