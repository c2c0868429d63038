/*
 * Copies the stage out of the target into ever smaller targets, then paints the smallest one,
 * enlarged and mirrored, into the strips around the stage. Stage must have a size and its picture
 * must already be drawn when Run is called, because Run reads that area and divides by its width
 * and height. The small targets are made on the first run that needs them and kept until Dispose.
 */
using System.Numerics;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// Fills the room beside the stage in windows of another shape: the picture goes on there as its own mirror image, far out of focus,
/// so that the light of each scene fills the window.
/// </summary>
public sealed class SurroundingsPass : IDrawPass, IDisposable
{
    /// <summary>
    /// Beyond an edge the place read moves inwards at .45 of the distance: 1.1 stages to the left,
    /// at.x = -1.1 reads .495, nearly the middle. It stops at the opposite edge. The shadow takes
    /// .35 of the light at the edge and fades within a few tenths of the stage's width. The four
    /// reads stand for sixteen pixels only with linear filtering.
    /// </summary>
    static readonly Shader shader = new("surroundings", """
        uniform vec4 part;    // the painted area, in stages from the upper left corner of the stage
        uniform float height; // of the stage, in widths
        uniform vec4 tint;

        // Between few pixels the card's own mixing shows a grid; this curve through four of them each way does not.
        vec3 smooth_picture(vec2 at)
        {
            vec2 size = vec2(textureSize(picture, 0)), p = at * size - .5, f = fract(p), base = p - f;
            vec2 g = 1. - f, w0 = g * g * g / 6., w3 = f * f * f / 6.;
            vec2 w1 = 2. / 3. - f * f * (1. - f * .5), w2 = 2. / 3. - g * g * (1. - g * .5);
            vec2 low = w0 + w1, high = w2 + w3;
            vec2 a = (base - .5 + w1 / low) / size, b = (base + 1.5 + w3 / high) / size;
            return (texture(picture, a).rgb * low.x + texture(picture, vec2(b.x, a.y)).rgb * high.x) * low.y
                 + (texture(picture, vec2(a.x, b.y)).rgb * low.x + texture(picture, b).rgb * high.x) * high.y;
        }

        vec4 paint()
        {
            vec2 at = part.xy + uv * part.zw;
            vec2 away = max(max(-at, at - 1.), 0.);
            // Slower than a mirror: the eye shall find light there, no second scene.
            vec2 seen = mix(clamp(at, 0., 1.), 1. - clamp(at, 0., 1.), min(away * .45, 1.));
            float shadow = .35 * exp(-max(away.x, away.y * height) * 20.);
            return vec4(mix(smooth_picture(seen), tint.rgb, tint.a) * (1. - shadow), 1.);
        }
        """);

    readonly Material material = new(shader);
    /// <summary>
    /// From large to small: 144 x 256, 36 x 64 and 9 x 16 pixels.
    /// </summary>
    readonly RenderTarget?[] sizes = new RenderTarget?[3];

    /// <summary>In pixels of the target.</summary>
    public Rect Stage { get; set; }

    /// <summary>Lies over the mirror image, so that the stage stays the brightest and richest part.</summary>
    public Color Tint { get; set; } = Color.Hex("#6d4a3c").WithAlpha(.2f);

    /// <summary>
    /// HashCode is seeded anew in each process, so values compare only within one run.
    /// </summary>
    public ulong? Look => (ulong)HashCode.Combine(Stage, Tint);

    public void Run(GraphicsDevice device, RenderTarget? target)
    {
        float width = target?.Width ?? device.Width, height = target?.Height ?? device.Height;
        if (Stage.Width >= width && Stage.Height >= height) return;
        for (var i = 0; i < sizes.Length; i++)
        {
            sizes[i] ??= device.NewTarget("surroundings", 144 >> i * 2, 256 >> i * 2);
            // The first copy takes only the stage, the later ones the whole target before them.
            var from = i == 0 ? target : sizes[i - 1];
            device.Copy(from, i == 0 ? Stage : new(0, 0, from!.Width, from.Height), sizes[i]!);
        }
        var small = sizes[^1]!;
        material.Set("height", Stage.Height / Stage.Width);
        material.Set("tint", Tint);
        Paint(new(0, 0, Stage.X, height));
        Paint(new(Stage.Right, 0, width - Stage.Right, height));
        // The side strips have the full height, so these two keep to the stage's width and no
        // corner is painted twice.
        Paint(new(Stage.X, 0, Stage.Width, Stage.Y));
        Paint(new(Stage.X, Stage.Top, Stage.Width, height - Stage.Top));

        void Paint(Rect area)
        {
            if (area.Width <= 0 || area.Height <= 0) return;
            // Rects count from the lower edge, the shader from the upper one, hence the tops are
            // subtracted.
            material.Set("part", new Vector4((area.X - Stage.X) / Stage.Width, (Stage.Top - area.Top) / Stage.Height, area.Width / Stage.Width, area.Height / Stage.Height));
            device.Paint(material, small.Texture, target, area);
        }
    }

    public void Dispose()
    {
        foreach (var size in sizes) size?.Dispose();
    }
}
