using Hidamari.ContentPack.Art.Felt;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats;

/// <summary>Draws a figure as the game shows it, for pictures of the pack. A canvas unit is a px of the toy, the origin the floor
/// between the feet.</summary>
/// <param name="atlas">See <see cref="Atlas"/>; the caller disposes it.</param>
public sealed class Portrait(SkeletonData data, SKImage atlas)
{
    public static SKImage Atlas(SkeletonData data, byte[] pixels) =>
        SKImage.FromPixelCopy(new SKImageInfo(data.Texture.Width, data.Texture.Height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels);

    /// <summary>Sets what the figure does.</summary>
    public SkeletonPlayer Player { get; } = new(data);

    /// <summary>Draws a range of the figure's pieces; shadows of later pieces also fall on these.</summary>
    public void Draw(SKCanvas canvas, int firstPiece = 0, int lastPiece = int.MaxValue)
    {
        using var colour = SKColorFilter.CreateBlendMode(Tint.Plum, SKBlendMode.SrcIn);
        using var shade = new SKPaint { BlendMode = SKBlendMode.SrcATop, ColorFilter = colour };
        using var plain = new SKPaint();
        canvas.SaveLayer();
        foreach (var quad in Player.Quads)
        {
            if (quad.Piece < firstPiece || quad.Piece > lastPiece && !quad.IsShade) continue;
            var m = quad.Place;
            canvas.Save();
            // From the unit square with y upwards to the canvas.
            canvas.Concat(new SKMatrix(m.M11, m.M21, m.M31, -m.M12, -m.M22, -m.M32, 0, 0, 1));
            canvas.Concat(new SKMatrix(1, 0, 0, 0, -1, 1, 0, 0, 1));
            var s = quad.Source;
            canvas.DrawImage(atlas, SKRect.Create(s.X, s.Y, s.Width, s.Height), SKRect.Create(1, 1), new SKSamplingOptions(SKFilterMode.Linear),
                quad.IsShade ? shade : plain);
            canvas.Restore();
        }
        canvas.Restore();
    }
}
