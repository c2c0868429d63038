using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Items.Friendships;

/// <summary>How far a cat is on its way to the next level of friendship. Does not follow later changes.</summary>
public sealed class FriendshipLvGaugePresenter(Friendship friendship)
{
    public int FriendshipLv => friendship.Lv;
    public int LevelRequiredPoint => friendship.RequiredPoint;
    public bool IsLevelMax => friendship.IsLevelMax;

    /// <summary>Points since the last level; all of them once there is no further one.</summary>
    int Point => IsLevelMax ? LevelRequiredPoint : LevelRequiredPoint > 0 ? friendship.Point % LevelRequiredPoint : 0;

    public float GetGaugeFillAmount() => IsLevelMax ? 1 : LevelRequiredPoint > 0 ? (float)Point / LevelRequiredPoint : 0;
    public string GetPointRateText() => SceneText.Brushing.PointRatio.ToText(Point, LevelRequiredPoint);
}
