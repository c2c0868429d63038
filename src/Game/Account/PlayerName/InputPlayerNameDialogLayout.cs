/*
 * Builds the window in which the player types a name, and registers the services its model reads
 * the limit and the word lists from. The view receives the field, the counter and the button, and
 * fills and switches them later.
 */
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.PlayerName;

sealed class InputPlayerNameDialogLayout : DialogLayout<InputPlayerNameDialog, InputPlayerNameDialogModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        // The repository takes this factory in its constructor, so both are registered. One
        // instance per scope also means that the limit, which the repository keeps after the first
        // reading, is read once per scope.
        builder.RegisterType<InputPlayerNameFactory>().InstancePerLifetimeScope();
        builder.RegisterType<InputPlayerNameRepository>().As<IInputPlayerNameRepository>().InstancePerLifetimeScope();
    }

    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new InputPlayerNameDialogView
        {
            Input = new InputBox(Place.Top(0, 278, 768, 104)),
            Counter = new Label("", TextLook.Title(32, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right }),
            OkButton = new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, Place.Top(0, 522, 480, 108)),
        };
        var frame = new DialogFrame(888, 640, SceneText.MainTutorial.InputPlayerNameDialogTitle)
        {
            new SceneObject("Tips", Place.Top(0, 142, 768, 110))
            {
                new Label(Tips(), TextLook.Text(35) with { SmallestSize = 24, Horizontal = HorizontalAlignment.Center }),
            },
            view.Input, new SceneObject("Counter", Place.TopRight(156, 278, 130, 60)) { view.Counter }, view.OkButton,
        };
        frame.AddGuest(DinerCat.Momo, -210);
        // The speech bubble stands beside the frame, not in it, so an outer object of the frame's
        // size holds both and they move together.
        return (view, new SceneObject("Window", Place.Center(0, 80, 888, 640))
        {
            new SpeechBubble(SceneText.MainTutorial.InputPlayerNameDialogGreeting, Place.TopRight(234, -242, 420, 176), SpeechTail.Left, 110), frame,
        });
    }

    /// <summary>What follows the first line is only an aside.</summary>
    static string Tips()
    {
        // At most two pieces, so later line breaks stay in the aside: "a\nb\nc" gives "a" and
        // "b\nc".
        var tips = SceneText.MainTutorial.InputPlayerNameDialogTips.ToText().Split('\n', 2);
        // A text of one line has no second piece. The tags stay open because the small, pale style
        // runs to the end of the text.
        return tips.Length < 2 ? tips[0] : $"{tips[0]}\n<size=29><color=#9a7a70>{tips[1]}";
    }
}
