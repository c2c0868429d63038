using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;

namespace Hidamari.Engine.Ui.Text;

/// <summary>Hands the keyboard to the field in which the player writes. Each frame loop has one.</summary>
public sealed class Typing
{
    static readonly ConditionalWeakTable<World, Typing> all = [];

    public static Typing Of(World world) => all.GetValue(world, static _ => new());

    /// <summary>None in runs without a window.</summary>
    public ITextEntry? Window { get; set; }

    public TextField? Field { get; private set; }

    /// <summary>Escape leaves the field and must not also close what the field lies in. True until the key was released.</summary>
    public bool TookEscape { get; private set; }

    /// <summary>Call it with the events of the frame, before the pointers: a field that is left tells so before the click that did it.</summary>
    public void Run(IReadOnlyList<InputEvent> events)
    {
        if (!escapeIsDown) TookEscape = false;
        for (var i = 0; i < events.Count; i++)
        {
            if (events[i] is InputEvent.Key { Code: KeyCode.Escape } escape) TakeEscape(escape.Down);
            else Field?.Take(events[i]);
        }
        Field?.EndRun(Window);
    }

    bool escapeIsDown;

    void TakeEscape(bool down)
    {
        escapeIsDown = down;
        if (Field == null) return;
        TookEscape = true;
        // An input method takes the key for itself while it puts something together.
        if (!Field.IsComposing) Field.Leave();
    }

    internal void Enter(TextField field)
    {
        if (Field == field) return;
        Field?.Leave();
        Field = field;
    }

    internal void Forget(TextField field)
    {
        if (Field != field) return;
        Field = null;
        if (Window != null) Window.Area = null;
    }
}
