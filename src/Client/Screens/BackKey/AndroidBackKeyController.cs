/*
 * Feeds the back key to the listeners of AndroidBackKeyObservable: a subscription made at
 * construction calls Update each frame, which asks IsReleased. It runs until Dispose.
 */
using Hidamari.Engine.Input;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Client.Screens.BackKey;

/// <summary>Looks for the back key in every frame. On a desktop it is Escape.</summary>
public sealed class AndroidBackKeyController : AndroidBackKeyObservable, IDisposable
{
    readonly IDisposable polling;

    public AndroidBackKeyController() => polling = Observable.EveryUpdate().Subscribe(_ => Update());

    protected override bool IsReleased
    {
        get
        {
            // An Escape that text input has used must not also close the screen.
            if (Typing.Of(World.Current).TookEscape) return false;
            var events = World.Current.Input.Events;
            // Only the key going up counts, so holding it down doesn't repeat the reaction.
            for (var i = 0; i < events.Count; i++)
                if (events[i] is InputEvent.Key { Code: KeyCode.Escape, Down: false }) return true;
            return false;
        }
    }

    public void Dispose()
    {
        polling.Dispose();
        ClearListener();
    }
}
