using Hidamari.Engine.Graphics;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Domain.Characters;

/// <summary>Which of the two countings a character's id belongs to.</summary>
public enum CharacterIdType { Playable, Unplayable }

/// <summary>Buttons of a cell of the footer's panel.</summary>
public enum CharacterInfoPanelButtonType { Follow = 1, Info, Costume, Brushing, VoiceList }

/// <summary>Tabs of the screen about one character.</summary>
public enum CharacterInfoTabType { CharacterInfo, VoiceList }

/// <summary>A cell of the footer's panel of characters. Only a cat has a friendship.</summary>
/// <param name="CharacterItemIconId">By what its icon is found: the cat's item, or the other figure's own id.</param>
public sealed record CharacterInfoPanelItemData(
    int CharacterId, CharacterIdType CharacterIdType, int CharacterItemIconId, PlayableCharacter? PlayableCharacter, Friendship? Friendship,
    CharacterInfoType CharacterInfoType, FollowButtonType FollowButtonType, CostumeChangeType CostumeChangeType, BrushingType BrushingType, Color CharaIconColor);
