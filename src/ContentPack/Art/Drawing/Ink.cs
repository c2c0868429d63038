namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>One colour of a gradient and where it stands, from 0 to 1.</summary>
public readonly record struct Stop(float At, SKColor Colour)
{
    public static implicit operator Stop((float At, SKColor Colour) stop) => new(stop.At, stop.Colour);
    public static implicit operator Stop((float At, string Colour) stop) => new(stop.At, Hex(stop.Colour));
}

/// <summary>What a shape is filled with: a colour or a gradient, whose places are fractions of the shape's own box.</summary>
public readonly struct Ink
{
    readonly SKColor colour;
    readonly Stop[]? stops;
    readonly Vector2 from, to;
    readonly float radius;

    Ink(SKColor colour) => this.colour = colour;

    Ink(Stop[] stops, Vector2 from, Vector2 to, float radius)
    {
        colour = SKColors.Black;
        (this.stops, this.from, this.to, this.radius) = (stops, from, to, radius);
    }

    public static implicit operator Ink(string colour) => new(Hex(colour));
    public static implicit operator Ink(SKColor colour) => new(colour);

    public static Ink Down(params Stop[] stops) => new(stops, default, new(0, 1), 0);
    public static Ink Across(params Stop[] stops) => new(stops, default, new(1, 0), 0);
    public static Ink Along(Vector2 from, Vector2 to, params Stop[] stops) => new(stops, from, to, 0);
    public static Ink Round(Vector2 centre, float radius, params Stop[] stops) => new(stops, centre, default, radius);

    /// <summary>From the upper left to the lower right: metal, enamel, varnish.</summary>
    public static Ink Sheen(SKColor light, SKColor dark) => Along(new(.2f, 0), new(.8f, 1), (0, light), (1, dark));
    public static Ink Sheen(string light, string dark) => Sheen(Hex(light), Hex(dark));

    /// <summary>A warm glow that fades to nothing at the edge of the shape.</summary>
    public static Ink Glow(SKColor colour, float strength) => Round(new(.5f), .5f, (0, colour.WithAlpha((byte)(strength * 255))), (1, colour.WithAlpha(0)));
    public static Ink Glow(string colour, float strength) => Glow(Hex(colour), strength);

    /// <summary>Sets colour and shader of a paint; the caller disposes the shader.</summary>
    internal SKShader? Apply(SKPaint paint, SKRect box, float opacity)
    {
        paint.Color = colour.WithAlpha((byte)(colour.Alpha * Math.Clamp(opacity, 0, 1) + .5f));
        if (stops == null) return null;
        SKColor[] colours = [.. stops.Select(s => s.Colour)];
        float[] places = [.. stops.Select(s => s.At)];
        var fit = new SKMatrix(MathF.Max(box.Width, .01f), 0, box.Left, 0, MathF.Max(box.Height, .01f), box.Top, 0, 0, 1);
        return paint.Shader = radius > 0
            ? SKShader.CreateRadialGradient(new(from.X, from.Y), radius, colours, places, SKShaderTileMode.Clamp, fit)
            : SKShader.CreateLinearGradient(new(from.X, from.Y), new(to.X, to.Y), colours, places, SKShaderTileMode.Clamp, fit);
    }
}
