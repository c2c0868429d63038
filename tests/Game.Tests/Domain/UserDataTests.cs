/*
 * Checks how UserData gathers one answer of the server after another into the state of the player.
 * An answer carries changes, not the whole: records are matched by Id, and what is left out stays
 * as it was. The tests send answers through a helper and then read the current values or count the
 * notifications.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Users;
using Hidamari.Protocol;
using R3;

namespace Hidamari.Game.Tests.Domain;

public class UserDataTests
{
    /// <summary>
    /// Fresh for each test, as xUnit makes a new instance of the class every time.
    /// </summary>
    readonly UserData user = new(new() { RequestHeaderPlatformType = PlatformType.Android });

    void Answer(ApiUserData? changes = null, SharedBadge? badge = null) => user.Update(new() { Shared = new() { ApiUserData = changes, Badge = badge } });

    [Fact]
    public void Holds_the_sum_of_all_answers()
    {
        var missions = 0;
        // Counts notifications. The empty list of the first answer gives one, and the later
        // answers, which have no mission list, give none.
        user.OnUpdateUserMission.Subscribe(_ => missions++);
        UserDecoration lamp = new() { Id = "d1", DecorationId = 10, Value = 1 }, rug = new() { Id = "d2", DecorationId = 11, Value = 1 };
        Answer(new()
        {
            User = new() { Name = "ねこ" }, UserStore = new() { Level = 3 }, UserMissions = [],
            UserCharacters = [new() { Id = "c1", PlayableCharacterId = 1, FriendshipLv = 2 }, new() { Id = "c2", PlayableCharacterId = 2 }],
            UserDecorations = [lamp, rug],
            UserRooms = [new() { Id = "r1", UserDecorationId = "d1" }, new() { Id = "r2", UserDecorationId = "d2" }],
        });

        // The record c2 comes back with nothing but its Id and the mark, so deletion has to go by
        // Id. c9 was never there and must do no harm. f1 appears and is deleted within one answer,
        // which works only if records are taken in order.
        Answer(new()
        {
            UserCharacters = [new() { Id = "c1", PlayableCharacterId = 1, FriendshipLv = 5 }, new() { Id = "c2", IsDeleted = true }, new() { Id = "c9", IsDeleted = true }],
            UserRooms = [new() { Id = "r1", IsDeleted = true }],
            UserFacilities = [new() { Id = "f1", FacilityId = 7, Level = 1 }, new() { Id = "f1", FacilityId = 7, IsDeleted = true }],
        });
        // An answer without any content, or none at all, changes nothing.
        user.Update(null);
        user.Update(new());

        Assert.Equal(("ねこ", 3, 1), (user.User?.Name, user.StoreLevel.CurrentValue, missions));
        Assert.True(user.TryGetCharacter(1, out var cat) && cat.FriendshipLv == 5);
        Assert.False(user.TryGetCharacter(2, out _) || user.TryGetFacility(7, out _));
        // Deleting room r1 frees the lamp, while the rug still stands in r2.
        Assert.Equal((false, true), (user.IsPlacedDecorationInRooms(lamp), user.IsPlacedDecorationInRooms(rug)));
    }

    [Fact]
    public void A_purse_out_of_bounds_spoils_nothing()
    {
        static UserCurrency Of(int id, decimal value) => new() { CurrencyId = id, Value = value };
        // Amounts are decimals and are brought into bounds before they become whole numbers, since
        // casting 1e20 to uint would throw. -5 becomes 0 and 12.7 becomes 12. The store level of
        // the same answer must arrive all the same.
        Answer(new() { UserCurrency = [Of(101000001, -5), Of(101000002, 1e20m), Of(101000003, 5), Of(101000004, 12.7m)], UserStore = new() { Level = 2 } });
        Assert.Equal((0, 9999999u, 12u, 2), (user.Coin.CurrentValue, user.FreeGem.CurrentValue, user.PaidGem.CurrentValue, user.StoreLevel.CurrentValue));
        Answer(new() { UserCurrency = [Of(101000001, 1e27m), Of(101000002, -1)] });
        // Paid gems are missing from the second answer and stay at 12.
        Assert.Equal((UserData.MAX_COIN, 0u, 12u), (user.Coin.CurrentValue, user.FreeGem.CurrentValue, user.PaidGem.CurrentValue));
    }

    [Fact]
    public void A_badge_keeps_the_lists_that_it_leaves_out()
    {
        var counts = new List<int>();
        user.GachaBadgeCount.Subscribe(counts.Add);
        Answer(badge: new() { FreeGachaIds = [4, 5], EventMissionIds = [8], NoticeIds = [1], IsReceivePresent = true });
        Answer(badge: new() { FreeGachaIds = [6, 7] });
        // Subscribing gives the current 0 at once, then the first badge gives 2. The second badge
        // has other ids but again two of them, and an equal count is not reported twice.
        Assert.Equal([0, 2], counts);
        Assert.Equal([8], user.EventMissionBadges.CurrentValue);
        Assert.Equal([1], user.NoticeIds.CurrentValue!);
        // Unlike the lists, a plain flag cannot be left out: the second badge does not set it, so
        // it falls back to false.
        Assert.False(user.IsReceivePresent.CurrentValue);
    }
}
