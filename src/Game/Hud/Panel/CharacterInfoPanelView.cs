/*
 * Shows any number of characters with six cells that are reused while the strip scrolls.
 * Initialize must come first, as it stores the presenter and ties scroller and page marks to it.
 * Each movement runs through Move, which reports the position, shifts the strip and binds cells to
 * the characters near the shown page. UpdateItemList swaps the characters and runs Move once more,
 * so that the cells are filled without a scroll.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Ui.Paging;

namespace Hidamari.Game.Hud.Panel;

/// <summary>The paper with the characters, which opens above the footer.</summary>
public sealed class CharacterInfoPanelView : Component
{
    const int PageSize = CharacterInfoPanelModel.CELL_GROUP_COUNT;

    /// <summary>The shown page and its neighbours; they show one character after another.</summary>
    public const int CellCount = 3 * PageSize;

    public required Animator Animator { get; init; }
    public required PageScroller Scroller { get; init; }

    /// <summary>Holds the cells and moves with them.</summary>
    public required RectTransform Strip { get; init; }
    public required IReadOnlyList<CharacterInfoPanelItemView> Cells { get; init; }
    public required PageMarks Marks { get; init; }

    /// <summary>
    /// Character index each cell was last bound to, or -1 for none; spares Move from binding a cell
    /// again on every movement.
    /// </summary>
    readonly int[] shown = new int[CellCount];
    CharacterInfoPanelPresenter presenter = null!;

    public void Initialize(CharacterInfoPanelPresenter presenter)
    {
        this.presenter = presenter;
        Scroller.Moved.Subscribe(Move).AddTo(this);
        presenter.IndicatorIndex.Subscribe(index => Marks.Current = index).AddTo(this);
    }

    public void Open()
    {
        if (Object.Active) Animator.Play("Open", 0);
        Object.Active = true;
    }

    /// <summary>Takes itself away once the movement is over.</summary>
    public void Close()
    {
        // The animation is played only where the object is active in the tree; elsewhere the panel
        // is switched off directly instead of waiting for an end.
        if (Object.IsActiveInTree) Animator.Play("Close");
        else Object.Active = false;
    }

    /// <summary>
    /// Close leaves the object active while its animation plays; this is the step that switches it
    /// off.
    /// </summary>
    public void Anim_CloseFinished() => Object.Active = false;

    public void UpdateItemList(List<CharacterInfoPanelItemData> items)
    {
        presenter.UpdateItemList(items);
        Scroller.Count = presenter.IndicatorCount;
        Marks.Count = presenter.IndicatorCount;
        // The same index may now mean another character, so every cell must count as unbound. No
        // real index is -1.
        Array.Fill(shown, -1);
        Move(Scroller.Position);
    }

    void Move(float position)
    {
        presenter.UpdateScrollPosition(position);
        Strip.AnchoredPosition = new(-position * Scroller.PageWidth, 0);
        // Starts one page before the nearest one: at position 0 the loop runs from -2 to 3, at
        // position 2 from 2 to 7.
        var first = ((int)MathF.Round(position) - 1) * PageSize;
        for (var index = first; index < first + CellCount; index++)
        {
            // In C# the remainder of a negative number is negative, hence the second step: -2
            // gives -2, then 4, a valid slot. Six indexes in a row always fall on six different
            // slots.
            var slot = (index % CellCount + CellCount) % CellCount;
            var cell = Cells[slot];
            // Only pages less than a full page away are active: at position 1 just page 1, at 1.5
            // pages 1 and 2. The index >= 0 test is needed as well, because -1 / 2 is 0 and would
            // pass for the first page.
            cell.Object.Active = index >= 0 && index < presenter.ItemPresenters.Count && MathF.Abs(index / PageSize - position) < 1;
            if (!cell.Object.Active || shown[slot] == index) continue;
            shown[slot] = index;
            ((RectTransform)cell.Transform).AnchoredPosition = new((index + .5f) * Scroller.PageWidth / PageSize, 0);
            cell.Initialize(presenter.ItemPresenters[index]);
        }
    }
}
