using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Places;

/// <summary>Formulas for how much light small drops send on in each direction.</summary>
public enum MieScatteringApproximation
{
    HenyeyGreenstein, CornetteShanks, Schlick,

    /// <summary>The same in all directions.</summary>
    Off
}

public enum NoiseSource
{
    /// <summary>The clouds are the same at every distance.</summary>
    Texture2D,

    /// <summary>Other clouds at every distance, from the same picture.</summary>
    Texture3D,

    /// <summary>Needs no picture.</summary>
    Computed
}

/// <summary>Fog that drifts between things: the way from the player to each of them is followed through its clouds.</summary>
public sealed class VolumetricFog : LayerEffect
{
    /// <summary>After more seconds it was off, and the light has not turned meanwhile.</summary>
    const double LongestFrame = .25;

    double last;

    public VolumetricFog()
    {
        (RenderTextureResRate, RayMarchSteps, ExtinctionCoef, Anisotropy, NoiseScale, Speed) = (.25f, 16, .5f, -.3f, .9f, 1);
        (BlurEnabled, BlurIterations, AddSceneColor, AmbientFog, LightIntensity) = (true, 2, true, .2f, 1);
        (FogInLightColor, FogInShadowColor) = (Color.Hex("#fff0d8"), Color.Hex("#a9b4d6"));
        (WindDirection, LightDirection, FogWorldPosition, FogSize) = (Vector2.UnitX, new(-.5f, -.8f), new(.5f), 1);
        (UseRayleighScattering, RayleighScatteringCoef, MieScatteringCoef, ShadowsEnabled, BlurDepthFalloff, MoveSpeed) = (true, .003f, 1, true, 100, 2);
        (BlurOffsets, BlurWeights, LightColor, NoiseSource) = (new(1, 2, 3), new(.213f, .17f, .036f), Color.White, NoiseSource.Texture3D);
        (HeightDensityCoef, BaseHeightDensity) = (.7f, 1);
    }

    /// <summary>0 is clear air.</summary>
    public float FogDensityCoef { get => Number(); set => Set(value, 0, 100); }

    /// <summary>Fog only around a place, given as parts of the picture from its upper left corner.</summary>
    public bool LimitFogInSize { get => Number() > 0; set => Set(value); }
    public Vector2 FogWorldPosition { get => Pair(); set => Set(value); }

    /// <summary>1 is the height of the picture.</summary>
    public float FogSize { get => Number(); set => Set(value, .01f, 10); }

    /// <summary>Size of the picture in which the fog is drawn, against the whole.</summary>
    public float RenderTextureResRate { get => Number(); set => Set(value, .05f, 1); }
    public int RayMarchSteps { get => (int)Number(); set => Set(value, 1, 350); }

    /// <summary>How much light the fog swallows on its way.</summary>
    public float ExtinctionCoef { get => Number(); set => Set(value, 0, 10); }

    public MieScatteringApproximation MieScatteringApproximation { get => (MieScatteringApproximation)Number(); set => Set((int)value, 0, 3); }
    public float MieScatteringCoef { get => Number(); set => Set(value, 0, 10); }

    /// <summary>Light from the air itself, forwards and back alike.</summary>
    public bool UseRayleighScattering { get => Number() > 0; set => Set(value); }
    public float RayleighScatteringCoef { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Below 0 the fog shines back to the light, above 0 away from it.</summary>
    public float Anisotropy { get => Number(); set => Set(value, -.95f, .95f); }

    /// <summary>Lets the fog lie on the floor.</summary>
    public bool HeightFogEnabled { get => Number() > 0; set => Set(value); }

    /// <summary>How fast it thins out upwards from there.</summary>
    public float HeightDensityCoef { get => Number(); set => Set(value, 0, 10); }

    /// <summary>How thick it is right on the floor, against fog without height.</summary>
    public float BaseHeightDensity { get => Number(); set => Set(value, 0, 100); }

    public NoiseSource NoiseSource { get => (NoiseSource)Number(); set => Set((int)value, 0, 2); }

    /// <summary>Clouds, by their red; none lets the fog compute its own.</summary>
    public Texture? FogTexture
    {
        get => Picture();
        set
        {
            Set(value);
            Set(value != null, "hasFogTexture");
        }
    }
    public float NoiseScale { get => Number(); set => Set(value, 0, 10); }
    public Vector2 WindDirection { get => Pair(); set => Set(value); }
    public float Speed { get => Number(); set => Set(value, 0, 10); }

    public Color FogInLightColor { get => Rgba(); set => Set(value); }
    public Color FogInShadowColor { get => Rgba(); set => Set(value); }

    /// <summary>Fog in the light takes the colour of the light in place of its own.</summary>
    public bool UseLightColorForFog { get => Number() > 0; set => Set(value); }
    public Color LightColor { get => Rgba(); set => Set(value); }
    public float AmbientFog { get => Number(); set => Set(value, 0, 1); }
    public float LightIntensity { get => Number(); set => Set(value, 0, 10); }

    /// <summary>Towards the light, on the picture.</summary>
    public Vector2 LightDirection { get => Pair(); set => Set(value); }

    /// <summary>Turns the light, by degrees per second.</summary>
    public bool SunShouldMove { get => Number() > 0; set => Set(value); }
    public float MoveSpeed { get => Number(); set => Set(value, -360, 360); }

    /// <summary>Things keep the light from the fog behind them.</summary>
    public bool ShadowsEnabled { get => Number() > 0; set => Set(value); }

    public bool BlurEnabled { get => Number() > 0; set => Set(value); }
    public int BlurIterations { get => (int)Number(); set => Set(value, 0, 8); }

    /// <summary>Where three samples on each side lie, in pixels, and how much each counts.</summary>
    public Vector3 BlurOffsets { get => Triple(); set => Set(value); }
    public Vector3 BlurWeights { get => Triple(); set => Set(value); }

    /// <summary>Keeps the fog behind a thing from running over it.</summary>
    public float BlurDepthFalloff { get => Number(); set => Set(value, 0, 1000); }

    /// <summary>Off, the fog is seen alone.</summary>
    public bool AddSceneColor { get => Number() > 0; set => Set(value); }

    public override bool IsActive => FogDensityCoef > 0;
    public override bool ReadsMarks => true;

    protected internal override void Render(EffectFrame frame)
    {
        var seconds = frame.Time - last;
        last = frame.Time;
        if (SunShouldMove && seconds < LongestFrame)
            LightDirection = Vector2.Transform(LightDirection, Matrix3x2.CreateRotation(float.DegreesToRadians(MoveSpeed * (float)seconds)));
        Render(frame, RenderTextureResRate, BlurEnabled ? BlurIterations : 0, "clouds");
    }
}
