using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects;

/// <summary>Fog that drifts between things: the way from the player to each of them is followed through its clouds.</summary>
public sealed class VolumetricFog : LayerEffect
{
    public VolumetricFog()
    {
        (RenderTextureResRate, RayMarchSteps, ExtinctionCoef, Anisotropy, NoiseScale, Speed) = (.25f, 16, .5f, -.3f, .9f, 1);
        (BlurEnabled, BlurIterations, AddSceneColor, AmbientFog, LightIntensity) = (true, 2, true, .2f, 1);
        (FogInLightColor, FogInShadowColor) = (Color.Hex("#fff0d8"), Color.Hex("#a9b4d6"));
        (WindDirection, LightDirection) = (Vector2.UnitX, new(-.5f, -.8f));
    }

    /// <summary>0 is clear air.</summary>
    public float FogDensityCoef { get => Number(); set => Set(value, 0, 100); }

    /// <summary>Size of the picture in which the fog is drawn, against the whole.</summary>
    public float RenderTextureResRate { get => Number(); set => Set(value, .05f, 1); }
    public int RayMarchSteps { get => (int)Number(); set => Set(value, 1, 350); }

    /// <summary>How much light the fog swallows on its way.</summary>
    public float ExtinctionCoef { get => Number(); set => Set(value, 0, 10); }

    /// <summary>Below 0 the fog shines back to the light, above 0 away from it.</summary>
    public float Anisotropy { get => Number(); set => Set(value, -.95f, .95f); }

    /// <summary>Thins out towards the nearest floor when above 0.</summary>
    public float HeightDensityCoef { get => Number(); set => Set(value, 0, 10); }
    public float NoiseScale { get => Number(); set => Set(value, 0, 10); }
    public Vector2 WindDirection { get => Pair(); set => Set(value); }
    public float Speed { get => Number(); set => Set(value, 0, 10); }

    public Color FogInLightColor { get => Rgba(); set => Set(value); }
    public Color FogInShadowColor { get => Rgba(); set => Set(value); }
    public float AmbientFog { get => Number(); set => Set(value, 0, 1); }
    public float LightIntensity { get => Number(); set => Set(value, 0, 10); }

    /// <summary>Towards the light, on the picture.</summary>
    public Vector2 LightDirection { get => Pair(); set => Set(value); }

    public bool BlurEnabled { get => Number() > 0; set => Set(value); }
    public int BlurIterations { get => (int)Number(); set => Set(value, 0, 8); }

    /// <summary>Off, the fog is seen alone.</summary>
    public bool AddSceneColor { get => Number() > 0; set => Set(value); }

    public override bool IsActive => FogDensityCoef > 0;
    public override bool ReadsMarks => true;

    protected internal override void Render(EffectFrame frame) => Render(frame, RenderTextureResRate, BlurEnabled ? BlurIterations : 0, "clouds");
}
