using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>The advertising identifiers that the device gives away, if any.</summary>
public sealed record UsersRequest(
    [property: JsonPropertyName("android_aaid"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] string? AndroidAaid,
    [property: JsonPropertyName("ios_idfa"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] string? IosIdfa,
    [property: JsonPropertyName("ios_idfv"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] string? IosIdfv);

public sealed record UsersResponse : ApiResponseBase
{
    [JsonPropertyName("token")] public string? Token { get; set; }
}

public sealed record RefreshTokenResponse : ApiResponseBase
{
    [JsonPropertyName("token")] public string? Token { get; set; }
}

/// <summary>Changes one setting of the player; the only kind is "name".</summary>
public sealed record ExecuteUserSettingRequest(
    [property: JsonPropertyName("kind")] string Kind,
    [property: JsonPropertyName("value")] string Value);
