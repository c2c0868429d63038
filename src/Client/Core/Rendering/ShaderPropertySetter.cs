using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Core.Rendering;

/// <summary>Hands its values to a material every frame, so that clips can move what only the shader knows. Values without a name are left out.</summary>
public sealed class ShaderPropertySetter : Component
{
    public Material? Material { get; set; }
    public (string Name, float Value)[] Floats { get; set; } = [];
    public (string Name, Vector4 Value)[] Vectors { get; set; } = [];
    public (string Name, Color Value)[] Colors { get; set; } = [];
    public (string Name, Texture? Value)[] Textures { get; set; } = [];

    /// <summary>Late, when the clips have taken their step.</summary>
    protected override void OnLateUpdate()
    {
        if (Material is not { } material) return;
        foreach (var (name, value) in Floats)
            if (name.Length > 0) material.Set(name, value);
        foreach (var (name, value) in Vectors)
            if (name.Length > 0) material.Set(name, value);
        foreach (var (name, value) in Colors)
            if (name.Length > 0) material.Set(name, value);
        foreach (var (name, value) in Textures)
            if (name.Length > 0) material.Set(name, value);
    }
}
