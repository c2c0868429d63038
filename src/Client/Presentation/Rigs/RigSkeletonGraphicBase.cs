using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>A figure in an interface, one unit of its skeleton for one of the interface.</summary>
public sealed class RigSkeletonGraphicBase : RigSkeletonBase
{
    protected override float Scale => 1;

    public FigureGraphic Graphic { get; private set; } = null!;

    public override void Initialize(SkeletonData data)
    {
        base.Initialize(data);
        Graphic = Object.Add(new FigureGraphic(Figure) { TakesTouches = false });
    }

    public override int GetPartsCount() => 1;

    /// <summary>In an interface, the order follows from the tree.</summary>
    public override void SetPartsOrder(ReadOnlySpan<int> orders) { }
}
