using static Hidamari.ContentPack.Art.Drawing.Iso;

namespace Hidamari.ContentPack.Art.Props;

/// <summary>A flat drawing on one face of a block, given the size of the face.</summary>
delegate void FaceDrawing(float width, float height);

/// <summary>The same on cloth, which is drawn on a sheet of its own.</summary>
delegate void ClothDrawing(Sketch cloth, float width, float height);

/// <summary>What furniture is made of: blocks, stuffed blocks and round things, with their shadows.</summary>
static class Blocks
{
    /// <summary>Soft block: one silhouette with round corners, top lightest, left face mid, right face darkest and cooler, light edges, dark foot.</summary>
    public static void Block(Sketch s, float a, float b, float width, float depth, float height, float z, SKColor colour, SKColor? top = null, float corner = 7,
        bool wood = true,
        FaceDrawing? left = null, FaceDrawing? right = null, FaceDrawing? onTop = null, float edge = .6f)
    {
        Vector2 A = Cell(a, b, z + height), B = Cell(a + width, b, z + height), C = Cell(a + width, b + depth, z + height), D = Cell(a, b + depth, z + height);
        Vector2 foot1 = Cell(a + width, b, z), foot2 = Cell(a + width, b + depth, z), foot3 = Cell(a, b + depth, z);
        var lid = top ?? colour.Lit(.28f);
        var seed = (int)(a * 7 + b * 13 + height);
        var shade = Mix(colour.Shaded(.4f), Hex("#8c7fa8"), .1f);
        var outline = Round([A, B, foot1, foot2, foot3, D], corner);
        s.Fill(outline, colour);
        s.Clip(outline, () =>
        {
            s.Fill(Poly([D, C, foot2, foot3]), Ink.Along(new(.1f, 0), new(.2f, 1), (0, colour.Lit(.12f)), (.55f, colour), (1, colour.Shaded(.28f))));
            s.Fill(Poly([C, B, foot1, foot2]), Ink.Along(default, new(.4f, 1), (0, Mix(shade, colour, .25f)), (.6f, shade), (1, Mix(shade.Shaded(.25f), Cool, .1f))));
            if (height > 5)
            {
                s.OnLeft(D, () => Face(width * Side, height, left, colour, seed));
                s.OnRight(C, () => Face(depth * Side, height, right, shade, seed + 1));
            }
            s.Fill(Poly([A, B, C, D]), Ink.Along(new(0, .2f), new(1, .8f), (0, lid.Lit(.35f)), (.5f, lid), (1, lid.Shaded(.12f))));
            s.OnTop(A, () => Face(width * Side, depth * Side, onTop, lid, seed + 2));
            if (height > 26) s.Fill(Poly([foot3, foot2, foot1, foot1 - V(0, 14), foot2 - V(0, 14), foot3 - V(0, 14)]), Plum, .3f, 7);
            s.Line(Poly([D, C, B], false), lid.Lit(.6f), 4.5f, edge, .9f);
            s.Line(Segment(C + V(0, 3), foot2), colour.Lit(.5f), 3.5f, edge * .6f, 1);
        });

        void Face(float w, float h, FaceDrawing? drawing, SKColor ground, int grain)
        {
            if (!wood && drawing == null) return;
            s.Clip(Box(0, 0, w, h), () =>
            {
                if (wood) Wood.Grain(s, w, h, ground, grain);
                drawing?.Invoke(w, h);
            });
        }
    }

    /// <summary>A block of stuffed cloth.</summary>
    public static void Cushion(Sketch s, float a, float b, float width, float depth, float height, float z, SKColor colour, float corner = 16, float radius = 24,
        ClothDrawing? onTop = null)
    {
        Vector2 A = Cell(a, b, z + height), B = Cell(a + width, b, z + height), C = Cell(a + width, b + depth, z + height), D = Cell(a, b + depth, z + height);
        Vector2 foot1 = Cell(a + width, b, z), foot2 = Cell(a + width, b + depth, z), foot3 = Cell(a, b + depth, z);
        s.Felt(Round([A, B, foot1, foot2, foot3, D], corner), colour, radius, cloth =>
        {
            cloth.Fill(Poly([C, B, foot1 + V(9, 20), foot2 + V(0, 20)]), colour.Shaded(.2f), 1, 2.4f);
            cloth.Fill(Round([A, B, C, D], corner * .8f), colour.Lit(.3f), 1, 2.4f);
            if (onTop != null) cloth.OnTop(A, () => cloth.Clip(Box(0, 0, width * Side, depth * Side), () => onTop(cloth, width * Side, depth * Side)));
            cloth.Line(Poly([D, C, B], false), colour.Lit(.62f), 4, .5f, 1.4f);
        });
    }

    /// <summary>Contact shadow and the wide weak one to the lower right.</summary>
    public static void FloorShadow(Sketch s, float a, float b, float width, float depth, float height = 60, float opacity = .34f)
    {
        var foot = Area(a, b, width, depth);
        var far = V(MathF.Min(height, 110) * .42f, MathF.Min(height, 110) * .04f);
        s.Fill(Poly([foot[0], foot[0] + far, foot[1] + far, foot[2] + far, foot[2], foot[3]]), Plum, opacity * .62f, 9);
        s.Fill(Round(foot, 8), Plum, opacity, 4);
    }

    public static void SoftShadow(Sketch s, float x, float y, float rx, float ry, float opacity = .35f, float blur = 6) => s.Fill(Oval(x, y, rx, ry), Plum, opacity, blur);

    /// <summary>Upright round thing; x, y is the centre of its foot.</summary>
    /// <param name="taper">Radius of the top as a part of the foot's.</param>
    public static void Cylinder(Sketch s, float x, float y, float radius, float height, SKColor colour, SKColor? top = null, float ratio = .577f, float taper = 1)
    {
        float t = radius * taper, ry = radius * ratio;
        s.Fill($"M{x - t} {y - height}L{x - radius} {y}A{radius} {ry} 0 0 0 {x + radius} {y}L{x + t} {y - height}Z",
            Ink.Across((0, colour.Lit(.3f)), (.28f, colour.Lit(.1f)), (.62f, colour.Shaded(.28f)), (.9f, colour.Shaded(.55f)), (1, Mix(colour.Shaded(.4f), Cool, .35f))));
        var lid = top ?? colour.Lit(.3f);
        s.Fill(Oval(x, y - height, t, t * ratio), Ink.Along(default, new(1, .7f), (0, lid.Lit(.35f)), (1, lid.Shaded(.15f))));
    }
}
