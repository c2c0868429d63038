using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>A picture that is drawn into instead of the window, and then used like any other texture. Made by <see cref="GraphicsDevice.NewTarget"/>.</summary>
public sealed unsafe class RenderTarget : IDisposable
{
    readonly GL gl;

    /// <param name="depth">A buffer for a target that takes the place of the window: edges between two pixels go to the same one, and things can lie before and behind each other.</param>
    internal RenderTarget(GL gl, Texture texture, uint depth = 0)
    {
        this.gl = gl;
        (Texture, IsLikeWindow) = (texture, depth != 0);
        var (width, height) = (texture.Width, texture.Height);
        texture.Handle = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Texture.Handle);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        TextureStore.Smooth(gl, TextureMinFilter.Linear);

        Frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Texture.Handle, 0);
        if (depth != 0) gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, RenderbufferTarget.Renderbuffer, depth);
        var state = gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        if (state != GLEnum.FramebufferComplete) throw new InvalidOperationException($"The graphics driver can't draw into a picture of {width} x {height}: {state}.");
    }

    public int Width => Texture.Width;
    public int Height => Texture.Height;

    /// <summary>What was drawn, to be shown or read by other drawings.</summary>
    public Texture Texture { get; }

    internal uint Frame { get; }
    internal bool IsLikeWindow { get; }

    public void Dispose()
    {
        if (Texture.IsDisposed) return;
        gl.DeleteFramebuffer(Frame);
        gl.DeleteTexture(Texture.Handle);
        Texture.Dispose();
    }
}
