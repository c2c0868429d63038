/*
 * Joins the shared GLSL text, the effect's own text, found by its type name in its own assembly,
 * and a paint function that calls effect(). Each type's shader is built once, under a lock, and
 * then reused.
 */
using System.Reflection;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects;

/// <summary>Reads the shader of an effect, with what all of them share before it.</summary>
static class EffectShader
{
    static readonly Dictionary<Type, Shader> known = [];

    public static Shader Of(Type effect)
    {
        lock (known)
        {
            if (!known.TryGetValue(effect, out var shader))
                known[effect] = shader = new(effect.Name, $"{Read(typeof(EffectShader).Assembly, "Common")}\n#line 1\n{Read(effect.Assembly, effect.Name)}\nvec4 paint() {{ return vec4(effect(), 1.); }}");
            return shader;
        }
    }

    static string Read(Assembly program, string name)
    {
        using var stream = program.GetManifestResourceStream(name + ".glsl") ?? throw new FileNotFoundException($"{name} has no shader.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
