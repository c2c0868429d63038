using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.MiniGames;

/// <summary>A mini-game with what the player has reached in it.</summary>
public sealed record MiniGame
{
    public required int Id { get; init; }
    public required MiniGameType GameType { get; init; }

    /// <summary>0 for one that belongs to no event.</summary>
    public required int EventId { get; init; }
    public required string Name { get; init; }
    public required string Description { get; init; }
    public required string IconPath { get; init; }
    public required DateTime StartAt { get; init; }
    public required DateTime EndAt { get; init; }
    public required int Priority { get; init; }
    public required int HighScore { get; init; }
    public required int PermanentHighScore { get; init; }

    /// <summary>By id, which is from bronze to gold.</summary>
    public required IReadOnlyList<Medal> Medals { get; init; }

    /// <summary>An entry of the dialog that explains the mini-games.</summary>
    public sealed record Help(string MiniGameName, string Description, string IconPath, int Priority);
}

/// <param name="IsAlreadyClear">Whether the player's high score reaches it.</param>
public sealed record Medal(int Id, MedalType MedalType, string IconImagePath, int Score, bool IsAlreadyClear);

/// <summary>What a run has won, told from the player's state before and after it. There is no state before the first run.</summary>
public sealed class MiniGameResult(int score, MiniGame? before, MiniGame after)
{
    public int Score { get; } = score;
    public bool IsHighScore { get; } = before == null || before.HighScore < score;
    public IReadOnlyList<Medal> AlreadyGetMedals { get; } = Won(before);
    public IReadOnlyList<Medal> NewGetMedals { get; } = [.. Won(after).ExceptBy(Won(before).Select(medal => medal.Id), medal => medal.Id)];

    static Medal[] Won(MiniGame? game) => [.. game?.Medals.Where(medal => medal.IsAlreadyClear) ?? []];
}
