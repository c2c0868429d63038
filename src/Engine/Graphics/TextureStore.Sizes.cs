using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// Where the processor draws, textures lie in the program's own memory. Pictures are made for a large window and for cameras that go
/// near; a small window never reads the largest copy of most of them, which is three quarters of their memory.
/// </summary>
partial class TextureStore
{
    /// <summary>With fewer painted pixels for one of the picture, the smaller copies are read.</summary>
    const float HalfIsEnough = .26f;

    /// <summary>Pixels of a picture that is not worth the effort.</summary>
    const int Small = 1 << 14;

    /// <summary>Frames from one look at a picture to that at the next.</summary>
    const int Pause = 20;

    readonly bool canShrink;
    int frame, looked;

    bool CanHalve(Texture texture) => canShrink && texture is { Kind: TextureKind.Picture, IsHalved: false, Unpack: not null, Coming: 0, Handle: not 0 }
        && texture.Width * texture.Height > Small;

    bool IsTooLarge(Texture texture) => CanHalve(texture) && texture.Spread < HalfIsEnough;

    /// <summary>A picture of which more is seen than there is, or none.</summary>
    public Texture? TooSmall
    {
        get
        {
            foreach (var texture in uploaded)
                if (texture is { IsHalved: true, IsDisposed: false, Unpack: not null } && texture.Spread >= HalfIsEnough) return texture;
            return null;
        }
    }

    /// <summary>Fetches all pixels of such pictures at once, whatever it takes.</summary>
    /// <returns>False when there was none.</returns>
    public bool Sharpen()
    {
        var hasSome = false;
        for (; TooSmall is { } texture; hasSome = true) Create(texture);
        return hasSome;
    }

    /// <summary>Once a frame: looks at one picture now and then, and leaves out what nobody has read since the last time.</summary>
    public void ShrinkUnread()
    {
        if (!canShrink || ++frame % Pause != 0) return;
        for (var i = 0; i < uploaded.Count; i++)
        {
            var texture = uploaded[looked = (looked + 1) % uploaded.Count];
            if (!CanHalve(texture)) continue;
            if (IsTooLarge(texture)) Halve(texture);
            texture.Spread = 0;
            return;
        }
    }

    /// <summary>Takes over the smaller copies as they are, so that the painted picture stays the same.</summary>
    void Halve(Texture texture)
    {
        var (half, width, height) = (gl.GenTexture(), Math.Max(1, texture.Width / 2), Math.Max(1, texture.Height / 2));
        var copies = CopiesOf(width, height);
        gl.BindTexture(TextureTarget.Texture2D, half);
        gl.TexStorage2D(TextureTarget.Texture2D, (uint)copies, SizedInternalFormat.Rgba8, (uint)width, (uint)height);
        SmoothPicture();
        for (var copy = 0; copy < copies; copy++)
            gl.CopyImageSubData(texture.Handle, CopyImageSubDataTarget.Texture2D, copy + 1, 0, 0, 0, half, CopyImageSubDataTarget.Texture2D, copy, 0, 0, 0,
                (uint)Math.Max(1, width >> copy), (uint)Math.Max(1, height >> copy), 1);
        FreeLevels(texture);
        gl.DeleteTexture(texture.Handle);
        (texture.Handle, texture.IsHalved) = (half, true);
    }
}
