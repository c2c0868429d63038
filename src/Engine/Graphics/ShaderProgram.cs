using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>A compiled and linked shader with the places of its values.</summary>
sealed class ShaderProgram
{
    const string VertexText = """
        #version 330 core
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 corner_uv;
        layout(location = 2) in vec4 corner_color;
        layout(location = 3) in vec4 corner_added;
        layout(location = 4) in uint corner_look;
        uniform vec4 view;
        uniform vec3 depth;   // for each corner, for each unit of u, for all
        out vec2 uv;
        out vec4 color;
        out vec4 added;
        flat out uint look;
        void main()
        {
            uv = corner_uv;
            color = corner_color;
            added = corner_added;
            look = corner_look;
            gl_Position = vec4(position * view.xy + view.zw, dot(vec3(gl_VertexID, corner_uv.x, 1.), depth), 1.);
        }
        """;

    /// <summary>Two outputs serve every <see cref="Blend"/> without changing the card's state: target = painted + target × (1 - cover).</summary>
    const string FragmentStart = """
        #version 330 core
        in vec2 uv;
        in vec4 color;
        in vec4 added;
        flat in uint look;
        layout(location = 0, index = 0) out vec4 painted;
        layout(location = 0, index = 1) out vec4 painted_cover;
        float mixing;
        void blend(vec4 c)
        {
            switch (look >> 4 & 15u)
            {
                case 0u: painted = c; painted_cover = vec4(c.a); break;
                case 1u: painted = vec4(c.rgb, 0.); painted_cover = vec4(0.); break;
                case 2u: painted = vec4(0.); painted_cover = vec4(c.aaa - c.rgb, 0.); break;
                case 3u: painted = vec4(c.rgb, 0.); painted_cover = vec4(c.rgb, 0.); break;
                default: painted = c; painted_cover = vec4(mixing); break;
            }
        }

        """;

    /// <summary>Where all is laid over the ground by its opacity, one output does.</summary>
    const string PlainStart = """
        #version 330 core
        in vec2 uv;
        in vec4 color;
        in vec4 added;
        layout(location = 0) out vec4 painted;
        void blend(vec4 c) { painted = c; }

        """;

    const string FragmentEnd = "\nvoid main() { blend(paint()); }\n";

    /// <summary>A blend for passes of the engine: the shader sets <c>mixing</c>, the share of the ground that gives way.</summary>
    public const Blend Mixing = (Blend)4;

    readonly GL gl;
    readonly Dictionary<string, int> places = [];

    /// <param name="isPlain">It knows <see cref="Blend.Normal"/> alone, which the processor mixes quicker.</param>
    public ShaderProgram(GL gl, string name, string paintText, bool isPlain = false)
    {
        this.gl = gl;
        IsPlain = isPlain;
        Id = gl.CreateProgram();
        uint vertex = Compile(name, ShaderType.VertexShader, VertexText), fragment = Compile(name, ShaderType.FragmentShader, (isPlain ? PlainStart : FragmentStart) + "#line 1\n" + paintText + FragmentEnd);
        gl.AttachShader(Id, vertex);
        gl.AttachShader(Id, fragment);
        gl.LinkProgram(Id);
        if (gl.GetProgram(Id, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException($"The shader {name} does not link: {gl.GetProgramInfoLog(Id)}");
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        (View, Depth) = (Place("view"), Place("depth"));
    }

    public uint Id { get; }
    public bool IsPlain { get; }
    public int View { get; }
    public int Depth { get; }

    /// <summary>-1 for a value that the shader does not use; setting that does nothing.</summary>
    public int Place(string name)
    {
        if (!places.TryGetValue(name, out var place)) places[name] = place = gl.GetUniformLocation(Id, name);
        return place;
    }

    uint Compile(string name, ShaderType type, string text)
    {
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, text);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0) throw new InvalidOperationException($"The shader {name} has mistakes: {gl.GetShaderInfoLog(shader)}");
        return shader;
    }

    public void Dispose() => gl.DeleteProgram(Id);
}
