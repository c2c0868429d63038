/*
 * Turns drawing lists into OpenGL calls for the window or for pictures. A public draw first fills
 * the sheets of groups that the list shows, then walks the list's steps in order: triangles go
 * straight to the card, while masks and passes may draw elsewhere and change what is bound, so
 * layout and target are set again after them. Aim decides where drawing goes and sets the size and
 * direction that views, clips and reading rely on. One pair of buffers serves the lists, and
 * isLoaded tells whether it holds the present one.
 */
using Hidamari.Engine.Graphics.Keeping;
using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>
/// The graphics card: draws lists into the window or into pictures. Belongs to the thread of its window. In the window and in
/// pictures alike, pixels count from the lower left corner.
/// </summary>
public sealed unsafe partial class GraphicsDevice : IDisposable
{
    readonly GL gl;
    readonly ShaderStore shaders;
    readonly MaskLayers masks;
    readonly ShaderProgram batch;
    readonly ProcessorShaders processorShaders;
    /// <summary>
    /// Whether the card can put the clip origin at the top. Aim then turns the clip space itself
    /// for targets that are like the window, instead of negating heights.
    /// </summary>
    readonly bool canTurn;
    readonly uint corners, indices, layout;
    /// <summary>
    /// Whether the shared buffers hold the corners and indices of the list being drawn. Whatever
    /// may load others has to reset it, or the next triangles would read foreign data.
    /// </summary>
    bool isLoaded;

