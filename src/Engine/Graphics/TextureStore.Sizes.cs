using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// Where the processor draws, textures lie in the program's own memory. Pictures are made for a large window and for cameras that go
/// near; a small window never reads the largest copy of most of them, which is three quarters of their memory. Of what nobody looks at,
/// such as the furniture of another room, a still smaller copy waits until the picture is fetched again.
/// </summary>
partial class TextureStore
{
    /// <summary>With fewer painted pixels for one of the picture, the smaller copies do: the near camera shows furniture just so large.</summary>
    const float HalfIsEnough = .28f;

    /// <summary>Halvings of a picture that is out of sight. Nobody sees it so: whoever draws it before it is fetched again waits for it.</summary>
    const int OutOfSight = 2;

    /// <summary>Frames for which a copy stays that nobody needs any more: half a minute.</summary>
    const int Patience = 1800;

    /// <summary>Pixels of a picture that is not worth the effort, and of one that may appear at any moment, such as a bowl.</summary>
    const int Small = 1 << 14, Sudden = 1 << 18;

    /// <summary>Frames from one picture that gets smaller to the next.</summary>
    const int Pause = 20;

    readonly bool canShrink;
    int frame, looked, halved;

    bool CanHalve(Texture texture) => canShrink && texture is { Kind: TextureKind.Picture, Unpack: not null, StaysWhole: false } && texture.Width * texture.Height > Small;

    /// <summary>How often a picture can be halved and still has all that is seen of it.</summary>
    public int HalvingsOf(Texture texture) => CanHalve(texture) && texture.Spread < HalfIsEnough ? 1 : 0;

    /// <summary>More is seen of it than there is.</summary>
    public bool IsTooSmall(Texture texture) => texture is { Unpack: not null, Spread: > 0 } && texture.Halvings > HalvingsOf(texture);

    /// <summary>Pictures of which more is seen than there is.</summary>
    public List<Texture> TooSmall => uploaded.FindAll(IsTooSmall);

    /// <summary>Fetches all pixels of such pictures at once, whatever it takes.</summary>
    /// <returns>False when there was none.</returns>
    public bool Sharpen()
    {
        var found = TooSmall;
        found.ForEach(Create);
        return found.Count > 0;
    }

    /// <summary>Once a frame: looks at one picture and leaves out what nobody has read for some time.</summary>
    public void ShrinkUnread()
    {
        frame++;
        if (!canShrink || uploaded.Count == 0) return;
        var texture = uploaded[looked = (looked + 1) % uploaded.Count];
        // What is seen must not be forgotten before the rest of it is on its way.
        if (IsTooSmall(texture)) return;
        if (texture.Spread > 0) texture.SeenAt = frame;
        if (HalvingsOf(texture) == 0) texture.LargeAt = frame;
        texture.Spread = 0;
        if (frame - halved < Pause || texture is not { Handle: not 0, Coming: 0 }) return;
        var enough = frame - texture.SeenAt > Patience && texture.Width * texture.Height > Sudden ? OutOfSight : frame - texture.LargeAt > Patience ? 1 : 0;
        if (enough <= texture.Halvings || !CanHalve(texture)) return;
        Halve(texture, enough);
        texture.Version++;
        halved = frame;
    }

    /// <summary>Takes over the smaller copies as they are, so that the painted picture stays nearly the same.</summary>
    void Halve(Texture texture, int halvings)
    {
        var (smaller, left) = (gl.GenTexture(), halvings - texture.Halvings);
        gl.BindTexture(TextureTarget.Texture2D, smaller);
        var (width, height) = Reserve(texture, halvings);
        SmoothPicture();
        for (var copy = 0; copy < CopiesOf(width, height); copy++)
            gl.CopyImageSubData(texture.Handle, CopyImageSubDataTarget.Texture2D, copy + left, 0, 0, 0, smaller, CopyImageSubDataTarget.Texture2D, copy, 0, 0, 0,
                (uint)Math.Max(1, width >> copy), (uint)Math.Max(1, height >> copy), 1);
        FreeLevels(texture);
        gl.DeleteTexture(texture.Handle);
        (texture.Handle, texture.Halvings) = (smaller, halvings);
    }

    /// <summary>Makes room for the bound texture that never changes, since only of such can single copies be read.</summary>
    (int Width, int Height) Reserve(Texture texture, int halvings)
    {
        var (width, height) = texture.SizeAfter(halvings);
        gl.TexStorage2D(TextureTarget.Texture2D, (uint)CopiesOf(width, height), SizedInternalFormat.Rgba8, (uint)width, (uint)height);
        return (width, height);
    }
}
