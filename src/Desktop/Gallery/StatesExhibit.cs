/*
 * Lays out a table of buttons, with a column for each state and a row for each kind. The states
 * are actions on a finished button and the kinds are functions that make one at a given place, so
 * Fill can combine them freely. A new state or kind is one more entry in its array, as long as the
 * table still fits the screen.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.Masters;

namespace Hidamari.Desktop.Gallery;

/// <summary>Each kind of button at rest, under a finger, held, switched off and chosen. The finger is real, so the looks come as in the game.</summary>
sealed class StatesExhibit() : KitExhibit("states")
{
    const float Column = 204;

    protected override void Fill(SceneObject screen)
    {
        (string Name, Action<SurfaceButton> Bring)[] states =
        [
            (In("ふつう", "At rest"), _ => { }), (In("おす", "Pressed"), button => button.OnPointerDown(null!)), (In("ながおし", "Held"), Hold),
            (In("えらべない", "Off"), button => button.IsEnable = false), (In("えらび中", "Chosen"), button => button.SetSelected(true)),
        ];
        (float Height, Func<RectTransform, SurfaceButton> Make)[] kinds =
        [
            (108, at => new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, at)), (108, at => new TextButton(SceneText.Common.OkButton, ButtonLook.Coral, at)),
            (108, at => new TextButton(SceneText.Common.OkButton, ButtonLook.Mustard, at)), (108, at => new TextButton(SceneText.Common.CloseButton, ButtonLook.Paper, at)),
            (72, at => new TextButton(SceneText.Common.CloseButton, ButtonLook.Teal, at)), (146, at => new RingButton(SceneText.Fotter.GachaButton, Sprites.RingLavender, Sprites.Capsules, at)),
            (184, at => new TileButton(SceneText.Fotter.MenuButton, Sprites.Gift, at)), (92, at => new RoundButton(Sprites.Next, at)), (130, at => new SurfaceButton(Sprites.RowReady, at)),
        ];
        // Every cell makes its own button, since a state changes the button it is brought to.
        for (var column = 0; column < states.Length; column++)
        {
            var (name, bring) = states[column];
            // The columns have their middles at 132, 336, 540, 744 and 948.
            var x = 132 + column * Column;
            screen.Add(new Tag(name, Sprites.TagPaper, Place.TopLeft(x, 90, Column - 10, 46)));
            var y = 170f;
            foreach (var (height, make) in kinds)
            {
                // The place takes the middle, so half the height is added: the first row, 108 high
                // from 170, lies at 224, and the next begins at 340. Heights 146 and 92 mark the
                // round kinds, which are as wide as high.
                var button = make(Place.TopLeft(x, y + height / 2, height is 146 or 92 ? height : 184, height));
                screen.Add(button);
                bring(button);
                y += height + 62;
            }
        }
    }

    /// <summary>
    /// The times for holding must be set before the finger comes down.
    /// </summary>
    static void Hold(SurfaceButton button)
    {
        (button.IsHoldable, button.HoldStartTime, button.HoldPassTime) = (true, .2f, Client.Ui.Buttons.ExpandButton.NoHoldPass);
        button.OnPointerDown(null!);
    }
}
