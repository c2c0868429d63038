using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Items;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Users;

/// <summary>
/// What the client knows of the player's state on the server: the sum of all answers since the last start-up. Subscribers hear of a
/// change while its answer is still being taken over, so they may see old values of what comes after it.
/// </summary>
public sealed partial class UserData(GlobalSettings settings)
{
    public const decimal MAX_COIN = 999_990_000_000_000_000_000_000_000m;
    public const uint MAX_GEM = 9_999_999;

    readonly ReactiveProperty<decimal> coin = new();
    readonly ReactiveProperty<uint> freeGem = new(), paidGem = new();
    readonly ReactiveProperty<int> storeLevel = new(), gachaBadgeCount = new(), missionBadgeCount = new();
    readonly ReactiveProperty<IReadOnlyList<int>> eventMissionBadges = new([]);
    readonly ReactiveProperty<IReadOnlyList<int>?> noticeIds = new();
    readonly ReactiveProperty<bool> isReceivePresent = new();
    readonly Subject<Unit> onUpdateUserMission = new();

    public ReadOnlyReactiveProperty<decimal> Coin => coin;
    public ReadOnlyReactiveProperty<uint> FreeGem => freeGem;
    public ReadOnlyReactiveProperty<uint> PaidGem => paidGem;
    public ReadOnlyReactiveProperty<int> StoreLevel => storeLevel;

    /// <summary>How many gachas can be drawn for nothing.</summary>
    public ReadOnlyReactiveProperty<int> GachaBadgeCount => gachaBadgeCount;
    public ReadOnlyReactiveProperty<int> MissionBadgeCount => missionBadgeCount;

    /// <summary>Event missions whose reward waits.</summary>
    public ReadOnlyReactiveProperty<IReadOnlyList<int>> EventMissionBadges => eventMissionBadges;

    /// <summary>Whether something lies in the present box.</summary>
    public ReadOnlyReactiveProperty<bool> IsReceivePresent => isReceivePresent;

    /// <summary>None until the server has named the notices that are out.</summary>
    public ReadOnlyReactiveProperty<IReadOnlyList<int>?> NoticeIds => noticeIds;

    /// <summary>After every answer that speaks of missions.</summary>
    public Observable<Unit> OnUpdateUserMission => onUpdateUserMission;

    /// <summary>None until the player is logged in.</summary>
    public User? User { get; private set; }

    public UserTutorial UserTutorial { get; private set; } = new();
    public UserBrushing UserBrushing { get; private set; } = new();

    /// <summary>Takes over what an answer tells; what it leaves out stays as it was.</summary>
    public void Update(ApiResponseBase? response)
    {
        if (response?.Shared is not { } shared) return;
        if (shared.Badge is { } badge) UpdateBadge(badge);
        if (shared.ApiUserData is not { } changes) return;
        User = changes.User ?? User;
        if (changes.UserCurrency is { } currencies) UpdateCurrency(currencies);
        UpdatePossessions(changes);
        storeLevel.Value = changes.UserStore?.Level ?? storeLevel.Value;
        UserBrushing = changes.UserBrushing ?? UserBrushing;
        UserTutorial = changes.UserTutorial ?? UserTutorial;
        UpdateProgress(changes);
    }

    void UpdateBadge(SharedBadge badge)
    {
        gachaBadgeCount.Value = badge.FreeGachaIds?.Length ?? gachaBadgeCount.Value;
        missionBadgeCount.Value = badge.MissionIds?.Length ?? missionBadgeCount.Value;
        eventMissionBadges.Value = badge.EventMissionIds ?? eventMissionBadges.Value;
        isReceivePresent.Value = badge.IsReceivePresent;
        noticeIds.Value = badge.NoticeIds ?? noticeIds.Value;
    }

    void UpdateCurrency(UserCurrency[] currencies)
    {
        if (Balance(ItemConstants.COIN_ID) is { } coins) coin.Value = Math.Clamp(coins, 0, MAX_COIN);
        if (Balance(ItemConstants.FREE_GEM_ID) is { } free) freeGem.Value = ToGems(free);
        if (Balance(PaidGemCurrencyId) is { } paid) paidGem.Value = ToGems(paid);

        decimal? Balance(int currencyId) => Array.Find(currencies, currency => currency.CurrencyId == currencyId)?.Value;
        static uint ToGems(decimal value) => (uint)Math.Clamp(value, 0, MAX_GEM);
    }

    /// <summary>Each platform's shop has a purse of its own.</summary>
    int PaidGemCurrencyId => settings.RequestHeaderPlatformType switch
    {
        PlatformType.Android => ItemConstants.ANDROID_PAID_GEM_CURRENCY_ID,
        PlatformType.Ios => ItemConstants.IOS_PAID_GEM_CURRENCY_ID,
        var other => throw new ArgumentOutOfRangeException(nameof(settings.RequestHeaderPlatformType), other, null),
    };
}
