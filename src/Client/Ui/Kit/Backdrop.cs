using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// A picture behind a screen, which covers windows of any shape: new SceneObject("Wall", Place.Fill()) { new Backdrop(Backgrounds.Portrait) }.
/// It comes with the screen's other content.
/// </summary>
public sealed class Backdrop(string path = "") : Graphic
{
    public Sprite? Sprite { get; set; }

    void Constructor(IAssetManager assetManager)
    {
        if (path.Length > 0) assetManager.LoadPicture(path, sprite => Sprite = sprite);
    }

    protected override void Paint(DrawList list, Color color)
    {
        if (Sprite == null) return;
        var box = Place.Rect;
        var size = Sprite.Size * Math.Max(box.Width / Sprite.Size.X, box.Height / Sprite.Size.Y);
        var corner = box.Center - size / 2;
        list.Sliced(Sprite, new(corner.X, corner.Y, size.X, size.Y), color);
    }
}
