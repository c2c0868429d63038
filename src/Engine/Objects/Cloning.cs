using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Hidamari.Engine.Objects;

/// <summary>
/// Copies a tree: names, switches, components with their settings. References inside the tree point into the copy.
/// A component's settings are its fields, except readonly ones that hold an object of their own (subjects, caches): those are made anew
/// by its constructor. Lists are copied by their members.
/// </summary>
static class Cloning
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> fieldsOf = new();

    public static SceneObject Copy(SceneObject source)
    {
        var twins = new Dictionary<EngineObject, EngineObject>(ReferenceEqualityComparer.Instance);
        var copy = Frame(source, twins);
        foreach (var (original, twin) in twins)
            if (original is Component) CopySettings(original, twin, twins);
        copy.Name = source.Name + "(Clone)";
        return copy;
    }

    static SceneObject Frame(SceneObject source, Dictionary<EngineObject, EngineObject> twins)
    {
        var copy = new SceneObject(source.Name, (Transform)Make(source.Transform)) { Active = source.Active, Layer = source.Layer };
        twins[source] = copy;
        twins[source.Transform] = copy.Transform;
        foreach (var component in source.Components)
            if (component != source.Transform) twins[component] = copy.Add(Make(component));
        foreach (var child in source.Children) copy.Add(Frame(child, twins));
        return copy;
    }

    static Component Make(Component source) => (Component)(Activator.CreateInstance(source.GetType(), nonPublic: true)
        ?? throw new InvalidOperationException($"{source.GetType().Name} cannot be copied: it needs a constructor without parameters."));

    static void CopySettings(EngineObject from, EngineObject to, Dictionary<EngineObject, EngineObject> twins)
    {
        foreach (var field in fieldsOf.GetOrAdd(from.GetType(), FieldsOf))
        {
            var value = field.GetValue(from);
            if (field.IsInitOnly && value is not (null or ValueType or string or EngineObject))
            {
                if (value is IList { IsReadOnly: false, IsFixedSize: false } members && field.GetValue(to) is IList own) Refill(own, members, twins);
                continue;
            }
            field.SetValue(to, Twin(value, twins));
        }
    }

    static void Refill(IList own, IList members, Dictionary<EngineObject, EngineObject> twins)
    {
        own.Clear();
        foreach (var member in members) own.Add(Twin(member, twins));
    }

    static object? Twin(object? value, Dictionary<EngineObject, EngineObject> twins)
    {
        switch (value)
        {
            case EngineObject held:
                return twins.GetValueOrDefault(held, held);
            case Array { Rank: 1 } array:
                var copy = (Array)array.Clone();
                if (!array.GetType().GetElementType()!.IsValueType)
                    for (var i = 0; i < copy.Length; i++) copy.SetValue(Twin(array.GetValue(i), twins), i);
                return copy;
            case IList { IsFixedSize: false } list when list.GetType().IsGenericType && list.GetType().GetGenericTypeDefinition() == typeof(List<>):
                var fresh = (IList)Activator.CreateInstance(list.GetType())!;
                Refill(fresh, list, twins);
                return fresh;
            default:
                return value;
        }
    }

    /// <summary>All fields that the component and its bases declare, without those that say how alive it is.</summary>
    static FieldInfo[] FieldsOf(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var at = type; at != null && at != typeof(Component) && at != typeof(EngineObject); at = at.BaseType)
            fields.AddRange(at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(f => f.GetCustomAttribute<NotCopiedAttribute>() == null));
        fields.Add(typeof(Component).GetField("enabled", BindingFlags.Instance | BindingFlags.NonPublic)!);
        return [.. fields];
    }
}

/// <summary>Marks a field that a copy of the component must not take over.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;
