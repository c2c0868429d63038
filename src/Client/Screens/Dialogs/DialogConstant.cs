/*
 * Maps a concrete dialog size to the measurements of its window, which share the width 980 and
 * grow in height from 600 to 1800.
 */
using System.Numerics;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>The sizes of dialogs.</summary>
public static class DialogConstant
{
    public static readonly Vector2 SizeS = new(980, 600), SizeM = new(980, 1000), SizeL = new(980, 1400), SizeXl = new(980, 1800);

    /// <summary>
    /// Auto throws here, so CommonButtonDialogView.SizeOf settles it beforehand.
    /// </summary>
    public static Vector2 SizeOf(DialogSize size) => size switch
    {
        DialogSize.S => SizeS,
        DialogSize.M => SizeM,
        DialogSize.L => SizeL,
        DialogSize.Xl => SizeXl,
        _ => throw new ArgumentOutOfRangeException(nameof(size), size, null),
    };
}
