using Hidamari.Client.Domain.Costumes;
using Hidamari.Engine.Graphics;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Characters;

/// <summary>A cat that works in the restaurant, owned or not.</summary>
/// <param name="OwnMainMapAreaId">The part of the map that is its own room.</param>
/// <param name="WearCostume">None while it wears what it came with.</param>
public sealed record PlayableCharacter(
    int PlayableCharacterId, int ItemId, string Name, Color Color, BrushType FavoriteBrushType, int OwnMainMapAreaId, Costume? WearCostume, Costume DefaultCostume)
{
    /// <summary>By which its portrait is found: what it wears shows there too.</summary>
    public int FaceId => WearCostume?.ItemId ?? ItemId;
}

/// <param name="UnlockLevel">Friendship from which the line can be read.</param>
public sealed record PlayableCharacterProfile(int Id, int PlayableCharacterId, int UnlockLevel, string ProfileItem, string ProfileContent);

/// <summary>Staff or guest. Its id counts apart from those of the cats.</summary>
public sealed record UnplayableCharacter(int PlayableCharacterId, string Name, Color Color);

public sealed record UnplayableCharacterProfile(int Id, int UnplayableCharacterId, string ProfileItem, string ProfileContent);

/// <summary>The bond with one cat. Every level takes the same number of points.</summary>
public sealed record Friendship(int Lv, int Point, int RequiredPoint, bool IsLevelMax);
