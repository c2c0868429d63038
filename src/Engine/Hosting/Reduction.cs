using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;

namespace Hidamari.Engine.Hosting;

/// <summary>Draws the window's picture with fewer pixels and stretches it.</summary>
sealed class Reduction : IDisposable
{
    static readonly Shader stretch = new("stretch", "vec4 paint() { return texture(picture, uv); }");

    readonly Material material = new(stretch);
    RenderTarget? small;

    /// <returns>Where to draw; none = straight into the window.</returns>
    public RenderTarget? Begin(GraphicsDevice graphics, float detail)
    {
        var (width, height) = detail < 1 ? ((int)(graphics.Width * detail), (int)(graphics.Height * detail)) : (0, 0);
        if ((small?.Width ?? 0, small?.Height ?? 0) != (width, height))
        {
            small?.Dispose();
            small = width > 0 && height > 0 ? graphics.NewTarget("reduced", width, height) : null;
        }
        return small;
    }

    public void End(GraphicsDevice graphics, RenderTarget? drawn)
    {
        if (drawn != null) graphics.Paint(material, drawn.Texture);
    }

    /// <summary>What the player did, in pixels of the reduced picture.</summary>
    public static InputEvent Of(InputEvent input, float detail) => input switch
    {
        InputEvent.Pointer pointer => pointer with { Position = pointer.Position * detail },
        InputEvent.Wheel wheel => wheel with { Position = wheel.Position * detail },
        _ => input,
    };

    public void Dispose() => small?.Dispose();
}
