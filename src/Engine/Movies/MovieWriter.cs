using Hidamari.Engine.Containers;
using Hidamari.Engine.Movies.Stage;
using Hidamari.Engine.Skeletons;
using Hidamari.Engine.Sound;
using SkiaSharp;

namespace Hidamari.Engine.Movies;

/// <summary>Puts a movie together for the content pack: either from pictures in a row, or for a stage.</summary>
public sealed class MovieWriter(int width, int height, int rateNumerator, int rateDenominator = 1)
{
    readonly List<byte[]> stored = [];
    readonly CueSheetWriter sound = new(Mixer.Main);
    readonly List<float> soundStarts = [];

    public void AddFrame(SKBitmap picture, int quality = 80)
    {
        if (picture.Width != width || picture.Height != height) throw new ArgumentException($"The movie has {width} x {height} pixels, the picture {picture.Width} x {picture.Height}.");
        using var encoded = picture.Encode(SKEncodedImageFormat.Webp, quality);
        stored.Add(encoded.ToArray());
    }

    /// <summary>Several sound together.</summary>
    public void AddSound(byte[] ogg, float start = 0, float gain = 1)
    {
        sound.Add(new Cue($"{soundStarts.Count}") { Waves = [sound.Store(ogg)], Gain = gain });
        soundStarts.Add(start);
    }

    public byte[] Write() => Write(stored.Count, null);

    /// <summary>Adds the next of the <see cref="StageScript.Contents"/>, as one of the functions below has packed it.</summary>
    public void AddContent(byte[] packed) => stored.Add(packed);

    public static byte[] Pack(SkeletonData figure, ReadOnlySpan<byte> pixels) => SkeletonFormat.Write(figure, pixels, PixelPacking.Small);
    public static byte[] Pack(SKBitmap picture) => StageContents.Write(picture.Width, picture.Height, picture.GetPixelSpan());

    /// <param name="frames">How long it lasts, at the rate of the movie.</param>
    public byte[] Write(StageScript stage, int frames) => Write(frames, stage);

    byte[] Write(int frames, StageScript? stage)
    {
        var sheet = soundStarts.Count > 0 ? sound.Write() : [];
        return MovieFile.Write(new(new(width, height, rateNumerator, rateDenominator, frames), sheet.Length, [.. soundStarts], [.. stored.Select(bytes => bytes.Length)], stage), sheet, stored);
    }
}
