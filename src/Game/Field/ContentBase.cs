using Hidamari.Client.Domain.Restaurant;
using System.Numerics;

namespace Hidamari.Game.Field;

/// <summary>Something that stands on the field and is drawn before or behind the others there.</summary>
public abstract class ContentBase : Component
{
    readonly List<ContentBase> inclusionContentList = [];
    DrawCube? outline;

    /// <summary>None while it is not laid out.</summary>
    protected GridController? Grid { get; set; }

    /// <summary>From the near corner of its box to the cell that stands for it.</summary>
    public Cell Offset { get; private set; }
    public Cell Cell { get; private set; }
    public ContentSize ContentSize { get; private set; }
    public ContentRect ContentRect { get; private set; }

    /// <summary>Drawn as part of another thing, which then says its orders.</summary>
    public bool IsInclusionByOtherContent { get; private set; }

    public IReadOnlyList<ContentBase> InclusionContentList => inclusionContentList;

    /// <summary>The first of its orders.</summary>
    public int Order { get; protected set; }

    /// <summary>Where the picture shows a figure's feet; none for what stands still.</summary>
    public virtual Vector2? Feet => null;

    /// <summary>Its place among all things of the field when they were last sorted, counted from the farthest.</summary>
    public int Rank { get; set; }

    /// <summary>What it covers on the picture by itself.</summary>
    public Rect OwnCover => Feet is { } feet ? DepthRule.FigureAt(feet) : GridController.PictureOf(ContentRect, Cell.Z, ContentSize.Height);

    /// <summary>The same with those who are in it.</summary>
    public Rect Cover
    {
        get
        {
            var all = OwnCover;
            for (var i = 0; i < inclusionContentList.Count; i++)
                if (inclusionContentList[i].Feet != null) all = all.Enclose(inclusionContentList[i].OwnCover);
            return all;
        }
    }

    public int Area => ContentSize.Width * ContentSize.Depth;

    /// <summary>How many orders it takes.</summary>
    public virtual int DrawOrderRange => IsInclusionByOtherContent ? 0 : 1;

    public virtual void InitializeContentBase(Cell massPosition, ContentSize contentSize, Cell offset, ContentRect contentRect)
    {
        SetBox(massPosition, contentSize, offset, contentRect);
        Order = 0;
        IsInclusionByOtherContent = false;
    }

    /// <summary>Moves or resizes it; it stays part of what includes it.</summary>
    protected void SetBox(Cell massPosition, ContentSize contentSize, Cell offset, ContentRect contentRect)
    {
        (Cell, ContentSize, Offset, ContentRect) = (massPosition, contentSize, offset, contentRect);
        UpdateOutline();
    }

    public virtual void SetDrawOrder(int baseOrder)
    {
        Order = baseOrder;
        Transform.Position = Transform.Position with { Z = baseOrder };
    }

    /// <summary>Orders for each of its pictures, from a thing that mixes them with others.</summary>
    public virtual void SetDrawOrder(ReadOnlySpan<int> orders) { }

    public void SetCell(Cell cell)
    {
        Cell = cell;
        UpdateOutline();
    }

    public void SetRect() => ContentRect = ContentRect.Of(Cell);

    public void Include(ContentBase content) => Include(content, inclusionContentList.Count);

    /// <summary>Before all others.</summary>
    public void IncludeInsert(ContentBase content) => Include(content, 0);

    void Include(ContentBase content, int at)
    {
        content.IsInclusionByOtherContent = true;
        if (!inclusionContentList.Contains(content)) inclusionContentList.Insert(at, content);
    }

    public void Exclude(ContentBase content)
    {
        content.IsInclusionByOtherContent = false;
        inclusionContentList.Remove(content);
    }

    /// <summary>Outlines its box from now on, also where it goes.</summary>
    public void DrawCube(DrawType drawType)
    {
        if (Grid == null) return;
        if (outline == null) new SceneObject("Outline") { (outline = new()) }.Place(Object);
        UpdateOutline();
        outline.Draw(drawType);
    }

    public void HideAllCube() => outline?.HideAll();

    void UpdateOutline()
    {
        if (Grid != null) outline?.UpdateData(Cell, ContentSize, Grid);
    }
}
