using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Recipes for sprites of the interface atlas: one pixel is one unit of the 1080 x 1920 stage.</summary>
static class Part
{
    /// <summary>A sprite that stretches. The drawing has its body at 0, 0 to width, height; its shadow may reach out by the sprite's margin.</summary>
    /// <param name="keepX">Width of the body's left and right ends, which keep their shape.</param>
    /// <param name="keepY">The same for the upper and lower ends.</param>
    /// <param name="keepRight">Width of the right end where it is another one.</param>
    public static Picture Stretched(string name, float width, float height, float keepX, float keepY, Action<Sketch> draw, float? keepRight = null)
    {
        float margin = Sprites.Margin(name);
        return new(name, () => Sketch.Picture(-margin, -margin, width + 2 * margin, height + 2 * margin, 1, draw))
        {
            Atlas = Sprites.Atlas, Border = new(margin + keepX, margin + keepY, margin + (keepRight ?? keepX), margin + keepY)
        };
    }

    /// <summary>A sprite that keeps its shape, drawn round its middle.</summary>
    public static Picture Fixed(string name, float width, float height, Action<Sketch> draw, float scale = 1)
    {
        float margin = Sprites.Margin(name), w = width + 2 * margin, h = height + 2 * margin;
        return new(name, () => Sketch.Fine(-w / 2, -h / 2, w, h, 1, s => s.At(0, 0, scale, () => draw(s)))) { Atlas = Sprites.Atlas };
    }
}
