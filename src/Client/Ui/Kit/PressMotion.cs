using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Lets a control that is no <see cref="SurfaceButton"/> give way under the finger and spring back.</summary>
public sealed class PressMotion : Component, IPointerDown, IPointerUp, IPointerExit
{
    const float DownSeconds = .07f, UpSeconds = .2f;

    /// <summary>What moves. Not the element itself: a finger on its edge would lose it.</summary>
    public required RectTransform Part { get; init; }

    /// <summary>Against the size at rest.</summary>
    public float Scale { get; init; } = .965f;

    public void OnPointerDown(PointerEvent e)
    {
        if (CanvasGroup.LetsInteract(Object)) Move(Scale, DownSeconds, Ease.OutQuad);
    }

    public void OnPointerUp(PointerEvent e) => Move(1, UpSeconds, Ease.OutBack);
    public void OnPointerExit(PointerEvent e) => Move(1, UpSeconds, Ease.OutBack);

    void Move(float scale, float seconds, Ease ease)
    {
        Tween.KillAll(this);
        if (Part.LocalScale.X != scale) Tween.Value(this, Part.LocalScale.X, scale, seconds, at => Part.LocalScale = new(at, at, 1), ease);
    }

    protected override void OnDisable()
    {
        Tween.KillAll(this);
        Part.LocalScale = System.Numerics.Vector3.One;
    }
}
