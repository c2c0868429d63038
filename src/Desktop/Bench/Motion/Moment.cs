using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Restaurant.Service.Figures;
using System.Globalization;
using System.Numerics;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A figure as one frame shows it.</summary>
/// <param name="Place">Of its feet on the picture.</param>
/// <param name="Speed">Units a second since the frame before.</param>
/// <param name="Head">Above its feet.</param>
/// <param name="Order">The larger, the nearer.</param>
/// <param name="Again">The second picture while the figure passes another; of no opacity otherwise.</param>
sealed record Moment(CharacterBody Figure, double Time, Vector2 Place, Vector2 Speed, Vector2 Head, Direction Face, int Order, (int Order, float Opacity) Again, TrackEntry? Movement)
{
    /// <summary>Below this nobody sees a step.</summary>
    const float Still = .2f;

    public bool IsStill => Speed.Length() < Still;
    public bool IsAsleep => Movement?.Name == "sleep";

    /// <summary>How much of this figure is seen before the other: all, nothing, or a part while one passes the other.</summary>
    public float ShareBefore(Moment other) => Order > other.Order ? 1 - other.ShareAgain(this) : ShareAgain(other);

    float ShareAgain(Moment nearer) => Again.Order > nearer.Order ? Again.Opacity : 0;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Figure.Model.GetName} ({Movement?.Name} {Face} at {Place.X:0.0}, {Place.Y:0.0})");

    public static Moment Of(CharacterBody figure, Moment? before, double time)
    {
        var (view, at) = (figure.View, figure.Agent.Position);
        var (rig, place) = (view.CurrentMainRig, at.AsVector2());
        var head = rig.GetLocalPositionByBone("head");
        var again = rig.Object.AllBelow<FigureRenderer>().FirstOrDefault(picture => !picture.HasGround && picture.Enabled);
        return new(figure, time, place, before == null ? default : (place - before.Place) / (float)(time - before.Time), head.AsVector2(), view.Direction,
            rig.Object.GetBelow<FigureRenderer>()!.Order, (again?.Order ?? 0, again?.Color.A ?? 0), rig.Object.GetBelow<Figure>()!.Player[0]);
    }
}
