/*
 * Holds a fixed set of three fruits and three boxes in memory and hands them out whole or by id.
 * The container keeps a single factory, so its users get the same objects.
 */
namespace Hidamari.Game.Samples.Fruits;

public sealed record Fruit(int FruitId, string FruitName)
{
    public override string ToString() => $"{nameof(FruitId)}: {FruitId}, {nameof(FruitName)}: {FruitName}";
}

public sealed record FruitBox(int FruitBoxId, string FruitBoxName, Fruit[] Fruits)
{
    /// <summary>
    /// Gives the number of fruits, not their names: box 2 ends in "Fruits: 2".
    /// </summary>
    public override string ToString() => $"{nameof(FruitBoxId)}: {FruitBoxId}, {nameof(FruitBoxName)}: {FruitBoxName}, {nameof(Fruits)}: {Fruits.Length}";
}

/// <summary>Things simpler than those of the game, for screens that show how screens are built.</summary>
public sealed class FruitFactory
{
    readonly Fruit[] allFruits;
    readonly FruitBox[] allFruitBoxes;

    public FruitFactory()
    {
        Fruit apple = new(1, "apple"), orange = new(2, "orange"), peach = new(3, "peach");
        allFruits = [apple, orange, peach];
        allFruitBoxes = [new(1, "FruitBox 1", [apple]), new(2, "FruitBox 2", [orange, peach]), new(3, "FruitBox 3", [apple, orange, peach])];
    }

    /// <summary>
    /// The array itself, not a copy, so callers must only read it.
    /// </summary>
    public Fruit[] CreateAllFruits() => allFruits;

    public Fruit CreateFruit(int fruitId) => allFruits.FirstOrDefault(fruit => fruit.FruitId == fruitId)
        ?? throw new ArgumentOutOfRangeException(nameof(fruitId), "[1-3]の範囲で指定してください");

    /// <summary>
    /// An unknown id makes First throw InvalidOperationException, where CreateFruit throws
    /// ArgumentOutOfRangeException.
    /// </summary>
    public FruitBox CreateFruitBox(int fruitBoxId) => allFruitBoxes.First(box => box.FruitBoxId == fruitBoxId);
}

sealed class FruitServices : SystemModule
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterType<FruitFactory>().SingleInstance();
}
