using Hidamari.Game.Field.Overlays;
using Hidamari.Game.Restaurant.Snapshots;
using System.Numerics;

namespace Hidamari.Game.Restaurant.GoodSigns;

/// <summary>A sign over the floor that waits for a tap.</summary>
public sealed class SuddenGoodSignEventIcon : Component, IPointerClick
{
    /// <summary>Where the screen counts the likes, from its upper left corner.</summary>
    static readonly Vector2 counter = new(340, 148);

    const float FlightSeconds = .7f, HopHeight = 150;

    public required FieldObjectTracker Tracker { get; init; }
    public required Animator Motion { get; init; }
    public required Image Picture { get; init; }

    /// <summary>Burst when it is tapped.</summary>
    public required ParticleGraphic Sparkles { get; init; }
    public required GoodSignData Data { get; init; }

    /// <summary>The player has seen it before: it waits in its place and does not call again.</summary>
    public bool IsKnown { get; set; }

    /// <summary>Called by the first tap; further ones do nothing.</summary>
    public Action<SuddenGoodSignEventIcon>? Clicked { get; set; }

    protected override void OnEnable()
    {
        if (IsKnown) Motion.Play(GoodSignLayout.Return);
        IsKnown = true;
    }

    public void OnPointerClick(PointerEvent e)
    {
        var first = Clicked;
        Clicked = null;
        first?.Invoke(this);
    }

    /// <summary>Hops up and flies to the other likes.</summary>
    public async Task PlayOutAnimationAsync()
    {
        Tracker.Enabled = false;
        Sparkles.Play();
        var place = (RectTransform)Transform;
        var canvas = (RectTransform)place.Parent!;
        var (from, to, scale) = (place.AnchoredPosition, new Vector2(counter.X, canvas.Height - counter.Y), Transform.LocalScale.X);
        var top = from + new Vector2(0, HopHeight);
        await Tween.Run(this, FlightSeconds, t =>
        {
            place.AnchoredPosition = Vector2.Lerp(Vector2.Lerp(from, top, t), Vector2.Lerp(top, to, t), t);
            var size = scale * float.Lerp(1, .35f, t * t);
            Transform.LocalScale = new(size, size, 1);
        }, Ease.InOutSine);
    }
}
