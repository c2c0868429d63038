using Hidamari.Client.Domain.Items;
using Hidamari.Engine.Graphics;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Brushing;

public sealed class Brush() : Item(ItemType.Brush, possessionLimit: 1)
{
    public int BrushId { get; set; }
}

/// <summary>A posture in which a cat can be brushed once its friendship is high enough.</summary>
public sealed record BrushingPosture(int Id, int FriendshipLv, int RequiredFriendshipLv, BrushingPose PostureType);

/// <summary>How much harder a posture is than the easiest one, and how much more it earns.</summary>
public sealed record BrushingPostureCoefficient(int Difficulty, int Reward);

/// <summary>A body area and how much the cat likes to be brushed there, which changes from brushing to brushing.</summary>
public sealed class LikeArea(BrushingArea area, BrushingLike like)
{
    public BrushingArea Area { get; } = area;
    public BrushingLike Like { get; private set; } = like;

    public void ReplaceLike(BrushingLike like) => Like = like;
}

public sealed record BrushingFurColor(Color PrimaryColor, Color SecondaryColor);

/// <summary>The tuned numbers of a brushing.</summary>
/// <param name="Time">Seconds.</param>
public sealed record BrushingSetting(
    float Time, float TargetPoint, float PointTap, float PointDrag, float LikeEffectGood, float LikeEffectNormal, float LikeEffectBad, float BrushEffect);
