using Hidamari.Client.Presentation.Rigs.Brushing;

namespace Hidamari.Game.Brushing.Play;

/// <summary>Puts the cat on its cushion: where and how large depends on how it sits or lies.</summary>
public sealed class CatBed : Component
{
    /// <summary>Units of the interface for one unit of the world, in a window as high as the stage.</summary>
    public const float UnitsPerWorldUnit = 110.4f;

    public required Canvas Canvas { get; init; }

    /// <summary>In the game's order: where its origin lies on the stage, and its size against that of a cat on its side.</summary>
    static readonly (float X, float Y, float Size)[] places = [(540, 1490, 1.34f), (540, 1490, 1.34f), (540, 1440, 1.22f), (540, 1040, 1.16f), (500, 1050, 1)];

    public BrushingRigTemplate Lay(BrushingRigTemplate template, BrushingPose pose)
    {
        var (x, y, size) = places[(int)pose - 1];
        var cat = template.Object.CopyInto(Object);
        // The camera shows the same height in every window, the interface the same width.
        var scale = Canvas.ReferenceSize.Y / ((RectTransform)Canvas.Transform).Size.Y;
        cat.Transform.LocalPosition = new((x - Canvas.ReferenceSize.X / 2) / UnitsPerWorldUnit * scale, (Canvas.ReferenceSize.Y / 2 - y) / UnitsPerWorldUnit * scale, 0);
        cat.Transform.LocalScale *= size * scale;
        return cat.Get<BrushingRigTemplate>()!;
    }
}
