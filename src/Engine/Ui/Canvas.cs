using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Ui;

/// <summary>The root of a piece of interface: fills the stage, which is 1080 × 1920 units.</summary>
public sealed class Canvas : Component, IStageLayer
{
    public static readonly Vector2 ReferenceSize = new(1080, 1920);

    public int Order { get; set; }

    /// <summary>Off lets every touch through to what lies below.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Pixels of the window for one unit of the canvas.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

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
        var pixels = Stage.Area.Size;
        PixelsPerUnit = Math.Min(pixels.X / ReferenceSize.X, pixels.Y / ReferenceSize.Y);
        var place = (RectTransform)Transform;
        place.Pivot = Vector2.Zero;
        place.AnchoredPosition = Vector2.Zero;
        place.StoredSize = pixels / PixelsPerUnit;
    }

    public Vector2 FromWindow(Vector2 pixel) => (pixel - Stage.Area.Position) / PixelsPerUnit;
    public Vector2 ToWindow(Vector2 point) => point * PixelsPerUnit + Stage.Area.Position;

    public void Draw(DrawList list, Stage stage) =>
        Painting.Paint(Object, list, new Matrix3x2(PixelsPerUnit, 0, 0, PixelsPerUnit, stage.Area.X, stage.Area.Y), 1);

    /// <summary>The topmost element under a pixel of the window that takes touches, or none.</summary>
    public SceneObject? Pick(Vector2 pixel) => TakesTouches ? Picking.Pick(Object, FromWindow(pixel), blocks: true) : null;
}
