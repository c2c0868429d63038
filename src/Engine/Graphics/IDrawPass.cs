namespace Hidamari.Engine.Graphics;

/// <summary>Works on everything that is already in the picture, such as a blur behind a dialog.</summary>
public interface IDrawPass
{
    /// <summary>The same number as long as it turns the same picture into the same result; none = each time may differ.</summary>
    ulong? Look => null;

    /// <param name="target">The picture, or none for the window.</param>
    void Run(GraphicsDevice device, RenderTarget? target);
}
