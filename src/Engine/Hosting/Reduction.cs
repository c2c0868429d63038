/*
 * Lets the picture be drawn smaller than the window. SizeOf gives the size to draw, Show brings
 * the result to the window, and Of scales pointer and wheel positions to match. Input and drawing
 * need the same detail, or touches land beside what is seen.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;

namespace Hidamari.Engine.Hosting;

/// <summary>Draws the window's picture with fewer pixels and stretches it.</summary>
sealed class Reduction
{
    static readonly Shader stretch = new("stretch", "vec4 paint() { return texture(picture, uv); }");

    readonly Material material = new(stretch);

    /// <summary>Pixels that are drawn.</summary>
    public static (int Width, int Height) SizeOf(GraphicsDevice graphics, float detail)
    {
        // The cast cuts fractions off: 1281 pixels at .5 give 640.
        var (width, height) = ((int)(graphics.Width * detail), (int)(graphics.Height * detail));
        // A side cut to 0 falls back to the full size.
        return detail < 1 && width > 0 && height > 0 ? (width, height) : (graphics.Width, graphics.Height);
    }

    public void Show(GraphicsDevice graphics, RenderTarget picture)
    {
        if (picture.Width == graphics.Width && picture.Height == graphics.Height) graphics.Show(picture);
        else graphics.Paint(material, picture.Texture);
    }

    /// <summary>What the player did, in pixels of the reduced picture.</summary>
    public static InputEvent Of(InputEvent input, float detail) => input switch
    {
        InputEvent.Pointer pointer => pointer with { Position = pointer.Position * detail },
        InputEvent.Wheel wheel => wheel with { Position = wheel.Position * detail },
        _ => input,
    };
}
