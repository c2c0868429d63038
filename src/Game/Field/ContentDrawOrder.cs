namespace Hidamari.Game.Field;

/// <summary>Keeps all pieces of a field in a row, the nearest first, and once a frame hands out their orders and those of the figures among them.</summary>
public sealed class ContentDrawOrder : Component
{
    readonly LinkedList<ContentBase> sorting = new();
    readonly Dictionary<ContentBase, LinkedListNode<ContentBase>> nodes = [];
    readonly List<ContentBase> retargets = [];
    readonly HashSet<ContentBase> figures = [];
    readonly DepthSort depths = new();
    readonly Passings passings = new();
    readonly List<int> firstOrders = [];
    IDisposable? everyFrame;
    bool hasLayer, isExecute, isPrecisely, isInitialize;

    /// <summary>All that stands still, from the nearest to the farthest.</summary>
    public IEnumerable<ContentBase> Contents => sorting;

    // After every update of the frame, so that whoever moves is drawn at its new place at once.
    protected override void OnEnable() => everyFrame = World.Every(FramePhase.End, ApplyChanges);
    protected override void OnDisable() => everyFrame?.Dispose();

    public void Initialize()
    {
        Clear();
        hasLayer = true;
    }

    /// <summary>Checks every pair after each registration; meant for the time before the field is shown.</summary>
    public void SetPrecisely(bool flag) => isPrecisely = flag;

    /// <summary>The field is shown: from now on only those who register find a new place.</summary>
    public void SetInitialize() => isInitialize = true;

    /// <summary>Nothing is drawn in order any more until the next start.</summary>
    public void Clear()
    {
        sorting.Clear();
        nodes.Clear();
        retargets.Clear();
        figures.Clear();
        passings.Clear();
        hasLayer = isExecute = isPrecisely = isInitialize = false;
    }

    /// <summary>Called by whoever comes, moves to another cell, turns, or takes something in.</summary>
    public void Register(ContentBase content)
    {
        isExecute = true;
        if (content.Feet != null)
        {
            figures.Add(content);
            return;
        }
        Remove(content);
        AddTarget(content, isPrecisely);
    }

    public void Remove(ContentBase content)
    {
        figures.Remove(content);
        if (nodes.Remove(content, out var node)) sorting.Remove(node);
    }

    public void AddTarget(ContentBase content, bool isIntegrity)
    {
        if (!hasLayer) return;
        var before = PlaceOf(content);
        nodes[content] = before == null ? sorting.AddLast(content) : sorting.AddBefore(before, content);
        isExecute = true;
        if (isIntegrity) Integrity();
    }

    /// <summary>As far back as it may be, but before pieces at whose end it stands. None is the last place.</summary>
    LinkedListNode<ContentBase>? PlaceOf(ContentBase content)
    {
        LinkedListNode<ContentBase>? beside = null;
        for (var node = sorting.First; node != null; node = node.Next)
        {
            if (DepthRule.IsDepthFront(content, node.Value)) return beside ?? node;
            var isBesideFront = DepthRule.IsBesideFront(content, node.Value);
            if (isBesideFront == false || beside != null && DepthRule.IsDepthFront(node.Value, content)) beside = null;
            else if (isBesideFront == true) beside ??= node;
        }
        return beside;
    }

    /// <summary>Finds a new place for everyone who should lie before a nearer one.</summary>
    public void Integrity()
    {
        for (var near = sorting.First; near != null; near = near.Next)
            for (var far = near.Next; far != null; far = far.Next)
                if (DepthRule.IsDepthFront(far.Value, near.Value) && !retargets.Contains(far.Value)) retargets.Add(far.Value);
        foreach (var content in retargets) Remove(content);
        foreach (var content in retargets) AddTarget(content, isIntegrity: false);
        retargets.Clear();
    }

    void ApplyChanges()
    {
        if (!isExecute && figures.Count == 0) return;
        if (!isInitialize && isExecute) Integrity();
        ApplyDrawOrder();
    }

    public void ApplyDrawOrder()
    {
        var sorted = depths.Sort(sorting, figures);
        var order = 0;
        firstOrders.Clear();
        for (var i = 0; i < sorted.Count; i++)
        {
            order += Passings.RoomBehind;
            firstOrders.Add(order);
            sorted[i].SetDrawOrder(order);
            order += sorted[i].DrawOrderRange + Passings.RoomBefore;
        }
        passings.Show(sorted, firstOrders, World.Clock.RealTime);
        isExecute = false;
    }
}
