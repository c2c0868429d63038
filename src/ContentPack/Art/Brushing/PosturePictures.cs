using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Scenes;

namespace Hidamari.ContentPack.Art.Brushing;

/// <summary>The five postures as choices before a brushing, on a cushion seen from the usual height or from above.</summary>
public sealed class PosturePictures : IPictures
{
    const float Detail = 1.5f;

    /// <summary>One picture serves every cat, so it shows none of them.</summary>
    static readonly Fur anyCat = new("#d6b9aa") { Pale = "#f6e6dc", Ear = "point", Iris = "#8a6a5c" };

    // In the game's order.
    static readonly Action<Sketch>[] postures =
    [
        s => Sitting(s, "front", 0, 74, .74f), s => Sitting(s, "back", -10, 60, .7f), s => Lying(s, "supine", Palette.SkyCloth, -44, 84, .69f, 30),
        s => Lying(s, "prone", Hex("#f0cf86"), 0, -8, .62f), s => Lying(s, "side", Palette.SageCloth, -12, 10, .53f)
    ];

    public IEnumerable<Picture> Pictures => postures.Index().Select(posture => new Picture($"Images/BrushingPostures/Illust_cat_{posture.Index + 1:000}", () =>
        Sketch.Fine(-150, -150, 300, 300, Detail, posture.Item).Graded()) { PixelsPerUnit = Detail });

    static void Sitting(Sketch s, string pose, float x, float y, float size)
    {
        s.At(0, 72, .66f, () => Cushions.OnFloor(s, 166, Hex("#cfc8ea")));
        Actors.Resting(s, anyCat, pose, x, y, size);
    }

    static void Lying(Sketch s, string pose, SKColor cushion, float x, float y, float size, float turn = 0)
    {
        s.At(0, 0, .238f, () => Cushions.FromAbove(s, 0, 0, 540, 580, cushion));
        s.At(x, y, 1, () => Actors.Resting(s, anyCat, pose, 0, 0, size, "Swipe_VeryGood", .4f), turn);
    }
}
