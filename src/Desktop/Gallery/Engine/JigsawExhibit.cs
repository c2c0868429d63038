/*
 * Cuts one picture into twelve jigsaw pieces, three across and four down. BuildAsync draws the
 * picture from its recipe, and Piece works out for each cell the shape of its sides, its part of
 * the picture and its place. The shaders do the cutting, so all pieces share one sprite and differ
 * only in their materials. The last row lies apart, turned and with shadows.
 */
using System.Numerics;
using Hidamari.ContentPack.Art.Scenes;
using Hidamari.Engine.Graphics;

namespace Hidamari.Desktop.Gallery.Engine;

/// <summary>A picture cut into pieces, some in their places and some apart, with the shadows that they throw.</summary>
sealed class JigsawExhibit : IExhibit
{
    const int Columns = 3, Rows = 4;
    const float Cell = 270, Scale = 1.6f;

    public string Name => "jigsaw";
    public bool IsWordless => true;
    public double Seconds => .1;

    public async Task BuildAsync(GameHost host)
    {
        await Paper.OpenAsync(host.World);
        var picture = Drawn.Sprite(new StoryPictures().Pictures.First(picture => picture.Path.EndsWith("puzzle_1", StringComparison.Ordinal)));
        var canvas = Paper.Canvas("Jigsaw").Place(null);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++) canvas.Add(Piece(picture, row, column));
    }

    static SceneObject Piece(Sprite picture, int row, int column)
    {
        // Knobs and holes in turn, so that neighbours fit.
        float Side(bool isBorder, bool isKnob) => isBorder ? 1 : isKnob ? 2 : 0;
        // Even pieces have knobs above and below and holes at the sides, odd ones the reverse. So
        // piece (0, 0) has a hole (0) on its right, where (0, 1) has a knob (2). The vector runs
        // top, right, bottom, left.
        var even = (row + column) % 2 == 0;
        Vector4 sides = new(Side(row == 0, even), Side(column == Columns - 1, !even), Side(row == Rows - 1, even), Side(column == 0, !even));
        // The picture's rows count from below: row 0 starts at (4 - 1 - 0) / 4 = .75, the top
        // quarter.
        Vector2 size = new(1f / Columns, 1f / Rows), corner = new(column * size.X, (Rows - 1 - row) * size.Y);
        // Card and shadow get the same sides and scale, or their outlines would differ.
        Material Cut(Shader shader)
        {
            var material = new Material(shader);
            material.Set("_ShapeTypes", sides);
            material.Set("_InvScale", 1 / Scale);
            return material;
        }
        Material piece = Cut(JigsawShaders.Piece), shadow = Cut(JigsawShaders.Shape);
        piece.Set("_UvParams", new Vector4(size, corner.X, corner.Y));
        piece.Set("_Center", new Vector4(corner + size / 2, 0, 0));
        shadow.Set("_Softness", .12f);
        var isApart = row == Rows - 1;
        // Squares of 270 × 1.6 = 432 stand 270 apart, so they overlap and knobs reach into their
        // neighbours.
        var place = Place.TopLeft(270 + column * Cell, 350 + row * Cell + (isApart ? 190 : 0), Cell * Scale, Cell * Scale);
        // Gives -9, -3 and 3 degrees.
        if (isApart) place.LocalAngle = column * 6 - 9;
        var made = new SceneObject("piece", place);
        // Added before the card, so that it is drawn beneath it.
        if (isApart) made.Add(new SceneObject("shadow", Place.Fill(8, 14, -8, -14)) { new Image(picture) { Material = shadow, Color = Color.Hex("#4a2c4070") } });
        made.Add(new SceneObject("card", Place.Fill()) { new Image(picture) { Material = piece } });
        return made;
    }
}
