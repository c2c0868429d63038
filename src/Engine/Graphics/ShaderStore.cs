/*
 * Keeps one program per shader object and makes a material current on the card. IsUsable tries a
 * shader and remembers a failure as null, while Use compiles what is missing, switches to the
 * program and then sends the material's values. Both share the same dictionary, so a shader that
 * was tried first is not compiled again by Use.
 */
using Hidamari.Engine.Logging;
using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>Compiles shaders when they are first used and hands them the values of materials.</summary>
sealed class ShaderStore(GL gl, TextureStore textures) : IDisposable
{
    /// <summary>
    /// By reference, since a record would otherwise be compared and hashed by its whole text; two
    /// equal shaders thus get a program each.
    /// </summary>
    readonly Dictionary<Shader, ShaderProgram?> programs = new(ReferenceEqualityComparer.Instance);

    /// <summary>False for a shader that this card can't compile, which is told once.</summary>
    public bool IsUsable(Shader shader)
    {
        if (programs.TryGetValue(shader, out var known)) return known != null;
        try { programs[shader] = Compile(shader); }
        catch (InvalidOperationException e)
        {
            programs[shader] = null;
            Log.Error(e.Message);
        }
        return programs[shader] != null;
    }

    ShaderProgram Compile(Shader shader) => new(gl, shader.Name, $"uniform sampler2D picture;\n{shader.Text}");

    /// <summary>Makes a material's shader and values the current ones. Slot 0 stays free for the picture that is drawn.</summary>
    public ShaderProgram Use(Material material)
    {
        // A remembered failure is tried again here, and the exception goes to the caller instead
        // of the log.
        if (!programs.TryGetValue(material.Shader, out var program) || program == null) programs[material.Shader] = program = Compile(material.Shader);
        // Must come before the loop, because the Uniform calls write to the program in use.
        gl.UseProgram(program.Id);
        var slot = 1;
        foreach (var (name, value) in material.Values)
        {
            var place = program.Place(name);
            // A value that the shader doesn't use is passed over and takes no slot.
            if (place < 0) continue;
            var numbers = value.Numbers;
            switch (value.Kind)
            {
                case MaterialValueKind.Float: gl.Uniform1(place, numbers[0]); break;
                case MaterialValueKind.Whole: gl.Uniform1(place, (int)numbers[0]); break;
                case MaterialValueKind.Vector2: gl.Uniform2(place, numbers[0], numbers[1]); break;
                case MaterialValueKind.Vector4: gl.Uniform4(place, numbers[0], numbers[1], numbers[2], numbers[3]); break;
                // Not transposed: the rows in memory become GLSL's columns, which suits a matrix
                // written before its vector.
                case MaterialValueKind.Matrix: gl.UniformMatrix4(place, 1, false, numbers); break;
                case MaterialValueKind.Floats: gl.Uniform1(place, (uint)numbers.Length, numbers); break;
                case MaterialValueKind.Texture:
                    value.Texture?.ShowWhole();
                    // Binding goes to the active unit, so that is chosen first. Two textures get
                    // slots 1 and 2; nothing here switches back to slot 0.
                    gl.ActiveTexture(TextureUnit.Texture0 + slot);
                    gl.BindTexture(TextureTarget.Texture2D, textures.Ready(value.Texture));
                    gl.Uniform1(place, slot++);
                    break;
            }
        }
        return program;
    }

    public void Dispose()
    {
        // Shaders that failed stand here as null.
        foreach (var program in programs.Values) program?.Dispose();
    }
}
