using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Desktop.Gallery;

/// <summary>Content straight from its recipe, without a pack: exhibits of the engine need no server.</summary>
static class Drawn
{
    public static Sprite Sprite(Picture picture)
    {
        using var bitmap = picture.Draw().Paint();
        var texture = new Texture(picture.Path, bitmap.Width, bitmap.Height, bitmap.GetPixelSpan().ToArray());
        return new(picture.Path, texture, new(0, 0, bitmap.Width, bitmap.Height), picture.Pivot, picture.Border, picture.PixelsPerUnit);
    }

    /// <summary>Draws on all cores.</summary>
    public static Dictionary<string, Sprite> Sprites(IEnumerable<Picture> pictures) =>
        pictures.AsParallel().Select(picture => (picture.Path, Sprite: Sprite(picture))).ToDictionary(one => one.Path, one => one.Sprite);

    public static SkeletonData[] Figures(IEnumerable<Doll> dolls) => [.. dolls.AsParallel().AsOrdered().Select(doll => doll.Figure.Bake().Data)];
}
