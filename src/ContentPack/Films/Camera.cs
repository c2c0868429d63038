using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

sealed class Camera(float x, float y)
{
    readonly Line horizontal = new(x), vertical = new(y), zoom = new(1);

    /// <summary>Looks at a point from one moment to the next; without a duration it is a cut.</summary>
    public Camera Look(float at, float toX, float toY, float near = 1, float over = 0, Pace pace = Pace.Soft)
    {
        horizontal.Go(at, toX, over, pace);
        vertical.Go(at, toY, over, pace);
        zoom.Go(at, near, over, pace);
        return this;
    }

    /// <summary>A short tremble, as after something heavy.</summary>
    public void Shake(float at, float reach = 12)
    {
        for (var i = 0; i < 6; i++) vertical.Go(at + i * .06f, y + (i == 5 ? 0 : reach * (i % 2 == 0 ? 1 : -1) * (1 - i / 6f)), .06f, Pace.Even);
    }

    public StageScript Over(StageScript stage) => stage with { CameraX = horizontal.ToKeys(), CameraY = vertical.ToKeys(), Zoom = zoom.ToKeys() };
}
