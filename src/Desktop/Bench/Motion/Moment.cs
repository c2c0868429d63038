using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Restaurant.Service.Figures;
using System.Numerics;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A figure as one frame shows it.</summary>
/// <param name="Place">Of its feet on the picture.</param>
/// <param name="Speed">Units a second since the frame before.</param>
/// <param name="Order">The larger, the nearer.</param>
sealed record Moment(MainCharacter Figure, double Time, Vector2 Place, Vector2 Speed, Direction Face, int Order, TrackEntry? Movement)
{
    /// <summary>Below this nobody sees a step.</summary>
    const float Still = .2f;

    public CharacterView View => Figure.Body.View;
    public bool IsStill => Speed.Length() < Still;

    public static Moment Of(MainCharacter figure, Moment? before, double time)
    {
        var (view, at) = (figure.Body.View, figure.Body.Agent.Position);
        var place = new Vector2(at.X, at.Y);
        return new(figure, time, place, before == null ? default : (place - before.Place) / (float)(time - before.Time), view.Direction,
            view.CurrentMainRig.Object.GetBelow<FigureRenderer>()!.Order, view.CurrentMainRig.Object.GetBelow<Figure>()!.Player[0]);
    }
}
