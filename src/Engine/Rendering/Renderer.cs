using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Rendering;

/// <summary>Something that cameras see in the world.</summary>
public abstract class Renderer : Component
{
    /// <summary>Later ones lie above; equal ones keep the order in which they were switched on.</summary>
    public int Order { get; set; }

    /// <summary>It lies flat, so that each of its points is as far away as it is high on the picture.</summary>
    public bool IsGround { get; init; }

    /// <summary>Draws with a shader of its own, none = the usual one. Copies of the object share it.</summary>
    public Material? Material { get; set; }

    /// <summary>The upright box in the world that the picture surely stays in.</summary>
    public abstract Rect Bounds { get; }

    /// <summary>What it takes longest to draw for the first time, if anything.</summary>
    public virtual Texture? Picture => null;

    /// <summary>Draws in units of the object: the list's transform is set.</summary>
    protected abstract void Draw(DrawList list);

    internal void CallDraw(DrawList list)
    {
        list.Material = Material;
        try { Draw(list); }
        finally { list.Material = null; }
    }

    /// <summary>Where a camera that keeps marks saw it last, and how far it had moved.</summary>
    internal (Vector2 Place, Vector2 Move, int Frame) Seen { get; set; }

    protected override void OnEnable() => RendererList.Of(World).Add(this);
    protected override void OnDisable() => RendererList.Of(World).Remove(this);
}
