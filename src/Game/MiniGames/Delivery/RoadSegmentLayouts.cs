using System.Numerics;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>A part of the market street with or without something in the way. Stages dress it in their own tileset.</summary>
/// <param name="part">Index of <see cref="RunSprites.Parts"/>.</param>
/// <param name="thing">What stands on the road, or none.</param>
/// <param name="reach">Half the length and half the width of what the runner must not touch, in units of the world; none for what she may run through.</param>
public abstract class RoadSegmentLayout(string name, int part, string? thing = null, Vector2? reach = null) : ITemplateLayout
{
    const string Plain = "CatRun/Tilesets/catrun_tileset_1";
    const int RoadLength = 3;

    /// <summary>The runner is one of the things: who is farther up the street lies behind.</summary>
    public const int GroundOrder = 0, ShadowOrder = 50, ThingOrder = 100;

    /// <summary>The second number tells how much a figure in the air is farther in front than its picture.</summary>
    public static readonly Vector3 SortAxis = new(0, 1, .49f);

    /// <summary>From the size of figures in the restaurant.</summary>
    public const float CatSize = .8f;

    public static readonly Vector3 ShadowSize = new(2, .88f, 1);

    public string Name => AssetPath.CatRun.GetRoadSegmentTemplatePaths(name);
    public IEnumerable<string> Needs => [Plain];

    public SceneObject Build()
    {
        var tiles = World.Current.Content.Find<SpriteAtlas>(Plain) ?? throw new InvalidDataException($"{Name} needs {Plain}.");
        var cell = RunSprites.Step * 2 / RoadLength;
        var start = cell * .25f;
        var ground = new TileMap { AxisX = cell, Order = GroundOrder, [0, 0] = TileOf(RunSprites.Parts[part]) };
        var segment = new SceneObject(name) { new SceneObject("Street", At(start)) { ground } };
        if (thing == null)
        {
            segment.Add(new CatRunRoadSegment { TileMaps = [ground], CellSize = cell, Length = RoadLength });
            return segment;
        }
        var middle = start + RunSprites.Step / 2;
        var things = new TileMap { AxisX = cell, Order = ThingOrder, [0, 0] = TileOf(thing) };
        segment.Add(new SceneObject(thing, At(middle)) { things });
        segment.Add(new CatRunRoadSegment { TileMaps = [ground, things], CellSize = cell, Length = RoadLength });
        if (reach is { } half) segment.Add(new PolygonShape { Points = Outline(middle, half) });
        return segment;

        Tile TileOf(string sprite) => new(tiles.Find(sprite) ?? throw new InvalidDataException($"{Plain} has no {sprite}."));
    }

    static Transform At(Vector2 place) => new() { LocalPosition = new(place, 0) };

    /// <summary>A lozenge on the floor, against the clock.</summary>
    static Vector2[] Outline(Vector2 middle, Vector2 half)
    {
        var along = Vector2.Normalize(RunSprites.Step);
        var across = along with { Y = -along.Y };
        return [middle - along * half.X - across * half.Y, middle + along * half.X - across * half.Y, middle + along * half.X + across * half.Y, middle - along * half.X + across * half.Y];
    }
}

public sealed class PlainStreet() : RoadSegmentLayout("street_plain", 0);
public sealed class FlowerStreet() : RoadSegmentLayout("street_flowers", 2);
public sealed class CrateStreet() : RoadSegmentLayout("street_crates", 1, RunSprites.Crates, new(.55f, .45f));
public sealed class PuddleStreet() : RoadSegmentLayout("street_puddle", 0, RunSprites.Puddle, new(.8f, .5f));
public sealed class BarrelStreet() : RoadSegmentLayout("street_barrels", 2, RunSprites.Barrels, new(.55f, .45f));
public sealed class CartStreet() : RoadSegmentLayout("street_cart", 1, RunSprites.Cart, new(.95f, .5f));
