namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// Names of the sprites in the interface atlas. A name that the code builds from parts, such as a frame by rarity, has a method here.
/// Suffixes: l large (108 high), s small (72 high); red coral, org mustard, gry switched off, wht paper, crm cream.
/// </summary>
public static partial class Sprites
{
    /// <summary>Load path of the atlas that holds all of them.</summary>
    public const string Atlas = "Images/SpriteAtlas/Interface";

    /// <summary>
    /// Room round the body of a sprite for its shadow or rim, the same on all sides.
    /// An image that shows the sprite is larger than its control by this much on each side.
    /// </summary>
    public static int Margin(string sprite) => sprite switch
    {
        Dialog or Sheet or NameCard or ActionButton => 56,
        _ when Shaded.Contains(sprite) || sprite.StartsWith("btn_") || sprite.StartsWith("ring_") => 32,
        _ => 0
    };

    static readonly HashSet<string> Shaded =
    [
        Card, CardTeal, Coupon, Ribbon, RibbonSky, HeadlineCoral, HeadlineViolet, Pill, PillTeal, Popup, PopupTail, Speech, SpeechTailDown, SpeechTailLeft, LevelPill,
        LevelPillReady, LevelPillFull, Marker, MarkerGood, MarkerBrush, NewMark,
        TabOn, TabOff, Knob, SwitchKnob, FrameChosen, FrameGlow, RankingOpen, RankingTotal, RankingClose, LargeStar
    ];
}
