/*
 * Keeps a separate list of volumes for each world, without keeping that world in memory, and sorts
 * it afresh on request.
 */
using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Effects.Volumes;

/// <summary>All running volumes of a world.</summary>
sealed class VolumeList
{
    static readonly ConditionalWeakTable<World, VolumeList> worlds = [];

    readonly List<Volume> all = [], sorted = [];

    public static VolumeList Of(World world) => worlds.GetValue(world, static _ => new());

    public void Add(Volume volume) => all.Add(volume);
    public void Remove(Volume volume) => all.Remove(volume);

    /// <summary>From the lowest priority up; equal ones as they came.</summary>
    public List<Volume> Sort()
    {
        sorted.Clear();
        foreach (var volume in all)
        {
            // Stepping back only past greater priorities keeps equals in order: after 1 and 5,
            // another 1 lands at index 1.
            var at = sorted.Count;
            while (at > 0 && sorted[at - 1].Priority > volume.Priority) at--;
            sorted.Insert(at, volume);
        }
        // This list is reused: the next call empties and refills it.
        return sorted;
    }
}
