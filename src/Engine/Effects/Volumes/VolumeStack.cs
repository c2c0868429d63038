using System.Numerics;
using System.Reflection;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Volumes;

/// <summary>Gives effects the settings that volumes want at a place. What no volume sets stays in the hands of the game.</summary>
sealed class VolumeStack
{
    /// <summary>What settings were before volumes changed them.</summary>
    readonly Dictionary<(PostProcessComponent Effect, PropertyInfo Setting), object?> own = [];

    /// <param name="volumes">Later ones change what earlier ones have made.</param>
    public void Blend(List<PostProcessComponent> effects, List<Volume> volumes, Vector2 place)
    {
        foreach (var ((effect, setting), value) in own) setting.SetValue(effect, value);
        own.Clear();
        foreach (var volume in volumes)
        {
            if (volume.ShareAt(place) is not (> 0 and var share)) continue;
            foreach (var setup in volume.Setups)
                foreach (var effect in effects)
                    if (effect.GetType() == setup.Kept.GetType()) Blend(effect, setup.Kept, share);
        }
    }

    void Blend(PostProcessComponent effect, PostProcessComponent wanted, float share)
    {
        foreach (var setting in EffectSettings.Of(wanted))
        {
            if (!wanted.Has(setting.Name)) continue;
            var now = setting.GetValue(effect);
            own.TryAdd((effect, setting), now);
            setting.SetValue(effect, Between(now, setting.GetValue(wanted), share));
        }
    }

    /// <summary>What has nothing in between, such as a switch or a picture, changes at once.</summary>
    static object? Between(object? from, object? to, float share) => (from, to) switch
    {
        (float a, float b) => float.Lerp(a, b, share),
        (int a, int b) => (int)MathF.Round(float.Lerp(a, b, share)),
        (Vector2 a, Vector2 b) => Vector2.Lerp(a, b, share),
        (Vector3 a, Vector3 b) => Vector3.Lerp(a, b, share),
        (Color a, Color b) => Color.Lerp(a, b, share),
        _ => to,
    };
}
