using System.Numerics;

namespace Hidamari.Client.Ui.Effects;

/// <summary>The quiet pattern behind plain screens, which drifts without end.</summary>
public sealed class BgCommon : Component, ICompound
{
    readonly Image image;
    readonly RectTransform pattern;

    /// <param name="scroll">Units a second to the right and upwards.</param>
    public BgCommon(RectTransform place, string sprite, Vector2 scroll)
    {
        image = Kit.Pictures.Of(sprite);
        image.Kind = ImageKind.Tiled;
        Scroll = scroll;
        pattern = Place.Fill();
        _ = new SceneObject("Background", place) { this, new ClipBox(), new SceneObject("Pattern", pattern) { image } };
    }

    public Vector2 Scroll { get; set; }

    protected override void OnUpdate()
    {
        if (image.Sprite is not { } tile) return;
        // One tile larger on each side than what is seen; after one tile it starts again.
        var time = World.Clock.Time;
        pattern.StoredSize = tile.Size * 2;
        pattern.AnchoredPosition = new((float)(Scroll.X * time % tile.Size.X), (float)(Scroll.Y * time % tile.Size.Y));
    }
}
