using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Items.Friendships;
using Hidamari.Game.Helps;

namespace Hidamari.Game.Characters;

/// <param name="Content">Empty while the line is locked.</param>
/// <param name="UnlockLevel">The friendship that opens it; 0 for a line that is open.</param>
public sealed record ProfileLine(string Name, string Content, int UnlockLevel = 0)
{
    public bool IsLocked => UnlockLevel > 0;
}

public sealed class CharacterInfoModel
{
    readonly CharacterFactory characters;
    readonly BrushingFactory brushing;
    readonly GameSettingFactory settings;
    readonly ISceneController sceneController;

    public CharacterInfoModel(CharacterInfoScene.Input input, CharacterFactory characters, BrushingFactory brushing, GameSettingFactory settings, ISceneController sceneController)
    {
        (this.characters, this.brushing, this.settings, this.sceneController) = (characters, brushing, settings, sceneController);
        CharacterId = input.CharacterId;
        HasProfile = input.InfoType is CharacterInfoType.Normal or CharacterInfoType.UnPlayableCharactor;
        // Whoever has voices only has no tab to look for them.
        Tabs = new(Enum.GetValues<CharacterInfoTabType>().Length, (int)(HasProfile ? input.FirstTabView : CharacterInfoTabType.VoiceList));
        if (input.InfoType == CharacterInfoType.UnPlayableCharactor || input.CharacterIdType == CharacterIdType.Unplayable)
        {
            Name = characters.CreateUnplayableCharacter(CharacterId).Name;
            return;
        }
        Cat = characters.CreatePlayableCharacter(CharacterId);
        Name = Cat.Name;
        Friendship = new(characters.CreateFriendship(characters.CreateUserCharacter(CharacterId)));
    }

    public int CharacterId { get; }
    public string Name { get; }
    public bool HasProfile { get; }

    /// <summary>What the cat does in the diner, which leads its profile.</summary>
    public string Work => Cat == null ? "" : GetProfile()[0].Content;
    public TabListModel Tabs { get; }

    /// <summary>None for guests and the dishwasher, with whom nobody makes friends by brushing.</summary>
    public PlayableCharacter? Cat { get; }
    public FriendshipLvGaugePresenter? Friendship { get; }

    /// <summary>The dishwasher doesn't stop washing for anybody; guests stand.</summary>
    public string GuestMovement => CharacterId == settings.GetInt("main_character_washer_id", 0) ? "wash2" : "stand1";

    public ProfileLine GetFavoriteBrush() => Line(
        CaptionOf(SceneText.CharacterInfo.StatusFavoriteBrush), () => Cat!.FavoriteBrushType.ToText(), settings.GetInt(GameSettingConstant.FAVORITE_BRUSH_UNLOCK_LEVEL, 0));

    public ProfileLine[] GetProfile() => Cat == null
        ? [.. characters.CreateUnplayableCharacterProfiles(CharacterId).Select(line => new ProfileLine(line.ProfileItem, line.ProfileContent))]
        : [
            .. characters.CreatePlayableCharacterProfiles(CharacterId).Select(line => Line(line.ProfileItem, () => line.ProfileContent, line.UnlockLevel)),
            Line(CaptionOf(SceneText.CharacterInfo.StatusFavoriteBrushing), GetFavoritePlaces, settings.GetInt(GameSettingConstant.FAVORITE_BRUSHING_UNLOCK_LEVEL, 0)),
        ];

    string GetFavoritePlaces() => string.Join(' ', brushing.GetDefaultLikeAreaList(CharacterId).Where(area => area.Like == BrushingLike.Good).Select(area => area.Area.ToText()));

    ProfileLine Line(string name, Func<string> content, int unlockLevel) => Friendship!.FriendshipLv < unlockLevel ? new(name, "", unlockLevel) : new(name, content());

    /// <summary>The text has its caption on the first line and what it tells below.</summary>
    static string CaptionOf(SceneTextId text) => text.ToText("").TrimEnd();

    public void OnHelp() => sceneController.GoNext(
        SceneHistoryBehaviour.Keep, new HelpScene.Input(settings.GetInt(GameSettingConstant.FRIENDSHIP_LEVEL_HELP_ID, 0)));

    public void OnBack() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
}
