using System.Numerics;

namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>What a drawing list paints between two passes, kept from frame to frame.</summary>
/// <param name="isLowest">It lies on a plain colour, not on what a pass has made of the layer below.</param>
sealed class KeptLayer(bool isLowest) : IDisposable
{
    static readonly Shader groundShader = new("kept ground", "vec4 paint() { return color.a > 0. ? texelFetch(picture, ivec2(gl_FragCoord.xy), 0) : vec4(added.rgb, 1.); }");

    readonly Material ground = new(groundShader);
    readonly TileContents tiles = new(keepsGround: isLowest);
    readonly Selection above = new(), below = new();
    readonly DrawList places = new();
    PictureParts? parts;
    RenderTarget? picture, held;
    ulong groundSum;

    /// <summary>Another number for every other picture.</summary>
    public ulong Version { get; private set; }

    public bool HasChanges => tiles.HasChanges;
    public RenderTarget Picture => picture!;

    /// <summary>Where a pass leaves what the layer lies on.</summary>
    public RenderTarget Ground => held!;

    /// <summary>The pass below must run again.</summary>
    public bool IsOnNewGround { get; private set; }

    public void Forget()
    {
        groundSum = 0;
        tiles.Forget();
    }

    /// <summary>Instead of <see cref="Read"/>: stays as it is, whatever has changed meanwhile.</summary>
    public void Rest()
    {
        IsOnNewGround = false;
        tiles.Rest();
    }

    /// <summary>Finds what must be painted.</summary>
    /// <inheritdoc cref="PictureParts.Read"/>
    public int Read(GraphicsDevice device, DrawList list, Range steps, int firstGroup, int width, int height, ulong ground)
    {
        if (device.FitKept(ref picture, width, height) | device.FitKept(ref held, width, height)) Forget();
        (IsOnNewGround, groundSum) = (ground != groundSum, ground);
        tiles.Begin(width, height, ground);
        parts ??= new(tiles);
        var next = parts.Read(list, steps, firstGroup, width, height);
        tiles.Decide();
        if (tiles.HasChanges) Version++;
        return next;
    }

    /// <param name="groups">Takes in those groups of the list that the chosen parts show.</param>
    public void Choose(DrawList list, HashSet<int> groups)
    {
        above.Clear(list.Steps.Length);
        below.Clear(list.Steps.Length);
        if (!tiles.HasChanges) return;
        foreach (var part in parts!.All)
        {
            var (isAbove, isBelow) = Where(part);
            if (isAbove) above.Add(list, part);
            if (isBelow) below.Add(list, part);
            if (isAbove || isBelow)
                for (var i = part.Groups.Start.Value; i < part.Groups.End.Value; i++) groups.Add(i);
        }
    }

    (bool IsAbove, bool IsBelow) Where(in Part part)
    {
        bool isAbove = false, isBelow = false;
        var box = part.Tiles;
        for (var y = box.Bottom; y < box.Top && !(isAbove && (isBelow || !tiles.HasNewGround)); y++)
            for (var i = y * tiles.Columns + box.Left; i < y * tiles.Columns + box.Right; i++)
            {
                isAbove |= part.Order >= tiles.PaintFrom[i];
                isBelow |= part.Order < tiles.GroundTo[i];
            }
        return (isAbove, isBelow);
    }

    public void Paint(GraphicsDevice device, DrawList list, Color plain)
    {
        if (!tiles.HasChanges) return;
        if (tiles.HasNewGround)
        {
            Place(list, tiles.GroundTo, 0, null, plain);
            device.Repaint(list, below, places, held!, isBelow: true);
        }
        Place(list, tiles.PaintFrom, TileContents.Top, held!.Texture, plain);
        device.Repaint(list, above, places, picture!, isBelow: false);
    }

    /// <summary>Lays the ground on all tiles that are painted anew, with the order of each where letters and pictures have their place in the texture.</summary>
    void Place(DrawList list, uint[] orders, uint nothing, Texture? kept, Color plain)
    {
        places.Clear();
        places.Material = ground;
        Span<Vertex> quad = stackalloc Vertex[4];
        for (var y = 0; y < tiles.Rows; y++)
            for (int x = 0, end; x < tiles.Columns; x = end)
            {
                var first = y * tiles.Columns + x;
                var (order, hasGround) = (orders[first], IsKept(first));
                for (end = x + 1; end < tiles.Columns && orders[first + end - x] == order && IsKept(first + end - x) == hasGround;) end++;
                if (order == nothing) continue;
                var place = new Vector2(Math.Min(order, (uint)list.VertexCount + 1), 0);
                var (color, added) = hasGround ? (uint.MaxValue, 0u) : (0u, plain.Packed);
                float left = x * TileBox.Side, right = end * TileBox.Side, bottom = y * TileBox.Side, top = bottom + TileBox.Side;
                (quad[0], quad[1]) = (new(new(left, bottom), place, color, added), new(new(right, bottom), place, color, added));
                (quad[2], quad[3]) = (new(new(right, top), place, color, added), new(new(left, top), place, color, added));
                places.Quads(kept, quad);

                bool IsKept(int tile) => kept != null && (!isLowest || tiles.HasGround(tile));
            }
    }

    public void Dispose()
    {
        picture?.Dispose();
        held?.Dispose();
    }
}
