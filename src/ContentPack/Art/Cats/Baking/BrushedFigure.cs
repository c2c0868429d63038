using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.ContentPack.Art.Cats.Resting;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A large cat that enjoys its brushing, with the places where it can be touched.</summary>
public static class BrushedFigure
{
    const float Scale = 1.6f;

    static readonly string[] Facings = ["Front"], PostureNames = ["stand"];

    /// <summary>In the game's order: sitting to the front, to the back, on the back, on the stomach, on the side.</summary>
    public static readonly string[] Poses = ["front", "back", "supine", "prone", "side"];

    static readonly Lazy<Dictionary<string, Motion[]>> motions = new(() =>
        Poses.ToDictionary(pose => pose, pose => MotionBook.Sample("brushing-motions.json", PostureNames, Facings, "_" + pose)));

    public static (SkeletonData Data, byte[] Pixels) Bake((string Name, Fur Fur, string Pose) cat)
    {
        var (name, fur, pose) = cat;
        // All cats fill the cushion alike.
        fur = fur with { Size = 1 };
        var drawn = pose switch
        {
            "front" or "supine" => StandingFigure.Draw(fur, new(), 0, Scale, [], Areas(pose)),
            "back" => RestingFigure.Draw(Postures.Back(fur, false), false, Scale, [(V(4, 4), 78, 22, .3f, 7)], Areas(pose)),
            "prone" => RestingFigure.Draw(Postures.Prone(fur, false), false, Scale, [(V(8, 20), 150, 150, .26f, 12)], Areas(pose)),
            _ => RestingFigure.Draw(Postures.Side(fur, false), false, Scale, [(V(20, 30), 130, 200, .26f, 12)], Areas(pose))
        };
        return FigureBaker.Bake(name, 1, Facings, PostureNames, [[drawn]], motions.Value[pose], new Dictionary<string, string>());
    }

    static readonly Lazy<Dictionary<string, Oval[]>> ovals = new(() => MotionBook.Read<Dictionary<string, Oval[]>>("touch-areas.json"));

    static TouchArea[] Areas(string pose) => [.. ovals.Value[pose].Select(o => new TouchArea(o.Name, Anatomy.BoneOf(o.Bone), o.Outline))];

    /// <param name="Ellipse">Middle, half sizes and perhaps a turn in degrees.</param>
    sealed record Oval(string Name, string Bone, float[] Ellipse)
    {
        const int Corners = 14;

        public Vector2[] Outline => [.. Enumerable.Range(0, Corners).Select(i => i * 360f / Corners).Select(At)];

        Vector2 At(float angle)
        {
            var turn = Ellipse.ElementAtOrDefault(4);
            float x = Ellipse[2] * Cos(angle), y = Ellipse[3] * Sin(angle);
            return new(Ellipse[0] + x * Cos(turn) - y * Sin(turn), Ellipse[1] + x * Sin(turn) + y * Cos(turn));
        }
    }
}
