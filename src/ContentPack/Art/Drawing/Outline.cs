using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>The outline of a shape: a path, or path data such as "M0 0H9V9Z". Interpolated numbers never take a decimal comma.</summary>
[InterpolatedStringHandler]
public readonly struct Outline
{
    readonly StringBuilder? data;
    readonly SKPath? path;

    public Outline(int literalLength, int formattedCount) => data = new(literalLength + formattedCount * 6);
    Outline(string data) => this.data = new(data);
    Outline(SKPath path) => this.path = path;

    public void AppendLiteral(string text) => data!.Append(text);
    public void AppendFormatted(float number) => data!.Append(number.ToString("0.###", CultureInfo.InvariantCulture));
    public void AppendFormatted(string text) => data!.Append(text);

    public SKPath Path => path ?? SKPath.ParseSvgPathData(data!.ToString()) ?? throw new FormatException($"Not an outline: {data}");

    public static implicit operator Outline(string data) => new(data);
    public static implicit operator Outline(SKPath path) => new(path);
}
