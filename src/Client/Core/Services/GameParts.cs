using System.Reflection;
using Hidamari.Engine.Containers;

namespace Hidamari.Client.Core.Services;

/// <summary>Marks an assembly whose screens, dialogs, records and services belong to the game.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class GamePartAttribute : Attribute;

/// <summary>Everything that announces itself by its base class, in whichever part of the game it lies.</summary>
public static class GameParts
{
    static readonly Lazy<Assembly[]> all = new(() =>
        [.. AppDomain.CurrentDomain.GetAssemblies().Where(assembly => assembly.IsDefined(typeof(GamePartAttribute))).OrderBy(assembly => assembly.FullName, StringComparer.Ordinal)]);

    /// <summary>Asked for only when the game runs, so that all parts are loaded.</summary>
    public static Assembly[] Assemblies => all.Value;

    /// <summary>All classes of which there can be objects. The container's own search takes forty milliseconds longer, in which the picture stands still.</summary>
    public static IEnumerable<Type> Classes => Assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => type is { IsClass: true, IsAbstract: false });

    /// <summary>An object of every class that is a <typeparamref name="T"/> and has a constructor without parameters.</summary>
    public static IEnumerable<T> Find<T>() => Assemblies.SelectMany(SceneLayouts.Find<T>);
}
