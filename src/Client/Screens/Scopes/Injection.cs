using System.Collections.Concurrent;
using System.Reflection;
using Autofac;

namespace Hidamari.Client.Screens.Scopes;

/// <summary>
/// Hands services to scene components through their methods named Constructor or Construct, those of base classes first. A parameter
/// with a default value may go without its service.
/// </summary>
public static class Injection
{
    static readonly ConcurrentDictionary<Type, MethodInfo[]> methods = new();

    /// <summary>All components of a tree. Parts with a scope of their own get their services from that.</summary>
    internal static void InjectTree(this ILifetimeScope container, SceneObject root, LifetimeScope owner)
    {
        if (root.Get<LifetimeScope>() is { } other && other != owner) return;
        for (var i = 0; i < root.Components.Count; i++) container.InjectInto(root.Components[i]);
        for (var i = 0; i < root.Children.Count; i++) container.InjectTree(root.Children[i], owner);
    }

    public static void InjectInto(this ILifetimeScope container, object target)
    {
        foreach (var method in methods.GetOrAdd(target.GetType(), Find))
        {
            object?[] arguments = [.. method.GetParameters().Select(parameter => Resolve(container, target, parameter))];
            method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
    }

    static object? Resolve(ILifetimeScope container, object target, ParameterInfo parameter)
    {
        if (container.TryResolve(parameter.ParameterType, out var service)) return service;
        if (parameter.HasDefaultValue) return parameter.DefaultValue;
        throw new InvalidOperationException($"{target.GetType().Name} needs a {parameter.ParameterType.Name}, which its scope does not know.");
    }

    static MethodInfo[] Find(Type type)
    {
        var found = new List<MethodInfo>();
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
            found.InsertRange(0, at.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(method => method.Name is "Constructor" or "Construct" && method.GetBaseDefinition() == method));
        return [.. found];
    }
}
