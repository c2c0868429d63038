/*
 * Describes the JSON for submitting a phrase and the id returned in answer.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record PhraseRequest
{
    [JsonPropertyName("phrase")] public string? Phrase { get; set; }
}

public sealed record PhraseResponse : ApiResponseBase
{
    [JsonPropertyName("receive_phrase_id")] public int ReceivePhraseId { get; set; }
}
