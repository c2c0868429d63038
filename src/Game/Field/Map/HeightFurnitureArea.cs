using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Field.Map;

/// <summary>A table, counter or machine that draws those who work at it as part of itself.</summary>
/// <param name="layoutId">The place of the furniture.</param>
public sealed class HeightFurnitureArea(int layoutId) : Component
{
    public int LayoutId => layoutId;

    /// <summary>None before the area was prepared, and when nothing stands there.</summary>
    public FurnitureModelBase? FurnitureModelBase { get; private set; }

    /// <summary>Finds the furniture and lies on its cells from then on.</summary>
    /// <param name="root">Of all such places.</param>
    public void Prepare(FieldObjectModel field, SceneObject root)
    {
        FurnitureModelBase = field.GetFurnitureModelBase(layoutId);
        if (FurnitureModelBase is not { } furniture) return;
        var (near, size) = (furniture.Cell, furniture.ContentSize);
        new SceneObject($"HeightFurniture_{layoutId}")
        {
            this,
            new PolygonShape { Points = [Corner(0, 0), Corner(size.Width, 0), Corner(size.Width, size.Depth), Corner(0, size.Depth)] },
        }.Place(root);

        Vector2 Corner(int x, int y) => new((near.X + x - near.Y - y) * GridController.SIZE_X, (near.X + x + near.Y + y) * GridController.SIZE_Y);
    }
}

/// <summary>Knows on which of these places its object stands. It needs a shape on the same object that wants to hear of contacts.</summary>
public sealed class HeightFurnitureAreaBinder : Component, IContactListener
{
    readonly Subject<(HeightFurnitureArea? Previous, HeightFurnitureArea? Current)> onIncludeFurnitureArea = new();

    public HeightFurnitureArea? PreviousArea { get; private set; }
    public HeightFurnitureArea? CurrentArea { get; private set; }

    public Observable<(HeightFurnitureArea? Previous, HeightFurnitureArea? Current)> OnIncludeFurnitureArea => onIncludeFurnitureArea;

    public void OnContactStart(in Contact contact)
    {
        if (contact.Other.Object.Get<HeightFurnitureArea>() is { } area) Change(area);
    }

    public void OnContactEnd(in Contact contact)
    {
        if (contact.Other.Object.Get<HeightFurnitureArea>() == CurrentArea) Change(null);
    }

    void Change(HeightFurnitureArea? area)
    {
        (PreviousArea, CurrentArea) = (CurrentArea, area);
        onIncludeFurnitureArea.OnNext((PreviousArea, CurrentArea));
    }

    protected override void OnDestroy() => onIncludeFurnitureArea.Dispose();
}
