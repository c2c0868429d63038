namespace Hidamari.Engine.Graphics;

/// <summary>A picture for drawing: premultiplied RGBA bytes, uploaded by the device when it is first drawn, so it also exists without a window.</summary>
public sealed class Texture(string name, int width, int height, byte[]? pixels) : IDisposable
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Waiting for the upload; the device drops them afterwards.</summary>
    public byte[]? Pixels { get; internal set; } = pixels;

    /// <summary>Name of the texture in the graphics library, 0 before the upload.</summary>
    public uint Handle { get; internal set; }

    public bool IsDisposed { get; private set; }

    /// <summary>The device frees what was uploaded at the start of its next frame.</summary>
    public void Dispose()
    {
        IsDisposed = true;
        Pixels = null;
    }
}
