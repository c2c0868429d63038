/*
 * Shows the seconds left as a number on a face, with a clockwise ring around it, and lets both
 * beat during the last five. The constructor builds the whole object tree under the given place;
 * from then on Show alone changes what is seen.
 */
namespace Hidamari.Game.Brushing.Play;

/// <summary>The seconds that are left, on a ring that runs out. The last ones beat.</summary>
public sealed class BrushingClock : Component, ICompound
{
    const int CountDown = 5;

    /// <summary>
    /// The track paths follow the object names in the constructor: renaming Face or Count there
    /// would leave the beat without its target.
    /// </summary>
    static readonly AnimatorPlan plan = AnimatorPlan.Of(new("Rest"),
        new("ClockAnimationCountDown", new Clip("CountDown", .5f) { ClipTrack.Scale("Face", (0, 1), (.1f, 1.16f), (.5f, 1)), ClipTrack.Scale("Face/Count", (0, 1.5f), (.3f, 1)) }));

    readonly Animator animator = new() { Plan = plan };
    readonly Image ring = Pictures.Of(PropSprites.TimerFill);
    readonly Label count = new("", TextLook.Title(64));

    public BrushingClock(RectTransform place)
    {
        (ring.Kind, ring.Fill) = (ImageKind.Filled, Fill.Clockwise);
        _ = new SceneObject("Clock", place)
        {
            this, animator, new SceneObject("Face", Place.Center(0, 0, 0, 0))
            {
                Standing.At(PropSprites.Timer, 0, 0), new SceneObject("Ring", Place.Center(0, 0, 176, 176)) { ring }, new SceneObject("Count", Place.Center(0, -2, 120, 90)) { count },
            },
        };
    }

    public void Show(int seconds, float ofAll)
    {
        count.Text = $"{seconds}";
        ring.FillAmount = ofAll;
        // From 5 down to 1 the number changes colour and beats; at 0 only the text and ring are
        // updated.
        if (seconds is < 1 or > CountDown) return;
        count.Color = TextLook.Price;
        animator.Play("ClockAnimationCountDown", 0);
    }
}
