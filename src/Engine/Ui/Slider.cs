using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Pointers;
using R3;
using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>A value that the player drags along its element. The knob and the filled part follow.</summary>
public sealed class Slider : Component, IPointerDown, IDrag, IPointerUp
{
    readonly ReactiveProperty<float> value = new(0);
    readonly Subject<Unit> released = new();

    public float Min { get; set; }
    public float Max { get; set; } = 1;

    /// <summary>Moves along the element.</summary>
    public RectTransform? Knob { get; set; }

    /// <summary>Shows how full it is.</summary>
    public Image? Filled { get; set; }

    /// <summary>The value on subscribing, then each change, also one made by code.</summary>
    public Observable<float> Changed => value;

    /// <summary>The player has let go.</summary>
    public Observable<Unit> Released => released;

    public float Value
    {
        get => value.Value;
        set
        {
            this.value.Value = Math.Clamp(value, Min, Max);
            Show();
        }
    }

    float Part => Max > Min ? (Value - Min) / (Max - Min) : 0;

    protected override void OnEnable() => Show();

    public void OnPointerDown(PointerEvent e) => Follow(e);
    public void OnDrag(PointerEvent e) => Follow(e);
    public void OnPointerUp(PointerEvent e) => released.OnNext(Unit.Default);

    void Follow(PointerEvent e)
    {
        if (!CanvasGroup.LetsInteract(Object) || Object.GetAbove<Canvas>() is not { } canvas) return;
        if (!Matrix3x2.Invert(Transform.Flat, out var inverse)) return;
        var box = ((RectTransform)Transform).Rect;
        var at = Vector2.Transform(canvas.FromWindow(e.Position), inverse);
        Value = Min + (Max - Min) * Math.Clamp((at.X - box.X) / box.Width, 0, 1);
    }

    void Show()
    {
        if (Filled != null) Filled.FillAmount = Part;
        if (Knob == null) return;
        Knob.AnchorMin = Knob.AnchorMax = new(Part, .5f);
        Knob.AnchoredPosition = Vector2.Zero;
    }
}
