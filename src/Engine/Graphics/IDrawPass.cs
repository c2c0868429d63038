namespace Hidamari.Engine.Graphics;

/// <summary>Works on everything that is already in the picture, such as a blur behind a dialog.</summary>
public interface IDrawPass
{
    /// <summary>The same number as long as it turns the same picture into the same result; none = each time may differ.</summary>
    ulong? Look => null;

    /// <summary>So little is left of what moves below it that some pictures a second are enough.</summary>
    bool HidesMotion => false;

    /// <param name="target">The picture, or none for the window.</param>
    void Run(GraphicsDevice device, RenderTarget? target);
}
