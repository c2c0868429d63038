using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>
/// Bones, slots and points that all figures share. N and F are the near and the far side, so that one motion serves every facing.
/// </summary>
static class Anatomy
{
    /// <summary>A tail is cut into links; each of the three tail turns of a motion bends two of them.</summary>
    public const int TailLinks = 6;

    public static readonly Bone[] Bones =
    [
        new("floor", -1), new("body", 0), new("head", 1, .4f), new("face", 2), new("earN", 2), new("earF", 2),
        new("armN", 1), new("armF", 1), new("handN", 6, 0), new("handF", 7, 0), new("legN", 1), new("legF", 1),
        new("tail1", 1), new("tail2", 12), new("tail3", 13), new("tail4", 14), new("tail5", 15), new("tail6", 16),
        new("item", 1), new("blanket", 1), new("ground", -1), new("soleN", -1), new("soleF", -1)
    ];

    public static readonly string[] Tools = ["sticks", "noodles", "knife", "ladle", "strainer", "pin", "sponge", "cloth"];

    public static readonly Slot[] Slots =
    [
        new("ground", ["plain"], 0), new("soleN", ["plain"], 0), new("soleF", ["plain"], 0),
        .. Enumerable.Range(1, TailLinks).Select(i => new Slot("tail" + i, ["plain"], 0)),
        new("legN", ["plain"], 0), new("legF", ["plain"], 0), new("body", ["plain"], 0),
        new("armN", [.. Sewing.Arms.Looks.Select(l => l.Name)], 0), new("armF", [.. Sewing.Arms.Looks.Select(l => l.Name)], 0),
        new("earN", ["plain"], 0), new("earF", ["plain"], 0), new("head", ["plain"], 0),
        new("eyes", Sewing.Expressions.Eyes, 0), new("mouth", Sewing.Expressions.Mouths, 0), new("extra", ["plain"], 0),
        new("tool", [.. Tools, "fan"], Slot.Hidden), new("blanket", ["plain"], 0)
    ];

    /// <summary>Where others put what the figure carries, seat it, or measure it.</summary>
    public static readonly SkeletonPoint[] Points =
    [
        new("ref_stand", BoneOf("floor")), new("ref_sit", BoneOf("floor")), new("ref_tanvel", BoneOf("item")), new("ref_tray", BoneOf("item")),
        new("ref_top", BoneOf("floor")), new("ref_bottom", BoneOf("floor"))
    ];

    public static int BoneOf(string name) => Array.FindIndex(Bones, b => b.Name == name) is var i and >= 0
        ? i : throw new KeyNotFoundException($"No figure has a bone \"{name}\".");
    public static int SlotOf(string name) => Array.FindIndex(Slots, s => s.Name == name) is var i and >= 0
        ? i : throw new KeyNotFoundException($"No figure has a slot \"{name}\".");

    public static byte Look(int slot, string look) => look == "none" ? Engine.Skeletons.Slot.Hidden :
        Array.IndexOf(Slots[slot].Looks, look) is var i and >= 0 ? (byte)i
            : throw new KeyNotFoundException($"\"{Slots[slot].Name}\" never looks \"{look}\".");

    /// <summary>The way of one px along the floor.</summary>
    public static Vector2 Floor(float yaw) => yaw == 0 ? new(0, .5f) : new(MathF.Sign(yaw) * .866f, MathF.Abs(yaw) > 90 ? -.5f : .5f);
}
