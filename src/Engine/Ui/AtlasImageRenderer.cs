using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Ui;

/// <summary>Lets the sprite renderer beside an image show the same sprite, for parts of the interface that also stand in the world.</summary>
public sealed class AtlasImageRenderer : Component
{
    protected override void OnLateUpdate() => Object.Get<SpriteRenderer>()!.Sprite = Object.Get<Image>()!.Sprite;
}
