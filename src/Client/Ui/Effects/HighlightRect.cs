/*
 * Adds a round glow to an image by a shader that knows the image's shape. OnWake gives the image
 * the shared material if it has none, and Modify answers with this component's own copy, filled
 * with the current values, so that several lights can differ.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Effects;

/// <summary>Lets a soft light fall on a part of the image beside it.</summary>
public sealed class HighlightRect : Component, IMaterialModifier
{
    static readonly Material light = new(new("highlight", """
        uniform float _Intensity;
        uniform vec4 _Rect;
        uniform vec4 _Part;
        vec4 paint()
        {
            vec4 c = texture(picture, uv) * color;
            float distance = length(((uv - _Part.xy) / _Part.zw - _Rect.zw) * _Rect.xy);
            return vec4(c.rgb + c.a * _Intensity * smoothstep(1., 0., distance), c.a);
        }
        """));

    readonly Material own = light.Copy();

    /// <summary>Strength; size and middle as shares of the image.</summary>
    public float Scale { get; set; } = 1;
    public Vector2 Size { get; set; } = new(.1f);
    public Vector2 Position { get; set; } = new(.5f);

    Image Image => Object.Get<Image>()!;

    protected override void OnWake() => Image.Material ??= light;

    Material IMaterialModifier.Modify(Material material)
    {
        if (Image.Sprite is not { } sprite) return material;
        var (size, texture) = (Image.Place.Size, new Vector2(sprite.Texture.Width, sprite.Texture.Height));
        // The sprite's part of its texture, from 0 to 1, lets the shader turn uv into a place
        // within the sprite.
        var (corner, part) = (sprite.Source.Position / texture, sprite.Source.Size / texture);
        own.Set("_Intensity", Scale * .5f);
        // Both sizes are radii measured by the image's height: at 200 x 100 and .1 the factors are
        // 20 and 10, so the light ends 10 units from its middle either way.
        own.Set("_Rect", new Vector4(size.X / size.Y / Size.X, 1 / Size.Y, Position.X, Position.Y));
        own.Set("_Part", new Vector4(corner, part.X, part.Y));
        return own;
    }
}
