using Hidamari.ContentPack.Art.Felt;

namespace Hidamari.ContentPack.Art.Drawing;

public sealed partial class Sketch
{
    /// <summary>Sews on a piece of felt.</summary>
    /// <param name="radius">Of the form, in units: 30 a cushion, 14 a leaf.</param>
    /// <param name="on">Flat drawing on the cloth, cut by its outline and lit with it.</param>
    public void Felt(Outline shape, SKColor colour, float radius, Action<Sketch>? on = null, Fibre? fibre = null) =>
        Sew(shape.Path, colour, radius, fibre ?? Fibre.Cloth, Drop.None, on == null ? null : flat => on(new(flat, isPlan)), null);

    /// <summary>The same with a shadow on what lies below and a drawing over the finished piece, as figures have them.</summary>
    public void Sew(SKPath shape, SKColor colour, float radius, Fibre fibre, Drop drop, Action<SKCanvas>? inner, Action<SKCanvas>? over)
    {
        if (cloth == null) throw new InvalidOperationException("Felt can't be sewn on felt that is still being drawn.");
        var place = SKMatrix.Concat(toBox, canvas.TotalMatrix);
        var size = MathF.Sqrt(MathF.Abs(place.ScaleX * place.ScaleY - place.SkewX * place.SkewY));
        using var placed = new SKPath();
        shape.Transform(place, placed);
        cloth.Sew(placed, colour, radius * size, fibre, drop with { X = drop.X * size, Y = drop.Y * size, Blur = drop.Blur * size }, Placed(inner), null);
        over?.Invoke(canvas);

        Action<SKCanvas>? Placed(Action<SKCanvas>? draw) => draw == null ? null : flat =>
        {
            flat.Concat(place);
            draw(flat);
        };
    }

    /// <summary>Several flat pieces that become one piece of felt.</summary>
    public void Felt(float radius, params (SKPath Shape, SKColor Colour)[] pieces)
    {
        Felt(Shape.Union([.. pieces.Select(p => p.Shape)]), pieces[0].Colour, radius, flat =>
        {
            foreach (var (shape, colour) in pieces) flat.Fill(shape, colour);
        });
    }
}
