using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Containers;

/// <summary>Sprites that share textures, so that many of them cost one draw call. They are found by their exact names.</summary>
public sealed class SpriteAtlas(string name, IEnumerable<Sprite> sprites)
{
    readonly Dictionary<string, Sprite> byName = sprites.ToDictionary(sprite => sprite.Name);

    public string Name { get; } = name;
    public IReadOnlyCollection<Sprite> Sprites => byName.Values;

    public Sprite? Find(string name) => byName.GetValueOrDefault(name);
}
