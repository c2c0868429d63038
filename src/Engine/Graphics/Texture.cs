using SkiaSharp;

namespace Hidamari.Engine.Graphics;

/// <summary>A picture for drawing: premultiplied RGBA bytes, uploaded by the device when it is first drawn, so it also exists without a window.</summary>
public sealed class Texture(string name, int width, int height, byte[]? pixels, TextureKind kind = TextureKind.Picture) : IDisposable
{
    static uint lastId;

    SKBitmap? unpacked;

    public string Name { get; } = name;

    /// <summary>No other texture has it.</summary>
    internal uint Id { get; } = Interlocked.Increment(ref lastId);

    /// <summary>Changes with the pixels.</summary>
    internal uint Version { get; set; }
    public int Width { get; } = width;
    public int Height { get; } = height;
    public TextureKind Kind { get; } = kind;

    public int BytesPerPixel => Kind == TextureKind.Glyphs ? GlyphMaterial.BytesPerPixel : 4;

    /// <summary>Waiting for the upload; the device drops them afterwards, unless they may change.</summary>
    public byte[]? Pixels { get; internal set; } = pixels;

    /// <summary>Reads the pixels from the picture's file whenever they are needed: most furniture stands in rooms that the player does not see now.</summary>
    public Action<Span<byte>>? Unpack { get; internal set; }

    /// <summary>Outside the collector's memory: large arrays that live for a moment are what makes a game stutter later.</summary>
    internal SKBitmap? Unpacked()
    {
        if (Interlocked.Exchange(ref unpacked, null) is { } ready) return ready;
        var (unpack, own) = (Unpack, Pixels);
        if (unpack == null && own == null) return null;
        var pixels = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (own != null) own.CopyTo(pixels.GetPixelSpan());
        else unpack!(pixels.GetPixelSpan());
        return pixels;
    }

    /// <summary>For a picture that takes long to read and may be drawn soon.</summary>
    internal void UnpackAhead() => unpacked = Unpacked();

    /// <summary>The pixels of a picture, or none when it was drawn and has no file.</summary>
    public byte[]? CopyPixels()
    {
        if (Pixels != null || Unpack == null) return (byte[]?)Pixels?.Clone();
        var copy = new byte[Width * Height * BytesPerPixel];
        Unpack(copy);
        return copy;
    }

    /// <summary>Name of the texture in the graphics library, 0 before the upload.</summary>
    public uint Handle { get; internal set; }

    /// <summary>The same of single copies of the picture, each half as large as the one before; 0 = not needed yet.</summary>
    internal uint[]? Levels { get; set; }

    /// <summary>The same of a picture that is on its way and will take the place of the other.</summary>
    internal uint Coming { get; set; }

    internal bool IsComing => Coming != 0 && !IsDisposed;

    /// <summary>It has a first drawing still before it, which costs time unless the picture is uploaded ahead.</summary>
    internal bool IsNew => Kind == TextureKind.Picture && !IsDisposed && Handle == 0;

    /// <summary>It was out of sight for so long that it has to be fetched again.</summary>
    internal bool IsFaint => Halvings > 1 && Unpack != null;

    /// <summary>How often the device has halved its copy, because no more was needed so far.</summary>
    internal int Halvings { get; set; }

    internal (int Width, int Height) SizeAfter(int halvings) => (Math.Max(1, Width >> halvings), Math.Max(1, Height >> halvings));

    /// <summary>The device's frame in which it last knew that somebody sees the picture, and that he sees all its pixels.</summary>
    internal int SeenAt { get; set; }
    /// <inheritdoc cref="SeenAt"/>
    internal int LargeAt { get; set; }

    /// <summary>Pixels that were painted for one of the picture, at most, since the device asked last.</summary>
    internal float Spread { get; set; }

    /// <param name="spread">No number for what has no size at all, such as a button that is only growing.</param>
    internal void Show(float spread)
    {
        if (spread > Spread) Spread = spread;
    }

    /// <summary>For shaders of their own: only they know how large they show it, and nobody asks them while what they painted stays.</summary>
    internal void ShowWhole()
    {
        Show(1);
        StaysWhole = true;
    }

    internal bool StaysWhole { get; private set; }

    public bool IsDisposed { get; private set; }

    /// <summary>What the device has not seen yet, in pixels from the upper left corner.</summary>
    internal Rect Changed { get; set; }

    /// <summary>Replaces a part of a texture that may change. The place counts from the upper left corner, as do the rows.</summary>
    public void Update(Rect place, ReadOnlySpan<byte> newPixels)
    {
        var (columns, rows) = ((int)place.Width, (int)place.Height);
        var target = Write(place, out var stride);
        var row = columns * BytesPerPixel;
        if (newPixels.Length != row * rows) throw new ArgumentException($"{columns} x {rows} pixels of {Name} need {row * rows} bytes, not {newPixels.Length}.");
        for (var i = 0; i < rows; i++) newPixels.Slice(i * row, row).CopyTo(target[(i * stride)..]);
    }

    /// <summary>The bytes from the first pixel of a place on, to be changed before the next picture is drawn.</summary>
    /// <param name="stride">Bytes from one row to the next.</param>
    public Span<byte> Write(Rect place, out int stride)
    {
        if (Kind is TextureKind.Picture or TextureKind.Target) throw new InvalidOperationException($"The pixels of {Name} can't be changed.");
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        if (place.X < 0 || place.Y < 0 || place.Right > Width || place.Top > Height) throw new ArgumentException($"{place} does not lie within {Name}.");
        Pixels ??= new byte[Width * Height * BytesPerPixel];
        Changed = Changed.Width == 0 ? place : Changed.Enclose(place);
        Version++;
        stride = Width * BytesPerPixel;
        return Pixels.AsSpan((int)place.Y * stride + (int)place.X * BytesPerPixel);
    }

    /// <summary>The device frees what was uploaded at the start of its next frame.</summary>
    public void Dispose()
    {
        IsDisposed = true;
        Version++;
        Pixels = null;
        Unpack = null;
        Interlocked.Exchange(ref unpacked, null)?.Dispose();
    }
}