    internal GraphicsDevice(GL gl)
    {
        this.gl = gl;
        Name = gl.GetStringS(StringName.Renderer);
        IsProcessor = Name.Contains("llvmpipe") || Name.Contains("softpipe");
        canTurn = gl.IsExtensionPresent("GL_ARB_clip_control");
        Textures = new(gl, IsProcessor);
        shaders = new(gl, Textures);
        masks = new(this);
        processorShaders = new(gl);
        batch = NewBatch("sprites", BatchShader.Text);

        layout = gl.GenVertexArray();
        corners = gl.GenBuffer();
        indices = gl.GenBuffer();
        gl.BindVertexArray(layout);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        // A vertex array remembers its index buffer but not the plain array buffer. Load therefore
        // binds only the latter again and reaches this one through the layout.
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        for (uint i = 0; i < 5; i++) gl.EnableVertexAttribArray(i);
        // The offsets must match the fields of Corner: two pairs of floats at 0 and 8, two sets of
        // four bytes at 16 and 20, which arrive as 0 to 1, and an unsigned integer at 24, whose
        // bits must reach the shader unconverted.
        gl.VertexAttribPointer(0, 2, VertexAttribPointerType.Float, false, Corner.Bytes, (void*)0);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, Corner.Bytes, (void*)8);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, Corner.Bytes, (void*)16);
        gl.VertexAttribPointer(3, 4, VertexAttribPointerType.UnsignedByte, true, Corner.Bytes, (void*)20);
        gl.VertexAttribIPointer(4, 1, VertexAttribIType.UnsignedInt, Corner.Bytes, (void*)24);

        gl.Disable(EnableCap.DepthTest);
        gl.Enable(EnableCap.Blend);
        // The shader's second output says for each channel how much of the ground is taken away,
        // so things that blend differently can share a draw call. Draw changes this only for plain
        // programs and puts it back.
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrc1Color);
    }

    /// <summary>
    /// Ties each sampler to the texture unit of the same number, which is the order in which Draw
    /// binds textures. Once is enough, as a program keeps its uniforms, but it must be in use while
    /// they are set.
    /// </summary>
    ShaderProgram NewBatch(string name, string text)
    {
        var program = new ShaderProgram(gl, name, text);
        gl.UseProgram(program.Id);
        for (var i = 0; i < DrawList.TexturesAtOnce; i++) gl.Uniform1(program.Place($"pictures[{i}]"), i);
        return program;
    }

    /// <summary>Of the graphics card.</summary>
    public string Name { get; }

    /// <summary>There is no graphics card: the processor draws, and each pixel counts.</summary>
    public bool IsProcessor { get; }

    /// <summary>Size of the window's picture in pixels.</summary>
    public int Width { get; internal set; }
    /// <inheritdoc cref="Width"/>
    public int Height { get; internal set; }

    internal TextureStore Textures { get; }

    /// <summary>What all pictures take that it holds, with their smaller copies.</summary>
    public long TextureBytes => Textures.Bytes;

    /// <summary>Calls to draw since the frame began.</summary>
    public int DrawCalls { get; private set; }

    /// <summary>Frees what was disposed. Once a frame, before the first drawing.</summary>
    public void BeginFrame()
    {
        Textures.FreeDisposed();
        Textures.ShrinkUnread();
        masks.BeginFrame();
        DrawCalls = 0;
    }

    public RenderTarget NewTarget(string name, int width, int height) => new(gl, new(name, width, height, null, TextureKind.Target));

    public void Clear(Color color, RenderTarget? target = null) => Clear(color, target, PixelBox.Everything);

    /// <summary>
    /// The scissor limits clearing too, so only the area changes. Target and scissor stay set
    /// afterwards.
    /// </summary>
    internal void Clear(Color color, RenderTarget? target, PixelBox area)
    {
        Aim(target);
        SetClip(area);
        // Colours are stored multiplied by their opacity: red at half opacity becomes (.5, 0, 0,
        // .5).
        gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    /// <summary>Draws onto what the target already holds.</summary>
    public void Draw(DrawList list, RenderTarget? target = null)
    {
        // Sheets come first because the list reads them as textures. This calls the same method
        // for their content, so sheets within sheets are filled from the inside out.
        foreach (var sheet in list.Sheets)
            if (Open(sheet)) Draw(sheet.Content, sheet.Target);
        Draw(list, null, target);
    }

    /// <returns>False when it is empty.</returns>
    bool Open(GroupSheet sheet)
    {
        if (sheet.UsedHeight == 0) return false;
        if (sheet.Target == null)
        {
            sheet.Target = new(gl, sheet.Texture);
            // Groups show pixel for pixel, so nothing is to be mixed.
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Nearest);
            // Both filter calls act on whichever texture is bound, so they count on the new target
            // having left the sheet's texture bound.
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Nearest);
        }
        // Only the used strip is cleared: with 300 of 2048 rows in use, the rows above 300 are
        // left alone.
        Clear(Color.Clear, sheet.Target, new(0, 0, sheet.Size, sheet.UsedHeight));
        return true;
    }

    /// <param name="chosen">What is drawn of the list; none = all.</param>
    void Draw(DrawList list, Selection? chosen, RenderTarget? target)
    {
        isLoaded = false;
        Aim(target);
        for (var i = 0; i < list.Steps.Length; i++)
        {
            ref readonly var step = ref list.Steps[i];
            // Masks and passes have no indices of their own to count, so they get a count of 1, or
            // the check below would skip them.
            var part = chosen?.Steps[i] ?? new(step.FirstIndex, step.Kind == StepKind.Triangles ? step.IndexCount : 1, 0);
            // A mask step may return another target, and the steps after it then draw there.
            if (part.Count > 0) target = Draw(list, i, part, chosen == null ? list.Indices : chosen.Indices, target);
        }
    }

    /// <returns>Where the next step draws.</returns>
    RenderTarget? Draw(DrawList list, int number, Selection.Chosen part, ReadOnlySpan<uint> indices, RenderTarget? target)
    {
        ref readonly var step = ref list.Steps[number];
        if (step.Kind == StepKind.Triangles)
        {
            if (!isLoaded) Load(list, indices);
            Draw(list, step, ProgramOf(list, step), part.First, part.Count);
            return target;
        }
        if (step.Kind == StepKind.Pass)
        {
            // A pass can load the shared buffers itself, as DrawMarks does with all indices of the
            // list, so the next triangles must load theirs again.
            Run(list, number, target);
            isLoaded = false;
        }
        else
        {
            // The same sum that gives corners their depth, with the step's order in place of the
            // corner's number. Paint reads it while the mask is put in place; outside Repaint it
            // is 0.
            maskDepth = part.Order * depth.X + depth.Z;
            target = masks.Take(step, target);
            maskDepth = 0;
        }
        gl.BindVertexArray(layout);
        Aim(target);
        return target;
    }

    /// <summary>
    /// A material goes first, then a processor shader chosen by the step's first texture, so such a
    /// step needs at least one entry there.
    /// </summary>
    ShaderProgram ProgramOf(DrawList list, in DrawStep step) => step.Material != null ? shaders.Use(step.Material)
        : list.IsForProcessor ? processorShaders.Find(step, list.TexturesOf(step)[0]) : batch;

    void Run(DrawList list, int pass, RenderTarget? target)
    {
        // Tells DrawMarks what lies below the pass: for step 5, steps 0 to 4.
        passing = (list, pass);
        list.Steps[pass].Pass!.Run(this, target);
    }

    void Load(DrawList list, ReadOnlySpan<uint> chosen)
    {
        isLoaded = true;
        gl.BindVertexArray(layout);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        gl.BufferData(BufferTargetARB.ArrayBuffer, list.Corners, BufferUsageARB.StreamDraw);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, chosen, BufferUsageARB.StreamDraw);
    }

    void Draw(DrawList list, in DrawStep step, ShaderProgram program, int firstIndex, int indexCount)
    {
        gl.UseProgram(program.Id);
        // A plain program blends by the opacity of its one output, so the usual mode is exchanged
        // for this draw and restored after it.
        if (program.IsPlain) gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        SetView(program);
        SetClip(step.Clip);
        var slot = 0;
        foreach (var texture in list.TexturesOf(step))
        {
            gl.ActiveTexture(TextureUnit.Texture0 + slot++);
            gl.BindTexture(TextureTarget.Texture2D, list.IsForProcessor && step.Material == null ? Textures.Ready(texture, step.Level) : Textures.Ready(texture));
        }
        // With an index buffer bound, the pointer is an offset in bytes: index 6 begins at byte
        // 24.
        gl.DrawElements(PrimitiveType.Triangles, (uint)indexCount, DrawElementsType.UnsignedInt, (void*)(firstIndex * sizeof(uint)));
        if (program.IsPlain) gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrc1Color);
        DrawCalls++;
    }

    /// <summary>What the window or a picture shows now; of the window before it is presented.</summary>
    public Snapshot Read(RenderTarget? target = null)
    {
        Aim(target);
        var pixels = new byte[width * height * 4];
        fixed (byte* to = pixels) gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, to);
        // OpenGL hands over the lowest row first. Pictures are stored from the top row down and
        // already come out right; only the window has to be turned.
        if (!isFlipped) Flip(pixels, width * 4);
        return new(width, height, pixels);
    }

    /// <summary>
    /// Swaps rows from both ends towards the middle. Of three rows the first and last change places
    /// and the middle one stays; an empty picture ends the loop at once.
    /// </summary>
    static void Flip(Span<byte> pixels, int row)
    {
        var swap = new byte[row];
        for (int low = 0, high = pixels.Length - row; low < high; low += row, high -= row)
        {
            pixels.Slice(low, row).CopyTo(swap);
            pixels.Slice(high, row).CopyTo(pixels[low..]);
            swap.CopyTo(pixels[high..]);
        }
    }

    /// <summary>
    /// Needs the context to be alive still. What is made on first use may be missing: marks is then
    /// null, and OpenGL ignores the number 0 when deleting.
    /// </summary>
    public void Dispose()
    {
        masks.Dispose();
        Textures.Dispose();
        shaders.Dispose();
        batch.Dispose();
        processorShaders.Dispose();
        marks?.Dispose();
        gl.DeleteBuffer(corners);
        gl.DeleteBuffer(indices);
        gl.DeleteVertexArray(layout);
        gl.DeleteBuffer(squareCorners);
        gl.DeleteVertexArray(square);
        gl.DeleteRenderbuffer(depths);
    }
}
