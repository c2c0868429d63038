/*
 * Draws one puzzle piece as four layers of the same sprite, each with a material of its own:
 * shadow, rim, card and ghost, from back to front. The constructor works out the cut from the
 * piece's row, column and sides. Lie, Hold and Fit then change the pose by way of Raise, which
 * moves the shadow and shows or hides the rim, and PlayEffect runs the flash.
 */
using System.Numerics;

namespace Hidamari.Game.MiniGames.Puzzle;

/// <summary>The look of a piece: its part of the picture, cut out, with a shadow; a white rim while somebody holds it, and a flash when it fits.</summary>
public sealed class PieceImage : Component, ICompound
{
    /// <summary>The pictures are larger than the cell by this much, so that there is room for the knobs.</summary>
    const float Scale = 1.6f;

    const float GlowDuration = .7f, GhostDuration = .7f, GhostScale = 1.3f, Light = .36f;

    static readonly Color shade = Color.Hex("#4a2c40");

    readonly SceneObject ghost;
    readonly Material piece, ghostMaterial, shadowMaterial;
    readonly Image shadow, rim;

    public PieceImage(Sprite picture, PieceModel model, int rows, int columns)
    {
        piece = MaterialOf(JigsawShaders.Piece, model);
        // The corner counts from the bottom while the model's rows count from the top, hence rows
        // - 1 - Row: with 3 rows and 4 columns, the piece in row 0, column 1 gets a size of (0.25,
        // 0.333) and a corner at (0.25, 0.667).
        Vector2 size = new(1f / columns, 1f / rows), corner = new(model.Column * size.X, (rows - 1 - model.Row) * size.Y);
        piece.Set("_UvParams", new Vector4(size, corner.X, corner.Y));
        piece.Set("_Center", new Vector4(corner + size / 2, 0, 0));
        piece.Set("_EmissionColor", Vector4.Zero);
        // Copied after the cut is set, so that the ghost shows the same part of the picture; the
        // additive blend then goes to the copy alone.
        ghostMaterial = piece.Copy();
        ghostMaterial.Blend = Blend.Add;
        shadowMaterial = MaterialOf(JigsawShaders.Shape, model);
        shadowMaterial.Set("_Softness", .1f);
        var rimMaterial = MaterialOf(JigsawShaders.Shape, model);
        rimMaterial.Set("_Grow", .03f);

        (shadow, rim) = (Layer(shadowMaterial), Layer(rimMaterial));
        ghost = LayerObject("Ghost", Layer(ghostMaterial));
        ghost.Active = false;
        _ = new SceneObject("Look", Place.Fill()) { this, LayerObject("Shadow", shadow), LayerObject("Rim", rim), LayerObject("Card", Layer(piece)), ghost };
        Lie();

        Image Layer(Material material) => new(picture) { Material = material, TakesTouches = false };
    }

    /// <summary>The outline of a piece for a shader.</summary>
    public static Material MaterialOf(Shader shader, PieceModel model)
    {
        var material = new Material(shader);
        material.Set("_ShapeTypes", new Vector4((int)model.Top, (int)model.Right, (int)model.Bottom, (int)model.Left));
        // The layers are drawn 1.6 times as large as the cell, so the cell itself takes up 1 / 1.6
        // = 0.625 of their width.
        material.Set("_InvScale", 1 / Scale);
        return material;
    }

    public static SceneObject LayerObject(string name, Image image)
    {
        var place = Place.Fill();
        place.LocalScale = new(Scale, Scale, 1);
        return new(name, place) { image };
    }

    public void Lie() => Raise(new(3, -6), .35f, .1f, 0);
    public void Hold() => Raise(new(10, -26), .34f, .2f, 1);
    /// <summary>
    /// With no darkness the shadow vanishes, so the piece lies flat in the picture.
    /// </summary>
    public void Fit() => Raise(Vector2.Zero, 0, .1f, 0);

    void Raise(Vector2 shift, float darkness, float softness, float rimAlpha)
    {
        ((RectTransform)shadow.Transform).AnchoredPosition = shift;
        shadow.Color = shade.WithAlpha(darkness);
        shadowMaterial.Set("_Softness", softness);
        rim.Alpha = rimAlpha;
    }

    /// <summary>The piece glows, and its light spreads.</summary>
    public void PlayEffect()
    {
        ghost.Active = true;
        Tween.Value(this, Light, 0, GlowDuration, light => piece.Set("_EmissionColor", new Vector4(light, light, light, 0)), Ease.InSine);
        Tween.Run(ghost, GhostDuration, t =>
        {
            // Grows from 1.6 to 1.6 * 1.3 = 2.08 while it fades; halfway it stands at 1.84 with an
            // alpha of 0.225.
            var size = Scale * float.Lerp(1, GhostScale, t);
            ghost.Transform.LocalScale = new(size, size, 1);
            ghost.Get<Image>()!.Alpha = .45f * (1 - t);
            if (t >= 1) ghost.Active = false;
        });
    }
}
