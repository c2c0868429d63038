using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Overlays;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Snapshots;
using System.Numerics;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Restaurant.Service.Tables;

/// <summary>The bowls before the guests of a table, from serving until the guests get up.</summary>
public sealed class TableBowls
{
    /// <summary>Cells from a guest to its bowl, and to the side, so that two who face each other have room.</summary>
    const float Ahead = 4, Aside = 1.2f, Edge = 1.3f;

    /// <summary>Seconds by which each guest of a table begins to eat after the one before.</summary>
    public const float Slower = .35f;

    /// <summary>Seconds of a meal after which only soup is left.</summary>
    const float Eaten = MainCharacter.EatingSeconds - 2.5f;

    readonly MainAreaTable table;
    readonly SpriteRenderer[] bowls;
    readonly ParticleRenderer[] steam;
    readonly Vector2[] places;
    readonly CarriedPictures pictures;
    float eating;

    public TableBowls(MainAreaTable table, TableSpot spot, FloorPlan plan, FurnitureModelBase? top, CarriedPictures pictures, SceneObject root)
    {
        (this.table, this.pictures) = (table, pictures);
        var piece = plan.FurniturePlaces.First(piece => piece.Id == spot.Top);
        places = [.. spot.Seats.Select(seat => PlaceOf(seat.Sit, piece))];
        bowls = [.. places.Select(place => Add(place, root))];
        foreach (var bowl in bowls) top?.FurnitureViewBase?.Carry(bowl);
        steam = [.. bowls.Select(bowl => Steam.Over(bowl.Object, new(0, .35f)))];
        foreach (var puffs in steam) puffs.Enabled = false;
    }

    static SpriteRenderer Add(Vector2 place, SceneObject root)
    {
        var bowl = new SpriteRenderer { Enabled = false };
        var on = new SceneObject("Bowl") { bowl };
        on.Transform.LocalPosition = new(place, 0);
        on.Place(root);
        return bowl;
    }

    static Vector2 PlaceOf(Mark sit, FurnitureSpot piece)
    {
        var (x, y) = sit.Face switch
        {
            Direction.SW => (-Ahead, -Aside),
            Direction.NE => (Ahead, Aside),
            Direction.SE => (Aside, -Ahead),
            _ => (-Aside, Ahead),
        };
        float At(float cell, int from) => Math.Clamp(cell, piece.Cells[from] + Edge, piece.Cells[from] + piece.Cells[from + 2] - Edge);
        return new Mark([At(sit.Cell[0] + x, 0), At(sit.Cell[1] + y, 1)], piece.Height).Place;
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        var isServed = table.State is TableState.Served or TableState.Eating or TableState.EatFinished;
        eating = table.State == TableState.Eating ? eating + World.Current.Clock.Delta : 0;
        for (var i = 0; i < bowls.Length; i++)
        {
            if (eating > Eaten + i * Slower) bowls[i].Sprite = pictures.Soup;
            var isThere = isServed && table.SeatList[i].IsUsed;
            if (isThere != steam[i].Enabled) Change(i, isThere);
            // It rises before the face of who eats, but behind the head of who turns the back to us.
            steam[i].Order = table.SeatList[i].Customer?.Body.View is { Direction: Direction.SW or Direction.SE } guest ? guest.LastOrder + 1 : bowls[i].Order;
        }
    }

    void Change(int i, bool isThere)
    {
        const float Apart = .06f, Clearing = .16f;
        var (bowl, puffs) = (bowls[i], steam[i]);
        puffs.Enabled = isThere;
        Tween.KillAll(bowl);
        if (!isThere)
        {
            // A day that is over leaves nothing behind.
            Tween.Run(bowl, table.State == TableState.Empty ? 0 : Clearing, t =>
            {
                bowl.Transform.LocalScale = new(1 - t, 1 - t, 1);
                bowl.Enabled = t < 1;
            }, Ease.InQuad, delay: table.State == TableState.Empty ? 0 : i * Apart);
            return;
        }
        (bowl.Enabled, bowl.Sprite, bowl.Transform.LocalScale, bowl.Transform.Position) = (true, pictures.Tanvel, Vector3.One, new(places[i], 0));
        if (table.ServedFrom is { } paws) BowlHop.Run(bowl, paws, places[i], i * Apart, landed: () => Steam.Burst(puffs));
    }
}
