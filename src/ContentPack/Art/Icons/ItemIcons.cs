using Hidamari.ContentPack.Art.Decorating;
using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Masters.Economy;

namespace Hidamari.ContentPack.Art.Icons;

/// <summary>One picture for everything that a player can own, made for frames 220 wide and sharp enough for twice that.</summary>
public sealed class ItemIcons : IPictures
{
    const int Size = 330;
    const float Frame = 220;

    public IEnumerable<Picture> Pictures =>
    [
        .. Variants.Decorations.Select(id => Icon($"{ItemIds.Decoration(id)}",
            () => Fitted.Draw(Arrangement.Reach, Size, .82f, s => Arrangement.Draw(s, id / 10, id % 10)).Graded())),
        .. FacilityIcons.All.Select(facility => Icon($"{107000000 + facility.Key}", () => Fitted.Draw(500, Size, .8f, facility.Value).Graded())),
        .. Valuables.All.Select(item => Icon(item.Key, item.Value)),
        .. Costumes.All.Select(costume => Icon($"{costume.Id}", () => Fitted.Draw(260, Size, .8f, costume.Draw).Graded()))
    ];

    /// <summary>A drawing round the middle of the frame.</summary>
    static Picture Icon(string name, Action<Sketch> draw) => Icon(name, () => Sketch.Fine(-Frame / 2, -Frame / 2, Frame, Frame, Size / Frame, draw));

    static Picture Icon(string name, Func<Painting> draw) => new($"Images/Items/{name}", draw) { PixelsPerUnit = Size / Frame };
}
