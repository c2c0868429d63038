using System.Numerics;
using Hidamari.Client.Core.Input;

namespace Hidamari.Game.Field.Map;

partial class CameraController
{
    Vector2? previousPoint;
    Vector2 glideVelocity;
    double glideStart;
    float previousPinch;
    bool isZooming;

    void HandleMove()
    {
        if (input.ClickCount >= 2 || input.ClickCount == 1 && input.IsPointerOverSceneObject)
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
        var amount = Pinch() ?? -input.ScrollAmount;
        if (amount == 0) return;
        SetOrthographicSize(currentSize * (1 - data.ZoomPowerForMobile * amount));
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
