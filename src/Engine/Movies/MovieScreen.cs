using Hidamari.Engine.Graphics;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Movies;

/// <summary>An element that shows what a projector plays.</summary>
public sealed class MovieScreen : Graphic
{
    public Projector? Projector { get; set; }

    protected override void Paint(DrawList list, Color color) => Projector?.Paint(list, Place.Rect, color);
}
