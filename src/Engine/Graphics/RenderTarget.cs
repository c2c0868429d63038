using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>A picture that is drawn into instead of the window, and then used like any other texture. Made by <see cref="GraphicsDevice.NewTarget"/>.</summary>
public sealed unsafe class RenderTarget : IDisposable
{
    readonly GL gl;

    internal RenderTarget(GL gl, Texture texture)
    {
        this.gl = gl;
        Texture = texture;
        var (width, height) = (texture.Width, texture.Height);
        texture.Handle = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Texture.Handle);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        TextureStore.Smooth(gl, TextureMinFilter.Linear);

        Frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Texture.Handle, 0);
        var state = gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        if (state != GLEnum.FramebufferComplete) throw new InvalidOperationException($"The graphics driver can't draw into a picture of {width} x {height}: {state}.");
    }

    public int Width => Texture.Width;
    public int Height => Texture.Height;

    /// <summary>What was drawn, to be shown or read by other drawings.</summary>
    public Texture Texture { get; }

    internal uint Frame { get; }

    public void Dispose()
    {
        if (Texture.IsDisposed) return;
        gl.DeleteFramebuffer(Frame);
        gl.DeleteTexture(Texture.Handle);
        Texture.Dispose();
    }
}
