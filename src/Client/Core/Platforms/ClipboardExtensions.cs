namespace Hidamari.Client.Core.Platforms;

public static class ClipboardExtensions
{
    /// <summary>For other programs, such as the player's id for a letter. A run without a window has nobody to hand it to.</summary>
    public static void CopyToClipboard(this string text) => Typing.Of(World.Current).Window?.Clipboard = text;
}
