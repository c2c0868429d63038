using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Overlays;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Tables;
using System.Numerics;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>A bowl of plain noodles, or a finished dish.</summary>
public enum TanvelType { Noodle = 1, Tanvel }

/// <summary>The counter between kitchen and hall. The bowls on it close up when one is taken.</summary>
public sealed class MainAreaDishUp(DishUpSpot spot)
{
    readonly List<TanvelType> bowls = [];
    MainAreaDishUpTanvel[] slots = [];
    CarriedPictures? pictures;

    /// <summary>Where bowls are put down and picked up.</summary>
    public Mark ClerkDishUp => spot.Clerk;
    public Mark ToppingPosition => spot.Topping;
    public HeightFurnitureArea DishUpFurniture { get; } = new(spot.Furniture);

    public IReadOnlyList<TanvelType> Bowls => bowls;

    /// <summary>After the counter has its furniture.</summary>
    public void Initialize(SceneObject root, ContentDrawOrder drawOrder, CarriedPictures pictures)
    {
        this.pictures = pictures;
        slots = [.. spot.Bowls.Select(_ => new MainAreaDishUpTanvel(DishUpFurniture.FurnitureModelBase?.FurnitureViewBase))];
        for (var i = 0; i < slots.Length; i++)
        {
            var slot = new SceneObject("Bowl") { slots[i], slots[i].Picture };
            slot.Transform.LocalPosition = new Vector3(spot.Bowls[i].Place, 0);
            slots[i].Steam = Steam.Over(slot, new(0, .35f));
            slot.Place(root);
            DishUpFurniture.FurnitureModelBase?.IncludeInsertContent(slots[i]);
            drawOrder.Register(slots[i]);
        }
        Show();
    }

    /// <param name="from">Where the cat holds it who puts it down.</param>
    public void AddTanvel(TanvelType type, Vector2? from = null)
    {
        bowls.Add(type);
        Show();
        var last = bowls.Count - 1;
        if (from is { } paws && last < slots.Length) BowlHop.Run(slots[last].Picture, paws, spot.Bowls[last].Place);
    }

    /// <summary>The oldest one of its kind.</summary>
    public void RemoveTanvel(TanvelType type)
    {
        bowls.Remove(type);
        Show();
    }

    public void Clear()
    {
        bowls.Clear();
        Show();
    }

    /// <summary>Those for whom there is no place appear when others leave.</summary>
    void Show()
    {
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i].Object.Active = i < bowls.Count;
            if (i < bowls.Count) slots[i].Picture.Sprite = bowls[i] == TanvelType.Noodle ? pictures?.Noodle : pictures?.Tanvel;
        }
    }
}

/// <summary>A place for a bowl, drawn with the counter.</summary>
public sealed class MainAreaDishUpTanvel(FurnitureViewBase? counter) : ContentBase
{
    public SpriteRenderer Picture { get; } = new();
    public ParticleRenderer? Steam { get; set; }

    /// <summary>Pictures of one order lie as they came: on the counter, but behind whoever walks before it.</summary>
    public override void SetDrawOrder(int baseOrder)
    {
        Picture.Order = counter?.FirstOrder ?? baseOrder;
        if (Steam != null) Steam.Order = Picture.Order;
    }
}
