using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Effects;

/// <summary>Gives the graphic beside it a copy of its material with values of its own, so that others with the same material keep theirs.</summary>
public sealed class UiMaterialModifier : Component, IMaterialModifier
{
    readonly List<ShaderProperty<float>> floatProperties = [];
    readonly List<ShaderProperty<Vector4>> vectorProperties = [];
    Material? own;

    /// <param name="source">None takes the graphic's present one.</param>
    public void Initialize(Material? source = null)
    {
        own = (source ?? Object.Get<Graphic>()?.Material ?? throw new InvalidOperationException($"{Name} has no material.")).Copy();
        ClearFloatProperties();
        ClearVectorProperties();
    }

    public void AddFloatProperty(ShaderProperty<float> property) => floatProperties.Add(property);
    public void AddVectorProperty(ShaderProperty<Vector4> property) => vectorProperties.Add(property);
    public void ClearFloatProperties() => floatProperties.Clear();
    public void ClearVectorProperties() => vectorProperties.Clear();

    Material IMaterialModifier.Modify(Material material)
    {
        if (own == null || floatProperties.Count + vectorProperties.Count == 0) return material;
        own.CopyFrom(material);
        foreach (var property in floatProperties) own.Set(property.Name, property.Value);
        foreach (var property in vectorProperties) own.Set(property.Name, property.Value);
        return own;
    }

    /// <summary>A value of a shader, by its name there. A change shows with the next picture.</summary>
    public sealed class ShaderProperty<T>(string name)
    {
        public string Name => name;
        public T Value { get; private set; } = default!;
        public void SetValue(T value) => Value = value;
    }
}
