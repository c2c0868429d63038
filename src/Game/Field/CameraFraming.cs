using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field;

/// <summary>Fits boxes of the field into the part of the screen that a menu at its lower edge leaves free.</summary>
/// <param name="screen">In pixels.</param>
/// <param name="unsafeBottom">Pixels at the lower edge that the system covers.</param>
public readonly struct CameraFraming(GridController grid, Vector2 screen, float unsafeBottom)
{
    /// <summary>The interface grows with the screen's narrower measure.</summary>
    float GetUiHeight(float baseUiHeight) => baseUiHeight * Math.Min(screen.X / Canvas.ReferenceSize.X, screen.Y / Canvas.ReferenceSize.Y);

    float FreeHeight(float baseUiHeight) => screen.Y - GetUiHeight(baseUiHeight) - unsafeBottom;

    public float GetCameraSize(ContentSize size, float baseUiHeight) => GetCameraSize(default, size, baseUiHeight);

    float GetCameraSize(Cell position, ContentSize size, float baseUiHeight)
    {
        var (box, free) = (grid.GetWorldResolution(position, size), FreeHeight(baseUiHeight));
        var viewAspect = screen.X / free;
        var fit = viewAspect < box.X / box.Y ? box.X / viewAspect : box.Y;
        return fit * FieldConstant.CAMERA_MARGIN / 2 * (screen.Y / free);
    }

    public (Vector3 Position, float Size) GetCameraData(Cell position, ContentSize size, Camera camera, float baseUiHeight, float leastSize)
    {
        var cameraSize = Math.Max(leastSize, GetCameraSize(position, size, baseUiHeight));
        var middle = grid.GetMassCenterPosition(position, size);
        return (new(middle.X, middle.Y - GetFreeMiddle(baseUiHeight, cameraSize), camera.Transform.Position.Z), cameraSize);
    }

    /// <summary>How far the middle of the free part lies above that of the screen, in the world.</summary>
    public float GetFreeMiddle(float baseUiHeight, float cameraSize) => (1 - FreeHeight(baseUiHeight) / screen.Y) * cameraSize;
}
