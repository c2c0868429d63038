namespace Hidamari.Client.Ui.Kit;

/// <summary>A track with a paw on it that the player drags.</summary>
public sealed class ValueSlider : Component, ICompound
{
    readonly Slider slider;

    /// <param name="place">The track; the finger may be a little beside it.</param>
    public ValueSlider(RectTransform place, float min = 0, float max = 1)
    {
        var (fill, knob) = (Pictures.Of(Sprites.TrackFill), Place.Center(68, 68));
        fill.Kind = ImageKind.Filled;
        slider = new Slider { Min = min, Max = max, Filled = fill, Knob = knob };
        place.StoredSize = place.StoredSize with { Y = 68 };
        _ = new SceneObject("Slider", place)
        {
            this, slider, new TouchArea(), new PressMotion { Part = knob, Scale = 1.14f },
            new SceneObject("Track", Place.Left(0, 0, 0, 24)) { Pictures.Of(Sprites.Track), new SceneObject("Fill", Place.Fill()) { fill } },
            // It takes touches itself: at both ends half of it lies beside the track.
            new SceneObject("Knob", knob) { new Skin(Sprites.Knob) },
        };
        var track = (RectTransform)fill.Object.Parent!.Transform;
        (track.AnchorMin, track.AnchorMax, track.AnchoredPosition) = (new(0, .5f), new(1, .5f), default);
    }

    public void SetRange(float min, float max) => (slider.Min, slider.Max) = (min, max);

    public float Value { get => slider.Value; set => slider.Value = value; }

    /// <summary>The value on subscribing, then each change.</summary>
    public Observable<float> Changed => slider.Changed;
    public Observable<Unit> Released => slider.Released;
}
