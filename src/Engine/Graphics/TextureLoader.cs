using SkiaSharp;

namespace Hidamari.Engine.Graphics;

/// <summary>Pictures that lie outside the content, such as saved screenshots.</summary>
public static class TextureLoader
{
    /// <exception cref="IOException">The file cannot be read.</exception>
    /// <exception cref="InvalidDataException">It is no picture, or a damaged one.</exception>
    public static unsafe Texture PngToTex2D(string path)
    {
        using var file = SKData.CreateCopy(File.ReadAllBytes(path));
        using var codec = SKCodec.Create(file) ?? throw new InvalidDataException($"{path} is no picture.");
        var format = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[format.BytesSize];
        fixed (byte* to = pixels)
            if (codec.GetPixels(format, (nint)to) != SKCodecResult.Success) throw new InvalidDataException($"{path} is damaged.");
        return new(Path.GetFileNameWithoutExtension(path), format.Width, format.Height, pixels);
    }
}
