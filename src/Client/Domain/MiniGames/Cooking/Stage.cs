using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.MiniGames.Cooking;

/// <param name="MaxScore">The most that a bowl can earn.</param>
public readonly record struct Setting(int MaxScore);

/// <param name="Phases">In the order in which they are played.</param>
public sealed record Stage(IReadOnlyList<Phase> Phases, int CostumeGroupId, int DecorationGroupId);

/// <summary>One task of good timing.</summary>
/// <param name="MinSpeed">Of the moving gauge, in its lengths per second.</param>
/// <param name="DifferenceTolerance">Part of the gauge by which the player may miss without losing points.</param>
public readonly record struct Phase(PhaseType PhaseType, float MinSpeed, float MaxSpeed, float DifferenceTolerance, int MinScore, int MaxScore)
{
    public float GetRandomSpeed() => float.Lerp(MinSpeed, MaxSpeed, Random.Shared.NextSingle());
}

/// <summary>What a cook wears for the game.</summary>
public sealed record CookingCostume(int Id, int GroupId, int CostumeId, int PlayableCharacterId);

public static class CookingConst
{
    /// <summary>The first cook drains, the second cuts and arranges.</summary>
    public const int TOLVIN_PLAYABLE_CHARACTER_ID = 1, RUVEL_PLAYABLE_CHARACTER_ID = 3;
    public const int YUGIRI_FURNITURE_PLACE_ID = 19, CUT_FURNITURE_PLACE_ID = 40, ARRANGE_FURNITURE_PLACE_ID = 1113;

    /// <summary>Frames at which the cooks' animations stand still until the player acts: the paw is up, and falls at once.</summary>
    public const float YUGIRI2_START_FRAME = 22, CUT_START_FRAME = 105, ARRANGE_START_FRAME = 20;
}
