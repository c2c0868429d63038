using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Screens.Effects;

/// <summary>A cover of many-cornered tiles that comes and goes tile by tile.</summary>
public sealed class PolygonTileEffect : Graphic
{
    static readonly Shader shader = new("polygon tiles", """
        uniform float reversal, value, rotation, tiles;
        uniform vec2 size;

        vec2 random(vec2 cell)
        {
            vec3 p = fract(vec3(cell.xyx) * vec3(.1031, .1030, .0973));
            p += dot(p, p.yzx + 33.33);
            return fract((p.xx + p.yz) * p.zy);
        }

        vec4 paint()
        {
            float turn = radians(rotation);
            vec2 at = mat2(cos(turn), -sin(turn), sin(turn), cos(turn)) * (uv - .5) * size * sqrt(tiles / (size.x * size.y));
            vec2 tile = vec2(0.);
            float nearest = 9.;
            // Each place belongs to the nearest of points that are strewn over a grid.
            for (int x = -1; x <= 1; x++)
                for (int y = -1; y <= 1; y++)
                {
                    vec2 cell = floor(at) + vec2(x, y), way = cell + random(cell) - at;
                    if (dot(way, way) >= nearest) continue;
                    nearest = dot(way, way);
                    tile = cell;
                }
            float turns = random(tile + 7.).x * .8, shown = smoothstep(turns, turns + .2, value);
            return color * (reversal > 0. ? 1. - shown : shown);
        }
        """);

    readonly Material material = new(shader);

    /// <summary>From no tile at 0 to all at 1.</summary>
    public float Value { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>Shows the tiles that are away in place of those that are there.</summary>
    public bool IsReversalAlpha { get; set; }

    /// <summary>Degrees.</summary>
    public float RotateValue { get; set; }

    /// <summary>About so many tiles cover the element.</summary>
    public float NoiseFineness { get; set; } = 2000;

    /// <summary>A whole number at random, so that no two covers are alike; the upper end never comes.</summary>
    public void SetNoiseFineness(int min, int max) => NoiseFineness = Random.Shared.Next(min, max);

    protected override void Paint(DrawList list, Color color)
    {
        var box = Place.Rect;
        material.Set("value", Value);
        material.Set("reversal", IsReversalAlpha ? 1f : 0);
        material.Set("rotation", RotateValue);
        material.Set("tiles", Math.Max(1, NoiseFineness));
        material.Set("size", box.Size);
        var packed = color.Packed;
        var outer = list.Material;
        list.Material = material;
        list.Quads(null, [new(box.Position, new(0, 1), packed), new(new(box.Right, box.Y), Vector2.One, packed), new(new(box.Right, box.Top), Vector2.UnitX, packed), new(new(box.X, box.Top), Vector2.Zero, packed)]);
        list.Material = outer;
    }
}
