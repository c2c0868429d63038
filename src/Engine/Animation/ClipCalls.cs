/*
 * Delivers a clip event by calling, through reflection, the method of that name on the components
 * of a scene object. Call asks the shared cache for each component type and name, and Find fills
 * it on a miss. A failed search is cached as null too, so it is not repeated.
 */
using System.Collections.Concurrent;
using System.Reflection;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Animation;

/// <summary>Calls the methods that clip events name.</summary>
static class ClipCalls
{
    static readonly ConcurrentDictionary<(Type, string), MethodInfo?> methods = new();

    public static void Call(SceneObject target, ClipEvent happening)
    {
        var heard = false;
        for (var i = 0; i < target.Components.Count; i++)
        {
            var component = target.Components[i];
            if (methods.GetOrAdd((component.GetType(), happening.Method), Find) is not { } method) continue;
            heard = true;
            // A method without parameters is called without the event's argument; otherwise the
            // argument is passed, even when it is null.
            var arguments = method.GetParameters().Length == 0 ? null : new[] { happening.Argument };
            // Exceptions arrive unwrapped, so the report shows the method's own one, and the
            // remaining components still get their call.
            try { method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, arguments, null); }
            catch (Exception e) { Unobserved.Report(e); }
        }
        if (!heard) Log.Warning($"Nobody on {target.Name} hears the clip event {happening.Method}.");
    }

    static MethodInfo? Find((Type Type, string Name) key)
    {
        // Reflection on a derived type leaves out private methods of its bases, so each level is
        // searched by itself, the most derived first.
        for (var type = key.Type; type != null && type != typeof(Component); type = type.BaseType)
            if (type.GetMethod(key.Name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly) is { } method)
                return method;
        return null;
    }
}
