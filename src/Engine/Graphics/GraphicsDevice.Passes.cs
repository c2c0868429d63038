using System.Numerics;
using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

unsafe partial class GraphicsDevice
{
    uint square, squareCorners;
    ShaderProgram? marks;
    (DrawList? List, int Steps) passing;

    /// <summary>Whether a shader compiles here. What it would add can then be left out.</summary>
    public bool CanUse(Shader shader) => shaders.IsUsable(shader);

    /// <summary>
    /// For a pass that runs: all that lies below it once more, with the <see cref="PlaceMark"/> of each thing in place of its picture.
    /// The target has the size of the one that is drawn.
    /// </summary>
    public void DrawMarks(RenderTarget onto)
    {
        marks ??= NewBatch("marks", BatchShader.Marks);
        Clear(Color.Clear, onto);
        if (passing.List == null) return;
        Load(passing.List, passing.List.Indices);
        gl.BindVertexArray(layout);
        var isShape = false;
        foreach (ref readonly var step in passing.List.Steps[..passing.Steps])
        {
            if (step.Kind is StepKind.BeginMask or StepKind.UseMask) isShape = step.Kind == StepKind.BeginMask;
            else if (step.Kind == StepKind.Triangles && !isShape) Draw(passing.List, step, marks, step.FirstIndex, step.IndexCount);
        }
    }

    /// <summary>Makes a target, or makes it anew when its size has changed or its owner was disposed meanwhile.</summary>
    internal void Fit(ref RenderTarget? target, string name, int width, int height)
    {
        (width, height) = (Math.Max(1, width), Math.Max(1, height));
        if (target is { Texture.IsDisposed: false } && target.Width == width && target.Height == height) return;
        target?.Dispose();
        target = NewTarget(name, width, height);
    }

    /// <summary>Draws a picture through a material over a whole target or a part of it: the building stone of passes.</summary>
    /// <param name="picture">What the shader knows as <c>picture</c>; none = white.</param>
    /// <param name="area">In pixels of the target; none = all of it.</param>
    public void Paint(Material material, Texture? picture, RenderTarget? onto = null, Rect? area = null)
    {
        Aim(onto);
        gl.Disable(EnableCap.ScissorTest);
        if (square == 0) MakeSquare();
        gl.BindVertexArray(square);
        gl.VertexAttrib4(2, 1f, 1f, 1f, 1f);
        gl.VertexAttrib4(3, 0f, 0f, 0f, 0f);
        gl.VertexAttribI1(4, (uint)(material.Blend ?? Blend.Normal) << Corner.BlendShift);
        var program = shaders.Use(material);
        var place = area ?? new(0, 0, width, height);
        gl.Uniform4(program.View, 2 * place.Width / width, 2 * place.Height / height * up, 2 * place.X / width - 1, (2 * place.Y / height - 1) * up);
        gl.Uniform3(program.Depth, 0, 0, maskDepth);
        picture?.ShowWhole();
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, Textures.Ready(picture));
        gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
        DrawCalls++;
    }

    void MakeSquare()
    {
        square = gl.GenVertexArray();
        squareCorners = gl.GenBuffer();
        gl.BindVertexArray(square);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, squareCorners);
        ReadOnlySpan<Vector4> corners = [new(0, 0, 0, 1), new(1, 0, 1, 1), new(0, 1, 0, 0), new(1, 1, 1, 0)];
        gl.BufferData(BufferTargetARB.ArrayBuffer, corners, BufferUsageARB.StaticDraw);
        for (uint i = 0; i < 2; i++)
        {
            gl.EnableVertexAttribArray(i);
            gl.VertexAttribPointer(i, 2, VertexAttribPointerType.Float, false, 16, (void*)(i * 8));
        }
    }

    /// <summary>Copies what was drawn, stretched to the size of the picture that takes it.</summary>
    /// <param name="area">In pixels of the source, from its lower left corner.</param>
    public void Copy(RenderTarget? from, Rect area, RenderTarget to) => Copy(from, area, to, new(0, 0, to.Width, to.Height));

    internal void Copy(RenderTarget? from, Rect area, RenderTarget to, Rect place)
    {
        // Where the processor draws, a copy is made at once, while other threads still paint what it shows. Only a target that is in work itself makes it wait.
        Clear(Color.Clear, to, new((int)place.X, (int)place.Y, (int)place.Right, (int)place.Top));
        Aim(from);
        var (bottom, top) = isFlipped ? (height - (int)area.Y, height - (int)area.Top) : ((int)area.Y, (int)area.Top);
        gl.Disable(EnableCap.ScissorTest);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from?.Frame ?? 0);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to.Frame);
        var filter = area.Size == place.Size ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear;
        gl.BlitFramebuffer((int)area.X, bottom, (int)area.Right, top, (int)place.X, to.Height - (int)place.Y, (int)place.Right, to.Height - (int)place.Top,
            ClearBufferMask.ColorBufferBit, filter);
    }
}
