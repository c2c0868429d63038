namespace Hidamari.ContentPack.Art.Interface;

/// <summary>Everything crisp and flat that lies on top of the soft world.</summary>
public sealed class InterfaceSprites : IPictures
{
    public IEnumerable<Picture> Pictures =>
    [
        .. Buttons.All, .. RoundButtons.All, .. Surfaces.All, .. Balloons.All, .. Controls.All, .. Frames.All, .. Marks.All, .. LargeIcons.All, .. SmallIcons.All,
        .. Lights.All
    ];
}
