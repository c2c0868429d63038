using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui;

/// <summary>Something visible that fills its element's box, and catches touches there unless told not to.</summary>
public abstract class Graphic : Component, IPainted, ITouchTarget
{
    public Color Color { get; set; } = Color.White;
    public bool TakesTouches { get; set; } = true;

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
        if (color.A > 0) Paint(list, color);
    }
}
