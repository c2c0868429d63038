using System.Numerics;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Field;

/// <summary>Darkens all that lies below it, less so around figures.</summary>
sealed class NightShade : Renderer
{
    /// <summary>Pixels; the shade is put together in pieces of at most this size.</summary>
    const float Piece = 1000;

    public Sprite? Dark { get; set; }
    public Sprite? CatLight { get; set; }

    /// <summary>Of the dark picture, with its middle on the object.</summary>
    public Vector2 Size { get; set; }
    public List<CharacterView> Figures { get; } = [];

    /// <summary>Those with a light of their own keep the dark off, too.</summary>
    public List<FurnitureViewBase> Furniture { get; } = [];

    Rect Place => new(-Size.X / 2, -Size.Y / 2, Size.X, Size.Y);

    public override Rect Bounds => new(Transform.Position.X - Size.X / 2, Transform.Position.Y - Size.Y / 2, Size.X, Size.Y);

    public override Texture? Picture => Dark?.Texture;

    protected override void Draw(DrawList list)
    {
        if (Dark == null || CatLight == null) return;
        var (toWindow, area) = (list.Transform, Stage.Of(World).Area);
        list.Transform = Matrix3x2.Identity;
        for (var x = area.X; x < area.Right; x += Piece)
            for (var y = area.Y; y < area.Top; y += Piece)
            {
                var piece = new Rect(x, y, Math.Min(Piece, area.Right - x), Math.Min(Piece, area.Top - y));
                // The edges of two pieces would darken twice where they meet.
                list.PushClip(piece);
                var shade = list.BeginGroup(piece);
                shade.PushClip(piece);
                shade.Transform = toWindow * shade.Transform;
                Assemble(shade);
                shade.PopClip();
                list.Blend = Blend.Multiply;
                list.EndGroup(Color.White);
                list.Blend = Blend.Normal;
                list.PopClip();
            }
    }

    void Assemble(DrawList shade)
    {
        shade.Sprite(Dark!, Place, Color.White);
        var middle = Transform.Position;
        foreach (var piece in Furniture) piece.DrawLight(shade, middle);
        foreach (var figure in Figures)
        {
            if (figure.IsDestroyed || !figure.Object.IsActiveInTree) continue;
            var feet = figure.LayoutPosition.Position - middle;
            var size = CatLight!.Size;
            shade.Sprite(CatLight, new(feet.X - size.X * CatLight.Pivot.X, feet.Y - size.Y * CatLight.Pivot.Y, size.X, size.Y), Color.White);
        }
    }
}
