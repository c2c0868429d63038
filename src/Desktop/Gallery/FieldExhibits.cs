/*
 * Opens the restaurant's main scene and puts figures into it by hand, at places read from the
 * floor plan or given as numbers. BuildAsync fixes the order: OpenAsync, then finding the field
 * view, waiting for the characters, moving the camera, and last the subclass's Fill. Fill gets
 * figures from Cat or Guest and places them with Sit or Stand, which also tell a piece of
 * furniture that the figure belongs to it. Subclasses differ in name, camera and Fill, and the
 * prize exhibit also in how the game is opened.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane.Managers;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.ContentPack.Masters.Floor;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Plan;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>The field with figures put where the plan has places for them.</summary>
abstract class PeopledFieldExhibit : IExhibit
{
    protected static readonly FloorPlan Plan = FloorPlan.Restaurant;

    /// <summary>
    /// Set by BuildAsync after OpenAsync, so it is still null inside OpenAsync and ready in Fill.
    /// </summary>
    protected FieldObjectView Field { get; private set; } = null!;

    public abstract string Name { get; }
    public bool IsWordless => true;
    protected virtual Vector2 Camera => new(-10, 20);

    protected abstract void Fill();

    protected virtual Task OpenAsync(World world) => RunningGame.OpenAsync(world, SceneName.MainFieldScene);

    public async Task BuildAsync(GameHost host)
    {
        await OpenAsync(host.World);
        Field = host.World.Scenes.Find<FieldObjectView>()!;
        // Cat takes a character's view without a null check, so Fill must not run before the views
        // exist. Character 5 has the highest number that Fill asks for.
        await Wait.Until(() => Field.Model.GetCharacterModel(5)?.CharacterView != null);
        Field.CharacterRenderCamera.Transform.Position = new(Camera, -100);
        Fill();
    }

    protected CharacterView Cat(int id) => Field.Model.GetCharacterModel(id)!.CharacterView!;

    protected UnPlayableCharacterView Guest(int number, FieldConstant.Direction face)
    {
        // Sorted, since a dictionary promises no order: a guest's number then gives the same
        // figure on each run. Numbers past the end start over, so with 3 figures guest 4 gets the
        // one at index 1. An empty dictionary would make the remainder throw.
        var figures = Field.Model.UnPlayableCharacterMainTemplateDictionary.Keys.Order().ToArray();
        var model = new UnPlayableCharacterModel(figures[number % figures.Length], $"Guest {number}", new(2, 2, 2), Field.Object.Scene!.Find<SceneAssetManager>()!);
        var view = Field.CreateUnPlayableCharacterView(model);
        model.SetDirection(face);
        return view;
    }

    protected void Sit(UnPlayableCharacterView guest, SeatSpot seat)
    {
        // The animation is set before the bone is read, because where the bone lies depends on the
        // pose.
        guest.SetAnimation("eat_counter", true);
        var seatOfFigure = guest.CurrentMainRig.GetLocalPositionByBone(FieldConstant.SIT_BONE_NAME);
        // Brings the sitting bone onto the seat, not the figure's origin. With the seat at (10,
        // 20) and the bone at (0, 3), the figure goes to (10, 17).
        guest.Transform.Position = new Vector3(seat.Sit.Place, 0) - seatOfFigure;
        Field.Model.GetFurnitureModelBase(seat.FurniturePlace)!.IncludeContent(guest);
    }

    protected CharacterView Stand(CharacterView figure, Mark mark, string animation, int? furniture = null)
    {
        figure.Transform.Position = new(mark.Place, 0);
        figure.SetAnimation(animation, true);
        // Figures that work at a piece of furniture are included in it; without a number the
        // figure stands free on the floor.
        if (furniture is { } place) Field.Model.GetFurnitureModelBase(place)!.IncludeContent(figure);
        return figure;
    }
}

/// <summary>Everybody at once: a guest on each seat, the staff at work, servers with bowls. Shows who hides whom.</summary>
class FullFieldExhibit : PeopledFieldExhibit
{
    public override string Name => "restaurant-full";

    protected override void Fill()
    {
        Field.ShowTimeCycle(TimeCycle.Day);
        // Counts on from the seats into the queue, so names stay different and the figures keep
        // taking turns.
        var guest = 0;
        foreach (var table in Plan.Tables)
            foreach (var seat in table.Seats) Sit(Guest(guest++, seat.Sit.Face), seat);
        foreach (var mark in Plan.Guests!.Queue.Points) Stand(Guest(guest++, mark.Face), mark, "idle");
        var (staff, service) = (Plan.Staff!, Plan.Service!);
        Stand(Cat(1), staff.Chef.Soup, "pour1", staff.Chef.SoupFurniture);
        Stand(Cat(2), service.Cashier.Clerk, "idle");
        Stand(Cat(3), service.DishUp.Topping, "topping", service.DishUp.Furniture);
        // Index 3 is the plan's fourth table, which must have a place for a clerk. Stand returns
        // the figure, so that what it carries can be shown in the same line.
        Stand(Cat(4), Plan.Tables[3].Clerk!, "walk_tanvel", Plan.Tables[3].FurnitureArea).ShowBetweenSprite(true, FieldConstant.BetweenSpriteType.Tanvel);
        Stand(Cat(5), staff.Clerk.Home, "walk_tray").ShowBetweenSprite(true, FieldConstant.BetweenSpriteType.Tray);
    }
}

/// <summary>The same in the rooms behind, with their own walls.</summary>
sealed class LargeRoomExhibit : FullFieldExhibit
{
    public override string Name => "restaurant-large-room";
    protected override Vector2 Camera => new(-34, 32);
}

/// <summary>The hall after closing time.</summary>
class NightFieldExhibit : PeopledFieldExhibit
{
    public override string Name => "restaurant-field-night";

    protected override void Fill()
    {
        Field.ShowTimeCycle(TimeCycle.Night);
        // These marks are bare coordinates and not places of the plan, and no furniture is told of
        // the cats.
        Stand(Cat(1), new([24, 26]), "run");
        Stand(Cat(2), new([10, 15]), "sleep");
        Stand(Cat(3), new([21, 44]), "walk");
        Stand(Cat(4), new([23, 60]), "idle");
        Stand(Cat(5), new([35, 45]), "idle");
    }
}

/// <summary>With a snow hut, which shines.</summary>
sealed class NightPrizeExhibit : NightFieldExhibit
{
    const int SnowHut = 1107;

    public override string Name => "restaurant-field-prize";
    protected override Vector2 Camera => new(-3, 18.5f);

    protected override async Task OpenAsync(World world)
    {
        await base.OpenAsync(world);
        // The room points to the decoration by its id "hut", so both have to be given together and
        // with the same id.
        RunningGame.Give(world, new() { UserDecorations = [new() { Id = "hut", DecorationId = SnowHut, Value = 1 }], UserRooms = [new() { Id = "room", UserDecorationId = "hut" }] });
        // Goes to the scene again, now that the player owns the hut. BuildAsync looks for the
        // field view after this, and so finds the one of the second visit.
        await RunningGame.GoAsync(world, SceneName.MainFieldScene);
    }
}

/// <summary>The noodle room at night, before which the hall's walls with their lanterns are hidden.</summary>
sealed class NoodleRoomNightExhibit : NightFieldExhibit
{
    public override string Name => "restaurant-field-noodle-night";
    protected override Vector2 Camera => new(2, 30);
}

/// <summary>The boxes of all that stands in the hall, to find out why one piece lies before another.</summary>
sealed class FieldBoxesExhibit : PeopledFieldExhibit
{
    public override string Name => "restaurant-boxes";

    protected override void Fill()
    {
        // Pieces without height are left out, as they have no box to show.
        foreach (var piece in Field.DrawOrder.Contents.Where(piece => piece.ContentSize.Height > 0)) piece.DrawCube(DrawType.ThreeDimensional);
    }
}
