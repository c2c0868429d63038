/*
 * Builds a lamp from its mark: the lamp's sprite is sorted among the things on the field, while
 * its pool of light stays on a fixed order.
 */
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Field;

/// <summary>A paper lamp that somebody puts on a table when the restaurant has closed.</summary>
public sealed class FieldLamp : ContentBase
{
    static readonly ContentSize size = new(1, 3, 1);

    readonly SpriteRenderer renderer = new();

    public void Initialize(Mark mark, Sprite sprite, Sprite? pool, ContentDrawOrder drawOrder)
    {
        renderer.Sprite = sprite;
        Object.Add(renderer);
        // Lands on 1,000,002, above the night's shade and glow; SetDrawOrder leaves it there.
        Object.Add(new SpriteRenderer { Sprite = pool, Blend = Blend.Add, Order = FieldLight.Order + 2 });
        Transform.LocalPosition = new(mark.Place, 0);
        // The casts drop any fraction, so 3.7 would give 3.
        var cell = new Cell((int)mark.Cell[0], (int)mark.Cell[1], mark.Level);
        InitializeContentBase(cell, size, default, ContentRect.Of(cell));
        drawOrder.Register(this);
    }

    public override void SetDrawOrder(int baseOrder) => renderer.Order = baseOrder;
}
