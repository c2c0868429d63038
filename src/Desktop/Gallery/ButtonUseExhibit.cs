/*
 * Puts a button to the test together with a neighbour in the same exclusive group, two buttons
 * that act on the group, and a card that prints the log. UseAsync plays three presses of growing
 * length by calling the pointer handlers directly, and LogReader copies what is logged meanwhile
 * into the label on the card.
 */
using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Text;
using Hidamari.Game.Debugging;

namespace Hidamari.Desktop.Gallery;

/// <summary>A button to try out, with what it tells. The key 1 greys it; a click locks its group.</summary>
sealed class ButtonUseExhibit() : KitExhibit("button-use")
{
    const int Lines = 16;

    public override double Seconds => 4;

    protected override void Fill(SceneObject screen)
    {
        TextButton tried = new(In("ためす", "Try me"), ButtonLook.Teal, Place.Top(-250, 260, 440, 108)) { IsHoldable = true }, neighbour = new(In("おなじ なかま", "Same group"), ButtonLook.Mustard, Place.Top(250, 260, 440, 108));
        TextButton unlocking = new(In("なかまを とく", "Unlock the group"), ButtonLook.Paper, Place.Top(-250, 420, 440, 108)), choosing = new(In("えらぶ", "Choose"), ButtonLook.Paper, Place.Top(250, 420, 440, 108));
        // Only these two share the lock. The button that unlocks stays outside, or a click on its
        // neighbours would lock it as well.
        var group = new AppButtonExclusivePresenter(tried, neighbour);
        var told = new Label("", TextLook.Text(32) with { Vertical = VerticalAlignment.Top });
        screen.Add(new SceneObject("Try", Place.Fill())
        {
            group, new ExpandButtonUseSample(tried, group, unlocking, choosing), tried, neighbour, unlocking, choosing,
            new SceneObject("Told", Place.Top(0, 1130, 980, 1080)) { new Skin(Sprites.Card), new SceneObject("Text", Place.Fill(50, 40, 50, 40)) { told, new LogReader(told) } },
        });
        UseAsync(tried, group).Forget();
    }

    /// <summary>A click, then a long press that is given up, then one that lasts.</summary>
    static async Task UseAsync(ExpandButton button, AppButtonExclusivePresenter group)
    {
        foreach (var seconds in (double[])[.1, .8, 1.7])
        {
            await Wait.Seconds(.1f);
            // The click that ends a round locks the group, so each round has to free it before the
            // next press.
            group.OnResetExclusiveState();
            button.OnPointerDown(null!);
            await Wait.Seconds((float)seconds);
            button.OnPointerUp(null!);
            // Sent after every release, however long the press was; the button itself has to tell
            // a click from a hold.
            button.OnPointerClick(null!);
        }
        // Frees the group after the last click too, so that somebody can go on trying by hand.
        group.OnResetExclusiveState();
    }

    sealed class LogReader(Label told) : Component
    {
        readonly StringHolder lines = new() { MaxLine = Lines };

        protected override void OnEnable()
        {
            // A static switch, set back in OnDisable so that later exhibits don't inherit the full
            // log.
            Log.ExceptionsOnly = false;   // as the game wants it
            Log.Written += Read;
        }

        protected override void OnDisable()
        {
            // The log outlives this component, and would go on writing to the label if the handler
            // stayed.
            Log.Written -= Read;
            Log.ExceptionsOnly = true;
        }

        void Read(LogEntry entry)
        {
            lines.AppendString(entry.Message);
            told.Text = lines.ToString();
        }
    }
}
