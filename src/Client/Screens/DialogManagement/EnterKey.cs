using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Client.Screens.DialogManagement;

/// <summary>Where there is nothing to choose, Enter presses the only button of the dialog on top.</summary>
sealed class EnterKey(DialogManager dialogs) : Component
{
    bool wasTyping;

    protected override void OnUpdate()
    {
        // The Enter that ends a text must not also send it off.
        var isTyping = Typing.Of(World).Field != null;
        var isFree = !isTyping && !wasTyping;
        wasTyping = isTyping;
        if (isFree && dialogs.Top is { } top && EnterPress.HasCome(World)) PressOnlyButton(top.Object);
    }

    /// <summary>Pictures and rows that can be tapped tell more, but close nothing. Below a question of the loader the key gets no further than a finger.</summary>
    static void PressOnlyButton(SceneObject dialog)
    {
        if (dialog.AllBelow<SurfaceButton>().Where(static button => button is TextButton or RoundButton).ToArray() is [var only] && only.Object.Reach() != null) only.Click();
    }
}
