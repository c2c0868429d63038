using System.Numerics;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;

namespace Hidamari.Engine.Driving;

/// <summary>
/// Uses a running game as a person would: sees what is on the stage, clicks, types, waits. Time is simulated, so a minute of play takes
/// a moment. Elements are found by their name, by a path such as "Menu/Close", or by the text that they show.
/// </summary>
public sealed class Driver(GameHost host)
{
    public GameHost Host => host;

    /// <summary>Lets the game run on.</summary>
    public void Pass(double seconds) => host.Skip(Math.Max(seconds, 1.0 / GameHost.FramesPerSecond));

    /// <summary>All texts that a person could read now, from the lowest layer to the topmost.</summary>
    public IEnumerable<string> Texts => Sight.Elements(host.World).SelectMany(Sight.TextsOf);

    /// <summary>Those of an element and of all that lies in it.</summary>
    public IEnumerable<string> TextsOf(SceneObject element) => Sight.TextsBelow(element);

    public bool Sees(string what) => Find(what) != null;

    public SceneObject? Find(string what) => Sight.Find(host.World, what);

    /// <summary>A touch would arrive at it now.</summary>
    public bool CanClick(string what) => Find(what) is { } element && element.Reach() != null;

    /// <summary>Whatever a press would do something to now.</summary>
    public IEnumerable<SceneObject> Touchable => Sight.Elements(host.World).Where(element =>
        element.Components.Any(component => component is IPointerDown or IPointerClick && component.IsRunning) && element.Reach() != null);

    /// <summary>The text of an element or of the first one below it that has any.</summary>
    public string Read(string what) => Sight.TextsBelow(Need(what)).FirstOrDefault() ?? "";

    /// <summary>Waits for something to appear, be still and be open to touches, and presses it.</summary>
    public void Click(string what, double longest = 20)
    {
        WaitUntil(() => CanClick(what), $"to click \"{what}\"", longest);
        ClickAt(Need(what).Reach()!.Value);
    }

    /// <summary>A click at a pixel of the window, counted from its lower left corner.</summary>
    public void ClickAt(Vector2 pixel)
    {
        Send(new InputEvent.Pointer(0, PointerAction.Move, pixel));
        Send(new InputEvent.Pointer(0, PointerAction.Down, pixel));
        Frames(3);
        Send(new InputEvent.Pointer(0, PointerAction.Up, pixel));
        Frames(3);
    }

    /// <summary>Holds an element for a while.</summary>
    public void Hold(string what, double seconds)
    {
        var at = Need(what).Reach() ?? throw new InvalidOperationException($"Something covers \"{what}\".");
        Send(new InputEvent.Pointer(0, PointerAction.Down, at));
        Pass(seconds);
        Send(new InputEvent.Pointer(0, PointerAction.Up, at));
        Frames(3);
    }

    /// <summary>Moves a pressed finger in even steps.</summary>
    public void Drag(Vector2 from, Vector2 to, double seconds = .3)
    {
        Send(new InputEvent.Pointer(0, PointerAction.Down, from));
        Frames(1);
        var steps = Math.Max(2, (int)(seconds * GameHost.FramesPerSecond));
        for (var i = 1; i <= steps; i++)
        {
            Send(new InputEvent.Pointer(0, PointerAction.Move, Vector2.Lerp(from, to, i / (float)steps)));
            Frames(1);
        }
        Send(new InputEvent.Pointer(0, PointerAction.Up, to));
        Frames(3);
    }

    /// <summary>Into the field that has the keyboard.</summary>
    public void Type(string text)
    {
        Send(new InputEvent.Text(text));
        Frames(2);
    }

    public void Press(KeyCode key, KeyModifiers modifiers = KeyModifiers.None)
    {
        Send(new InputEvent.Key(key, Down: true, Modifiers: modifiers));
        Frames(2);
        Send(new InputEvent.Key(key, Down: false, Modifiers: modifiers));
        Frames(2);
    }

    /// <summary>Until an element or a text can be seen.</summary>
    public void WaitFor(string what, double longest = 20) => WaitUntil(() => Sees(what), $"for \"{what}\"", longest);

    public void WaitUntilGone(string what, double longest = 20) => WaitUntil(() => !Sees(what), $"until \"{what}\" is gone", longest);

    public void WaitUntil(Func<bool> condition, string purpose, double longest = 20)
    {
        var end = host.World.Clock.RealTime + longest;
        while (!condition())
        {
            if (host.World.Clock.RealTime > end)
                throw new TimeoutException($"Waited {longest} s {purpose}. On the stage: {string.Join(" | ", Texts)}");
            // Of two frames the first waits for files and answers; simulated time would outrun them.
            Frames(2);
        }
    }

    public void TakePicture(string path)
    {
        Frames(1);
        host.TakePicture().Save(path);
    }

    void Send(InputEvent input) => host.Input.Add(input);
    void Frames(int count) => host.Skip(count / (double)GameHost.FramesPerSecond);

    SceneObject Need(string what) => Find(what)
        ?? throw new InvalidOperationException($"There is no \"{what}\". On the stage: {string.Join(" | ", Texts)}");
}
