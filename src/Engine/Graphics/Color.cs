using System.Globalization;

namespace Hidamari.Engine.Graphics;

/// <summary>Red, green, blue and opacity from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    /// <summary>Reads "#rrggbb" or "#rrggbbaa", with or without the sign.</summary>
    public static Color Hex(ReadOnlySpan<char> text)
    {
        text = text.TrimStart('#');
        var value = uint.Parse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        if (text.Length == 6) value = value << 8 | 0xff;
        return new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Lerp(Color a, Color b, float t) =>
        new(float.Lerp(a.R, b.R, t), float.Lerp(a.G, b.G, t), float.Lerp(a.B, b.B, t), float.Lerp(a.A, b.A, t));

    /// <summary>Premultiplied bytes in memory order r, g, b, a: the form that vertices carry.</summary>
    public uint Packed
    {
        get
        {
            var a = Math.Clamp(A, 0, 1);
            return Byte(R * a) | Byte(G * a) << 8 | Byte(B * a) << 16 | Byte(a) << 24;
            static uint Byte(float x) => (uint)(Math.Clamp(x, 0, 1) * 255 + .5f);
        }
    }
}
