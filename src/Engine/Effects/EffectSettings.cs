using System.Collections.Concurrent;
using System.Reflection;

namespace Hidamari.Engine.Effects;

/// <summary>What makes up the look of an effect: all properties of its own that can be written.</summary>
static class EffectSettings
{
    static readonly ConcurrentDictionary<Type, PropertyInfo[]> known = [];

    public static PropertyInfo[] Of(PostProcessComponent effect) => known.GetOrAdd(effect.GetType(),
        static type => [.. type.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly).Where(setting => setting.CanWrite)]);
}
