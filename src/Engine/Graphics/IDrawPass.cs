namespace Hidamari.Engine.Graphics;

/// <summary>Works on everything that is already in the picture, such as a blur behind a dialog.</summary>
public interface IDrawPass
{
    /// <param name="target">The picture, or none for the window.</param>
    void Run(GraphicsDevice device, RenderTarget? target);
}
