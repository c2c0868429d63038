using Hidamari.Engine.Logging;
using SkiaSharp;

namespace Hidamari.Engine.Movies;

/// <summary>Turns the stored pictures of a movie into pixels, one at a time.</summary>
sealed class FrameDecoder(MovieFile file) : IDisposable
{
    readonly SKImageInfo format = new(file.Text.Info.Width, file.Text.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
    byte[] encoded = [];

    public int PixelBytes => format.BytesSize;

    /// <summary>A damaged picture is reported and leaves the pixels as they are.</summary>
    public unsafe void Decode(int frame, byte[] pixels)
    {
        try
        {
            using var data = SKData.CreateCopy(file.ReadFrame(frame, ref encoded));
            using var codec = SKCodec.Create(data);
            fixed (byte* to = pixels)
                if (codec == null || codec.GetPixels(format, (nint)to) != SKCodecResult.Success) throw new InvalidDataException("it is damaged");
        }
        catch (Exception e) when (e is IOException or InvalidDataException) { Log.Error($"Picture {frame} of a movie is left out: {e.Message}."); }
    }

    public void Dispose() => file.Dispose();
}
