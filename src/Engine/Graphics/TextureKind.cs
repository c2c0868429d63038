namespace Hidamari.Engine.Graphics;

public enum TextureKind
{
    /// <summary>RGBA, uploaded once, with smaller copies so that it may be shown at any size.</summary>
    Picture,
    /// <summary>RGBA, changed again and again: frames of a movie.</summary>
    Changing,
    /// <summary>Letters in two bytes a pixel, see <see cref="GlyphMaterial"/>; grows while the game runs.</summary>
    Glyphs,
    /// <summary>Drawn by the graphics card, see <see cref="RenderTarget"/>.</summary>
    Target,
}
