/*
 * Carries costume data as JSON: an answer with the summed costume effect, and a request pairing
 * one costume with one character.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record CostumeResponse : ApiResponseBase
{
    [JsonPropertyName("costume_effect_value_sum")] public int CostumeEffectValueSum { get; set; }
}

public sealed record ExecuteCostumeChangeRequest(
    [property: JsonPropertyName("costume_id")] int CostumeId,
    [property: JsonPropertyName("playable_character_id")] int PlayableCharacterId);
