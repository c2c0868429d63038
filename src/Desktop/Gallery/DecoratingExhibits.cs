using Autofac;
using Hidamari.Client.Domain.Decorations;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Decorating.Editing;
using Hidamari.Game.Decorating.Listing;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>A screen of the decorations, with a player who has collected many.</summary>
abstract class DecoratingExhibit(string name, string scene) : IExhibit
{
    public string Name => name;
    public virtual double Seconds => 1;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, scene);
        var services = host.World.Scenes.Find<SystemSceneLifetimeScope>()!.Container;
        services.Resolve<UserData>().Update(new() { Shared = new() { ApiUserData = Collection(services.Resolve<MasterContainer>().Loaded) } });
        await services.Resolve<ISceneController>().GoNextAsync(SceneHistoryBehaviour.Clear, scene);
        await Wait.Seconds(1);
        UseAsync(host).Forget();
    }

    /// <summary>What a player does while the time until the picture passes.</summary>
    protected virtual Task UseAsync(GameHost host) => Task.CompletedTask;

    internal static async Task TapAsync(GameHost host, SceneObject element)
    {
        var at = element.GetAbove<Canvas>()!.ToWindow(((RectTransform)element.Transform).WorldRect.Center);
        foreach (var action in new[] { PointerAction.Down, PointerAction.Up })
        {
            host.Input.Add(new InputEvent.Pointer(0, action, at));
            await Wait.Frames(3);
        }
    }

    /// <summary>Two thirds of all there is; one of each third place stands in the restaurant.</summary>
    internal static ApiUserData Collection(MemoryDatabase masters)
    {
        UserDecoration[] owned = [.. masters.DecorationMasterTable.All.Where(row => row.Id % 3 != 1).Select((row, i) => new UserDecoration
        {
            Id = $"owned-{row.Id}", DecorationId = row.Id, Value = 1 + i % 4, EffectValue = row.EffectMin + i % 7, CreatedAt = 1_774_000_000 + i * 7000, LastObtainedAt = 1_775_000_000 - i * 900,
        })];
        var placed = owned.DistinctBy(one => masters.DecorationMasterTable.FindById(one.DecorationId)!.PlaceId).Where((_, i) => i % 3 == 0);
        return new() { UserDecorations = owned, UserRooms = [.. placed.Select(one => new UserRoom { Id = $"room-{one.DecorationId}", UserDecorationId = one.Id })] };
    }
}

/// <summary>Just when a chosen piece lands in its place.</summary>
sealed class DecorateExhibit() : DecoratingExhibit("decorate", SceneName.DecoEdit)
{
    public override double Seconds => .35;

    protected override async Task UseAsync(GameHost host)
    {
        var view = host.World.Scenes.Find<DecoEditView>()!;
        var free = view.Object.AllBelow<DecoEditItemIconView>().First(icon => !icon.IsLocked && icon.State == DecoEditItemState.Default);
        await TapAsync(host, free.Object);
    }
}

sealed class DecorationListExhibit() : DecoratingExhibit("decoration-list", SceneName.DecorationList);

/// <summary>One star: the player's deck comes first.</summary>
sealed class DecorationDeckExhibit() : DecoratingExhibit("decoration-deck", SceneName.DecorationList)
{
    protected override Task UseAsync(GameHost host) => TapAsync(host, host.World.Scenes.Find<DecorationListView>()!.RarityTabListView.Tabs[0].Object);
}

sealed class DecorationDetailExhibit() : DecoratingExhibit("decoration-detail", SceneName.DecorationList)
{
    protected override async Task UseAsync(GameHost host)
    {
        await TapAsync(host, host.World.Scenes.Find<DecorationListView>()!.RarityTabListView.Tabs[0].Object);
        await Wait.Seconds(.3);
        await TapAsync(host, host.World.Scenes.Find<DecorationListCellView>()!.DecorationItemIcon.Object);
    }
}
