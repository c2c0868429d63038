/*
 * Keeps one window open and runs a new GameHost in it for each screen, the menu or an exhibit.
 * Leave stores the next screen in the static fields and quits the current host; Run reads them
 * once host.Run has returned. A host that ends without Leave ends the whole loop.
 */
using Hidamari.Engine.Input;
using Hidamari.Engine.Windows;

namespace Hidamari.Desktop.Gallery;

/// <summary>Exhibits in a window, to try them out.</summary>
static class LiveGallery
{
    static bool left;
    static Showing? chosen;

    /// <summary>One exhibit, or the menu of all: there a click opens one and Escape comes back.</summary>
    public static int Run(Showing? only)
    {
        using var window = Window.Open(new("Gallery"));
        var next = only;
        while (true)
        {
            // Disposed at the end of each round, while KeepsWindow leaves the window open for the
            // next host.
            using var host = new GameHost(window) { KeepsWindow = true };
            if (next == null) GalleryMenu.BuildAsync(host, [.. Showing.All.Select(showing => showing.Name)], name => Leave(host, Showing.All.First(showing => showing.Name == name))).Forget();
            else next.BuildAsync(host).Forget();
            if (next != null) Console.WriteLine($"{next.Name} is open.");
            var shown = next;
            next = null;
            // Only exhibits opened from the menu get this way back. It acts when Escape is
            // released.
            if (shown != null && only == null) host.World.Every(FramePhase.Begin, () => { if (host.Input.Events.Any(e => e is InputEvent.Key { Code: KeyCode.Escape, Down: false })) Leave(host, null); });
            // Without this, the true left by the last change of screen would make the loop go on
            // after a host that simply ended.
            left = false;
            host.Run();
            if (!left) return 0;
            next = chosen;
        }
    }

    static void Leave(GameHost host, Showing? next)
    {
        (left, chosen) = (true, next);
        AppLife.Of(host.World).Quit();
    }
}
