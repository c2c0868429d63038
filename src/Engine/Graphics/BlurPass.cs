using System.Numerics;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// Softens and darkens everything drawn so far, as behind a dialog. It shrinks the picture by halves and lets it grow again, with a
/// few points read each time: that looks like one wide blur and costs little.
/// </summary>
public sealed class BlurPass : IDrawPass, IDisposable
{
    /// <summary>Height of the picture for which three halves give the wanted softness; smaller ones need fewer.</summary>
    const int FullHeight = 1920;
    const int MostHalves = 3;

    static readonly Shader shrink = new("blur down", """
        uniform vec2 pace;
        vec4 paint()
        {
            vec4 sum = texture(picture, uv) * 4.;
            sum += texture(picture, uv - pace) + texture(picture, uv + pace);
            sum += texture(picture, uv + vec2(pace.x, -pace.y)) + texture(picture, uv + vec2(-pace.x, pace.y));
            return vec4(sum.rgb / 8., 1.);
        }
        """);

    static readonly Shader grow = new("blur up", """
        uniform vec2 pace;
        vec4 paint()
        {
            vec3 sum = texture(picture, uv + vec2(-pace.x * 2., 0.)).rgb + texture(picture, uv + vec2(pace.x * 2., 0.)).rgb;
            sum += texture(picture, uv + vec2(0., -pace.y * 2.)).rgb + texture(picture, uv + vec2(0., pace.y * 2.)).rgb;
            sum += 2. * (texture(picture, uv - pace).rgb + texture(picture, uv + pace).rgb);
            sum += 2. * (texture(picture, uv + vec2(pace.x, -pace.y)).rgb + texture(picture, uv + vec2(-pace.x, pace.y)).rgb);
            return vec4(sum / 12., 1.);
        }
        """);

    static readonly Shader finish = new("blur end", """
        uniform vec4 shade;
        uniform float cover;
        vec4 paint() { return vec4(mix(texture(picture, uv).rgb, shade.rgb, shade.a), 1.) * cover; }
        """);

    /// <summary>Compiling all of them in the first blurred frame would be felt.</summary>
    public static IReadOnlyList<Shader> Shaders { get; } = [shrink, grow, finish];

    readonly Material down = new(shrink), up = new(grow), end = new(finish);
    readonly RenderTarget?[] sizes = new RenderTarget?[MostHalves];
    RenderTarget? soft;

    /// <summary>0 = nothing happens, 1 = fully soft and dark.</summary>
    public float Intensity { get; set; } = 1;

    /// <summary>The colour that lies over the blurred picture; its opacity says how much of it.</summary>
    public Color Shade { get; set; } = Color.Hex("#3d2433").WithAlpha(.46f);

    /// <summary>The part of the target that is blurred, in pixels; none = all of it.</summary>
    public Rect? Area { get; set; }

    public ulong? Look => (ulong)HashCode.Combine(Intensity, Shade, Area);

    public bool HidesMotion => Intensity >= 1;

    public void Run(GraphicsDevice device, RenderTarget? target)
    {
        if (Intensity <= 0) return;
        var area = Area ?? new(0, 0, target?.Width ?? device.Width, target?.Height ?? device.Height);
        var halves = Math.Clamp((int)MathF.Round(MathF.Log2(area.Height / FullHeight)) + MostHalves, 1, MostHalves);
        // A sharp picture that shines through a blurred one looks like fog, so it goes early and the rest of the way widens the blur.
        var width = .25f + .95f * Math.Min(1, Intensity);
        for (var i = 0; i < halves; i++) device.Fit(ref sizes[i], "blur", (int)area.Width >> i + 1, (int)area.Height >> i + 1);
        device.Copy(target, area, sizes[0]!);
        for (var i = 1; i < halves; i++) Step(down, sizes[i - 1]!, sizes[i]!);
        for (var i = halves - 1; i > 0; i--) Step(up, sizes[i]!, sizes[i - 1]!);
        // What is soft already can be stretched: the last step at full size would cost as much as all below it.
        device.Fit(ref soft, "blur", sizes[0]!.Width, sizes[0]!.Height);
        Step(up, sizes[0]!, soft!);
        end.Set("shade", Shade.WithAlpha(Shade.A * Math.Min(1, Intensity)));
        end.Set("cover", Math.Min(1, Intensity * 4));
        device.Paint(end, soft!.Texture, target, area);

        void Step(Material material, RenderTarget from, RenderTarget to)
        {
            material.Set("pace", new Vector2(width / from.Width, width / from.Height));
            device.Paint(material, from.Texture, to);
        }
    }

    public void Dispose()
    {
        foreach (var size in sizes) size?.Dispose();
        soft?.Dispose();
    }
}
