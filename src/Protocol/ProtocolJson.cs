/*
 * Sets up JSON handling for the protocol as two shared, locked sets of options that differ only in
 * how null members are written. Both come from Create during static initialisation and take their
 * type metadata from the generated ProtocolJsonContext. Encoder is read while they are built, so
 * it has to stay declared above them; otherwise it would still be null and the default escaping
 * would apply. A type that the context does not cover cannot be written or read with these
 * options.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>How requests and answers are written and read. Pass these options to <see cref="JsonSerializer"/>.</summary>
public static class ProtocolJson
{
    // Japanese stays readable, and a JSON text inside a text does not grow sixfold at each quotation mark.
    static readonly JavaScriptEncoder Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping;

    /// <summary>For requests, and for reading answers: members without a value are written as null.</summary>
    public static JsonSerializerOptions Options { get; } = Create(JsonIgnoreCondition.Never);

    /// <summary>For the server's answers: what did not change is left out.</summary>
    public static JsonSerializerOptions AnswerOptions { get; } = Create(JsonIgnoreCondition.WhenWritingNull);

    /// <summary>
    /// The argument decides the fate of null members. An ApiResponseBase without Shared becomes
    /// {"shared":null} under Options and {} under AnswerOptions. Zeros and false are written by
    /// both, as they are not null. A JsonIgnore on a member takes precedence, so
    /// MiniGameResultRequest leaves out a null DifficultyLevel even under Options.
    /// </summary>
    static JsonSerializerOptions Create(JsonIgnoreCondition nulls)
    {
        JsonSerializerOptions options = new()
        {
            Encoder = Encoder,
            DefaultIgnoreCondition = nulls,
            TypeInfoResolver = ProtocolJsonContext.Default,
        };
        // Locks the instance before it is shared, so a later attempt to change a setting throws
        // instead of altering every caller's JSON. The resolver must be set by then, because this
        // overload throws without one.
        options.MakeReadOnly();
        return options;
    }
}

// Lists the root types for which metadata is generated at build time. Types reached through their
// members, such as GachaInfo inside GachaListResponse, come along without an entry. A new request
// or answer needs its own line, or serializing it through ProtocolJson throws at run time. Use the
// context through those options: ProtocolJsonContext.Default on its own has neither their encoder
// nor their handling of nulls.
[JsonSerializable(typeof(AccountProofRequest))]
[JsonSerializable(typeof(AccountUserResponse))]
[JsonSerializable(typeof(AdvertisingViewRequest))]
[JsonSerializable(typeof(ApiResponseBase))]
[JsonSerializable(typeof(BrushingFinishRequest))]
[JsonSerializable(typeof(BrushingFinishResponse))]
[JsonSerializable(typeof(BrushingRightResponse))]
[JsonSerializable(typeof(CheckLeaveRevenueRequest))]
[JsonSerializable(typeof(CheckLeaveRevenueResponse))]
[JsonSerializable(typeof(CostumeResponse))]
[JsonSerializable(typeof(CreateNonceResponse))]
[JsonSerializable(typeof(CreatePasswordResponse))]
[JsonSerializable(typeof(DeleteAppleLinkageResponse))]
[JsonSerializable(typeof(DeleteGoogleLinkageResponse))]
[JsonSerializable(typeof(EventMainResponse))]
[JsonSerializable(typeof(EventMissionPassRewardReceiveResponse))]
[JsonSerializable(typeof(EventMissionResponse))]
[JsonSerializable(typeof(EventRankingTopResponse))]
[JsonSerializable(typeof(ExecuteCostumeChangeRequest))]
[JsonSerializable(typeof(ExecuteDataTransferResponse))]
[JsonSerializable(typeof(ExecuteDataTransferWithAppleRequest))]
[JsonSerializable(typeof(ExecuteDataTransferWithGoogleRequest))]
[JsonSerializable(typeof(ExecuteDataTransferWithPasswordRequest))]
[JsonSerializable(typeof(ExecuteDecorationEditRequest))]
[JsonSerializable(typeof(ExecuteGachaResponse))]
[JsonSerializable(typeof(ExecuteUserSettingRequest))]
[JsonSerializable(typeof(FacilitiesLevelRequest))]
[JsonSerializable(typeof(FacilitiesResponse))]
[JsonSerializable(typeof(GachaListResponse))]
[JsonSerializable(typeof(GachaProvisionRateResponse))]
[JsonSerializable(typeof(GenerateEventSuddenlyResponse))]
[JsonSerializable(typeof(GenerateGameResponse))]
[JsonSerializable(typeof(GeneratedMainGameData))]
[JsonSerializable(typeof(GetAppleAccountUserRequest))]
[JsonSerializable(typeof(GetAppleAccountUserResponse))]
[JsonSerializable(typeof(GetGoogleAccountUserRequest))]
[JsonSerializable(typeof(GetGoogleAccountUserResponse))]
[JsonSerializable(typeof(HomeResponse))]
[JsonSerializable(typeof(LinkToAppleRequest))]
[JsonSerializable(typeof(LinkToAppleResponse))]
[JsonSerializable(typeof(LinkToGoogleRequest))]
[JsonSerializable(typeof(LinkToGoogleResponse))]
[JsonSerializable(typeof(Maintenance))]
[JsonSerializable(typeof(MiniGameResultRequest))]
[JsonSerializable(typeof(MissionListResponse))]
[JsonSerializable(typeof(NoticeResponse))]
[JsonSerializable(typeof(PhraseRequest))]
[JsonSerializable(typeof(PhraseResponse))]
[JsonSerializable(typeof(PresentHistoriesResponse))]
[JsonSerializable(typeof(PresentRequest))]
[JsonSerializable(typeof(PresentResponse))]
[JsonSerializable(typeof(ProfileResponse))]
[JsonSerializable(typeof(RankingResponse))]
[JsonSerializable(typeof(ReceiveLeaveRevenueResponse))]
[JsonSerializable(typeof(ReceiveLoginBonusRequest))]
[JsonSerializable(typeof(ReceiveLoginBonusResponse))]
[JsonSerializable(typeof(ReceiveMissionRewardRequest))]
[JsonSerializable(typeof(ReceiveMissionRewardResponse))]
[JsonSerializable(typeof(ReceiveRevenueResponse))]
[JsonSerializable(typeof(ReceivedPresentResponse))]
[JsonSerializable(typeof(RefreshTokenResponse))]
[JsonSerializable(typeof(SaveSuddenGoodSignRequest))]
[JsonSerializable(typeof(ShopRequest))]
[JsonSerializable(typeof(ShopResponse))]
[JsonSerializable(typeof(SignInRequest))]
[JsonSerializable(typeof(TransferInfoResponse))]
[JsonSerializable(typeof(TransferStatusResponse))]
[JsonSerializable(typeof(TutorialResponse))]
[JsonSerializable(typeof(TutorialStepUpdateRequest))]
[JsonSerializable(typeof(UsersRequest))]
[JsonSerializable(typeof(UsersResponse))]
sealed partial class ProtocolJsonContext : JsonSerializerContext;
