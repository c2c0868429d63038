using Hidamari.ContentPack.Art.Cats;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>Heads of the crew and of all guests, for round frames 220 wide. A cat that has dressed up shows its collar too.</summary>
public sealed class Faces : IPictures
{
    const float Frame = 220, Scale = 1.5f, Largest = .84f, Chin = -103;

    /// <summary>What a dressed cat leaves free for its clothes.</summary>
    const float Room = .94f, Raised = 13;

    public IEnumerable<Picture> Pictures =>
    [
        .. Cast.All.Crew.Select(cat => Face(cat.ItemId, cat.Everyday)),
        .. Cast.All.Figures.Where(figure => !figure.IsCrew).Select(guest => Face(guest.Id, guest)),
        .. Cast.All.Figures.Where(figure => figure.IsCrew && !figure.IsEveryday).Select(Dressed),
    ];

    static Picture Face(int icon, Role role) => Portrait(icon, role, (s, size, head) => s.At(-head.MidX * size, -head.MidY * size, size, () => Head(s, role)));

    static Picture Dressed(Role role) => Portrait(role.Id, role, (s, size, head) =>
    {
        size *= Room;
        using var frame = Forms.Circle(0, 0, Frame / 2).Op(Forms.Box(-Frame / 2, -Frame / 2, Frame, Frame / 2), SKPathOp.Union);
        s.Clip(frame, () => s.At(-head.MidX * size, -head.MidY * size - Raised, size, () => Figure(s, role, 0)));
    });

    static Picture Portrait(int icon, Role role, Action<Sketch, float, SKRect> draw) => new($"Images/Characters/Icons/icon_chara{icon}", () =>
    {
        var head = Fitted.Bounds(420, s => Head(s, role));
        var size = MathF.Min(Largest, (Frame - 10) / MathF.Max(head.Width, head.Height));
        return Sketch.Picture(-Frame / 2, -Frame / 2, Frame, Frame, Scale, s => draw(s, size, head));
    }) { PixelsPerUnit = Scale };

    /// <summary>What hangs below the chin belongs to the body.</summary>
    static void Head(Sketch s, Role role) => s.Clip(Forms.Box(-400, -420, 800, 420 + Chin), () => Figure(s, role, 2));

    static void Figure(Sketch s, Role role, int from) => Actors.Front(s, role.Id, 0, 0, 1 / Cast.All.FurOf(role).Size, from: from);
}
