using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Skeletons;

/// <summary>Keeps its object at a bone or named point of a figure. The object is a child of the one that shows the figure.</summary>
/// <param name="scale">From units of the skeleton to those of the figure's object.</param>
public sealed class FigureFollower(Figure figure, string point, float scale) : Component
{
    protected override void OnEnable() => Follow();

    // Bones have moved by then.
    protected override void OnLateUpdate() => Follow();

    void Follow() => Transform.LocalPosition = new(figure.Player.PlaceOf(point) * scale, Transform.LocalPosition.Z);
}
