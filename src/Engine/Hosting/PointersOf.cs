/*
 * Ties pointers to their world in a weak table, which does not keep the world alive; Get throws
 * for a world that Set has not been given.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;
using System.Runtime.CompilerServices;

namespace Hidamari.Engine.Hosting;

/// <summary>Finds the pointers of a running game from its components.</summary>
public static class PointersOf
{
    static readonly ConditionalWeakTable<World, Pointers> all = [];

    public static Pointers Get(World world) => all.TryGetValue(world, out var pointers)
        ? pointers
        : throw new InvalidOperationException("This world runs without a host, so nobody can touch it.");

    /// <summary>
    /// A second call for the same world replaces its pointers.
    /// </summary>
    internal static void Set(World world, Pointers pointers) => all.AddOrUpdate(world, pointers);
}
