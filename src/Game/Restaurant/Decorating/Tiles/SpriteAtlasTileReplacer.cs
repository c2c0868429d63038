using Hidamari.Engine.Containers;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Restaurant.Decorating.Tiles;

/// <summary>Gives tile maps another look: each tile whose picture has a namesake in the atlas shows that one.</summary>
public sealed class SpriteAtlasTileReplacer(SpriteAtlas skinTilemapSpriteAtlas)
{
    /// <summary>None for a name that the atlas lacks.</summary>
    readonly Dictionary<string, Tile?> cachedSkinTiles = [];

    public void ReplaceTiles(TileMap target)
    {
        foreach (var tile in target.Tiles)
            if (FindSkinTile(tile.Sprite.Name) is { } skin) target.SwapTile(tile, skin);
    }

    Tile? FindSkinTile(string spriteName)
    {
        if (!cachedSkinTiles.TryGetValue(spriteName, out var tile))
            cachedSkinTiles[spriteName] = tile = skinTilemapSpriteAtlas.Find(spriteName) is { } sprite ? new(sprite) : null;
        return tile;
    }
}
