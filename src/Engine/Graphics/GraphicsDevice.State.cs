using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

partial class GraphicsDevice
{
    int width, height;
    bool isFlipped;

    /// <summary>Upwards in the numbers that the shaders give to the card.</summary>
    float up = 1;

    /// <summary>
    /// Sends drawing to a picture or to the window. Pictures are stored from the top row down, like those from files, so that both
    /// are used the same way afterwards.
    /// </summary>
    void Aim(RenderTarget? target)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target?.Frame ?? 0);
        (width, height) = target == null ? (Width, Height) : (target.Width, target.Height);
        isFlipped = target != null;
        var isLikeWindow = target is { IsLikeWindow: true } && canTurn;
        up = isFlipped && !isLikeWindow ? -1 : 1;
        if (canTurn) gl.ClipControl(isLikeWindow ? ClipControlOrigin.UpperLeft : ClipControlOrigin.LowerLeft, ClipControlDepth.NegativeOneToOne);
        if (target != null) target.Texture.Version++;
        gl.Viewport(0, 0, (uint)width, (uint)height);
    }

    void SetView(ShaderProgram program)
    {
        gl.Uniform4(program.View, 2f / width, 2f / height * up, -1, -up);
        gl.Uniform3(program.Depth, depth.X, depth.Y, depth.Z);
    }

    void SetClip(PixelBox clip)
    {
        if (clip == PixelBox.Everything)
        {
            gl.Disable(EnableCap.ScissorTest);
            return;
        }
        gl.Enable(EnableCap.ScissorTest);
        var seen = clip.Intersect(new(0, 0, width, height));
        if (seen.IsEmpty) seen = default;
        gl.Scissor(seen.Left, isFlipped ? height - seen.Top : seen.Bottom, (uint)(seen.Right - seen.Left), (uint)(seen.Top - seen.Bottom));
    }
}
