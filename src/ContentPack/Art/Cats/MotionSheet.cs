/*
 * Bakes the figure of a role once and draws each of its motions as a strip of nine moments under a
 * caption, two strips side by side. One player serves all frames: it is set to a motion, moved to
 * a time and drawn before the next frame. The caller owns the returned bitmap.
 */
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Cats;

/// <summary>Every movement of a cat as a strip of moments, for people to look at.</summary>
public static class MotionSheet
{
    const int Columns = 2, Frames = 9, Width = 118, Height = 180;
    const float Size = .42f, LongestStrip = 3;

    /// <param name="facing">SW, NW, NE or SE.</param>
    public static SKBitmap Draw(Role role, string facing, SKTypeface captions)
    {
        var (data, pixels) = RoomFigure.Bake(Cast.All.LooksOf(role));
        using var atlas = Portrait.Atlas(data, pixels);
        var portrait = new Portrait(data, atlas);
        var player = portrait.Player;
        player.Facing = Array.IndexOf(data.FacingNames, facing);
        // The row count is rounded up, so five motions get three rows.
        var sheet = new SKBitmap(Width * Frames * Columns, Height * ((data.Motions.Length + Columns - 1) / Columns));
        using var canvas = new SKCanvas(sheet);
        using var font = new SKFont(captions, 13);
        using var ink = new SKPaint { Color = Tint.Plum, IsAntialias = true };
        canvas.Clear(Tint.Hex("#efe2d2"));
        foreach (var (index, motion) in data.Motions.Index())
        {
            float left = index % Columns * Width * Frames, top = index / Columns * Height;
            for (var frame = 0; frame < Frames; frame++)
            {
                var entry = player.Set(0, motion.Name, loop: false);
                // Dividing by Frames - 1 shows both ends: a motion of .8 s is drawn every .1 s up
                // to .8, one of 8 s only up to 3.
                player.Rest();
                // Of one that repeats itself, the beginning tells enough.
                entry.Time = Math.Min(motion.Seconds, LongestStrip) * frame / (Frames - 1);
                canvas.Save();
                // Moves before it scales, so the cell is measured in sheet pixels and the feet
                // stand 28 above its lower edge.
                canvas.Translate(left + Width * (frame + .5f), top + Height - 28);
                canvas.Scale(Size);
                portrait.Draw(canvas);
                canvas.Restore();
            }
            canvas.DrawText($"{motion.Name}  {motion.Seconds:0.##} s", left + 6, top + 14, SKTextAlign.Left, font, ink);
        }
        return sheet;
    }
}
