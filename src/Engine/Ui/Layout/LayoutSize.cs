using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Layout;

/// <summary>Says by hand what a layout should know of an element; what is left out comes from its other components.</summary>
public sealed class LayoutSize : Component
{
    public float? Width { get; set; }
    public float? Height { get; set; }
    public float GreedX { get; set; }
    public float GreedY { get; set; }

    /// <summary>Layouts pass over this element.</summary>
    public bool Ignored { get; set; }
}
