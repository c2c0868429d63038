/*
 * Adds brushing points to a cat's friendship, gives the reward of each level they fill and tells
 * the client the figures before and after. Grow stores a changed copy, so the cat passed in still
 * supplies the Before values.
 */
using Hidamari.LocalServer.Content;
using Hidamari.LocalServer.Items;
using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Brushing;

/// <summary>The bond with one cat. Points count within the level; each level that they fill gives something.</summary>
sealed class Friendship(Call call, UserCharacter cat)
{
    readonly int highest = call.Masters.Setting("friendship_level_max");
    readonly int required = call.Masters.Setting("friendship_level_required_point");

    public BrushingFinishResponse Grow(int points)
    {
        var (level, point) = (cat.FriendshipLv, cat.FriendshipPoint + points);
        // RewardOf gets the level being filled, before it is raised. If 100 points are required,
        // level 2 with 90 points and 120 more has 210: the rewards of levels 2 and 3 are given,
        // and the cat ends at level 4 with 10, if the highest level allows.
        for (; level < highest && point >= required; point -= required) Give(RewardOf(level++));
        // Best friends have nothing left to collect.
        var grown = cat with { FriendshipLv = level, FriendshipPoint = level < highest ? point : 0 };
        call.Player.Characters.Put(grown);

        // These are the rewards of the level the cat had and of the level it has now, equal when
        // no level was filled. A level without a reward is told as item 0, count 0.
        var (filled, next) = (RewardOf(cat.FriendshipLv), RewardOf(level));
        return new BrushingFinishResponse
        {
            BeforeFriendshipLv = cat.FriendshipLv, BeforeFriendshipPoint = cat.FriendshipPoint, BeforeRequiredPoint = required,
            AfterFriendshipLv = grown.FriendshipLv, AfterFriendshipPoint = grown.FriendshipPoint, AfterRequiredPoint = required,
            BeforeRewardItemId = filled?.ItemId ?? 0, BeforeRewardCount = filled?.ItemCount ?? 0,
            AfterRewardItemId = next?.ItemId ?? 0, AfterRewardCount = next?.ItemCount ?? 0,
        };
    }

    FriendshipReward? RewardOf(int level) =>
        call.Rules.FriendshipRewards.FirstOrDefault(reward => reward.PlayableCharacterId == cat.PlayableCharacterId && reward.Level == level);

    void Give(FriendshipReward? reward)
    {
        if (reward is not null) new Inventory(call.Player, call.Masters, call.Now).Give(reward.ItemId, reward.ItemCount);
    }
}
