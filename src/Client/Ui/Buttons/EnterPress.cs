using Hidamari.Engine.Input;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Client.Ui.Buttons;

/// <summary>Lies on the button that a screen is about, so that Enter presses it as it does in dialogs.</summary>
public sealed class EnterPress : Component
{
    /// <summary>In this frame, and not into a text.</summary>
    public static bool HasCome(World world) =>
        Typing.Of(world).Field == null && world.Input.Events.Any(static e => e is InputEvent.Key { Code: KeyCode.Enter, Down: true, Repeat: false });

    bool wasTyping;

    protected override void OnUpdate()
    {
        // The Enter that ends a text must not also send it off.
        var isAfterText = wasTyping;
        wasTyping = Typing.Of(World).Field != null;
        if (!isAfterText && HasCome(World) && Object.Reach() != null) Object.Get<ExpandButton>()!.Click();
    }
}
