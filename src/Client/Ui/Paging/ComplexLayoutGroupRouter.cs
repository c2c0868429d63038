namespace Hidamari.Client.Ui.Paging;

/// <summary>Spreads items over rows of their own, each with the same number of places. What finds no place is not shown.</summary>
public sealed class ComplexLayoutGroupRouter(int columnCount, params SceneObject[] rows) : Component
{
    readonly List<SceneObject> items = [];

    public void Add(params IEnumerable<SceneObject> more)
    {
        items.AddRange(more);
        AlignChildren();
    }

    public void AlignChildren()
    {
        for (var i = 0; i < items.Count; i++)
        {
            var (row, column) = columnCount <= 0 ? (rows.Length, 0) : Math.DivRem(i, columnCount);
            if (row >= rows.Length)
            {
                items[i].Active = false;
                continue;
            }
            rows[row].Add(items[i]);
            items[i].SiblingIndex = column;
        }
    }

    public void DeactivateNoUseLayoutGroup()
    {
        foreach (var row in rows) row.Active = row.Children.Count > 0;
    }

    public void ActivateAllLayoutGroup()
    {
        foreach (var row in rows) row.Active = true;
    }
}
