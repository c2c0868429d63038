using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>One owned decoration in the list of the edit screen.</summary>
public sealed class DecoEditItemIconModel
{
    readonly Subject<DecoEditItemIconModel> onClick = new(), onLockedClick = new(), onLongTap = new();
    readonly Subject<DecoEditItemState> onState = new();
    readonly ReactiveProperty<bool> isDay = new(), isNight = new();
    readonly ReactiveProperty<DecoEditItemState> state;
    DecorationOrder order;

    public DecoEditItemIconModel(Decoration decoration, IDialogManager dialogManager)
    {
        Decoration = decoration;
        state = new(decoration.IsPlace ? DecoEditItemState.Placed : DecoEditItemState.Default);
        DecorationItemIconModel = new(decoration, dialogManager, _ => OnButtonClick(), _ => OnLongTap().Forget());
        SetTimeCycle(TimeCycle.Day);
    }

    public Decoration Decoration { get; }
    public DecorationItemIconModel DecorationItemIconModel { get; }

    public Observable<DecoEditItemIconModel> OnClickAsObservable => onClick;

    /// <summary>Tapped while it can't be changed.</summary>
    public Observable<DecoEditItemIconModel> OnLockedClick => onLockedClick;
    public Observable<DecoEditItemIconModel> OnLongTapAsObservable => onLongTap;

    /// <summary>Locked now, since its room can be furnished only by day.</summary>
    public ReadOnlyReactiveProperty<bool> IsDay => isDay;

    /// <summary>Locked now, since its room can be furnished only at night.</summary>
    public ReadOnlyReactiveProperty<bool> IsNight => isNight;

    public bool IsLocked => isDay.Value || isNight.Value;

    public ReadOnlyReactiveProperty<DecoEditItemState> State => state;

    /// <summary>Being selected and being removed, each time that it happens, just before the state changes.</summary>
    public Observable<DecoEditItemState> OnState => onState;

    public bool IsShowEffectValue => order.SortType == DecorationSortType.EffectValue;
    public bool IsShowCreateAt => order.SortType == DecorationSortType.CreateAt;
    public bool IsLimitBreakCount => order.SortType == DecorationSortType.LimitBreakCount;

    /// <summary>The one by which it found its place among the others.</summary>
    public DateTime SortedDate => order.DateOf(Decoration);

    public void SetOrder(DecorationOrder order) => this.order = order;

    /// <summary>Guests sit where the restaurant is furnished, and cats sleep in their rooms: each can only be changed while nobody is there.</summary>
    public void SetTimeCycle(TimeCycle timeCycle)
    {
        var (isNightNow, room) = (timeCycle == TimeCycle.Night, Decoration.RoomNumber);
        isDay.Value = isNightNow && room is RoomType.StaffRoom or RoomType.LargeRoom or RoomType.Balcony or RoomType.VellorRoom or RoomType.TolvinRoom
            or RoomType.SubRoom or RoomType.PirelAndZathriRoom;
        isNight.Value = !isNightNow && room is RoomType.MainArea or RoomType.NoodleMakingRoom;
    }

    public void ChangeState(DecoEditItemState requested)
    {
        if (requested is DecoEditItemState.Selected or DecoEditItemState.Remove) onState.OnNext(requested);
        // Taken away again it does not call a second time.
        if (requested == DecoEditItemState.Selected) Decoration.IsNewDecoration = false;
        state.Value = (requested, state.Value) switch
        {
            (DecoEditItemState.Remove, _) => DecoEditItemState.Default,
            (DecoEditItemState.Selected, DecoEditItemState.Placed) => DecoEditItemState.PlacedSelect,
            (DecoEditItemState.Default, DecoEditItemState.PlacedSelect) => DecoEditItemState.Placed,
            _ => requested,
        };
    }

    void OnButtonClick() => (IsLocked ? onLockedClick : onClick).OnNext(this);

    Task OnLongTap()
    {
        onLongTap.OnNext(this);
        return DecorationItemIconModel.ShowDetailDialogAsync();
    }
}
