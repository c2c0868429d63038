using Hidamari.Client.Ui.Buttons;
using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Paging;

/// <summary>
/// One item at a time out of a row that is closed to a ring; two buttons and a swipe turn it, always the shorter way. The content is as
/// wide as one item, and its children are the items.
/// </summary>
public sealed class HorizontalCarousel : Component, IDrag, IDragEnd, IPointerUp, IPointerExit
{
    /// <summary>Items a second, and the way of a finger within a frame, multiplied by the frame's time, that counts as a swipe.</summary>
    const float ScrollSpeed = 3, DragThreshold = .3f;

    public required RectTransform Content { get; init; }
    public AppButton? LeftScrollButton { get; init; }
    public AppButton? RightScrollButton { get; init; }

    readonly List<RectTransform> items = [];
    readonly ReactiveProperty<bool> isScrolling = new();
    bool canDrag = true;

    public IReadOnlyList<RectTransform> Items => items;
    public ReadOnlyReactiveProperty<bool> IsScrolling => isScrolling;

    /// <summary>Whether buttons and swipes act. Calls always do.</summary>
    public bool IsInteractive { get; set; } = true;

    /// <summary>The item in view, or the one on its way there.</summary>
    public int FocusingItemIndex { get; set; }

    protected override void OnStart()
    {
        items.AddRange(Content.Object.Children.Where(child => child.Active).Select(child => child.Transform).OfType<RectTransform>().Except(items));
        LeftScrollButton?.OnClickAsObservable.Where(_ => IsInteractive).Subscribe(_ => TryScrollAsync(FocusingItemIndex - 1).Forget()).AddTo(this);
        RightScrollButton?.OnClickAsObservable.Where(_ => IsInteractive).Subscribe(_ => TryScrollAsync(FocusingItemIndex + 1).Forget()).AddTo(this);
        isScrolling.AddTo(this);
        ScrollPosition = FocusingItemIndex;
    }

    public void AddItem(params RectTransform[] more)
    {
        if (more.Length == 0) throw new ArgumentException("配列'items'の要素が空です。", "items");
        foreach (var item in more)
        {
            item.Object.Place(Content.Object);
            items.Add(item);
        }
        Arrange();
    }

    /// <summary>Shows an item at once.</summary>
    public void ResetScroll(int targetIndex) => ScrollPosition = FocusingItemIndex = targetIndex;

    /// <summary>Counted in items.</summary>
    float ScrollPosition
    {
        get => Content.Width == 0 ? 0 : -Content.AnchoredPosition.X / Content.Width;
        set
        {
            if (items.Count > 0) value -= MathF.Floor(value / items.Count) * items.Count;
            Content.AnchoredPosition = Content.AnchoredPosition with { X = -value * Content.Width };
            Arrange();
        }
    }

    /// <summary>The first item waits behind the last one once it is out of sight.</summary>
    void Arrange()
    {
        var wraps = ScrollPosition >= 1;
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[i];
            (item.AnchorMin, item.AnchorMax, item.StoredSize) = (new(0), new(1), new(0));
            item.AnchoredPosition = new((i == 0 && wraps ? items.Count : i) * Content.Width, 0);
        }
    }

    /// <summary>False when nothing was to be done, or when the last turn is not over.</summary>
    public async Task<bool> TryScrollAsync(int targetIndex)
    {
        var count = items.Count;
        if (isScrolling.Value || count < 2 || targetIndex == FocusingItemIndex) return false;
        var from = FocusingItemIndex;
        FocusingItemIndex = (targetIndex % count + count) % count;
        var forward = (FocusingItemIndex - from + count) % count;
        // The item on the other side of the ring is reached in the direction that was asked for.
        var step = forward * 2 < count || forward * 2 == count && targetIndex > from ? forward : forward - count;
        isScrolling.Value = true;
        var start = ScrollPosition;
        try
        {
            await Tween.Value(this, start, from + step, MathF.Abs(from + step - start) / ScrollSpeed, position => ScrollPosition = position, Ease.OutCubic);
        }
        finally
        {
            // The screen may have gone meanwhile, and the property with it.
            if (this.Exists()) isScrolling.Value = false;
        }
        return true;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!IsInteractive || !canDrag || isScrolling.Value) return;
        if (MathF.Abs(e.Delta.X * World.Clock.RealDelta) <= DragThreshold) return;
        canDrag = false;
        TryScrollAsync(FocusingItemIndex - MathF.Sign(e.Delta.X)).Forget();
    }

    public void OnDragEnd(PointerEvent e) => canDrag = true;
    public void OnPointerUp(PointerEvent e) => canDrag = true;

    /// <summary>A swipe that left the carousel is none. A mouse that only passes by changes nothing.</summary>
    public void OnPointerExit(PointerEvent e)
    {
        if (e.IsDragging) canDrag = false;
    }
}
