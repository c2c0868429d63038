namespace Hidamari.Engine.Graphics;

/// <summary>A picture on which groups are drawn side by side before the list that shows them.</summary>
/// <param name="size">Width and height in pixels.</param>
sealed class GroupSheet(int size, bool isForProcessor)
{
    /// <summary>No larger group can be drawn apart.</summary>
    public const int Largest = 2048;

    /// <summary>Where the processor draws, a sheet takes room in the program's own memory; all figures of a small window fit onto this one.</summary>
    const int Small = Largest / 2;

    const string Name = "groups";

    /// <summary>Keeps the smooth edge of one group out of its neighbours.</summary>
    const int Gap = 2;

    int x, y, rowHeight;

    public static GroupSheet For(int width, int height, bool isForProcessor) =>
        new(isForProcessor && Math.Max(width, height) <= Small ? Small : Largest, isForProcessor);

    public int Size => size;

    public DrawList Content { get; } = new() { IsForProcessor = isForProcessor };
    public Texture Texture { get; } = new(Name, size, size, null, TextureKind.Target);

    public static bool IsPage(Texture texture) => texture.Name == Name;

    /// <summary>Made by the device that draws it.</summary>
    public RenderTarget? Target { get; set; }

    /// <summary>Pixels from the lower edge that hold something.</summary>
    public int UsedHeight => Math.Min(Size, y + rowHeight);

    public bool TryPlace(int width, int height, out int left, out int bottom)
    {
        var startsRow = x + width > Size;
        (left, bottom) = startsRow ? (0, y + rowHeight) : (x, y);
        if (width > Size || bottom + height > Size) return false;
        rowHeight = startsRow ? height + Gap : Math.Max(rowHeight, height + Gap);
        (x, y) = (left + width + Gap, bottom);
        return true;
    }

    public void Clear()
    {
        (x, y, rowHeight) = (0, 0, 0);
        Content.Clear();
    }
}
