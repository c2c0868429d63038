using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.Masters.Codes.BrushingArea;
using static Hidamari.Masters.Codes.BrushingLike;

namespace Hidamari.ContentPack.Masters.Restaurant;

/// <summary>Where each posture can be brushed, what each cat likes, and the colours of the fur that flies.</summary>
static class BrushingRows
{
    /// <summary>Behind a cat that sits lies another picture than under one that lies: its number is so much higher.</summary>
    public const int Seats = 10;

    static readonly Dictionary<BrushingPose, BrushingArea[]> possible = new()
    {
        [BrushingPose.SittingForward] = [Head, Face, Stomach, FrontFoot],
        [BrushingPose.SittingBackward] = [Head, Back, Waist],
        [BrushingPose.Supine] = [Face, Stomach, FrontFoot, BackFoot],
        [BrushingPose.Prone] = [Head, Back, Waist, BackFoot],
        [BrushingPose.SideWay] = [Head, Stomach, Back, Waist, BackFoot],
    };

    // Head, face, stomach, waist, front and back feet, back. Every posture has at least one place that the cat loves.
    static readonly BrushingLike[][] likes =
    [
        [Good, Normal, Bad, Normal, Normal, Good, Normal],
        [Normal, Good, Normal, Good, Bad, Normal, Normal],
        [Normal, Good, Bad, Normal, Normal, Normal, Good],
        [Normal, Normal, Good, Normal, Normal, Bad, Good],
        [Good, Normal, Good, Normal, Normal, Normal, Bad],
        [Normal, Normal, Good, Good, Good, Normal, Bad],
    ];

    /// <summary>The belly, the back and the side of each cat, with a second colour of its markings.</summary>
    static readonly (string Belly, string Back, string Marks)[] furs =
    [
        ("#fdeed8", "#f0b47c", "#cf8150"), ("#fbf3e6", "#eaa864", "#7a6058"), ("#8a7a80", "#5d5058", "#8a7a80"),
        ("#f4f1ee", "#9fa9bd", "#7b869e"), ("#f8eee0", "#f3e6d3", "#8d6a5c"), ("#eceaf0", "#a8adb8", "#868c99"),
    ];

    public static void Add(MasterRows rows)
    {
        foreach (var (pose, areas) in possible)
            foreach (var area in areas) rows.Add(new PosturePossibleAreaMaster { Id = (int)pose * 10 + (int)area, PostureType = (int)pose, PossibleArea = (int)area });
        foreach (var posture in rows.Of<BrushingPostureMaster>())
        {
            var sits = (BrushingPose)posture.PostureType is BrushingPose.SittingForward or BrushingPose.SittingBackward;
            rows.Add(new BrushingBackgroundMaster { Id = posture.Id, BrushingPostureId = posture.Id, ResourceId = posture.PlayableCharacterId + (sits ? Seats : 0) });
        }
        foreach (var brush in rows.Of<BrushMaster>()) rows.Add(new BrushHardnessTypeMaster { Id = brush.Id, BrushId = brush.Id, Type = brush.Id });

        for (var cat = 1; cat <= likes.Length; cat++)
        {
            for (var area = Head; area <= Back; area++)
                rows.Add(new DefaultCharaLikeAreaMaster { Id = cat * 10 + (int)area, PlayableCharacterId = cat, Area = (int)area,
                    DefaultLike = (int)likes[cat - 1][(int)area - 1] });
            var (belly, back, marks) = furs[cat - 1];
            AddFur(rows, cat, 1, belly, back);
            AddFur(rows, cat, 2, back, marks);
            AddFur(rows, cat, 3, back, belly);
        }
    }

    static void AddFur(MasterRows rows, int cat, int kind, string first, string second) =>
        rows.Add(new BrushingFurMaster { Id = cat * 10 + kind, PlayableCharacterId = cat, FurType = kind, PrimaryColor = first, SecondaryColor = second });
}
