using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Rendering;

/// <summary>Changes all pictures of a thing together between its drawings for near and for far.</summary>
public sealed class LodModelController : Component
{
    readonly List<SpriteRenderer> renderers = [];
    readonly List<Sprite[]> drawings = [];
    int nowLodLevel;

    /// <summary>Shown from the start on; 0 leaves what the renderers show.</summary>
    public int LodLevel { get; init; }

    public void Clear()
    {
        renderers.Clear();
        drawings.Clear();
    }

    /// <param name="byLevel">From the finest drawing to the plainest, which also serves all further levels.</param>
    public void AddModelData(SpriteRenderer renderer, IEnumerable<Sprite> byLevel)
    {
        renderers.Add(renderer);
        drawings.Add([.. byLevel]);
    }

    public void SetLodLevel(int lodLevel)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(lodLevel);
        if (lodLevel == nowLodLevel) return;
        nowLodLevel = lodLevel;
        for (var i = 0; i < renderers.Count; i++)
            if (drawings[i].Length > 1) renderers[i].Sprite = drawings[i][Math.Min(lodLevel, drawings[i].Length - 1)];
    }

    protected override void OnStart() => SetLodLevel(LodLevel);
}
