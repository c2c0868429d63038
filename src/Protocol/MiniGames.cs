using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>PlayTime is in seconds; only the puzzle has a DifficultyLevel, the name of its stage.</summary>
public sealed record MiniGameResultRequest
{
    [JsonPropertyName("mini_game_id")] public int MiniGameId { get; set; }
    [JsonPropertyName("score")] public int Score { get; set; }
    [JsonPropertyName("difficulty_level"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] public string? DifficultyLevel { get; set; }
    [JsonPropertyName("play_time")] public int PlayTime { get; set; }
}
