/*
 * Builds the dialog inputs for a film that failed: an empty stock gets a body text of its own, and
 * every other failure type shares the general one.
 */
namespace Hidamari.Game.Shops.Adverts;

/// <summary>What the player reads when a film brought nothing.</summary>
public static class AdvertisingUtility
{
    /// <summary>With the offer to try again.</summary>
    public static CommonButtonDialog.Input CreateErrorTwoButtonDialogInput(AdvertisingFailedType type) => new(
        SceneText.Common.AdvertisingFailedTitle.ToText(),
        (type == AdvertisingFailedType.NoAdInStock ? SceneText.Common.AdvertisingNoAdBodyWithWatch : SceneText.Common.AdvertisingPlayFailedBodyWithWatch).ToText(),
        DialogButtonType.Positive | DialogButtonType.Negative, PositiveButtonName: SceneText.Common.OkButton.ToText(), NegativeButtonName: SceneText.Common.CloseButton.ToText());

    /// <summary>
    /// Names no buttons, so the defaults of the dialog's input decide them, and takes the body
    /// texts that lack the offer to watch again.
    /// </summary>
    public static CommonButtonDialog.Input CreateErrorOneButtonDialogInput(AdvertisingFailedType type) => new(
        SceneText.Common.AdvertisingFailedTitle.ToText(),
        (type == AdvertisingFailedType.NoAdInStock ? SceneText.Common.AdvertisingNoAdBody : SceneText.Common.AdvertisingPlayFailedBody).ToText());
}
