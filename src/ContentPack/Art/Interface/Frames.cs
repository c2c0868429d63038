/*
 * Draws the square grounds that items lie on, and the marks put on or round them. Ground names and
 * sizes a picture and leaves the painting to Paint, which FrameOffChosen also calls directly to
 * add its coloured edge. Corners keep the same radius at both sizes, so a large frame is not just
 * a small one scaled up. Palette.Rarity has to hold an entry for each rarity from 0 to 3.
 */
using Hidamari.Client.Ui.Kit;

namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Frames of items by rarity, with what belongs to them: stars, ring of the chosen one, tick, lock.</summary>
static class Frames
{
    const float Size = 220, Corner = 30;
    static readonly SKColor Day = Hex("#6fa9d6"), Night = Hex("#7d76ae"), Off = Hex("#ded5cc");

    public static IEnumerable<Picture> All =>
    [
        .. Enumerable.Range(0, 4).SelectMany(rarity => new[]
        {
            Ground(Sprites.Frame(rarity), Size, Palette.Rarity[rarity]), Ground(Sprites.LargeFrame(rarity), 2 * Size, Palette.Rarity[rarity])
        }),
        // Asked for when a name is built from rarity 0.
        Ground("frame_thumbnail_bg_0", Size, Palette.Rarity[0]), Ground("frame_thumbnail_bg_XL_0", 2 * Size, Palette.Rarity[0]),
        Ground(Sprites.FrameDay, Size, Day), Ground(Sprites.FrameNight, Size, Night),
        Ground(Sprites.FrameOff, Size, Off),
        Part.Stretched(Sprites.FrameOffChosen, Size, Size, 40, 40, s =>
        {
            Paint(s, Size, Off);
            // Centred 5 in and 10 wide, the line fills just the outer 10 along each side.
            s.Line(Box(5, 5, Size - 10, Size - 10, Corner - 4), Palette.Coral, 10);
        }),
        // White, tinted by the game with the colour of the rarity.
        Part.Stretched(Sprites.FrameLine, 88, 88, 42, 42, s => s.Line(Box(3, 3, 82, 82, Corner - 3), SKColors.White, 6)),
        Part.Stretched(Sprites.FrameChosen, 88, 88, 43, 43, s =>
        {
            // Order matters: the paper fill covers all but the outer 7 of the teal, which becomes
            // the ring. The middle is solid too, so it hides what lies beneath.
            s.Fill(Felt.Shape.Union(Box(-12, -12, 112, 112, 42)), Palette.Teal);
            s.Fill(Box(-5, -5, 98, 98, 35), Palette.Paper);
        }),
        Part.Stretched(Sprites.FrameGlow, 88, 88, 43, 43, s => s.Fill(Box(-5, -5, 98, 98, 35), "#ffcf6b", .85f, 11)),
        Part.Fixed(Sprites.Star, 40, 40, s => Marks.Star(s, 0, 0, 18)),
        Part.Fixed(Sprites.StarRimmed, 48, 48, s => Marks.Star(s, 0, 0, 18, rim: true)),
        Part.Fixed(Sprites.StarEmpty, 40, 40, s => s.Fill(Star(0, 0, 18), "#e6d6c4")),
        Part.Fixed(Sprites.LargeStar, 140, 140, s =>
        {
            s.Shadow(Star(0, 0, 62), 0, 10, 8, .22f);
            Marks.Star(s, 0, 0, 62);
        }),
        // For the largest things; others show it smaller.
        Part.Fixed(Sprites.LargeStarRimmed, 360, 360, s =>
        {
            // The shadow's star is larger than the drawn one of 124 because the paper line adds
            // 17, half its width, on the outside.
            s.Shadow(Star(0, 0, 148), 0, 14, 12, .25f);
            s.Line(Star(0, 0, 124), Palette.Paper, 34);
            Marks.Star(s, 0, 0, 124);
        }),
        .. Enumerable.Range(1, 3).Select(count => Part.Fixed(Sprites.Stars(count), count * 41 + 10, 50, s =>
        {
            // Centres the row on 0: three stars sit at -40.7, 0 and 40.7, two at -20.35 and 20.35.
            // Dividing by 2f keeps the half that an even count needs.
            for (var i = 0; i < count; i++) Marks.Star(s, (i - (count - 1) / 2f) * 40.7f, 0, 19.4f, rim: true);
        })),
        Part.Fixed(Sprites.Tick, 56, 56, s =>
        {
            s.Fill(Circle(0, 0, 28), Palette.Paper);
            s.Fill(Circle(0, 0, 23), Palette.Teal);
            s.Line("M-10 1L-3 8L10 -6", SKColors.White, 6.5f);
        }),
        Part.Fixed(Sprites.Locked, 56, 64, s => s.At(0, 2, () => Marks.Lock(s, Hex("#b59c8c"))), 1.16f)
    ];

    static Picture Ground(string name, float size, SKColor colour) => Part.Stretched(name, size, size, Corner + 10, Corner + 10, s => Paint(s, size, colour));

    /// <summary>Lighter in the middle, shaded towards the edge.</summary>
    public static void Paint(Sketch s, float size, SKColor colour)
    {
        var shape = Box(0, 0, size, size, Corner);
        s.Fill(shape, Ink.Round(new(.45f, .38f), .78f, (0, colour.Lit(.72f)), (.55f, colour.Lit(.34f)), (1, colour)));
        // The line straddles the outline and the clip removes its outer half, so the shade falls
        // only inwards: 6.6 of 13.2 for a size of 220.
        s.Clip(shape, () => s.Line(shape, colour.Shaded(.32f), size * .06f, .26f, size * .03f));
    }
}
