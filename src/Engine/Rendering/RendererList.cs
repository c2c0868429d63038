using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Rendering;

/// <summary>All running renderers of a world in the order of their switching on.</summary>
sealed class RendererList
{
    static readonly ConditionalWeakTable<World, RendererList> worlds = [];

    public static RendererList Of(World world) => worlds.GetValue(world, static _ => new());

    public readonly List<Renderer> All = [];

    public void Add(Renderer renderer) => All.Add(renderer);
    public void Remove(Renderer renderer) => All.Remove(renderer);
}
