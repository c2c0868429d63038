using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Kit;

/// <summary>A bar that shows how far something is, from 0 to 1. 18 high as a rule.</summary>
public sealed class Gauge : Component, ICompound
{
    readonly RectTransform fill = Place.Fill();

    public Gauge(RectTransform place, float value = 0)
    {
        var height = place.StoredSize.Y;
        _ = new SceneObject("Gauge", place)
        {
            this, new Skin(Sprites.Gauge) { TakesTouches = false },
            new SceneObject("Fill", fill) { new Skin(Sprites.GaugeFill) { TakesTouches = false } },
        };
        Value = value;
    }

    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            fill.Object.Active = field > 0;
            Show();
        }
    }

    /// <summary>Fills up before the eyes of the player.</summary>
    public Tween MoveTo(float value, float seconds = .5f) => Tween.Value(this, Value, value, seconds, now => Value = now);

    protected override void OnEnable() => Show();

    /// <summary>The round ends need their room, also for a small part.</summary>
    void Show()
    {
        var size = ((RectTransform)Transform).Size;
        var right = size.X - Math.Max(2 * size.Y, size.X * Value);
        (fill.StoredSize, fill.AnchoredPosition) = (new(-right, 0), new(-right / 2, 0));
    }
}
