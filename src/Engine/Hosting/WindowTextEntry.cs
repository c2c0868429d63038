/*
 * Turns each change of the text area into starting, moving or stopping text entry at the window;
 * the last area is remembered, so setting it again does nothing.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Hosting;

/// <summary>Lets text fields write through a window.</summary>
sealed class WindowTextEntry(Window window, Stage stage) : ITextEntry
{
    Rect? shown;

    public Rect? Area
    {
        set
        {
            if (value == shown) return;
            if (value is not { } box) window.StopText();
            else
            {
                // Back from reduced pixels to the window's: at detail .5, x 100 becomes 200.
                var area = Rect.Between(box.Position / stage.Detail, (box.Position + box.Size) / stage.Detail);
                if (shown == null) window.StartText(area, 0);
                else window.MoveText(area, 0);
            }
            shown = value;
        }
    }

    public string Clipboard { get => window.Clipboard; set => window.Clipboard = value; }
}
