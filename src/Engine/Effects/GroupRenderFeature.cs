using Hidamari.Engine.Effects.Volumes;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Effects;

/// <summary>Lets effects change all layers of the stage that lie below it.</summary>
public sealed class GroupRenderFeature(params PostProcessComponent[] effects) : Component, IStageLayer
{
    readonly GroupRenderPass pass = new() { Effects = [.. effects] };
    readonly VolumeStack stack = new();

    public int Order { get; init; }

    /// <summary>In the order in which they work.</summary>
    public List<PostProcessComponent> Effects => pass.Effects;

    /// <summary>The volumes around it change the effects; with none, no volume does.</summary>
    public Camera? Camera { get; init; }

    bool IStageLayer.ReadsMarks => pass.ReadsMarks;

    protected override void OnEnable() => Stage.Of(World).Add(this);
    protected override void OnDisable() => Stage.Of(World).Remove(this);
    protected override void OnDestroy() => pass.Dispose();

    protected override void OnLateUpdate()
    {
        if (Camera != null) stack.Blend(Effects, VolumeList.Of(World).Sort(), Camera.View.Center);
    }

    public void Draw(DrawList list, Stage stage)
    {
        if (!pass.IsActive) return;
        (pass.Area, pass.Time) = (stage.Area, World.Clock.Time);
        list.Run(pass);
    }
}
