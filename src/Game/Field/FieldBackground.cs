using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field;

/// <summary>The floors with what lies around the house, by day and by night. Only what the camera comes near to is loaded.</summary>
public sealed class FieldBackground : Component
{
    /// <summary>Units around the view in which tiles are fetched, and beyond which they go.</summary>
    const float Near = 6, Far = 24;

    /// <summary>Seconds for which a tile may be missing before the player's eyes.</summary>
    const double Patience = .2;

    /// <summary>What shows beyond the tiles.</summary>
    static readonly Color meadow = Color.Hex("#cadba8"), street = Color.Hex("#e9c794");

    public required Camera Camera { get; init; }

    readonly List<Tile> tiles = [];
    IAssetManager assets = null!;
    bool isNight;

    void Constructor(IAssetManager assetManager) => assets = assetManager;

    /// <summary>Ends when all is there that the camera sees.</summary>
    public async Task PrepareAsync(FieldId fieldId, TimeCycle timeCycle)
    {
        isNight = timeCycle == TimeCycle.Night;
        Camera.Background = fieldId == FieldId.Stall ? street : meadow;
        if (fieldId == FieldId.Stall) tiles.Add(new(_ => FieldPictures.StallGround, FieldPictures.StallMiddle, FieldPictures.StallSize));
        else
            for (var column = FieldPictures.FirstColumn; column <= FieldPictures.LastColumn; column++)
                for (var row = FieldPictures.FirstRow; row <= FieldPictures.LastRow; row++)
                {
                    var (c, r) = (column, row);
                    tiles.Add(new(night => FieldPictures.Tile(c, r, night), FieldPictures.Middle(c, r), new(FieldPictures.TileSize)));
                }
        foreach (var tile in tiles) tile.Object.Place(Object);
        await Task.WhenAll(tiles.Where(tile => Camera.View.Grow(Near).Overlaps(tile.Box)).Select(tile => tile.ShowAsync(assets, isNight, ahead: null)));
    }

    public void Show(TimeCycle timeCycle) => isNight = timeCycle == TimeCycle.Night;

    protected override void OnLateUpdate()
    {
        var ahead = DrawingAhead.Of(World);
        Rect near = Camera.View.Grow(Near), far = Camera.View.Grow(Far);
        foreach (var tile in tiles)
        {
            if (!Camera.View.Overlaps(tile.Box)) tile.OutOfSightAt = World.Clock.RealTime;
            if (near.Overlaps(tile.Box)) tile.ShowAsync(assets, isNight, ahead).Forget();
            else if (!far.Overlaps(tile.Box)) tile.Drop(assets);
        }
    }

    sealed class Tile
    {
        readonly string day, night;
        readonly SpriteRenderer renderer;
        string? shown, wanted;

        public Tile(Func<bool, string> path, Vector2 middle, Vector2 size)
        {
            (day, night) = (path(false), path(true));
            renderer = new() { Order = FieldConstant.DEFAULT_ORDER_BACKGROUND, Size = size, IsGround = true };
            Box = new(middle.X - size.X / 2, middle.Y - size.Y / 2, size.X, size.Y);
            Object = new("Ground") { renderer };
            Object.Transform.LocalPosition = new(middle, 0);
        }

        public SceneObject Object { get; }
        public Rect Box { get; }

        /// <summary>When the camera did not see it for the last time.</summary>
        public double OutOfSightAt { get; set; }

        /// <summary>The old look stays until the new one is there.</summary>
        /// <param name="ahead">None shows it as soon as it is loaded, whatever that frame takes.</param>
        public Task ShowAsync(IAssetManager assets, bool isNight, DrawingAhead? ahead)
        {
            var next = isNight ? night : day;
            return next == wanted ? Task.CompletedTask : LoadAsync(assets, next, ahead);
        }

        async Task LoadAsync(IAssetManager assets, string next, DrawingAhead? ahead)
        {
            wanted = next;
            var sprite = await assets.LoadImmediatelyAsync<Sprite>(next);
            if (sprite != null && ahead != null) await PrepareAsync(ahead.PrepareAsync(sprite.Texture));
            // The screen went meanwhile, and its pictures with it.
            if (!renderer.Exists()) return;
            if (wanted != next)
            {
                assets.Unload(next);
                return;
            }
            if (shown != null) assets.Unload(shown);
            (shown, renderer.Sprite) = (next, sprite);
        }

        /// <summary>On a slow machine many pictures wait in line. One long frame is better than figures that walk over nothing.</summary>
        async Task PrepareAsync(Task drawing)
        {
            drawing.Forget();
            await Wait.Until(() => drawing.IsCompleted || shown == null && renderer.Exists() && renderer.World.Clock.RealTime - OutOfSightAt > Patience);
        }

        public void Drop(IAssetManager assets)
        {
            wanted = null;
            if (shown == null) return;
            renderer.Sprite = null;
            assets.Unload(shown);
            shown = null;
        }
    }
}
