/*
 * Shows the decoration screens to a player whose collection is made up from the master table. The
 * base class gives that collection to the player and then goes to the scene, and the derived
 * exhibits name the scene and, where one is needed, tap their way further in UseAsync. Every tap
 * looks its target up in the scene, so it depends on what the collection contains.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Decorating.Editing;
using Hidamari.Game.Decorating.Listing;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>A screen of the decorations, with a player who has collected many.</summary>
abstract class DecoratingExhibit(string name, string scene) : ScreenExhibit(name, scene)
{
    protected override async Task OpenAsync(World world)
    {
        await base.OpenAsync(world);
        RunningGame.Give(world, Collection(MasterContainer.Instance.Loaded));
        // Comes after the gift, so that the screen is built with the new collection.
        await RunningGame.GoAsync(world, Scene);
    }

    /// <summary>Two thirds of all there is; one of each third place stands in the restaurant.</summary>
    internal static ApiUserData Collection(MemoryDatabase masters)
    {
        // Ids that leave 1 when divided by 3 are missing: 2, 3, 5 and 6 are owned, 1, 4 and 7 are
        // not. Further down the list CreatedAt rises while LastObtainedAt falls, so sorting by one
        // gives the reverse of the other.
        UserDecoration[] owned = [.. masters.DecorationMasterTable.All.Where(row => row.Id % 3 != 1).Select((row, i) => new UserDecoration
        {
            Id = $"owned-{row.Id}", DecorationId = row.Id, Value = 1 + i % 4, EffectValue = row.EffectMin + i % 7, CreatedAt = 1_774_000_000 + i * 7000, LastObtainedAt = 1_775_000_000 - i * 900,
        })];
        // Keeps the first owned piece for each place, then takes every third of these: of seven
        // places, numbers 0, 3 and 6 are filled. The other pieces stay owned but unplaced.
        var placed = owned.DistinctBy(one => masters.DecorationMasterTable.FindById(one.DecorationId)!.PlaceId).Where((_, i) => i % 3 == 0);
        return new() { UserDecorations = owned, UserRooms = [.. placed.Select(one => new UserRoom { Id = $"room-{one.DecorationId}", UserDecorationId = one.Id })] };
    }
}

/// <summary>Before anything is chosen it tells which rooms have to wait.</summary>
sealed class DecorateHintExhibit() : DecoratingExhibit("decorate-hint", SceneName.DecoEdit);

/// <summary>Just when a chosen piece lands in its place.</summary>
sealed class DecorateExhibit() : DecoratingExhibit("decorate", SceneName.DecoEdit)
{
    public override double Seconds => .35;

    protected override async Task UseAsync(GameHost host)
    {
        var view = host.World.Scenes.Find<DecoEditView>()!;
        // First throws when no icon fits, so the collection has to leave a piece that is neither
        // locked nor in another state.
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
        // The cells of the chosen tab need a moment before one of them can be found and tapped.
        await Wait.Seconds(.3);
        await TapAsync(host, host.World.Scenes.Find<DecorationListCellView>()!.DecorationItemIcon.Object);
    }
}
