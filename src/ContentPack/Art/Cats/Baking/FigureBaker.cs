using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>Puts drawn facings and motions together as the skeleton that the engine plays: one atlas, y upwards.</summary>
static class FigureBaker
{
    /// <summary>A room cat is 340 px high; a unit of the floor is 48 px.</summary>
    public const float UnitsPerWorldUnit = 48;

    public static (SkeletonData Data, byte[] Pixels) Bake(
        string name, float size, string[] facings, string[] postures, DrawnFacing[][] drawn, IReadOnlyCollection<Motion> motions,
        IReadOnlyDictionary<string, string> borrowed)
    {
        var pictures = drawn.SelectMany(p => p).SelectMany(f => f.Pictures).ToArray();
        var page = new AtlasPage(pictures.SelectMany(p => p.Shade == null ? [p.Image] : new[] { p.Image, p.Shade }));
        var data = new SkeletonData
        {
            Name = name, UnitsPerWorldUnit = UnitsPerWorldUnit,
            Bones = Anatomy.Bones, Slots = Anatomy.Slots, Points = Anatomy.Points, FacingNames = facings, Postures = postures,
            Facings = [.. drawn.Select(p => p.Select(f => Turn(f, size, page)).ToArray())],
            // Small animals take small steps.
            Motions = [.. motions.Select(m => m with { FloorSpeed = m.FloorSpeed * size })], Borrowed = borrowed,
            Texture = new(name, page.Width, page.Height, page.Pixels)
        };
        foreach (var picture in pictures) picture.Dispose();
        return (data, page.Pixels);
    }

    /// <summary>From the drawing's y downwards to the skeleton's y upwards, with the size of the animal.</summary>
    static Facing Turn(DrawnFacing f, float size, AtlasPage page)
    {
        return new(
            [.. f.Places.Select(p => p with { Joint = Up(p.Joint), End = Up(p.End), X = Up(p.X), Y = Up(p.Y), Z = Up(p.Z), Turn = -p.Turn })],
            [.. f.Pictures.OrderBy(p => p.Depth).Select(p =>
            {
                var slot = Anatomy.SlotOf(p.Slot);
                return new Part(slot, Anatomy.Look(slot, p.Look), Anatomy.BoneOf(p.Bone), p.Depth,
                    page[p.Image], Box(p.Corner, page[p.Image].Size / p.Scale),
                    p.Shade == null ? default : page[p.Shade],
                    p.Shade == null ? default : Box(p.ShadeCorner, page[p.Shade].Size * Picture.ShadeTexel), Up(p.End));
            })],
            f.Cuts, [.. f.Points.Select(Up)], [.. f.Areas.Select(a => a with { Outline = [.. a.Outline.Select(Up)] })]);

        Vector2 Up(Vector2 v) => new(v.X * size, -v.Y * size);
        Rect Box(Vector2 corner, Vector2 of) => new(corner.X * size, -(corner.Y + of.Y) * size, of.X * size, of.Y * size);
    }
}
