/*
 * Builds the closing button of a card as one object with its touch area, animation and picture,
 * and returns only the button, to which the caller adds the action.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Game.Ui.Buttons;
using Hidamari.Game.Ui.Kit;

namespace Hidamari.Game.RestaurantScreen;

/// <summary>The round cross on the upper right corner of a card.</summary>
static class CornerButton
{
    public static AppButton Close()
    {
        var button = new AppButton { Sound = AppButton.SeType.Cancel };
        // The picture takes no touches, which leaves them to the touch area beside the button.
        _ = new SceneObject("Close", Place.TopRight(26, 20, 92, 92))
        {
            button, new TouchArea(), new Animator { Plan = ButtonMotion.Plan }, new SceneObject("Look", Place.Fill()) { new Skin(Sprites.Close) { TakesTouches = false } },
        };
        return button;
    }
}
