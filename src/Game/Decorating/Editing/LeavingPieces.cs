/*
 * Shows the old picture of a piece rising and fading when its sprite changes. FollowAsync listens
 * to each picture of each piece, and FlyOff puts a copy of the old sprite where the piece stands
 * and animates it. For this the old sprite must still be loaded, so Hold asks for the pictures of
 * each piece at the start and after each reload.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>Lets a piece of furniture fly off when another one takes its place.</summary>
public sealed class LeavingPieces : Component
{
    const float Seconds = .3f, Rise = 2.2f;

    IAssetManager assets = null!;

    void Constructor(IAssetManager assetManager) => assets = assetManager;

    public Task FollowAsync(IEnumerable<FurnitureModelBase> furniture)
    {
        foreach (var piece in furniture)
        {
            // Pairwise speaks only from the second sprite on, so the first picture a piece
            // receives sends nothing off.
            foreach (var picture in piece.Pictures) picture.OnSprite.Pairwise().Subscribe(change => FlyOff(piece, change.Previous, change.Current)).AddTo(this);
            // A reload may bring another resource id, so the new pictures are held too, ready for
            // the next exchange. Nobody waits for this load.
            piece.OnReload.Subscribe(reloaded => { Hold(reloaded); assets.WaitAsync().Forget(); }).AddTo(this);
            Hold(piece);
        }
        return assets.WaitAsync();
    }

    /// <summary>The field gives a picture back as soon as it has the next one; this screen still needs it then.</summary>
    void Hold(FurnitureModelBase piece)
    {
        // The callback is empty because the sprite itself comes through OnSprite; the load only
        // keeps it in memory. Each side of a piece has a picture of its own.
        foreach (var picture in piece.Pictures) assets.Load<Sprite>(AssetPath.Furniture.GetFurnitureResourcePath(piece.ResourceId) + picture.Side, static _ => { });
    }

    void FlyOff(FurnitureModelBase piece, Sprite? old, Sprite? next)
    {
        // Nothing flies from a place that was empty, nor when the same sprite is set again.
        if (old == null || old == next) return;
        // One below the order of the dust and stars in LandingPuffs.
        var renderer = new SpriteRenderer { Sprite = old, Order = int.MaxValue - 1 };
        var leaving = new SceneObject("Leaving") { renderer };
        // Taken once at the start, so that the flight does not depend on what the piece does
        // meanwhile. The shift leads to the middle of the footprint across, as in LandingPuffs.
        var from = piece.FurnitureViewBase!.Transform.Position + new Vector3((piece.ContentSize.Width - piece.ContentSize.Depth) * GridController.SIZE_X / 2, 0, 0);
        leaving.Place(Object);
        FlyAsync().Forget();

        async Task FlyAsync()
        {
            await Tween.Run(renderer, Seconds, t =>
            {
                // Halfway, at t = .5, the picture is 1.1 up, at .925 of its size and at .45
                // opacity.
                leaving.Transform.Position = from + new Vector3(0, Rise * t, 0);
                leaving.Transform.LocalScale = new(1 - .15f * t, 1 - .15f * t, 1);
                renderer.Color = Color.White.WithAlpha((1 - t) * .9f);
            });
            leaving.Destroy();
        }
    }
}
