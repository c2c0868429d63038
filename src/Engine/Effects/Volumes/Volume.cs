using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Effects.Volumes;

/// <summary>Changes the effects of every camera that comes into its area; see <see cref="GroupRenderFeature.Camera"/>.</summary>
public sealed class Volume(params EffectSetup[] setups) : Component
{
    public IReadOnlyList<EffectSetup> Setups => setups;

    /// <summary>How much of the settings counts where they count most, from 0 to 1.</summary>
    public float Weight { get; set; } = 1;

    /// <summary>Higher ones change what lower ones have made; among equal ones, the last that was switched on.</summary>
    public float Priority { get; set; }

    /// <summary>As the object sees it; none = everywhere.</summary>
    public Rect? Area { get; set; }

    /// <summary>How far outside its area it begins to count, in units of the world.</summary>
    public float BlendDistance { get; set; }

    protected override void OnEnable() => VolumeList.Of(World).Add(this);
    protected override void OnDisable() => VolumeList.Of(World).Remove(this);

    /// <summary>How much of its settings counts at a place of the world.</summary>
    internal float ShareAt(Vector2 place)
    {
        var weight = Math.Clamp(Weight, 0, 1);
        if (Area is not { } area) return weight;
        var box = WorldBox.Of(area, Transform.Flat);
        var away = Vector2.Distance(place, Vector2.Clamp(place, box.Position, box.Position + box.Size));
        if (away == 0) return weight;
        return away < BlendDistance ? weight * (1 - away / BlendDistance) : 0;
    }
}
