/*
 * Turns the steps between two passes into a list of parts that can be painted or left out, and
 * into running sums in the shared TileContents of what covers each tile. Read walks the steps
 * once, giving whole masks to ReadMask and other steps to ReadTriangles, which cuts their indices
 * into quads and triangles. Where a shape shows a group, ReadGroup first mixes in the looks of the
 * group's own shapes. Read must run between TileContents.Begin and Decide, and its result tells
 * the layer above at which group to start.
 */
using System.Numerics;

namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>Takes a drawing list apart and tells each tile of the picture what lies on it, from below to above.</summary>
sealed class PictureParts(TileContents tiles)
{
    readonly List<Part> parts = [];
    /// <summary>
    /// For each sheet, the step of its content where the search for the next group goes on. This
    /// relies on the groups of a sheet coming in the order of their indices.
    /// </summary>
    readonly Dictionary<GroupSheet, int> groupSteps = [];
    DrawList list = null!;
    PixelBox window;
    int group;
    /// <summary>
    /// One above the highest corner read so far, and the lowest corner of the current run of shapes
    /// that share corners.
    /// </summary>
    uint nextCorner, runStart;

    /// <summary>
    /// The same list is emptied and filled again by the next Read, so its parts hold only until
    /// then.
    /// </summary>
    public List<Part> All => parts;

    /// <param name="steps">Between two passes.</param>
    /// <param name="firstGroup">Of the groups that the steps show.</param>
    /// <returns>The first group of the steps that follow.</returns>
    public int Read(DrawList list, Range steps, int firstGroup, int width, int height)
    {
        (this.list, window, group) = (list, new(0, 0, width, height), firstGroup);
        (nextCorner, runStart) = (0, 0);
        parts.Clear();
        groupSteps.Clear();
        for (var i = steps.Start.Value; i < steps.End.Value; i++)
        {
            if (list.Steps[i].Kind == StepKind.BeginMask) i = ReadMask(i);
            else ReadTriangles(i, null);
        }
        return group;
    }

    /// <summary>A mask and what shows through it belong together: half of them would be another picture.</summary>
    /// <returns>The step that ends it.</returns>
    int ReadMask(int first)
    {
        // Taken before the contents are read, because ReadTriangles moves both nextCorner and
        // group on.
        var (order, firstGroup, depth, at) = (nextCorner, group, 0, first);
        for (; ; at++)
        {
            ref readonly var step = ref list.Steps[at];
            if (step.Kind == StepKind.Triangles)
            {
                // One order for all of the mask keeps TileContents from parting it, since CanPart
                // parts only where orders differ.
                ReadTriangles(at, order);
                continue;
            }
            AddToTiles(step.Clip.Intersect(window), Fingerprint.Mix((ulong)step.Kind, Fingerprint.Of(step.Clip)), order);
            // Begin, begin, end, end counts 1, 2, 1, 0, so an inner mask does not end the outer
            // one. Only depth ends the loop, so the steps must hold the matching end.
            depth += step.Kind == StepKind.BeginMask ? 1 : step.Kind == StepKind.EndMask ? -1 : 0;
            if (depth == 0) break;
        }
        var box = TileBox.Around(list.Steps[first].Clip.Intersect(window));
        // An index count of 0 makes Selection.Add take the steps whole.
        if (!box.IsEmpty) parts.Add(new(order, box, first..(at + 1), 0, 0, firstGroup..group));
        return at;
    }

    /// <param name="maskOrder">Of the mask around them; none = each is a part of its own.</param>
    void ReadTriangles(int number, uint? maskOrder)
    {
        ref readonly var step = ref list.Steps[number];
        var indices = list.Indices.Slice(step.FirstIndex, step.IndexCount);
        var textures = list.TexturesOf(step);
        var material = Fingerprint.Of(step.Material);
        for (int i = 0, count; i < indices.Length; i += count)
        {
            count = Shape(indices[i..]);
            var look = Look(list, indices.Slice(i, count), textures, material, Vector2.Zero, out var box);
            var lowest = Lowest(indices.Slice(i, count));
            // After corners 0 to 3, triangle 4 5 6 starts a run at 4; triangle 4 6 7 then has 4 <
            // 7 and keeps order 4.
            if (lowest >= nextCorner) runStart = lowest;
            nextCorner = Math.Max(nextCorner, Highest(indices.Slice(i, count)) + 1);
            var seen = box.Intersect(step.Clip).Intersect(window);
            // The clip counts only where it cuts the shape, so moving one that cuts nothing
            // repaints nothing.
            if (step.Clip != PixelBox.Everything && box.Intersect(step.Clip) != box) look = Fingerprint.Mix(look, Fingerprint.Of(step.Clip));
            var order = maskOrder ?? runStart;
            var groups = group..group;
            if (group < list.Groups.Count && list.Groups[group].Corner == indices[i])
            {
                // Comes before the test for empty, so that group and groupSteps keep pace even
                // when the shape is out of sight. Its looks join the entry that AddToTiles closes
                // below.
                ReadGroup(list.Groups[group], seen);
                groups = group..++group;
            }
            if (seen.IsEmpty) continue;
            AddToTiles(seen, look, order);
            if (maskOrder == null) parts.Add(new(order, TileBox.Around(seen), number..(number + 1), step.FirstIndex + i, count, groups));
        }
    }

