/*
 * Supplies the two zoom offsets of the edit screen's camera from the game settings, each read at
 * its first use and then kept.
 */
using Hidamari.Client.Core.GameSettings;

namespace Hidamari.Client.Domain.Decorating;

public static class DecoEditConstant
{
    public const string DECO_EDIT_CAMERA_ZOOM_MIN_OFFSET = "deco_edit_camera_zoom_min_offset", DECO_EDIT_CAMERA_ZOOM_MAX_OFFSET = "deco_edit_camera_zoom_max_offset";
}

/// <summary>How much further than usual the map can be zoomed while it is furnished.</summary>
public interface IDecoEditCameraDataRepository
{
    float ZoomMinOffSet { get; }
    float ZoomMaxOffSet { get; }
}

public sealed class DecoEditCameraDataRepository(GameSettingFactory gameSettingFactory) : IDecoEditCameraDataRepository
{
    /// <summary>
    /// Null marks a value not read yet, so an offset of 0 is kept like any other. A setting that
    /// changes after the first read is not seen by this instance.
    /// </summary>
    float? zoomMinOffset, zoomMaxOffset;

    public float ZoomMinOffSet => zoomMinOffset ??= gameSettingFactory.GetFloat(DecoEditConstant.DECO_EDIT_CAMERA_ZOOM_MIN_OFFSET, 0);
    public float ZoomMaxOffSet => zoomMaxOffset ??= gameSettingFactory.GetFloat(DecoEditConstant.DECO_EDIT_CAMERA_ZOOM_MAX_OFFSET, 0);
}
