using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Effects;

/// <summary>Lets effects change all layers of the stage that lie below it.</summary>
public sealed class GroupRenderFeature(params PostProcessComponent[] effects) : Component, IStageLayer
{
    readonly GroupRenderPass pass = new() { Effects = [.. effects] };

    public int Order { get; init; }

    /// <summary>In the order in which they work.</summary>
    public List<PostProcessComponent> Effects => pass.Effects;

    bool IStageLayer.ReadsMarks => pass.ReadsMarks;

    protected override void OnEnable() => Stage.Of(World).Add(this);
    protected override void OnDisable() => Stage.Of(World).Remove(this);
    protected override void OnDestroy() => pass.Dispose();

    public void Draw(DrawList list, Stage stage)
    {
        if (!pass.IsActive) return;
        (pass.Area, pass.Time) = (stage.Area, World.Clock.Time);
        list.Run(pass);
    }
}
