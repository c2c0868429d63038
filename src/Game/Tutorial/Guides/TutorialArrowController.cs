using System.Numerics;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Overlays;

namespace Hidamari.Game.Tutorial.Guides;

/// <summary>A hand that shows where to tap on the floor, while the map moves below it.</summary>
public sealed class TutorialArrowController : Component
{
    readonly SceneObject tapTarget = new("TapTarget");

    public required FieldObjectTracker Tracker { get; init; }

    /// <summary>At the pill of a facility, and at the button of the card that opens in its place.</summary>
    public required SceneObject AtPill { get; init; }
    public required SceneObject AtCard { get; init; }

    void Construct(Camera camera) => Tracker.SetCamera(camera);

    protected override void OnWake() => ResetTapPosition();

    public void SetTapPosition(Vector2 position, bool isCardOpen)
    {
        (AtPill.Active, AtCard.Active) = (!isCardOpen, isCardOpen);
        tapTarget.Transform.Position = new(position, 0);
        Tracker.SetTarget(tapTarget.Transform);
        Tracker.Object.Active = true;
    }

    public void ResetTapPosition() => Tracker.Object.Active = false;
}

static class TutorialArrowLayout
{
    public static TutorialArrowController Build()
    {
        var arrow = new TutorialArrowController
        {
            // Each comes from where it hides nothing that is to be read.
            Tracker = new(), AtPill = PointingHand.Build(Place.Center(-30, -66, 0, 0), 148), AtCard = PointingHand.Build(Place.Center(110, -236, 0, 0), -28),
        };
        _ = new SceneObject("Arrow", Place.Fill())
        {
            arrow, new SceneObject("Tap", Place.BottomLeft(0, 0, 0, 0)) { arrow.Tracker, arrow.AtPill, arrow.AtCard },
        };
        return arrow;
    }
}
