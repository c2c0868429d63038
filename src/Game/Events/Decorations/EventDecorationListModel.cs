/*
 * Keeps the decorations of one event and the order in which they are listed. PrepareAsync must
 * finish first, as it reads the saved order and fills the info that the total and the help button
 * need. Sort and Order then change the order, save the part that changed, and sort again, which
 * tells the view through OnReloadContents.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Events.Helps;
using Hidamari.Game.Events.Rankings.Top;

namespace Hidamari.Game.Events.Decorations;

public sealed class EventDecorationListModel(
    EventDecorationListScene.Input input, ISceneController sceneController, IDialogManager dialogManager, IEventDecorationListRepository repository) : IDisposable
{
    readonly Subject<Unit> onReload = new();
    EventDecorationInfo info = null!;

    public int EventId => input.EventId;
    public int EffectTotalValue => info.EffectTotalValue;

    public DecorationOrder DecorationOrder { get; private set; }

    /// <summary>In the order of the list: those that the player has come first.</summary>
    public IReadOnlyList<EventDecorationItemIconModel> DecorationItemIconModels { get; private set; } = [];

    /// <summary>The list has another order.</summary>
    public Observable<Unit> OnReloadContents => onReload;

    public async Task PrepareAsync()
    {
        DecorationOrder = new(repository.GetDecorationListSortType(), repository.GetDecorationListSortOrderType());
        // Info handed over by the caller spares the request; only without it is the repository
        // asked.
        info = input.EventDecorationInfo ?? await repository.GetUserDecorationsAsync(EventId);
        DecorationItemIconModels = [.. info.EventDecorations.Select(decoration => new EventDecorationItemIconModel(decoration, dialogManager))];
        // This also raises OnReloadContents, but the view subscribes after preparation and draws
        // the first list itself.
        SortOrderCore();
    }

    public void Sort()
    {
        DecorationOrder = DecorationOrder.Next;
        repository.SaveDecorationListSortType(DecorationOrder.SortType);
        SortOrderCore();
    }

    public void Order()
    {
        DecorationOrder = DecorationOrder.Turned;
        repository.SaveDecorationListSortOrderType(DecorationOrder.SortOrderType);
        SortOrderCore();
    }

    void SortOrderCore()
    {
        // An order that only a newer version knows leaves the list as it is.
        if (!Enum.IsDefined(DecorationOrder.SortType)) return;
        // OrderByDescending is stable and puts true before false, so both groups keep the chosen
        // order: A lacking, B owned, C lacking, D owned becomes B, D, A, C.
        DecorationItemIconModels = [.. DecorationOrder.Sort(DecorationItemIconModels, icon => icon.EventDecoration.Decoration).OrderByDescending(icon => icon.EventDecoration.IsOwned)];
        onReload.OnNext(Unit.Default);
    }

    public void OnHelpButton() => sceneController.GoNext(SceneHistoryBehaviour.Keep, new EventHelpScene.Input(EventId, info.EventDecorationHelpId));

    public void OnBackButton() => sceneController.BackOr(new EventRankingTopScene.Input { EventId = EventId });

    public void Dispose() => onReload.Dispose();
}
