using System.Numerics;
using Hidamari.ContentPack.Masters.Floor;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Assets.Sevrane.Managers;
using Hidamari.Game.Restaurant.Characters;
using Hidamari.Game.Restaurant.Field;
using Hidamari.Game.Restaurant.Plan;
using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Desktop.Gallery;

/// <summary>The restaurant's hall as it is seen first, empty.</summary>
sealed class FieldExhibit : IExhibit
{
    public string Name => "restaurant-field";
    public Task BuildAsync(GameHost host) => RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
}

/// <summary>Everybody at once: a guest on each seat, the staff at work, servers with bowls. Shows who hides whom.</summary>
class FullFieldExhibit : IExhibit
{
    FieldObjectView field = null!;

    public virtual string Name => "restaurant-full";
    protected virtual Vector2 Camera => new(-10, 20);

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        field = host.World.Scenes.Find<FieldObjectView>()!;
        await Wait.Until(() => field.Model.GetCharacterModel(5)?.CharacterView != null);
        field.CharacterRenderCamera.Transform.Position = new(Camera, -100); if (Environment.GetEnvironmentVariable("FIELD_VIEW") is { } v) { var n = v.Split(",").Select(float.Parse).ToArray(); field.CharacterRenderCamera.Transform.Position = new(n[0], n[1], -100); field.CharacterRenderCamera.Size = n[2]; }
        var plan = FloorPlan.Restaurant;
        var guest = 0;
        foreach (var table in plan.Tables)
            foreach (var seat in table.Seats) Sit(Guest(guest++, seat.Sit.Face), seat);
        foreach (var mark in plan.Guests!.Queue) Stand(Guest(guest++, mark.Face), mark, "idle");
        var (staff, service) = (plan.Staff!, plan.Service!);
        Stand(Cat(1), staff.Chef.Soup, "pour1", staff.Chef.SoupFurniture);
        Stand(Cat(2), service.Cashier.Clerk, "idle");
        Stand(Cat(3), service.DishUp.Topping, "topping", service.DishUp.Furniture);
        Stand(Cat(4), plan.Tables[3].Clerk!, "walk_tanvel", plan.Tables[3].FurnitureArea).ShowBetweenSprite(true, FieldConstant.BetweenSpriteType.Tanvel);
        Stand(Cat(5), staff.Clerk.Home, "walk_tray").ShowBetweenSprite(true, FieldConstant.BetweenSpriteType.Tray);
    }

    CharacterView Cat(int id) => field.Model.GetCharacterModel(id)!.CharacterView!;

    UnPlayableCharacterView Guest(int number, FieldConstant.Direction face)
    {
        var figures = field.Model.UnPlayableCharacterMainTemplateDictionary.Keys.Order().ToArray();
        var model = new UnPlayableCharacterModel(figures[number % figures.Length], $"Guest {number}", new(2, 2, 2), field.Object.Scene!.Find<SceneAssetManager>()!);
        var view = field.CreateUnPlayableCharacterView(model);
        model.SetDirection(face);
        return view;
    }

    void Sit(UnPlayableCharacterView guest, SeatSpot seat)
    {
        guest.SetAnimation("eat_counter", true);
        var seatOfFigure = guest.CurrentMainRig.GetLocalPositionByBone(FieldConstant.SIT_BONE_NAME);
        guest.Transform.Position = new Vector3(seat.Sit.Place, 0) - seatOfFigure;
        field.Model.GetFurnitureModelBase(seat.FurniturePlace)!.IncludeContent(guest);
    }

    CharacterView Stand(CharacterView figure, Mark mark, string animation, int? furniture = null)
    {
        figure.Transform.Position = new(mark.Place, 0);
        figure.SetAnimation(animation, true);
        if (furniture is { } place) field.Model.GetFurnitureModelBase(place)!.IncludeContent(figure);
        return figure;
    }
}

/// <summary>The same in the rooms behind, with their own walls.</summary>
sealed class LargeRoomExhibit : FullFieldExhibit
{
    public override string Name => "restaurant-large-room";
    protected override Vector2 Camera => new(-34, 32);
}
