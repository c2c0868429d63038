/*
 * Sews the two ears of a puppet as the pictures earL and earR. `Sew` picks the form by `Fur.Ear`:
 * a flop ear is a tube hanging down the ball of the head, the others are flat outlines from
 * `Forms`. Their local `At` turns each outline point into a place beside the head, narrowed and
 * leaned by the head's yaw. `p.Head` must be set before, because every place is derived from it.
 */
using Hidamari.ContentPack.Art.Felt;
using static Hidamari.ContentPack.Art.Felt.Tubes;

namespace Hidamari.ContentPack.Art.Cats.Sewing;

/// <summary>The ear makes the animal.</summary>
static class Ears
{
    /// <summary>
    /// Degrees by which each ear is turned against the head, in opposite directions, so the two
    /// narrow and close at different yaws.
    /// </summary>
    const float Spread = 24;

    /// <param name="Outline">Across (-1 to 1) and up (0 to 1).</param>
    sealed record Form(float Width, float Height, float Lean, params (float U, float V)[] Outline);

    /// <summary>
    /// Runs from one foot over the tip to the other. The feet lie below 0, so the ear reaches down
    /// into the head without a gap.
    /// </summary>
    static readonly (float, float)[] Pointed = [(-.8f, -.45f), (-.86f, .18f), (-.44f, .78f), (-.12f, 1), (.12f, 1), (.44f, .78f), (.86f, .18f),
        (.8f, -.45f)];
    static readonly (float, float)[] Rounded = [(-1, -.3f), (-.95f, .4f), (-.55f, .9f), (0, 1.05f), (.55f, .9f), (.95f, .4f), (1, -.3f)];

    /// <summary>
    /// Keyed by `Fur.Ear`. "flop" is handled before the lookup; any other name missing here throws.
    /// </summary>
    static readonly Dictionary<string, Form> Forms = new()
    {
        ["point"] = new(41, 56, 20, Pointed),
        ["big"] = new(48, 68, 20, Pointed),
        ["tuft"] = new(41, 58, 20, Pointed),
        ["round"] = new(36, 44, 20, Rounded),
        ["bear"] = new(32, 36, 24, Rounded),
        ["koala"] = new(62, 58, 50, Rounded),
        ["fold"] = new(39, 44, 26, (-1, -.3f), (-.85f, .35f), (-.35f, .8f), (.1f, .86f), (.6f, .55f), (1, .1f), (1, -.3f)),
        ["hare"] = new(27, 104, 7, (-.8f, -.3f), (-1, .3f), (-.85f, .75f), (0, 1.02f), (.85f, .75f), (1, .3f), (.8f, -.3f))
    };

    /// <summary>
    /// Where the ear meets the head. For flop ears this is the first point of the tube in `Sew`,
    /// and the two must stay equal.
    /// </summary>
    public static Vector2 Root(Puppet p, int side) =>
        p.Fur.Ear == "flop" ? p.Head.At(side * 62, 62) : p.Head.Beside(side * 61 * p.Head.Width / 110 * Cos(p.Head.Yaw), 52);

    public static void Sew(Puppet p)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var picture = side > 0 ? "earR" : "earL";
            var colour = Hex((side < 0 ? p.Fur.EarLeft : p.Fur.EarRight) ?? p.Fur.Base);
            // The tube moves outwards as it falls, to 1.1 times the head's outline, and lies at
            // 63, above the 59 of standing ears.
            if (p.Fur.Ear == "flop")
                p.Sew(picture, 63, Tube([p.Head.At(side * 62, 62), p.Head.At(side * 88, 40, 1.07f), p.Head.At(side * 94, 4, 1.1f)],
                    [13, 22, 23]), colour, 22, new(2, 6, 5, .45f));
            else Sew(p, picture, side, Forms[p.Fur.Ear], colour);
        }
    }

    static void Sew(Puppet p, string picture, int side, Form form, SKColor colour)
    {
        float yaw = p.Head.Yaw, root = side * 61 * p.Head.Width / 108, front = MathF.CopySign(1, Cos(yaw));
        // Equals .55 * cos(yaw + side * 24) plus or minus .42. It is .92 from the front, -.92 from
        // behind, where the sign flips the outline, and never thinner than about .2.
        var width = (Cos(Spread) * Cos(yaw) - side * Sin(Spread) * Sin(yaw)) * .55f + .42f * front;
        // The same as cos(yaw - side * 24) > .12: the right ear shows its inside for yaws from
        // about -59 to 107, the left one from -107 to 59.
        var open = side * Sin(Spread) * Sin(yaw) + Cos(Spread) * Cos(yaw) > .12f;
        var outline = Spline(form.Outline.Select(q => At(q.U, q.V)));
        if (p.Fur.Ear == "tuft") outline = Union(outline, Spline([At(-.12f, .9f), At(0, 1.26f), At(.14f, .92f)], tension: 1 / 9f));
        p.Sew(picture, 59, outline, colour, 24, new(0, 0, 1, 0), c =>
        {
            if (!open) return;
            // A folded ear shows its flap in a lighter colour instead of the inside.
            if (p.Fur.Ear == "fold")
            {
                c.Fill(Spline([At(-.6f, .52f), At(-.1f, .86f), At(.6f, .56f), At(.9f, .12f), At(.35f, -.02f), At(-.2f, .1f)]), colour.Lit(.25f), 1);
                return;
            }
            c.Fill(Spline(form.Outline.Select(q => At(q.U, q.V, .66f))), Mix(Hex(p.Fur.EarInside), colour, .12f).Shaded(.12f), .8f);
            // The pale fur starts at the edge towards the middle of the head, hence `-side`.
            c.Fill(Tube([At(-side * .55f, -.1f), At(-side * .1f, .42f)], [7, 2]), p.Colours.Pale, 1.6f, .8f);
        });

        Vector2 At(float u, float v, float inner = 1)
        {
            u *= inner;
            // Lifts the smaller inner shape so that it does not sink to the foot: the tip at 1
            // comes to .76.
            if (inner != 1) v = v * inner + .1f;
            // `front` turns the lean round when seen from behind, so ears still lean outwards. A
            // lean of 20 keeps the full height, while koala with 50 keeps cos(30) = .87 of it. The
            // last term lowers the sides, as the head falls away there.
            return p.Head.Beside(
                root * Cos(yaw) + u * form.Width * width + v * form.Height * Sin(side * form.Lean) * (.4f + .6f * MathF.Abs(Cos(yaw))) * front,
                50 + v * form.Height * Cos(form.Lean - 20) + root * Sin(yaw) * .12f - MathF.Abs(u) * form.Width * .16f);
        }
    }
}
