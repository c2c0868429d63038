using System.Numerics;
using Hidamari.Client.Core.Collections;
using Hidamari.Client.Domain.MiniGames.CatRun;
using Hidamari.Client.Ui.Tiles;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>The road that comes towards the runner, who stays where she is. It reaches as far as anybody sees, and what has passed is used again.</summary>
public sealed class RoadView(Camera camera) : Component
{
    /// <summary>Pieces behind the runner at the start; those that nobody sees go at once.</summary>
    const int PiecesBehind = 6;

    /// <summary>Free road before her, however luck has it: time to look at the street and at the button.</summary>
    const int FreePieces = 1;

    readonly Dictionary<int, AppObjectPool<CatRunRoadSegment>> pools = [];
    readonly Queue<(int Id, CatRunRoadSegment Segment)> live = new();
    CatRunRoadSegment? newest;
    RoadModel model = null!;

    public void Prepare(RoadModel model, IReadOnlyDictionary<int, CatRunRoadSegment> templates, SpriteAtlasTileReplacer skin)
    {
        this.model = model;
        foreach (var (id, template) in templates) pools[id] = new(new SkinnedSegments(template, Object, skin));
        for (var i = 0; i <= PiecesBehind + FreePieces; i++) Append(model.PickPlain());
        Shift(PiecesBehind * newest!.Length + newest.Length / 2f);
    }

    /// <param name="distance">In cells of the road.</param>
    /// <returns>In units of the world.</returns>
    public float Move(float distance)
    {
        Shift(distance);
        return RunSprites.Step.Length() / newest!.Length * distance;
    }

    void Shift(float distance)
    {
        var way = (newest!.EndPoint - newest.StartPoint) / newest.Length * distance;
        foreach (var (_, segment) in live) segment.Transform.Position -= new Vector3(way, 0);
        while (live.Count > 1 && !camera.CanSee(live.Peek().Segment.CalculateBounds()))
        {
            var (id, gone) = live.Dequeue();
            pools[id].Return(gone);
        }
        while (camera.CanSee(newest.CalculateBounds())) Append(model.PickNext());
    }

    void Append(SpawnableSegment kind)
    {
        var next = pools[kind.SegmentId].Get();
        next.AlignStartPointTo(newest?.EndPoint ?? Transform.Position.AsVector2());
        live.Enqueue((kind.SegmentId, newest = next));
    }

    protected override void OnDestroy()
    {
        foreach (var pool in pools.Values) pool.Dispose();
    }

    /// <summary>Dressed once, when they are made.</summary>
    sealed class SkinnedSegments(CatRunRoadSegment template, SceneObject parent, SpriteAtlasTileReplacer skin) : TemplatePooledObjectPolicy<CatRunRoadSegment>(template, parent)
    {
        public override CatRunRoadSegment Create()
        {
            var segment = base.Create();
            segment.ReplaceTiles(skin);
            return segment;
        }
    }
}
