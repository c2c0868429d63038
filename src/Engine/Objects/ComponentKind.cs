using System.Collections.Concurrent;
using System.Reflection;

namespace Hidamari.Engine.Objects;

/// <summary>Which of the steps a type of component really has, so that the loop calls nobody in vain.</summary>
sealed record ComponentKind(bool Updates, bool StepsFixed, bool UpdatesLate, bool HearsFocus)
{
    static readonly ConcurrentDictionary<Type, ComponentKind> known = new();

    public static ComponentKind Of(Component component) => known.GetOrAdd(component.GetType(), static type => new(
        Overrides(type, "OnUpdate"), Overrides(type, "OnFixedStep"), Overrides(type, "OnLateUpdate"), Overrides(type, "OnFocusLost")));

    static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, [])!.DeclaringType != typeof(Component);
}
