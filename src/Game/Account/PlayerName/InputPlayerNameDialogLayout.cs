using Autofac;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Game.Domain.Tutorials;
using Hidamari.Game.Ui.Dialogs;
using Hidamari.Game.Ui.Kit;
using Hidamari.Masters;

namespace Hidamari.Game.Account.PlayerName;

sealed class InputPlayerNameDialogLayout : DialogLayout<InputPlayerNameDialog, InputPlayerNameDialogModel>
{
    const int Chef = 106010001;

    protected override void Configure(ContainerBuilder builder)
    {
        builder.RegisterType<InputPlayerNameFactory>().InstancePerLifetimeScope();
        builder.RegisterType<InputPlayerNameRepository>().As<IInputPlayerNameRepository>().InstancePerLifetimeScope();
    }

    protected override (DialogViewBase, SceneObject) Build()
    {
        Label errorText = new("", TextLook.Text(31, TextLook.Red) with { SmallestSize = 22, Wraps = false });
        var error = new SceneObject("Error", Place.Top(0, 368, 768, 52))
        {
            new SceneObject("Sign", Place.Left(28, 0, 42, 42)) { Pictures.Of(Sprites.BadgeAlert) }, new SceneObject("Text", Place.Fill(64)) { errorText },
        };
        error.Active = false;
        var cat = new FrontCat(Chef) { Scale = 1.36f };
        var view = new InputPlayerNameDialogView
        {
            Cat = cat, Field = new TextField { Style = TextLook.Text(42) with { Wraps = false } }, Frame = new Skin(Sprites.Input), Error = error, ErrorText = errorText,
            Counter = new Label("", TextLook.Title(32, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right }),
            OkButton = new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, Place.Top(0, 522, 480, 108)),
        };
        var frame = new DialogFrame(888, 640, SceneText.MainTutorial.InputPlayerNameDialogTitle).Object;
        frame.Add(new SceneObject("Tips", Place.Top(0, 142, 768, 110))
        {
            new Label(SceneText.MainTutorial.InputPlayerNameDialogTips.ToText(), TextLook.Text(33) with { SmallestSize = 24, Horizontal = HorizontalAlignment.Center }),
        });
        frame.Add(new SceneObject("Name", Place.Top(0, 278, 768, 104))
        {
            view.Frame, new SceneObject("Text", Place.Fill(36, 0, 170)) { view.Field }, new SceneObject("Counter", Place.Right(96, 0, 130, 60)) { view.Counter },
        });
        frame.Add(error);
        frame.Add(view.OkButton);
        return (view, new SceneObject("Window", Place.Center(0, 80, 888, 640))
        {
            new SceneObject("Cat", Place.TopLeft(234, 84, 0, 0)) { cat },
            new SceneObject("Greeting", Place.TopRight(234, -242, 420, 176))
            {
                new SceneObject("Paper", Place.Fill()) { new Skin(Sprites.Speech) },
                new SceneObject("Tail", Place.Left(-18, 22, 52, 52)) { new Skin(Sprites.SpeechTailLeft) { TakesTouches = false } },
                new SceneObject("Text", Place.Fill(30, 16, 30, 16)) { new Label(SceneText.MainTutorial.InputPlayerNameDialogGreeting.ToText(), TextLook.Title(35)) },
            },
            frame,
        });
    }
}
