using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Skeletons;

/// <summary>Shows a figure in the world, with its feet on the object; or one of its pieces, so that carried things fit between.</summary>
public sealed class FigureRenderer(Figure figure, int? piece = null) : Renderer
{
    /// <summary>Larger than any figure in any pose, in units of its skeleton.</summary>
    static readonly Rect reach = new(-260, -120, 520, 640);

    public Color Color { get; set; } = Color.White;
    public Color Added { get; set; } = Color.Clear;

    /// <summary>Off for a second picture of the same figure, or the floor would be twice as dark.</summary>
    public bool HasGround { get; init; } = true;

    float Scale => 1 / figure.Player.Data.UnitsPerWorldUnit;

    public override Rect Bounds => WorldBox.Of(reach, Matrix3x2.CreateScale(Scale) * Transform.Flat);

    public override Texture Picture => figure.Player.Data.Texture;

    protected override void Draw(DrawList list) =>
        FigurePainting.Paint(list, figure.Player, Scale, piece, Color, Added, HasGround);
}
