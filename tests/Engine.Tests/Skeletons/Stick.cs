/*
 * Builds the figure that the player tests use, with numbers simple enough to work out poses by
 * hand. Make returns new data on each call, so a mix time set in one test does not reach another.
 * The tests count on these lengths, event times, sizes and places, so changing one changes what
 * they must expect.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Engine.Tests.Skeletons;

/// <summary>The smallest figure: a stick that turns about its lower end, with a touch area, a face in front of it, and a foot that steps up and right.</summary>
static class Stick
{
    public static SkeletonData Make()
    {
        BonePlace Place(float turn) => new(BoneKind.Turn, Vector2.Zero, Vector2.Zero, Vector2.UnitX, Vector2.UnitY, default, turn);
        // Goes round a square from its lower left corner.
        TouchArea Box(string name, float x, float y, float size) =>
            new(name, 0, [new(x, y), new(x + size, y), new(x + size, y + size), new(x, y + size)]);
        Part Picture(int slot, int look, float depth) => new(slot, look, 0, depth, new(0, 0, 1, 1), new(0, 0, 1, 10), default, default, default);
        // The stick is 10 high and the point "top" sits at its end. The sign of turn decides which
        // way a facing falls.
        Facing Look(float turn) => new([Place(turn), Place(turn) with { Z = new(.8f, .6f), IsFoot = true }], [Picture(0, 0, 0), Picture(1, 0, 5), Picture(1, 1, 5)], [3], [new(0, 10)],
            [Box("HE_whole", 0, 6, 4), Box("FA_front", 0, 6, 2)]);
        return new()
        {
            Name = "stick", UnitsPerWorldUnit = 48, UsualMix = 0,
            Bones = [new("stick", -1), new("foot", -1)],
            Slots = [new("wood", ["plain"], 0), new("face", ["awake", "asleep"], 0)],
            Points = [new("top", 0)],
            FacingNames = ["left", "right"], Postures = ["up"],
            Facings = [[Look(1), Look(-1)]],
            Motions = [Turning("fall", 1, -90, new(.2f, "creak"), new(1, "thud")), Turning("wave", .5f, 0, new MotionEvent(.25f, "swish")),
                Turning("lie", 1, -90), new("walk", 1, 0, 1, [Motion.PerBone + (ushort)Channel.Z], [5, -5], [], [], [], null, FloorSpeed: 10)],
            Borrowed = new Dictionary<string, string> { ["drop"] = "fall" },
            Texture = new("stick", 1, 1, new byte[4])
        };
    }

    static Motion Turning(string name, float seconds, float to, params MotionEvent[] events) =>
        new(name, seconds, 0, 1, [(ushort)Channel.Turn], [name == "lie" ? to : 0, to], [1], [0, 1], events, null, 0);
}
