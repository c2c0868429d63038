using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Brushing;

/// <summary>What the screen before a brushing lets the player choose.</summary>
public enum BrushingSelectChoiceType { Posture, Brush }

public enum BrushingSelectItemState { Select = 1, NotReleased, NotPurchased }

/// <summary>The places of a cat that can be touched; each foot for itself.</summary>
public enum BrushingAreaPosition { Out, Head, Face, Stomach, Waist, FrontRightFoot, FrontLeftFoot, BackRightFoot, BackLeftFoot, Back }

public static class BrushingConstant
{
    // Animations of the brushed cat.
    public const string
        IDLE_ANIME_NAME = "Idle", TAP_VERY_GOOD_ANIME_NAME = "Tap_VeryGood", TAP_GOOD_ANIME_NAME = "Tap_Good", TAP_BAD_ANIME_NAME = "Tap_Bad",
        SWIPE_VERY_GOOD_ANIME_NAME = "Swipe_VeryGood", SWIPE_GOOD_ANIME_NAME = "Swipe_Good", SWIPE_BAD_ANIME_NAME = "Swipe_Bad";

    // Keys of the game settings.
    public const string
        BRUSHING_TIME = "brushing_time", BRUSHING_TARGET_POINT = "brushing_target_point", BRUSHING_POINT_TAP = "brushing_point_tap",
        BRUSHING_POINT_DRAG = "brushing_point_drag", BRUSHING_LIKE_EFFECT_GOOD = "brushing_like_effect_good",
        BRUSHING_LIKE_EFFECT_NORMAL = "brushing_like_effect_normal", BRUSHING_LIKE_EFFECT_BAD = "brushing_like_effect_bad",
        BRUSHING_BRUSH_EFFECT = "brushing_brush_effect";

    /// <summary>From the code that begins the name of a touch area in the cat's skeleton.</summary>
    public static BrushingAreaPosition ToAreaParts(string? code) => code switch
    {
        "HE" => BrushingAreaPosition.Head,
        "FA" => BrushingAreaPosition.Face,
        "ST" => BrushingAreaPosition.Stomach,
        "WA" => BrushingAreaPosition.Waist,
        "FRF" => BrushingAreaPosition.FrontRightFoot,
        "FLF" => BrushingAreaPosition.FrontLeftFoot,
        "BRF" => BrushingAreaPosition.BackRightFoot,
        "BLF" => BrushingAreaPosition.BackLeftFoot,
        "BA" => BrushingAreaPosition.Back,
        _ => BrushingAreaPosition.Out,
    };

    public static BrushingArea ToArea(BrushingAreaPosition position) => position switch
    {
        >= BrushingAreaPosition.Out and <= BrushingAreaPosition.Waist => (BrushingArea)position,
        BrushingAreaPosition.FrontRightFoot or BrushingAreaPosition.FrontLeftFoot => BrushingArea.FrontFoot,
        BrushingAreaPosition.BackRightFoot or BrushingAreaPosition.BackLeftFoot => BrushingArea.BackFoot,
        BrushingAreaPosition.Back => BrushingArea.Back,
        _ => throw new ArgumentOutOfRangeException(nameof(position), $"{(int)position}に対応したAreaはありません"),
    };

    /// <summary>Which coat is seen: that of the belly, of the back, or of the side.</summary>
    public static int ToFurType(BrushingPose postureType) => postureType switch
    {
        BrushingPose.SittingForward or BrushingPose.Supine => 1,
        BrushingPose.SittingBackward or BrushingPose.Prone => 2,
        _ => 3,
    };
}
