using System.Reflection;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Containers;

/// <summary>
/// A scene written in code. The pack carries an item of its name, so that its pictures are there and decoded before it is built;
/// then <see cref="ContentLibrary.Sprite"/> gives them at once.
/// </summary>
public interface ISceneLayout
{
    string Name { get; }

    /// <summary>Pictures and atlases that it shows.</summary>
    IEnumerable<string> Needs { get; }

    void Build(Scene scene);
}

/// <summary>A template written in code; see <see cref="ISceneLayout"/>.</summary>
public interface ITemplateLayout
{
    /// <summary>The load path, such as "Prefab/Particles/gacha_select_bg_particle_1".</summary>
    string Name { get; }
    IEnumerable<string> Needs { get; }
    SceneObject Build();
}

public static class SceneLayouts
{
    /// <summary>An object of every class in the assembly that has the interface and a constructor without parameters.</summary>
    public static IEnumerable<T> Find<T>(Assembly assembly) => assembly.GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(T)) && type.GetConstructor(Type.EmptyTypes) != null)
        .OrderBy(type => type.FullName, StringComparer.Ordinal)
        .Select(type => (T)Activator.CreateInstance(type)!);

    /// <summary>Makes the scenes and templates of an assembly known to the running game.</summary>
    public static void Register(World world, Assembly assembly)
    {
        foreach (var scene in Find<ISceneLayout>(assembly)) world.Scenes.Register(scene.Name, scene.Build);
        foreach (var template in Find<ITemplateLayout>(assembly)) world.Content.Templates.Register(template.Name, template.Build);
    }
}
