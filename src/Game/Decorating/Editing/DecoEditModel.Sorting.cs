using Hidamari.Client.Domain.Decorating;

namespace Hidamari.Game.Decorating.Editing;

public sealed partial class DecoEditModel
{
    readonly Subject<Unit> onReload = new();

    /// <summary>The list has another order.</summary>
    public Observable<Unit> OnReloadContents => onReload;

    public DecorationOrder Order { get; private set; }

    public void OnClickSortButton()
    {
        Order = Order.Next;
        repository.SaveDecorationEditSortType(Order.SortType);
        SortDecoEditItemIconModels();
    }

    public void OnClickSortOrderButton()
    {
        Order = Order.Turned;
        repository.SaveDecorationEditSortOrderType(Order.SortOrderType);
        SortDecoEditItemIconModels();
    }

    void SortDecoEditItemIconModels()
    {
        DecoEditItemIconModels = [.. Order.Sort(DecoEditItemIconModels, icon => icon.Decoration)];
        foreach (var icon in DecoEditItemIconModels)
        {
            icon.SetSortType(Order.SortType);
            icon.SetTimeCycle(dayNightScheduler.CurrentTimeCycle);
        }
        onReload.OnNext(Unit.Default);
    }
}
