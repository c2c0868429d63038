using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Graphics;
using System.Numerics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// A picture behind a screen, which covers windows of any shape: new SceneObject("Wall", Place.Fill()) { new Backdrop(Backgrounds.Portrait) }.
/// It comes with the screen's other content.
/// </summary>
public sealed class Backdrop(string path = "") : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Where in its height the picture stays when some of it finds no room: 0 keeps the lower end, 1 the upper one.</summary>
    public float Held { get; init; } = .5f;

    void Constructor(IAssetManager assetManager)
    {
        if (path.Length > 0) assetManager.LoadPicture(path, sprite => Sprite = sprite);
    }

    protected override void Paint(DrawList list, Color color)
    {
        if (Sprite == null) return;
        var box = Place.Rect;
        var size = Sprite.Size * Math.Max(box.Width / Sprite.Size.X, box.Height / Sprite.Size.Y);
        var corner = box.Position + (box.Size - size) * new Vector2(.5f, Held);
        list.Sliced(Sprite, new(corner.X, corner.Y, size.X, size.Y), color);
    }
}
