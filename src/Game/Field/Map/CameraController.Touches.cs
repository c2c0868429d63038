using System.Numerics;
using Hidamari.Client.Core.Input;

namespace Hidamari.Game.Field.Map;

partial class CameraController
{
    /// <summary>By which the view reaches what a notch of the wheel asks for within an eighth of a second.</summary>
    const float WheelPace = 30;

    Vector2? previousPoint;
    Vector2 glideVelocity;
    double glideStart;
    float previousPinch;
    bool isZooming, beganBeside;

    /// <summary>Where the notches of the wheel lead, while the view is on its way there.</summary>
    float? wheelSize;

    void HandleMove()
    {
        if (input.ClickCount >= 2 || input.ClickCount == 1 && (beganBeside || input.IsPointerOverSceneObject))
        {
            previousPoint = null;
            glideVelocity = Vector2.Zero;
        }
        else if (input.MainClickPosition is { } finger) Drag(finger);
        else
        {
            previousPoint = null;
            Glide();
        }
    }

    void Drag(Vector2 finger)
    {
        // After a slow frame the next press can follow without a frame between.
        if (InputTouch.Began) previousPoint = null;
        var before = previousPoint ?? finger;
        var after = Vector2.Lerp(before, finger, Math.Clamp(data.TrackingRatio, 0, 1));
        previousPoint = after;
        var way = Camera.WindowToWorld(after) - Camera.WindowToWorld(before);
        if (way != Vector2.Zero)
        {
            glideVelocity = -way / World.Clock.Delta;
            glideStart = World.Clock.Time;
            followTarget = null;
            IsCameraMoved = true;
            Move(-way);
        }
        ClampPosition();
    }

    void Glide()
    {
        if (glideVelocity == Vector2.Zero) return;
        var time = Math.Max(0, data.InertiaTimeScale) * (float)(World.Clock.Time - glideStart);
        var velocity = glideVelocity * MathF.Pow(Math.Clamp(data.InertiaKeepRatio, 0, 1), time);
        if (velocity.LengthSquared() < 1) glideVelocity = velocity = Vector2.Zero;
        Move(velocity * World.Clock.Delta);
        ClampPosition();
    }

    void Move(Vector2 way) => Camera.Transform.Position += new Vector3(way, 0);

    void HandleZoom()
    {
        if (input.MainClick) wheelSize = null;
        if (Pinch() is { } amount) ZoomTo(Zoomed(currentSize, amount));
        else if (input.ScrollAmount != 0) wheelSize = Math.Clamp(Zoomed(wheelSize ?? currentSize, -input.ScrollAmount), zoomMin, zoomMax);
        if (wheelSize is not { } goal) return;
        var next = float.Lerp(currentSize, goal, 1 - MathF.Exp(-WheelPace * World.Clock.Delta));
        var arrives = MathF.Abs(next - goal) < .002f * goal;
        ZoomTo(arrives ? goal : next);
        wheelSize = arrives ? null : goal;
    }

    float Zoomed(float size, float amount) => size * (1 - data.ZoomPowerForMobile * amount);

    /// <summary>A view that was led beyond the limit comes back bit by bit while it widens, and wholly in the widest one.</summary>
    void ZoomTo(float size)
    {
        if (size == currentSize) return;
        var before = Radius;
        SetOrthographicSize(size);
        if (Radius < before) ledBeyond *= Radius / before;
        ClampPosition();
        IsCameraMoved = true;
    }

    /// <summary>How far two fingers moved apart; none when they are not on the map.</summary>
    float? Pinch()
    {
        if (input.ClickCount < 2)
        {
            (previousPinch, isZooming) = (0, false);
            return null;
        }
        isZooming |= !input.IsPointerOverSceneObject;
        if (!isZooming) return null;
        var before = previousPinch;
        previousPinch = Vector2.Distance(input.PrimaryClickPosition, input.SecondaryClickPosition);
        return before == 0 ? 0 : previousPinch - before;
    }
}
