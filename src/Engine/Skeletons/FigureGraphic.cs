using Hidamari.Engine.Graphics;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Skeletons;

/// <summary>Shows a figure in an interface, standing on the pivot of its element.</summary>
public sealed class FigureGraphic(Figure figure) : Graphic
{
    /// <summary>Units of the interface for one of the skeleton.</summary>
    public float Scale { get; set; } = 1;

    protected override void Paint(DrawList list, Color color) =>
        FigurePainting.Paint(list, figure.Player, Scale, null, color, Color.Clear);
}