    /// <summary>What a group is made of counts only where it lies: a lamp that goes out darkens its surroundings, not the whole night.</summary>
    void ReadGroup(in Group shown, PixelBox seen)
    {
        var content = shown.Sheet.Content;
        var at = groupSteps.GetValueOrDefault(shown.Sheet);
        for (; at < content.Steps.Length; at++)
        {
            ref readonly var step = ref content.Steps[at];
            int first = Math.Max(step.FirstIndex, shown.FirstIndex), end = Math.Min(step.FirstIndex + step.IndexCount, shown.EndIndex);
            if (first < end && !seen.IsEmpty) ReadGroup(content, step, content.Indices[first..end], shown.Shift, seen);
            // The step reaches beyond this group, so at stays on it for the next: with a step over
            // indices 0 to 60 and a group over 12 to 30, the rest may belong to another group.
            if (step.FirstIndex + step.IndexCount > shown.EndIndex) break;
        }
        groupSteps[shown.Sheet] = at;
    }

    void ReadGroup(DrawList content, in DrawStep step, ReadOnlySpan<uint> indices, Vector2 shift, PixelBox seen)
    {
        var textures = content.TexturesOf(step);
        // Brings the clip from the place on the page to the place in the picture, as Look does
        // with the corners.
        var clip = step.Clip == PixelBox.Everything ? seen : step.Clip.Move(-(int)shift.X, -(int)shift.Y).Intersect(seen);
        var material = Fingerprint.Mix(Fingerprint.Of(step.Material), Fingerprint.Of(clip));
        for (int i = 0, count; i < indices.Length; i += count)
        {
            count = Shape(indices[i..]);
            var look = Look(content, indices.Slice(i, count), textures, material, shift, out var box);
            tiles.Mix(TileBox.Around(box.Intersect(seen)), look);
        }
    }

    void AddToTiles(PixelBox seen, ulong look, uint order)
    {
        var box = TileBox.Around(seen);
        tiles.Mix(box, look);
        // Close stores the sum as it stands, so the look must be mixed in before.
        tiles.Close(box, order);
    }

    /// <returns>How many indices make up the next quad or triangle.</returns>
    static int Shape(ReadOnlySpan<uint> indices)
    {
        var first = indices[0];
        // 8 9 10 8 10 11 is a quad and gives 6; anything else gives 3, so the indices must come in
        // whole triangles.
        return indices.Length >= 6 && indices[1] == first + 1 && indices[2] == first + 2 && indices[3] == first && indices[4] == first + 2 && indices[5] == first + 3 ? 6 : 3;
    }

    static uint Lowest(ReadOnlySpan<uint> shape) => shape.Length == 6 ? shape[0] : Math.Min(shape[0], Math.Min(shape[1], shape[2]));
    /// <summary>
    /// For a quad, Shape has already made sure that the first index is the lowest and the last the
    /// highest.
    /// </summary>
    static uint Highest(ReadOnlySpan<uint> shape) => shape.Length == 6 ? shape[5] : Math.Max(shape[0], Math.Max(shape[1], shape[2]));

    static ulong Look(DrawList list, ReadOnlySpan<uint> shape, ReadOnlySpan<Texture?> textures, ulong material, Vector2 shift, out PixelBox box)
    {
        var corners = list.Corners;
        // The first corner's slot stands for the whole shape.
        var texture = textures[(int)(corners[(int)shape[0]].Look & Corner.Slot)];
        // Where a group lies on its page changes with its neighbours.
        var isGroup = texture is { Kind: TextureKind.Target } && shift == Vector2.Zero && GroupSheet.IsPage(texture);
        var all = Fingerprint.Mix(material, isGroup ? 2 : Fingerprint.Of(texture));
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (var i = 0; i < shape.Length; i++)
        {
            if (i is 3 or 4) continue;   // the corners that both halves of a quad share
            ref readonly var corner = ref corners[(int)shape[i]];
            low = Vector2.Min(low, corner.Position);
            high = Vector2.Max(high, corner.Position);
            all = Fingerprint.Of(isGroup ? corner with { Uv = default } : corner, all, shift);
        }
        (low, high) = (low - shift, high - shift);
        // Rounded outwards so that partly covered pixels count: 10.2 to 20.5 becomes 10 to 21.
        box = new((int)MathF.Floor(low.X), (int)MathF.Floor(low.Y), (int)MathF.Ceiling(high.X), (int)MathF.Ceiling(high.Y));
        return all;
    }
}
