using System.Runtime.CompilerServices;

namespace Hidamari.Game.Startup.Boot;

/// <summary>Brings the server's content up to date before each title: a window may stay open for many festivals. A program that brings a server along says how.</summary>
public sealed class ContentRenewal
{
    static readonly ConditionalWeakTable<World, ContentRenewal> all = [];

    public static ContentRenewal Of(World world) => all.GetValue(world, static _ => new());

    /// <summary>Runs on a worker. None where the server sees to its content itself.</summary>
    public Action? Work { get; set; }
}
