/*
 * Ends the game through the AppLife of the current world.
 */
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Core.Platforms;

public static class ApplicationHelper
{
    public static void SafeQuit() => AppLife.Of(World.Current).Quit();
}
