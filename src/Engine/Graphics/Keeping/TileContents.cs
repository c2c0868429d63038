namespace Hidamari.Engine.Graphics.Keeping;

/// <summary>
/// What lies on each tile of a picture, now and in the last frame, as running sums from below to above. From them follows which
/// tiles stay, and how much of the others can come from the kept ground, which holds what has not changed for some time.
/// </summary>
sealed class TileContents(bool keepsGround)
{
    /// <summary>Nothing is as high as this.</summary>
    public const uint Top = uint.MaxValue;

    /// <summary>The ground takes in what has stayed for so many changes of its tile.</summary>
    const int Patience = 6;

    /// <summary>Things for which a tile has room at first. Above a blur most tiles show nothing, and room for more would be felt in its first frame.</summary>
    readonly int room = keepsGround ? 32 : 2;

    record struct Entry(ulong Sum, uint Order);

    struct Tile
    {
        public Entry[] Now, Last;
        public int Count, LastCount;
        public ulong Sum, LastSum;

        /// <summary>Entries on the kept ground, and their sum.</summary>
        public int Held;
        public ulong HeldSum;

        /// <summary>Entries that have stayed for the last changes, and how many changes those were.</summary>
        public int Steady, Age;
    }

    Tile[] tiles = [];
    int columns, rows;

    public int Columns => columns;
    public int Rows => rows;

    /// <summary>For each tile the order from which on it is painted anew; <see cref="Top"/> = it stays as it is.</summary>
    public uint[] PaintFrom { get; private set; } = [];

    /// <summary>For each tile the order up to which the ground is painted anew; 0 = it stays.</summary>
    public uint[] GroundTo { get; private set; } = [];

    /// <summary>The tile has something on the kept ground.</summary>
    public bool HasGround(int tile) => tiles[tile].Held > 0;

    public bool HasChanges { get; private set; }
    public bool HasNewGround { get; private set; }

    /// <summary>Begins a frame.</summary>
    /// <param name="below">What the whole picture lies on.</param>
    public void Begin(int width, int height, ulong below)
    {
        if ((TileBox.Count(width), TileBox.Count(height)) != (columns, rows))
        {
            (columns, rows) = (TileBox.Count(width), TileBox.Count(height));
            tiles = new Tile[columns * rows];
            for (var i = 0; i < tiles.Length; i++) (tiles[i].Now, tiles[i].Last, tiles[i].Steady) = (new Entry[room], new Entry[room], int.MaxValue);
            (PaintFrom, GroundTo) = (new uint[tiles.Length], new uint[tiles.Length]);
        }
        foreach (ref var tile in tiles.AsSpan())
        {
            (tile.Now, tile.Last, tile.LastCount, tile.LastSum) = (tile.Last, tile.Now, tile.Count, tile.Sum);
            (tile.Count, tile.Sum) = (0, below);
        }
    }

    /// <summary>Lets every tile be painted anew.</summary>
    public void Forget()
    {
        foreach (ref var tile in tiles.AsSpan()) (tile.Sum, tile.Held, tile.Age, tile.Steady) = (0, 0, 0, int.MaxValue);
    }

    public void Mix(TileBox box, ulong look)
    {
        for (var y = box.Bottom; y < box.Top; y++)
            foreach (ref var tile in tiles.AsSpan(y * columns + box.Left, box.Right - box.Left)) tile.Sum = Fingerprint.Mix(tile.Sum, look);
    }

    /// <summary>All that was mixed in is one thing.</summary>
    public void Close(TileBox box, uint order)
    {
        for (var y = box.Bottom; y < box.Top; y++)
            foreach (ref var tile in tiles.AsSpan(y * columns + box.Left, box.Right - box.Left))
            {
                if (tile.Count == tile.Now.Length) Array.Resize(ref tile.Now, tile.Count * 2);
                tile.Now[tile.Count++] = new(tile.Sum, order);
            }
    }

    /// <summary>Instead of a frame: all stays as it is.</summary>
    public void Rest() => (HasChanges, HasNewGround) = (false, false);

    /// <summary>Ends the frame: finds what must be painted.</summary>
    public void Decide()
    {
        (HasChanges, HasNewGround) = (false, false);
        for (var i = 0; i < tiles.Length; i++)
        {
            ref var tile = ref tiles[i];
            (PaintFrom[i], GroundTo[i]) = (Top, 0);
            if (tile.Sum == tile.LastSum) continue;
            HasChanges = true;
            if (keepsGround) GroundTo[i] = Hold(ref tile);
            HasNewGround |= GroundTo[i] > 0;
            // A tile that holds all there is still needs its picture from the ground.
            PaintFrom[i] = tile.Held < tile.Count ? tile.Now[tile.Held].Order : Top - 1;
        }
    }

    /// <returns>See <see cref="GroundTo"/>.</returns>
    static uint Hold(ref Tile tile)
    {
        if (tile.Held > 0 && !(tile.Held <= tile.Count && tile.Now[tile.Held - 1].Sum == tile.HeldSum && CanPart(tile, tile.Held)))
            (tile.Held, tile.Steady, tile.Age) = (0, int.MaxValue, 0);
        tile.Steady = Math.Min(tile.Steady, Common(tile));
        if (++tile.Age < Patience) return 0;
        var steady = tile.Steady;
        (tile.Steady, tile.Age) = (int.MaxValue, 0);
        while (steady > 0 && !CanPart(tile, steady)) steady--;
        if (steady <= tile.Held) return 0;
        (tile.Held, tile.HeldSum) = (steady, tile.Now[steady - 1].Sum);
        return steady < tile.Count ? tile.Now[steady].Order : Top - 1;
    }

    /// <summary>Triangles of one shape are painted together.</summary>
    static bool CanPart(in Tile tile, int at) => at == tile.Count || tile.Now[at - 1].Order != tile.Now[at].Order;

    /// <returns>How many entries are as in the last frame. Once sums differ, all that follow do.</returns>
    static int Common(in Tile tile)
    {
        int low = 0, high = Math.Min(tile.Count, tile.LastCount);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (tile.Now[middle].Sum == tile.Last[middle].Sum) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
