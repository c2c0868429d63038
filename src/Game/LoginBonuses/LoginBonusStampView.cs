/*
 * Shows one day's gift and plays the stamp that covers it. The constructor builds the objects, and
 * an animator switches between open, done and being struck; its clips find their targets by the
 * object names given there. LoginBonusCard calls ShowDone for past days, LoginBonusView calls
 * PlayRewardGet for today, and the strike clip calls back into PlayStampSe for the sound.
 */
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.LoginBonuses;

/// <summary>One day of the card: its gift, and the stamp over it once the day has come.</summary>
public sealed class LoginBonusStampView : Component, ICompound
{
    /// <summary>
    /// Tilts of the printed mark, so that neighbouring days do not look alike.
    /// </summary>
    static readonly float[] turns = [-14, 9, -7, 12, -10, 6, -5];

    /// <summary>
    /// Open hides mark and stamper. Done shows the mark, removes the gift and fades the quantity to
    /// .45. Both transitions leave Open and none leads back, so a stamp that is done or struck
    /// stays that way.
    /// </summary>
    static readonly AnimatorPlan plan = new(
        [
            new("Open", new("Open") { ClipTrack.Active("Mark", (0, 0)), ClipTrack.Active("Stamper", (0, 0)) }),
            new("Done", new("Done") { ClipTrack.Active("Mark", (0, 1)), ClipTrack.Active("Gift", (0, 0)), ClipTrack.Alpha("Quantity", (0, .45f)) }), new("Play", Strike()),
        ],
        [new("Open", "Done") { Trigger = "Done" }, new("Open", "Play") { Trigger = "Play" }]);

    readonly Animator animator = new() { Plan = plan };
    /// <summary>
    /// Supplied from outside, so the stamp needs no sound player of its own.
    /// </summary>
    readonly Action onStrike;

    /// <param name="isGreat">Today, and the day to look forward to.</param>
    /// <param name="presenter">Of the day's first reward.</param>
    public LoginBonusStampView(int day, bool isGreat, ItemIconPresenter presenter, Action onStrike)
    {
        this.onStrike = onStrike;
        var mark = Standing.At(Sprites.Stamp, 0, 0, .9f);
        // Days count from 1: day 1 takes -14, day 7 takes -5, and day 8 starts over with -14.
        mark.Transform.LocalAngle = turns[(day - 1) % turns.Length];
        Image gift = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
        // Follows the icon's sprite, so a picture that arrives later still appears; the
        // subscription ends with this component.
        presenter.IconSprite.Subscribe(sprite => gift.Sprite = sprite).AddTo(this);
        _ = new SceneObject("Day", Place.Fill())
        {
            this, animator,
            new Tag(SceneText.LoginBonus.Day.ToText(day), isGreat ? Sprites.TagMustard : Sprites.TagRule, Place.Top(0, 32, 150, 40)),
            new SceneObject("Gift", Place.Center(0, 4, 112, 112)) { gift },
            new SceneObject("Quantity", Place.Bottom(0, 32, 180, 44)) { new Label(SceneText.Common.NumSymbol.ToText(presenter.Item.Qty), TextLook.Title(32)) },
            new SceneObject("Mark", Place.Fill()) { mark },
            new SceneObject("Stamper", Place.Fill()) { Standing.At(PropSprites.Stamper, 0, 60) },
        };
    }

    /// <summary>For the days before today.</summary>
    public void ShowDone() => animator.SetTrigger("Done");

    /// <summary>
    /// Starts the strike, in which mark and gift change places at .12 seconds, when the stamper
    /// lands.
    /// </summary>
    public void PlayRewardGet() => animator.SetTrigger("Play");

    /// <summary>Called when the stamper meets the paper.</summary>
    public void PlayStampSe() => onStrike();

    /// <summary>Falls, gives way, and lifts off.</summary>
    static Clip Strike() => new("Play", 1)
    {
        ClipTrack.Active("Stamper", (0, 1), (.55f, 0)), ClipTrack.Alpha("Stamper", (0, 0), (.06f, 1), (.4f, 1), (.55f, 0)),
        ClipTrack.MoveY("Stamper", (0, 90), (.12f, 0), (.25f, 0), (.55f, 150)), ClipTrack.ScaleX("Stamper", (0, 1), (.12f, 1.12f), (.22f, 1)),
        ClipTrack.Active("Gift", (0, 1), (.12f, 0)), ClipTrack.Active("Mark", (0, 0), (.12f, 1)),
        ClipTrack.Scale("Mark", (0, 1.25f), (.12f, 1.25f), (.3f, .96f), (.4f, 1)),
        new ClipEvent(.12f, nameof(PlayStampSe)),
    };
}
