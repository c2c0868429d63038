using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>A nonce for one sign-in; its id goes back with the sign-in's token.</summary>
public sealed record CreateNonceResponse : ApiResponseBase
{
    [JsonPropertyName("nonce_id")] public string? NonceId { get; set; }
    [JsonPropertyName("nonce")] public string? Nonce { get; set; }
}

public sealed record CreatePasswordResponse : TransferStatusResponse
{
    [JsonPropertyName("transfer_info")] public TransferInfo? TransferInfo { get; set; }
}

/// <summary>The pair that moves the account to another device: AccountId and, as its password, Code.</summary>
public sealed record TransferInfo
{
    [JsonPropertyName("type")] public int Type { get; set; }
    [JsonPropertyName("account_id")] public string? AccountId { get; set; }
    [JsonPropertyName("code")] public string? Code { get; set; }
}

/// <summary>The ways to move the account that exist; Unique is the pair of id and password.</summary>
public sealed record TransferStatus
{
    [JsonPropertyName("google")] public bool Google { get; set; }
    [JsonPropertyName("apple")] public bool Apple { get; set; }
    [JsonPropertyName("unique")] public bool Unique { get; set; }
}

/// <summary>The ways as they are after the call.</summary>
public record TransferStatusResponse : ApiResponseBase
{
    [JsonPropertyName("transfer_status")] public TransferStatus? TransferStatus { get; set; }
}

public sealed record TransferInfoResponse : TransferStatusResponse;

/// <summary>The proof that an account of a provider is the player's, with the nonce that it was made for.</summary>
public record SignInRequest
{
    [JsonPropertyName("id_token")] public string? IdToken { get; set; }
    [JsonPropertyName("nonce")] public string? Nonce { get; set; }
    [JsonPropertyName("nonce_id")] public string? NonceId { get; set; }
}

/// <summary>Asks the provider to vouch for an account.</summary>
public sealed record AccountProofRequest(string Provider, string Account, string Nonce);

public sealed record LinkToGoogleRequest : SignInRequest;
public sealed record LinkToAppleRequest : SignInRequest;
public sealed record LinkToGoogleResponse : TransferStatusResponse;
public sealed record LinkToAppleResponse : TransferStatusResponse;
public sealed record GetGoogleAccountUserRequest : SignInRequest;
public sealed record GetAppleAccountUserRequest : SignInRequest;

/// <summary>Whose account it is; none when it belongs to nobody.</summary>
public record AccountUserResponse : ApiResponseBase
{
    [JsonPropertyName("transfer_user_info")] public TransferUserInfo? UserInfo { get; set; }
}

public sealed record GetGoogleAccountUserResponse : AccountUserResponse;
public sealed record GetAppleAccountUserResponse : AccountUserResponse;

/// <summary>The account found for a sign-in.</summary>
public sealed record TransferUserInfo
{
    [JsonPropertyName("name")] public string? Name { get; set; }
    [JsonPropertyName("store_level")] public int StoreLevel { get; set; }
}

public sealed record ExecuteDataTransferWithGoogleRequest : SignInRequest;
public sealed record ExecuteDataTransferWithAppleRequest : SignInRequest;

public sealed record ExecuteDataTransferWithPasswordRequest
{
    [JsonPropertyName("id")] public string? Id { get; set; }
    [JsonPropertyName("passcode")] public string? Passcode { get; set; }
}

public sealed record ExecuteDataTransferResponse : ApiResponseBase
{
    [JsonPropertyName("token")] public string? Token { get; set; }
    [JsonPropertyName("leave_max_at")] public long LeaveMaxAt { get; set; }
}

public sealed record DeleteGoogleLinkageResponse : TransferStatusResponse;
public sealed record DeleteAppleLinkageResponse : TransferStatusResponse;
