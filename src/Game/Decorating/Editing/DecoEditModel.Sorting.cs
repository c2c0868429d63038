/*
 * Keeps the icons of the edit screen in the chosen order. Both buttons derive a new Order from the
 * present one, save the part that changed and sort again. Sorting rearranges the same icon models,
 * so selection and state survive it.
 */
using Hidamari.Client.Domain.Decorating;

namespace Hidamari.Game.Decorating.Editing;

public sealed partial class DecoEditModel
{
    readonly Subject<Unit> onReload = new();

    /// <summary>The list has another order.</summary>
    public Observable<Unit> OnReloadContents => onReload;

    public DecorationOrder Order { get; private set; }

    /// <summary>Where the list opens: at what is new and can be placed now, else at the first thing that can.</summary>
    public int FirstToPlace
    {
        get
        {
            var free = Array.FindIndex(DecoEditItemIconModels, IsFree);
            var fresh = Array.FindIndex(DecoEditItemIconModels, icon => IsFree(icon) && icon.Decoration.IsNewDecoration);
            // With the first free icon at 2 and the first free new one at 5 the result is 5; with
            // neither, -1 becomes 0.
            return Math.Max(0, fresh < 0 ? free : fresh);
        }
    }

    static bool IsFree(DecoEditItemIconModel icon) => !icon.IsLocked && icon.State.CurrentValue == DecoEditItemState.Default;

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
            icon.SetOrder(Order);
            icon.SetTimeCycle(dayNightScheduler.CurrentTimeCycle);
        }
        // Comes last, since listeners read the sorted array and the order of each icon straight
        // away.
        onReload.OnNext(Unit.Default);
    }
}
