using Hidamari.Engine.Sound;
using SkiaSharp;

namespace Hidamari.Engine.Movies;

/// <summary>Puts a movie together for the content pack.</summary>
public sealed class MovieWriter(int width, int height, int rateNumerator, int rateDenominator = 1)
{
    readonly List<byte[]> frames = [];
    readonly CueSheetWriter sound = new(Mixer.Main);
    int tracks;

    public void AddFrame(SKBitmap picture, int quality = 80)
    {
        if (picture.Width != width || picture.Height != height) throw new ArgumentException($"The movie has {width} x {height} pixels, the picture {picture.Width} x {picture.Height}.");
        using var encoded = picture.Encode(SKEncodedImageFormat.Webp, quality);
        frames.Add(encoded.ToArray());
    }

    /// <summary>An ogg that starts with the first picture. Several sound together.</summary>
    public void AddSound(byte[] ogg) => sound.Add(new Cue($"{tracks++}") { Waves = [sound.Store(ogg)] });

    public byte[] Write()
    {
        var sheet = tracks > 0 ? sound.Write() : [];
        return MovieFile.Write(new(new(width, height, rateNumerator, rateDenominator, frames.Count), sheet.Length, [.. frames.Select(frame => frame.Length)]), sheet, frames);
    }

    /// <summary>A movie that is drawn live, see <see cref="Cinema.Register"/>.</summary>
    public static byte[] WriteScene(string scene) => MovieFile.Write(new(default, 0, [], scene), [], []);
}
