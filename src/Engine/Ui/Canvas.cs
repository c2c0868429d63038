using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Ui;

/// <summary>The root of a piece of interface: fills the stage, which is 1080 × 1920 units, or stands in the world that a camera shows.</summary>
public sealed class Canvas : Component, IStageLayer
{
    public static readonly Vector2 ReferenceSize = new(1080, 1920);

    /// <summary>When set, the canvas keeps its own place, size and scale in the world, and moves with what this camera shows.</summary>
    public Camera? WorldCamera { get; init; }

    public int Order { get; set; }

    /// <summary>Off lets every touch through to what lies below.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <inheritdoc/>
    public bool CoversAll { get; set; }

    /// <summary>Pixels of the window for one unit of the canvas.</summary>
    public float PixelsPerUnit => WorldCamera == null ? stagePixels : WorldCamera.ToWindow.M11 * Transform.Scale.X;

    float stagePixels = 1;

    Stage Stage => Stage.Of(World);

    protected override void OnWake() => Fit();

    protected override void OnEnable()
    {
        Fit();
        Stage.Add(this);
        Stage.Resized += Fit;
    }

    protected override void OnDisable()
    {
        Stage.Remove(this);
        Stage.Resized -= Fit;
    }

    void Fit()
    {
        if (WorldCamera != null) return;
        var pixels = Stage.Area.Size;
        stagePixels = Math.Min(pixels.X / ReferenceSize.X, pixels.Y / ReferenceSize.Y);
        var place = (RectTransform)Transform;
        place.Pivot = Vector2.Zero;
        place.AnchoredPosition = Vector2.Zero;
        place.StoredSize = pixels / stagePixels;
    }

    /// <summary>To the units in which the boxes of its elements are told; in the world these are the world's.</summary>
    public Vector2 FromWindow(Vector2 pixel) => WorldCamera?.WindowToWorld(pixel) ?? (pixel - Stage.Area.Position) / stagePixels;
    public Vector2 ToWindow(Vector2 point) => WorldCamera?.WorldToWindow(point) ?? point * stagePixels + Stage.Area.Position;

    public void Draw(DrawList list, Stage stage) => Painting.Paint(Object, list, Pixels, 1);

    /// <summary>What it would show if its element were switched on.</summary>
    internal void Rehearse(DrawList list)
    {
        var pixels = Transform.Flat * Pixels;
        foreach (var child in Object.Children) Painting.Paint(child, list, pixels, 1);
    }

    Matrix3x2 Pixels => WorldCamera?.ToWindow ?? new(stagePixels, 0, 0, stagePixels, Stage.Area.X, Stage.Area.Y);

    /// <summary>The topmost element under a pixel of the window that takes touches, or none.</summary>
    public SceneObject? Pick(Vector2 pixel) => TakesTouches ? Picking.Pick(Object, FromWindow(pixel), blocks: true) : null;
}
