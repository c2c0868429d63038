using SkiaSharp;

namespace Hidamari.Engine.Graphics;

/// <summary>Pictures that lie outside the content, such as saved screenshots and those of notices.</summary>
public static class TextureLoader
{
    /// <exception cref="IOException">The file cannot be read.</exception>
    /// <exception cref="InvalidDataException">It is no picture, or a damaged one.</exception>
    public static Texture PngToTex2D(string path) => Read(Path.GetFileNameWithoutExtension(path), File.ReadAllBytes(path));

    /// <param name="file">The whole file, of any usual kind.</param>
    /// <exception cref="InvalidDataException">It is no picture, or a damaged one.</exception>
    public static unsafe Texture Read(string name, byte[] file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException($"{name} is no picture.");
        var format = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[format.BytesSize];
        fixed (byte* to = pixels)
            if (codec.GetPixels(format, (nint)to) != SKCodecResult.Success) throw new InvalidDataException($"{name} is damaged.");
        return new(name, format.Width, format.Height, pixels);
    }
}
