namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>
/// The head as a ball that is wider than high. Face, markings and hats are places by longitude and latitude on it, so that they turn and
/// foreshorten by themselves.
/// </summary>
public sealed class Ball(Vector2 centre, float width, float height, float yaw, float roll = 0, float nod = 0)
{
    const float Chin = .86f, Cheek = 7;

    public Vector2 Centre { get; } = centre;
    public float Yaw { get; } = yaw;
    public float Width { get; } = width;

    /// <summary>Radius of the outline by the angle on the screen; 0 is right.</summary>
    public float Radius(float angle)
    {
        var above = Sin(angle) > 0;
        float power = above ? 2.02f : 2.35f, high = above ? height : height * Chin;
        var r = MathF.Pow(MathF.Pow(MathF.Abs(Cos(angle) / Width), power) + MathF.Pow(MathF.Abs(Sin(angle) / high), power), -1 / power);
        foreach (var cheek in (ReadOnlySpan<float>)[-20, 200])
        {
            var off = ((angle - cheek + 180) % 360 + 360) % 360 - 180;
            r += Cheek * Width / 108 * MathF.Exp(-(off / 17) * (off / 17));
        }
        return r;
    }

    /// <summary>On the screen, a little outside of the outline for places on the far side.</summary>
    public Vector2 At(float longitude, float latitude, float out_ = 1)
    {
        var p = Place(longitude, latitude, out_, false);
        return V(p.X, p.Y);
    }

    /// <summary>A point beside the middle of the head that tilts with it.</summary>
    public Vector2 Beside(float right, float up) => Centre + Tilt(V(right, -up));

    /// <summary>Turns an offset on the picture as the head is tilted.</summary>
    public Vector2 Tilt(Vector2 v) => V(v.X * Cos(roll) + v.Y * Sin(roll), v.Y * Cos(roll) - v.X * Sin(roll));

    /// <summary>Depth above 0 faces the viewer.</summary>
    public Vector3 Place(float longitude, float latitude, float out_ = 1, bool roundTheEdge = true)
    {
        float x = Sin(longitude) * Cos(latitude), y = Sin(latitude), z = Cos(longitude) * Cos(latitude), down = 7 + nod;
        float across = x * Cos(Yaw) + z * Sin(Yaw), depth = -x * Sin(Yaw) + z * Cos(Yaw);
        (var up, depth) = (y * Cos(down) - depth * Sin(down), y * Sin(down) + depth * Cos(down));
        float r = MathF.Max(1e-6f, MathF.Sqrt(across * across + up * up)), angle = MathF.Atan2(up, across) * 180 / MathF.PI;
        if (depth < 0) r = roundTheEdge ? 2 - r : 1.02f;
        r *= Radius(angle) * out_;
        return new(Centre + r * V(Cos(angle + roll), -Sin(angle + roll)), depth);
    }

    public bool Sees(float longitude, float latitude) => Place(longitude, latitude).Z > .02f;

    public SKPath Outline(float grow = 1) =>
        Spline(Enumerable.Range(0, 36).Select(i => i * 10).Select(a => Centre + Radius(a) * grow * V(Cos(a + roll), -Sin(a + roll))));

    /// <summary>A round spot; sizes in degrees.</summary>
    public SKPath Spot(float longitude, float latitude, float rx, float ry, float turn = 0) =>
        Spline(Enumerable.Range(0, 20).Select(i => i * 18f).Select(t =>
            At(longitude + rx * Cos(t) * Cos(turn) - ry * Sin(t) * Sin(turn), latitude + rx * Cos(t) * Sin(turn) + ry * Sin(t) * Cos(turn))));

    /// <summary>A closed line through places on the ball.</summary>
    public SKPath Patch(float tension, params (float Longitude, float Latitude)[] places) =>
        Spline(places.Select(p => At(p.Longitude, p.Latitude)), tension: tension);

    public SKPath Thread(params (float Longitude, float Latitude)[] places) => Spline(places.Select(p => At(p.Longitude, p.Latitude)), close: false);
}
