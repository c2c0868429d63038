using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Rendering;

/// <summary>A part of the picture that covers the whole stage: a camera's view, a canvas, an effect on all that lies below.</summary>
public interface IStageLayer
{
    /// <summary>Later ones lie above; equal ones in the order of their switching on.</summary>
    int Order { get; }

    /// <summary>It asks where the things below it are; the cameras then tell.</summary>
    bool ReadsMarks => false;

    /// <summary>Nothing below it can be seen now, so nothing of that is painted.</summary>
    bool CoversAll => false;

    void Draw(DrawList list, Stage stage);

    /// <summary>The topmost element under a pixel of the window that takes touches, or none.</summary>
    SceneObject? Pick(Vector2 pixel) => null;
}
