/*
 * Lays out the sprites of the ground and its surrounding tiles as children of this component's
 * object. The asset manager has to be handed over through Constructor before PrepareAsync runs.
 * Objects are placed at once, while their sprites arrive through load callbacks that PrepareAsync
 * awaits at its end.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Assets.Sevrane;
using Hidamari.Game.Restaurant.Clock;
using static Hidamari.Game.Restaurant.Field.FieldConstant;

namespace Hidamari.Game.Restaurant.Field;

/// <summary>The floors with what lies around the house, by day and by night.</summary>
public sealed class FieldBackground : Component
{
    IAssetManager assets = null!;

    void Constructor(IAssetManager assetManager) => assets = assetManager;

    public async Task PrepareAsync(FieldId fieldId, TimeCycle timeCycle)
    {
        // Corner plus half the size gives the middle, which Add expects. Only the ground gets a
        // fixed size; tiles pass null.
        Add(FieldPictures.Ground, FieldPictures.Corner + new System.Numerics.Vector2(FieldPictures.Size / 2), BackGroundSize);
        for (var column = FieldPictures.FirstColumn; column <= FieldPictures.LastColumn; column++)
            for (var row = FieldPictures.FirstRow; row <= FieldPictures.LastRow; row++)
                Add(FieldPictures.Tile(column, row, night: false), FieldPictures.Middle(column, row), null);
        await assets.WaitAsync();
    }

    void Add(string picture, System.Numerics.Vector2 middle, System.Numerics.Vector2? size)
    {
        // A picture that the catalog lacks leaves no object behind, so the grid may have gaps.
        if (!assets.ExistsInCatalog(picture)) return;
        var renderer = new SpriteRenderer { Order = DEFAULT_ORDER_BACKGROUND, Size = size };
        var tile = new SceneObject(picture) { renderer };
        tile.Transform.LocalPosition = new(middle, 0);
        tile.Place(Object);
        assets.Load<Sprite>(picture, sprite => renderer.Sprite = sprite);
    }

    public void Show(TimeCycle timeCycle) { }
}
