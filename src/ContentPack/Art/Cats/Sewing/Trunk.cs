/*
 * Models the body as a round bell and turns places given by longitude in degrees and height in px
 * into picture points, from which the other methods build outlines for fur and clothes.
 */
namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>The body as a bell. Clothes are places by longitude and height on it.</summary>
public sealed class Trunk(float yaw)
{
    public float Yaw { get; } = yaw;

    public static float Radius(float height)
    {
        // Heights below 18 and above 134 keep the radius of the nearest end: about 56 at the
        // bottom, 28 at the top. From about 86 upwards the sine term is zero and just the taper is
        // left.
        var t = Math.Clamp((height - 18) / 116, 0, 1);
        return 52 + 11 * MathF.Sin(MathF.PI * MathF.Min(1, t * 1.5f + .12f)) - 24 * MathF.Pow(t, 1.7f);
    }

    public Vector2 At(float longitude, float height, float out_ = 1)
    {
        float r = Radius(height) * out_, angle = longitude + Yaw, facing = Cos(angle);
        // A place on the far side is pinned to the left or right outline, so a shape that runs
        // round the body ends at its edge. In front, depth lowers the point: at height 134 and
        // angle 0, y is -134 + 28 * .34, about -124.5.
        return facing < 0 ? V(MathF.CopySign(r, Sin(angle)), -height) : V(r * Sin(angle), -height + r * facing * Puppet.Slope);
    }

    /// <summary>
    /// True up to about 84 degrees from the viewer, slightly before the outline.
    /// </summary>
    public bool Sees(float longitude) => Cos(longitude + Yaw) > .1f;

    public SKPath Patch(Func<float, float> out_, params (float Longitude, float Height)[] places) =>
        Spline(places.Select(p => At(p.Longitude, p.Height, out_(p.Height))), tension: 1 / 7f);

    public SKPath Spot(float longitude, float height, float rx, float ry) =>
        Spline(Enumerable.Range(0, 12).Select(i => i * 30f).Select(t => At(longitude + rx * Cos(t), height + ry * Sin(t))));

    /// <summary>A belt right round the body, whatever the facing.</summary>
    public SKPath Ring(float top, float bottom, float out_)
    {
        // Taking off Yaw cancels the one At adds, so the belt runs from -90 to 90 degrees as seen
        // by the viewer.
        var around = Enumerable.Range(-6, 13).Select(i => i * 15f - Yaw).ToArray();
        return Round([.. around.Select(a => At(a, top, out_)), .. around.Reverse().Select(a => At(a, bottom, out_))], 4);
    }

    public SKPath Thread(float out_, params (float Longitude, float Height)[] places) =>
        Spline(places.Select(p => At(p.Longitude, p.Height, out_)), close: false);
}
