/*
 * Fills a field with fruit pictures in a square grid. PrepareAsync loads the pictures first and
 * then plants them, and Plant gives each its place and a FendererFade that follows the camera. The
 * fading itself runs in that component, not in the view.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Samples.Fruits;

namespace Hidamari.Game.Samples.Fading;

/// <summary>A field of fruit that fades around a camera which the finger drags.</summary>
public sealed class FadeSampleScene : SampleScene<FadeSampleView>;

public sealed class FadeSampleLifetimeScope : LifetimeScopeBase;

public sealed class FadeSampleView : Component, ISceneView
{
    const int Rows = 8;
    const float Pitch = 2.6f;

    public required Transform CameraTransform { get; init; }
    public required SceneObject Field { get; init; }

    FruitFactory fruitFactory = null!;
    IAssetManager assetManager = null!;

    void Constructor(FruitFactory fruitFactory, IAssetManager assetManager) => (this.fruitFactory, this.assetManager) = (fruitFactory, assetManager);

    public async Task PrepareAsync()
    {
        // ToArray matters: a lazy query would make new presenters on each pass, and those planted
        // would not be those prepared.
        var fruits = fruitFactory.CreateAllFruits().Select(fruit => new FruitPresenter(new(fruit), assetManager)).ToArray();
        foreach (var fruit in fruits) fruit.Prepare();
        // Plant takes the sprite as it is at that moment, so the loads have to end first.
        await assetManager.WaitAsync();
        // Plants 17 × 17 fruits, with the same kind along each diagonal. The lowest sum, -8 - 8 +
        // 24 = 8, keeps the index from going negative.
        for (var row = -Rows; row <= Rows; row++)
            for (var column = -Rows; column <= Rows; column++) Plant(fruits[(row + column + 3 * Rows) % fruits.Length].FruitSprite, new(column * Pitch, row * Pitch, 0));
    }

    void Plant(Sprite? picture, Vector3 place)
    {
        // A picture is 2.6 × 0.8 = 2.08 wide, which leaves 0.52 between neighbours.
        var fruit = new SceneObject("Fruit") { new SpriteRenderer { Sprite = picture, Size = new Vector2(Pitch * .8f) }, new FendererFade { CameraTransform = CameraTransform } };
        fruit.Transform.LocalPosition = place;
        Field.Add(fruit);
    }
}
