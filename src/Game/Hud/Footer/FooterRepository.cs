/*
 * Answers the footer's questions from several sources behind one interface. Badge counts, presents
 * and notice ids are the user data's own reactive properties handed through, so subscribers hear
 * of changes there and no second copy is kept here. Brushing rights are requested from the server
 * on each call, while the character list, the level limit and unread notices are worked out when
 * asked.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.News;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Hud.Footer;

public interface IFooterRepository
{
    /// <summary>
    /// Read anew at each access, so take it once where several comparisons must share the same
    /// moment.
    /// </summary>
    DateTime CurrentTime { get; }
    ReadOnlyReactiveProperty<int> GachaBadgeCount { get; }
    ReadOnlyReactiveProperty<int> MissionBadgeCount { get; }
    ReadOnlyReactiveProperty<bool> IsReceivePresent { get; }
    ReadOnlyReactiveProperty<IReadOnlyList<int>?> NoticeIds { get; }

    /// <summary>After the player read a notice.</summary>
    Observable<Unit> OnRead { get; }

    Task<BrushingRightInfo> RequestBrushingRightAsync();
    bool IsFriendshipLevelMax(int level);
    List<CharacterInfoPanelItemData> GetCharacterInfoPanelItemList();

    /// <summary>Whether a notice is still unread.</summary>
    bool IsShowNoticeBadge();
    Task RequestAdViewAsync(string type, int id);
}

public sealed class FooterRepository(
    IRequestRunnerManager requestRunnerManager, CharacterFactory characterFactory, GameSettingFactory gameSettingFactory, BrushingFactory brushingFactory, UserData userData,
    AppDateTime dateTime, NoticeReadLocalSaveData noticeReadLocalSaveData, IAdvertisingRepository advertisingRepository) : IFooterRepository
{
    public DateTime CurrentTime => dateTime.Now;
    public ReadOnlyReactiveProperty<int> GachaBadgeCount => userData.GachaBadgeCount;
    public ReadOnlyReactiveProperty<int> MissionBadgeCount => userData.MissionBadgeCount;
    public ReadOnlyReactiveProperty<bool> IsReceivePresent => userData.IsReceivePresent;
    public ReadOnlyReactiveProperty<IReadOnlyList<int>?> NoticeIds => userData.NoticeIds;
    public Observable<Unit> OnRead => noticeReadLocalSaveData.OnRead;

    public async Task<BrushingRightInfo> RequestBrushingRightAsync()
    {
        var right = await requestRunnerManager.GetAsync<BrushingRightResponse>(Endpoints.BrushingRight);
        // Joins the server's answer with what the brushing factory knows of today. An ad that is
        // offered and was viewed today gives IsAvailableAdViewed true; if none is offered, the &&
        // stops there and it is false whatever was viewed.
        return new()
        {
            IsAvailableDaily = right.IsAvailableDaily,
            IsAvailableAd = right.IsAvailableAd,
            IsAvailableSubscribe = right.IsAvailableSubscribe,
            IsAvailableAdViewed = right.IsAvailableAd && brushingFactory.IsAdViewedToday(),
            MaxAdCount = right.MaxAdCount,
        };
    }

    /// <summary>
    /// An exact match with the setting: at a limit of 50, level 50 gives true and level 49 gives
    /// false.
    /// </summary>
    public bool IsFriendshipLevelMax(int level) => level == gameSettingFactory.GetInt(GameSettingConstant.FRIENDSHIP_LEVEL_MAX, 0);
    public List<CharacterInfoPanelItemData> GetCharacterInfoPanelItemList() => characterFactory.CreateCharaInfoPanelDataList();
    public bool IsShowNoticeBadge() => noticeReadLocalSaveData.HasUnread(userData);
    public Task RequestAdViewAsync(string type, int id) => advertisingRepository.AdvertisingView(type, id);
}
