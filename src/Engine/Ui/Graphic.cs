using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Pointers;
using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>Beside a graphic that has a material: chooses what the graphic is really drawn with, each time.</summary>
public interface IMaterialModifier
{
    Material Modify(Material material);
}

/// <summary>Something visible that fills its element's box, and catches touches there unless told not to.</summary>
public abstract class Graphic : Component, IPainted, ITouchTarget
{
    public Color Color { get; set; } = Color.White;
    public bool TakesTouches { get; set; } = true;

    /// <summary>Draws with a shader of its own, none = the usual one.</summary>
    public Material? Material { get; set; }

    public RectTransform Place => (RectTransform)Transform;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    public virtual bool Hits(Vector2 canvasPoint) => Place.Contains(canvasPoint);

    /// <summary>Draws in the element's own units; the colour holds the opacity of the groups around it.</summary>
    protected abstract void Paint(DrawList list, Color color);

    void IPainted.Paint(DrawList list, float alpha)
    {
        var color = Color.WithAlpha(Color.A * alpha);
        if (color.A <= 0) return;
        if (Material is not { } material)
        {
            Paint(list, color);
            return;
        }
        foreach (var component in Object.Components)
            if (component is IMaterialModifier && component.Enabled) material = ((IMaterialModifier)component).Modify(material);
        var outer = list.Material;
        list.Material = material;
        try { Paint(list, color); }
        finally { list.Material = outer; }
    }
}
