using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Lights;

/// <summary>Light that falls into the lens from one side, and a coloured filter over the other, as painters of films use them.</summary>
public sealed class Flare : PostProcessComponent
{
    public Flare() => (FlareColor, ParaColor) = (Color.Black, Color.White);

    public Color FlareColor { get => Rgba(); set => Set(value); }

    /// <summary>As parts of the picture, from its upper left corner.</summary>
    public Vector2 FlarePosition { get => Pair(); set => Set(value); }

    /// <summary>1 is the height of the picture.</summary>
    public float FlareSize { get => Number(); set => Set(value, 0, 10); }

    /// <summary>White changes nothing.</summary>
    public Color ParaColor { get => Rgba(); set => Set(value); }
    public Vector2 ParaPosition { get => Pair(); set => Set(value); }
    public float ParaSize { get => Number(); set => Set(value, 0, 10); }

    public override bool IsActive => FlareSize > 0 || ParaSize > 0;
}
