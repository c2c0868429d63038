/*
 * Plays the brushing game by sending pointer events for finger 0. The constructor hooks Stroke
 * into the beginning of every frame, and from then on it needs no calls. While the finger is up,
 * Stroke searches the screen for a place with the wanted like; while it is down, it sways around
 * that place until the game stops or the cat moves away.
 */
using System.Numerics;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Brushing.Play;
using Hidamari.Masters.Codes;

namespace Hidamari.Desktop.Gallery;

/// <summary>Strokes a cat to and fro, through the same input as a person, at a place that it likes so much. Whenever the cat slips away from under it, it comes down anew.</summary>
sealed class StrokingHand
{
    /// <summary>
    /// Grid is the distance between tried points in pixels, and Share the part of the found reach
    /// that a stroke uses.
    /// </summary>
    const float Grid = 14, StrokesPerSecond = 1.2f, Share = .6f;

    readonly GameHost host;
    readonly BrushingSkeletonAnimation cat;
    readonly BrushingModel model;
    readonly BrushingLike like;

    (Vector2 Middle, float Reach) place;
    /// <summary>
    /// Runs on when the finger is lifted, so a new stroke begins somewhere in the swing and not
    /// always in the middle.
    /// </summary>
    int frame;
    bool isDown;

    public StrokingHand(GameHost host, BrushingLike like)
    {
        (this.host, this.like) = (host, like);
        cat = host.World.Scenes.Find<BrushingRigTemplate>()!.Touched;
        model = host.World.Scenes.Find<BrushingLifeTimeScope>()!.Container.Resolve<BrushingModel>();
        host.World.Every(FramePhase.Begin, Stroke);
    }

    public BrushingGame Game => model.Game;

    void Stroke()
    {
        if (!Game.IsPlaying)
        {
            // Lifts the finger once; Point clears isDown, so later frames send nothing.
            if (isDown) Point(PointerAction.Up, place.Middle);
            return;
        }
        // The search covers the whole stage and runs only while the finger is up. Reach 0 means no
        // fitting point, and the next frame tries again.
        if (!isDown && (place = FindPlace()).Reach == 0) return;
        // A reach of 70 sways 42 pixels to either side.
        var at = place.Middle + new Vector2(place.Reach * Share * MathF.Sin(frame++ * StrokesPerSecond * MathF.Tau / GameHost.FramesPerSecond), 0);
        if (isDown && !IsRight(at)) Point(PointerAction.Up, at);
        else Point(isDown ? PointerAction.Move : PointerAction.Down, at);
    }

    void Point(PointerAction action, Vector2 at)
    {
        isDown = action != PointerAction.Up;
        host.Input.Add(new InputEvent.Pointer(0, action, at));
    }

    bool IsRight(Vector2 pixel) => cat.PartAt(pixel) is var part and not BrushingAreaPosition.Out && model.Likes.LikeAreas.Any(area => area.Area == BrushingConstant.ToArea(part) && area.Like == like);

    /// <summary>Where a hand has the most room.</summary>
    (Vector2, float) FindPlace()
    {
        var area = Stage.Of(host.World).Area;
        var best = (area.Center, Reach: 0f);
        for (var x = area.X; x < area.Right; x += Grid)
            for (var y = area.Y; y < area.Top; y += Grid)
            {
                // Widens in steps of 7 while left, right and, at half the distance, above and
                // below still fit. A point that does not fit itself keeps reach 0.
                var (at, reach) = (new Vector2(x, y), 0f);
                while (IsRight(at + new Vector2(reach, 0)) && IsRight(at - new Vector2(reach, 0)) && IsRight(at + new Vector2(0, reach / 2)) && IsRight(at - new Vector2(0, reach / 2))) reach += Grid / 2;
                if (reach > best.Reach) best = (at, reach);
            }
        return best;
    }
}
