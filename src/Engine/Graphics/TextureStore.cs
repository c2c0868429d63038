using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>Brings textures to the graphics card when they are first drawn, and frees them when their owner has disposed them.</summary>
sealed unsafe partial class TextureStore : IDisposable
{
    /// <summary>
    /// The card would take the next smaller copy too early: blurred fur at two thirds of its size. A little more than half a copy, or
    /// what is exactly twice as large as shown is read from either one, by how each pixel happens to be rounded.
    /// </summary>
    public const float Crispness = .505f;

    readonly GL gl;
    readonly TextureMinFilter smaller;
    readonly List<Texture> uploaded = [];
    readonly uint white, nothing;

    /// <param name="isProcessor">The processor draws: mixing two sizes of a picture would cost it a quarter more time.</param>
    public TextureStore(GL gl, bool isProcessor)
    {
        this.gl = gl;
        canShrink = isProcessor && gl.IsExtensionPresent("GL_ARB_copy_image") && gl.IsExtensionPresent("GL_ARB_texture_storage")
            && gl.IsExtensionPresent("GL_ARB_texture_view");
        smaller = isProcessor ? TextureMinFilter.LinearMipmapNearest : TextureMinFilter.LinearMipmapLinear;
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        white = OnePixel(uint.MaxValue);
        nothing = OnePixel(0);
    }

    /// <summary>Smaller copies of a picture add a third.</summary>
    public long Bytes => uploaded.Sum(texture => (long)texture.Width * texture.Height * texture.BytesPerPixel * (texture.Kind == TextureKind.Picture ? 4 : 3) / 3 >> 2 * texture.Halvings);

    uint OnePixel(uint color)
    {
        var handle = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, handle);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, 1, 1, 0, PixelFormat.Rgba, PixelType.UnsignedByte, &color);
        Smooth(gl, TextureMinFilter.Nearest);
        return handle;
    }

    /// <summary>Name of the texture in the graphics library; a disposed one shows nothing. Leaves another texture bound after an upload.</summary>
    public uint Ready(Texture? texture)
    {
        if (texture == null) return white;
        if (texture.IsDisposed) return nothing;
        if (texture.Handle == 0 || texture.IsFaint) Create(texture);
        else if (texture.Changed.Width > 0) Refresh(texture);
        return texture.Handle;
    }

    void Create(Texture texture)
    {
        using var copies = texture.Kind == TextureKind.Picture ? Unpack(texture, 0) : null;
        fixed (byte* pixels = copies == null ? texture.Pixels : copies[0]) Begin(texture, 0, pixels);
        Finish(texture, 0, copies);
    }

    /// <summary>All that the device takes of a picture. It may be made on any thread.</summary>
    /// <param name="halvings">Of the largest copy that is wanted.</param>
    public PictureCopies? Unpack(Texture texture, int halvings) => PictureCopies.Of(texture, halvings, hasSmaller: canShrink);

    /// <summary>Uploads some rows of a picture, from the upper edge on. It is ready with the last ones.</summary>
    /// <param name="halvings">Of the largest copy that is handed in.</param>
    public void Upload(Texture texture, int halvings, int row, int rows, PictureCopies copies)
    {
        if (row == 0) Begin(texture, halvings, null);
        else gl.BindTexture(TextureTarget.Texture2D, texture.Coming);
        var (width, height) = texture.SizeAfter(halvings);
        fixed (byte* pixels = copies[0][(row * width * texture.BytesPerPixel)..])
            gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, row, (uint)width, (uint)rows, Formats(texture).Outside, PixelType.UnsignedByte, pixels);
        if (row + rows == height) Finish(texture, halvings, copies);
    }

    void Begin(Texture texture, int halvings, byte* pixels)
    {
        if (texture is { Handle: 0, Coming: 0 }) uploaded.Add(texture);
        gl.DeleteTexture(texture.Coming);
        texture.Coming = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture.Coming);
        var (inside, outside) = Formats(texture);
        if (!canShrink || texture.Kind != TextureKind.Picture)
        {
            gl.TexImage2D(TextureTarget.Texture2D, 0, inside, (uint)texture.Width, (uint)texture.Height, 0, outside, PixelType.UnsignedByte, pixels);
            return;
        }
        var (width, height) = Reserve(texture, halvings);
        if (pixels != null) gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, (uint)width, (uint)height, outside, PixelType.UnsignedByte, pixels);
    }

    void Finish(Texture texture, int halvings, PictureCopies? copies)
    {
        if (texture.Handle != 0)
        {
            FreeLevels(texture);
            gl.DeleteTexture(texture.Handle);
            texture.Version++;
        }
        (texture.Handle, texture.Coming, texture.Changed, texture.Halvings) = (texture.Coming, 0, default, halvings);
        texture.SeenAt = texture.LargeAt = frame;
        if (texture.Kind == TextureKind.Picture)
        {
            if (copies is { Count: > 1 }) UploadSmaller(texture, halvings, copies);
            else gl.GenerateMipmap(TextureTarget.Texture2D);
            SmoothPicture();
            texture.Pixels = null;
            if (halvings < HalvingsOf(texture)) Halve(texture, 1);
        }
        else Smooth(gl, TextureMinFilter.Linear);
    }

    /// <summary>The library would draw them, for which it first compiles a shader for each shape of picture.</summary>
    void UploadSmaller(Texture texture, int halvings, PictureCopies copies)
    {
        for (var copy = 1; copy < copies.Count; copy++)
        {
            var (width, height) = texture.SizeAfter(halvings + copy);
            fixed (byte* pixels = copies[copy])
                gl.TexSubImage2D(TextureTarget.Texture2D, copy, 0, 0, (uint)width, (uint)height, Formats(texture).Outside, PixelType.UnsignedByte, pixels);
        }
    }

    void SmoothPicture()
    {
        Smooth(gl, smaller);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, -Crispness);
    }

    void Refresh(Texture texture)
    {
        var part = texture.Changed;
        gl.BindTexture(TextureTarget.Texture2D, texture.Handle);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, texture.Width);
        fixed (byte* pixels = texture.Pixels)
            gl.TexSubImage2D(TextureTarget.Texture2D, 0, (int)part.X, (int)part.Y, (uint)part.Width, (uint)part.Height, Formats(texture).Outside,
                PixelType.UnsignedByte, pixels + ((int)part.Y * texture.Width + (int)part.X) * texture.BytesPerPixel);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
        texture.Changed = default;
    }

    static (InternalFormat Inside, PixelFormat Outside) Formats(Texture texture) =>
        texture.Kind == TextureKind.Glyphs ? (InternalFormat.RG8, PixelFormat.RG) : (InternalFormat.Rgba8, PixelFormat.Rgba);

    /// <summary>Settings of the bound texture.</summary>
    public static void Smooth(GL gl, TextureMinFilter smaller)
    {
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)smaller);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
    }

    public void FreeDisposed()
    {
        for (var i = uploaded.Count - 1; i >= 0; i--)
        {
            if (!uploaded[i].IsDisposed) continue;
            Free(uploaded[i]);
            uploaded[i] = uploaded[^1];
            uploaded.RemoveAt(uploaded.Count - 1);
        }
    }

    void Free(Texture texture)
    {
        FreeLevels(texture);
        gl.DeleteTexture(texture.Handle);
        gl.DeleteTexture(texture.Coming);
        (texture.Handle, texture.Coming) = (0, 0);
    }

    public void Dispose()
    {
        foreach (var texture in uploaded) Free(texture);
        gl.DeleteTexture(white);
        gl.DeleteTexture(nothing);
    }
}
