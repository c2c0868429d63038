using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>A figure in the world, in one piece.</summary>
public class RigSkeletonAnimationBase : RigSkeletonBase
{
    protected List<FigureRenderer> Pieces { get; } = [];

    protected override float Scale => 1 / Player.Data.UnitsPerWorldUnit;

    public override void Initialize(SkeletonData data)
    {
        base.Initialize(data);
        AddPieces();
    }

    protected virtual void AddPieces() => Pieces.Add(Object.Add(new FigureRenderer(Figure)));

    public float Opacity
    {
        set
        {
            foreach (var piece in Pieces) piece.Color = Color.White.WithAlpha(value);
        }
    }

    public override int GetPartsCount() => Pieces.Count;

    public override void SetPartsOrder(ReadOnlySpan<int> orders)
    {
        for (var i = 0; i < Pieces.Count; i++) Pieces[i].Order = orders[i];
    }
}

/// <summary>A figure of the floor, in pieces between which a bowl, a seat or a counter fits.</summary>
public sealed class MainRigBase : RigSkeletonAnimationBase
{
    FigureRenderer[] again = [];

    protected override void AddPieces()
    {
        for (var piece = 0; piece < Player.PartCount; piece++) Pieces.Add(Object.Add(new FigureRenderer(Figure, piece)));
    }

    /// <summary>Shows the figure a second time, in other orders. It fades with the first; 0 takes it away.</summary>
    public void ShowAgain(ReadOnlySpan<int> orders, float opacity)
    {
        if (again.Length == 0 && opacity > 0) again = [.. Pieces.Select((_, piece) => Object.Add(new FigureRenderer(Figure, piece) { HasGround = false }))];
        for (var i = 0; i < again.Length; i++)
            (again[i].Enabled, again[i].Order, again[i].Color) = (opacity > 0, orders[i], Pieces[i].Color.WithAlpha(Pieces[i].Color.A * opacity));
    }
}
