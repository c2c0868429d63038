using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Drawing;
using Hidamari.ContentPack.Recipes;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>Heads of the crew and of all guests, for round frames 220 wide.</summary>
public sealed class Faces : IPictures
{
    const float Frame = 220, Scale = 1.5f, Largest = .84f, Chin = -103;

    public IEnumerable<Picture> Pictures =>
    [
        .. Cast.All.Crew.Select(cat => Face(cat.ItemId, cat.Everyday)),
        .. Cast.All.Figures.Where(figure => !figure.IsCrew).Select(guest => Face(guest.Id, guest))
    ];

    static Picture Face(int icon, Role role) => new($"Images/Characters/Icons/icon_chara{icon}", () =>
    {
        var head = Fitted.Bounds(420, s => Head(s, role));
        var size = MathF.Min(Largest, (Frame - 10) / MathF.Max(head.Width, head.Height));
        return Sketch.Picture(-Frame / 2, -Frame / 2, Frame, Frame, Scale, s => s.At(-head.MidX * size, -head.MidY * size, size, () => Head(s, role)));
    }) { PixelsPerUnit = Scale };

    /// <summary>What hangs below the chin belongs to the body.</summary>
    static void Head(Sketch s, Role role) => s.Clip(Forms.Box(-400, -420, 800, 420 + Chin), () => Actors.Front(s, role.Id, 0, 0, 1 / Cast.All.FurOf(role).Size, from: 2));
}
