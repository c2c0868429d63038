using System.Numerics;
using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.ContentPack.Art.Cats.Resting;
using Hidamari.ContentPack.Art.Felt;
using Hidamari.Engine.Skeletons;
using static Hidamari.ContentPack.Art.Felt.Shape;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A large cat that enjoys its brushing, with the places where it can be touched.</summary>
public static class BrushedFigure
{
    const float Scale = 1.6f;

    static readonly string[] Facings = ["Front"], PostureNames = ["stand"];

    /// <summary>In the game's order: sitting to the front, to the back, on the back, on the stomach, on the side.</summary>
    public static readonly string[] Poses = ["front", "back", "supine", "prone", "side"];

    static readonly Lazy<Dictionary<string, Motion[]>> motions = new(() => Poses.ToDictionary(pose => pose, pose => MotionBook.Sample("brushing-motions.json", PostureNames, Facings, "_" + pose)));

    public static (SkeletonData Data, byte[] Pixels) Bake(string name, Fur fur, string pose)
    {
        // All cats fill the cushion alike.
        fur = fur with { Size = 1 };
        var drawn = pose switch
        {
            "front" or "supine" => StandingFigure.Draw(fur, new(), 0, Scale, [], pose == "front" ? Sitting : Supine),
            "back" => RestingFigure.Draw(Postures.Back(fur, false), false, Scale, [(V(4, 4), 78, 22, .3f, 7)], Back),
            "prone" => RestingFigure.Draw(Postures.Prone(fur, false), false, Scale, [(V(8, 20), 150, 150, .26f, 12)], Prone),
            _ => RestingFigure.Draw(Postures.Side(fur, false), false, Scale, [(V(20, 30), 130, 200, .26f, 12)], Side)
        };
        return FigureBaker.Bake(name, 1, Facings, PostureNames, [[drawn]], motions.Value[pose], new Dictionary<string, string>());
    }

    // Paws are written where they hang. The letters before "_" are what the game reads: head, face, stomach, waist, right and left front and back feet, back. Later ones win.
    static readonly TouchArea[]
        Sitting = [Area("ST_belly", "body", 0, -74, 46, 44), Area("BRF_foot", "legN", 34, -12, 34, 20), Area("BLF_foot", "legF", -34, -12, 34, 20), Area("FRF_paw", "armN", 68, -72, 24, 40), Area("FLF_paw", "armF", -68, -72, 24, 40), Area("HE_head", "head", 0, -232, 96, 56), Area("FA_face", "head", 0, -172, 100, 42)],
        Supine = [Area("ST_belly", "body", 0, -78, 52, 50), Area("BRF_foot", "legN", 36, -14, 36, 26), Area("BLF_foot", "legF", -36, -14, 36, 26), Area("FRF_paw", "armN", 60, -62, 38, 30), Area("FLF_paw", "armF", -60, -62, 38, 30), Area("HE_head", "head", 0, -232, 96, 56), Area("FA_face", "head", 0, -172, 100, 42)],
        Back = [Area("BA_back", "body", 0, -78, 56, 44), Area("WA_waist", "body", 0, -18, 66, 28), Area("HE_head", "head", 0, -176, 108, 86)],
        Prone = [Area("BA_back", "body", 0, -86, 104, 62), Area("WA_waist", "body", 0, -146, 84, 34), Area("BRF_foot", "legN", 122, 12, 36, 48), Area("BLF_foot", "legF", -122, 12, 36, 48), Area("FRF_paw", "armN", 30, 158, 32, 22), Area("FLF_paw", "armF", -62, 153, 32, 22), Area("HE_head", "head", -10, 22, 104, 54), Area("FA_face", "head", -18, 88, 106, 40)],
        Side = [Area("ST_belly", "body", -18, 74, 46, 60), Area("BA_back", "body", 84, 6, 50, 90, -8), Area("WA_waist", "legN", 62, 146, 56, 52), Area("BRF_foot", "legN", -60, 140, 62, 36), Area("BLF_foot", "legF", -80, 196, 56, 28), Area("FLF_paw", "armF", -96, 36, 40, 30), Area("FRF_paw", "armN", -80, -16, 52, 32), Area("HE_head", "head", -38, -208, 96, 50, -11), Area("FA_face", "head", -20, -130, 106, 44, -11)];

    static TouchArea Area(string name, string bone, float x, float y, float rx, float ry, float turn = 0) => new(name, Anatomy.BoneOf(bone),
        [.. Enumerable.Range(0, 14).Select(i => i * 360f / 14).Select(a => new Vector2(x + rx * Cos(a) * Cos(turn) - ry * Sin(a) * Sin(turn), y + rx * Cos(a) * Sin(turn) + ry * Sin(a) * Cos(turn)))]);
}
