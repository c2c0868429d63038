using System.Numerics;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Graphics;

/// <summary>A shader with its values. Values are asked for by the names that the shader's text gives them; unknown ones do no harm.</summary>
public sealed class Material(Shader shader)
{
    internal sealed class Value
    {
        public MaterialValueKind Kind;
        public float[] Numbers = [];
        public Texture? Texture;
    }

    readonly Dictionary<string, Value> values = [];

    public Shader Shader { get; } = shader;

    /// <summary>How the result meets what lies below; none = as the drawing list says.</summary>
    public Blend? Blend { get; set; }

    internal Dictionary<string, Value> Values => values;

    /// <summary>A copy that can be changed alone.</summary>
    public Material Copy()
    {
        var copy = new Material(Shader) { Blend = Blend };
        copy.CopyFrom(this);
        return copy;
    }

    /// <summary>Takes over every value that the other one has; own further ones stay.</summary>
    public void CopyFrom(Material other)
    {
        foreach (var (name, value) in other.values)
        {
            Write(name, value.Kind, value.Numbers);
            values[name].Texture = value.Texture;
        }
    }

    public void Set(string name, float value) => Write(name, MaterialValueKind.Float, [value]);
    public void Set(string name, int value) => Write(name, MaterialValueKind.Whole, [value]);
    public void Set(string name, Vector2 value) => Write(name, MaterialValueKind.Vector2, [value.X, value.Y]);
    public void Set(string name, Vector4 value) => Write(name, MaterialValueKind.Vector4, [value.X, value.Y, value.Z, value.W]);
    public void Set(string name, Color value) => Write(name, MaterialValueKind.Vector4, [value.R, value.G, value.B, value.A]);
    public void Set(string name, in Matrix4x4 value) => Write(name, MaterialValueKind.Matrix, MemoryMarshal.Cast<Matrix4x4, float>(new ReadOnlySpan<Matrix4x4>(in value)));
    public void Set(string name, ReadOnlySpan<float> value) => Write(name, MaterialValueKind.Floats, value);

    public void Set(string name, Texture? value)
    {
        Write(name, MaterialValueKind.Texture, []);
        values[name].Texture = value;
    }

    public bool Has(string name) => values.ContainsKey(name);

    /// <summary>The numbers that were set: one, or the parts of a vector or matrix. Empty for an unknown name.</summary>
    public ReadOnlySpan<float> Numbers(string name) => values.TryGetValue(name, out var value) ? value.Numbers : [];

    public Texture? Texture(string name) => values.TryGetValue(name, out var value) ? value.Texture : null;

    void Write(string name, MaterialValueKind kind, ReadOnlySpan<float> numbers)
    {
        if (!values.TryGetValue(name, out var value)) values[name] = value = new();
        value.Kind = kind;
        if (value.Numbers.Length != numbers.Length) value.Numbers = new float[numbers.Length];
        numbers.CopyTo(value.Numbers);
    }
}

enum MaterialValueKind : byte { Float, Whole, Vector2, Vector4, Matrix, Floats, Texture }
