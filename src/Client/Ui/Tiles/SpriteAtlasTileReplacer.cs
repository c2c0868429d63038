using System.Diagnostics.CodeAnalysis;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Ui.Tiles;

/// <summary>Gives tile maps another look: each tile whose picture has a namesake in the atlas shows that one.</summary>
public sealed class SpriteAtlasTileReplacer(SpriteAtlas skinTilemapSpriteAtlas)
{
    /// <summary>None for a name that the atlas lacks.</summary>
    readonly Dictionary<string, Tile?> cachedSkinTiles = [];

    public void ReplaceTiles(TileMap target)
    {
        foreach (var tile in target.Tiles)
            if (TryGetOverwriteTile(tile.Sprite.Name, out var skin)) target.SwapTile(tile, skin);
    }

    /// <summary>The tile that stands in for all with that picture, on each map.</summary>
    public bool TryGetOverwriteTile(string spriteName, [NotNullWhen(true)] out Tile? skinTile)
    {
        if (!cachedSkinTiles.TryGetValue(spriteName, out skinTile))
            cachedSkinTiles[spriteName] = skinTile = skinTilemapSpriteAtlas.Find(spriteName) is { } sprite ? new(sprite) : null;
        return skinTile != null;
    }
}
