namespace Hidamari.Engine.Graphics;

/// <summary>
/// A way of colouring pixels, in GLSL 3.30. The text declares its values (<c>uniform float strength;</c>) and a function
/// <c>vec4 paint()</c> that returns a premultiplied colour. It may use <c>picture</c> (the texture that is drawn), <c>uv</c> (the place
/// in it, from the upper left corner), <c>color</c> and <c>added</c> (those of the vertices). The card sees it when it is first used.
/// </summary>
public sealed record Shader(string Name, string Text);
