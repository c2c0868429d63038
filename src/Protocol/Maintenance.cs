using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>The notice that the client downloads while the server is closed, one text for each language.</summary>
public sealed record Maintenance
{
    [JsonPropertyName("messages")] public MaintenanceMessage[]? Messages { get; set; }
}

/// <summary>Language is "Ja" or "En".</summary>
public sealed record MaintenanceMessage
{
    [JsonPropertyName("language")] public string? Language { get; set; }
    [JsonPropertyName("message")] public string? Message { get; set; }
}
