namespace Hidamari.ContentPack.Art.Felt;

/// <summary>Colour maths of the toy world: nothing gets darker towards black, only towards plum.</summary>
public static class Tint
{
    public static readonly SKColor Plum = Hex("#4a2c40"), Cool = Hex("#b9c8f5"), Paper = Hex("#fff4dc");
    static readonly SKColor Shadow = Hex("#8c5f7c");

    public static SKColor Hex(string text) => SKColor.Parse(text);

    public static SKColor Mix(SKColor a, SKColor b, float t) =>
        new(Byte(float.Lerp(a.Red, b.Red, t)), Byte(float.Lerp(a.Green, b.Green, t)), Byte(float.Lerp(a.Blue, b.Blue, t)));

    public static SKColor Multiply(SKColor a, SKColor b) => new(Byte(a.Red * b.Red / 255f), Byte(a.Green * b.Green / 255f),
        Byte(a.Blue * b.Blue / 255f));

    /// <summary>Towards the key light.</summary>
    public static SKColor Lit(this SKColor c, float t = .3f) => Mix(c, Paper, t);

    /// <summary>Towards the warm plum shadow.</summary>
    public static SKColor Shaded(this SKColor c, float t = .3f) => Mix(c, Multiply(c, Shadow), MathF.Min(1, t * 1.6f));

    public static SKColor Opacity(this SKColor c, float a) => c.WithAlpha(Byte(a * 255));

    static byte Byte(float v) => (byte)Math.Clamp(v + .5f, 0, 255);
}
