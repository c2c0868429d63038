/*
 * Loads the lamp's sprites once, sets one lamp on each mark, and then shows or hides them together
 * through the active state of their common parent.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Field;

/// <summary>The lamps on the tables, which are there only at night.</summary>
public sealed class FieldLamps : Component
{
    public required IReadOnlyList<Mark> Marks { get; init; }

    IAssetManager assets = null!;

    void Constructor(IAssetManager assetManager) => assets = assetManager;

    public async Task PrepareAsync(ContentDrawOrder drawOrder)
    {
        Object.Active = false;
        // Without marks, or without the lamp's sprite, no lamp is made. A missing pool stops
        // nothing: it is handed on as null.
        if (Marks.Count == 0 || await assets.LoadImmediatelyAsync<Sprite>(FieldPictures.TableLamp) is not { } sprite) return;
        var pool = await assets.LoadImmediatelyAsync<Sprite>(FieldPictures.LampPool);
        foreach (var mark in Marks)
        {
            var lamp = new FieldLamp();
            new SceneObject("Lamp") { lamp }.Place(Object);
            lamp.Initialize(mark, sprite, pool, drawOrder);
        }
    }

    public void Show(TimeCycle timeCycle) => Object.Active = timeCycle == TimeCycle.Night;
}
