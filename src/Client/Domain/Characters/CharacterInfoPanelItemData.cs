using Hidamari.Engine.Graphics;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Characters;

/// <summary>Which of the two countings a character's id belongs to.</summary>
public enum CharacterIdType { Playable, Unplayable }

/// <summary>Buttons of a cell of the footer's panel.</summary>
public enum CharacterInfoPanelButtonType { Follow = 1, Info, Costume, Brushing, VoiceList }

/// <summary>Tabs of the screen about one character.</summary>
public enum CharacterInfoTabType { CharacterInfo, VoiceList }

/// <summary>A cell of the footer's panel of characters. Only a cat has a friendship.</summary>
public sealed record CharacterInfoPanelItemData
{
    public required int CharacterId { get; init; }
    public required CharacterIdType CharacterIdType { get; init; }
    public required string Name { get; init; }

    /// <summary>By what its icon is found: what the cat wears or its item, or the other figure's own id.</summary>
    public required int CharacterItemIconId { get; init; }
    public required PlayableCharacter? PlayableCharacter { get; init; }
    public required Friendship? Friendship { get; init; }
    public required CharacterInfoType CharacterInfoType { get; init; }
    public required FollowButtonType FollowButtonType { get; init; }
    public required CostumeChangeType CostumeChangeType { get; init; }
    public required BrushingType BrushingType { get; init; }
    public required Color CharaIconColor { get; init; }
}
