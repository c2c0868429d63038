/*
 * Shows any number of banners with three reused cells. The scroller holds one running position in
 * pages, moved by dragging or by the automatic step, and Move turns it into cell contents, places
 * and edge fades. Call Prepare to connect the events, and UpdateContentsData whenever the
 * presenters change, since a cell copies its picture when it is filled.
 */
using Hidamari.Client.Ui.Paging;

namespace Hidamari.Game.Restaurant.Screen.Banners;

/// <summary>Banners in an endless row, which moves on by itself while nobody touches it.</summary>
public sealed class MainBannerScrollView : Component
{
    /// <summary>The middle one and its neighbours.</summary>
    public const int CellCount = 3;

    /// <summary>Seconds.</summary>
    const float AutoScrollInterval = 6, AutoScrollDuration = .5f;

    public required PageScroller Scroller { get; init; }
    public required IReadOnlyList<MainBannerScrollCellView> Cells { get; init; }
    public required ClipBox Window { get; init; }

    /// <summary>Units from the sides over which a banner on its way vanishes.</summary>
    const float MostFade = 70;

    readonly Subject<int> onClickBanner = new();
    IReadOnlyList<MainBannerScrollCellPresenter> items = [];
    Tween? autoScroll;
    /// <summary>
    /// The scroller's position in the last two frames; a difference means that the row still moves.
    /// </summary>
    float previousPosition, currentPosition;

    /// <summary>Places in the row of items.</summary>
    public Observable<int> OnClickBanner => onClickBanner;

    public void Prepare()
    {
        Scroller.Moved.Subscribe(Move).AddTo(this);
        // A drag ends the running step, which would otherwise pull the row away from the finger.
        Scroller.IsDragging.Where(isDragging => isDragging).Subscribe(_ => autoScroll?.Kill()).AddTo(this);
        Observable.Interval(TimeSpan.FromSeconds(AutoScrollInterval)).Subscribe(_ => AutoScroll()).AddTo(this);
        // Reads Index at the tap, not here, since a cell shows other banners as the row moves.
        foreach (var cell in Cells) cell.Button.OnClickAsObservable.Subscribe(_ => onClickBanner.OnNext(cell.Index)).AddTo(this);
    }

    void AutoScroll()
    {
        // A turn that falls into a drag or a movement is dropped, not made up for; the next chance
        // comes with the next interval.
        if (items.Count == 0 || Scroller.IsDragging.CurrentValue || previousPosition != currentPosition) return;
        // Aims at a whole page even from a slightly uneven start: from 3.98 it goes to 5, not
        // 4.98.
        autoScroll = Tween.Value(this, currentPosition, MathF.Round(currentPosition) + 1, AutoScrollDuration, position => Scroller.Position = position);
    }

    protected override void OnUpdate() => (previousPosition, currentPosition) = (currentPosition, Scroller.Position);

    public void UpdateContentsData(IReadOnlyList<MainBannerScrollCellPresenter> presenters)
    {
        items = presenters;
        Scroller.Count = items.Count;
        Scroller.IsDraggable = items.Count > 1;
        foreach (var cell in Cells) cell.Object.Active = items.Count > 0;
        // Draws at once, as the scroller need not move after new data.
        Move(Scroller.Position);
    }

    void Move(float position)
    {
        // Also guards the remainder by items.Count below against zero.
        if (items.Count == 0) return;
        var middle = (int)MathF.Round(position);
        // The fade is 0 on a whole page, so a resting banner has clean edges. At .05 pages off it
        // is .05 * 8 * 70 = 28, and from an eighth of a page on it stays at 70.
        var edge = MathF.Min(1, MathF.Abs(position - middle) * 8) * MostFade;
        Window.Fade = new(edge, 0, edge, 0);
        for (var page = middle - 1; page <= middle + 1; page++)
        {
            // Adding the count keeps the remainder positive: page -1 gives cell 2. Three pages in
            // a row always meet three different cells, and a page keeps its cell while it is near
            // the middle.
            var cell = Cells[(page % CellCount + CellCount) % CellCount];
            // The same wrap over the items: with 5 banners page -1 shows number 4 and page 5 shows
            // number 0. With fewer than three, a banner appears in more than one cell.
            var index = (page % items.Count + items.Count) % items.Count;
            cell.UpdateContent(items[index], index);
            cell.UpdatePosition(page - position, Scroller.PageWidth);
        }
    }
}
