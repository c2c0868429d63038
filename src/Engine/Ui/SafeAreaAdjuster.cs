using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Ui;

/// <summary>Keeps an element clear of notches, rounded corners and bars of the system, while the ground behind it fills the screen.</summary>
public sealed class SafeAreaAdjuster : Component
{
    /// <summary>How far the element may reach back into each unsafe edge.</summary>
    public float MarginTop { get; init; }
    /// <inheritdoc cref="MarginTop"/>
    public float MarginBottom { get; init; }
    /// <inheritdoc cref="MarginTop"/>
    public float MarginLeft { get; init; }
    /// <inheritdoc cref="MarginTop"/>
    public float MarginRight { get; init; }

    Stage Stage => Stage.Of(World);

    protected override void OnEnable()
    {
        Fit();
        Stage.Resized += Fit;
    }

    protected override void OnDisable() => Stage.Resized -= Fit;

    void Fit()
    {
        var (area, safe) = (Stage.Area, Stage.SafeArea);
        var unit = Math.Min(area.Width / Canvas.ReferenceSize.X, area.Height / Canvas.ReferenceSize.Y);
        float Inset(float pixels, float margin) => Math.Max(pixels / unit - margin, 0);
        float left = Inset(safe.X - area.X, MarginLeft), right = Inset(area.Right - safe.Right, MarginRight),
            bottom = Inset(safe.Y - area.Y, MarginBottom), top = Inset(area.Top - safe.Top, MarginTop);
        var place = (RectTransform)Transform;
        (place.Pivot, place.AnchorMin, place.AnchorMax, place.LocalScale) = (new(.5f), new(0), new(1), System.Numerics.Vector3.One);
        place.StoredSize = new(-left - right, -bottom - top);
        place.AnchoredPosition = new((left - right) / 2, (bottom - top) / 2);
    }
}
