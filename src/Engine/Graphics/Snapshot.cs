using SkiaSharp;

namespace Hidamari.Engine.Graphics;

/// <summary>What was in the window or in a picture at one moment.</summary>
/// <param name="Pixels">Premultiplied RGBA bytes from the upper left corner.</param>
public sealed record Snapshot(int Width, int Height, byte[] Pixels)
{
    /// <summary>A pixel, counted from the lower left corner as in drawing.</summary>
    public Color this[int x, int y]
    {
        get
        {
            var at = ((Height - 1 - y) * Width + x) * 4;
            return new(Pixels[at] / 255f, Pixels[at + 1] / 255f, Pixels[at + 2] / 255f, Pixels[at + 3] / 255f);
        }
    }

    public unsafe byte[] ToPng()
    {
        fixed (byte* pixels = Pixels)
        {
            using var map = new SKPixmap(new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels);
            using var png = map.Encode(SKEncodedImageFormat.Png, 100);
            return png!.ToArray();
        }
    }

    public void Save(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        File.WriteAllBytes(path, ToPng());
    }
}
