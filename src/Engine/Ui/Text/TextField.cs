using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Pointers;
using Hidamari.Engine.Ui.Text;
using R3;
using System.Numerics;

namespace Hidamari.Engine.Ui;

/// <summary>One line that the player can write in. It draws the text only; its frame is a picture around it.</summary>
public sealed partial class TextField : Component, ITouchTarget, IPointerDown, IDrag
{
    readonly EditableText edited = new();
    readonly ReactiveProperty<string> changes = new("");
    readonly Subject<string> left = new(), entered = new();
    string text = "";
    bool composedInThisRun;

    /// <summary>Setting it is no edit of the player: it raises <see cref="Changes"/> but not <see cref="Left"/>, and keeps caret and composition.</summary>
    public string Text
    {
        get => text;
        set
        {
            text = value;
            edited.Replace(value);
            changes.Value = value;
        }
    }

    /// <summary>The present text at once, then every real change. What an input method is still putting together is no text yet.</summary>
    public Observable<string> Changes
    {
        get
        {
            changes.Value = text;
            return changes;
        }
    }

    /// <summary>The player is done: pressed Enter, touched something else or left the screen. Comes before the click that caused it.</summary>
    public Observable<string> Left => left;

    /// <summary>It was Enter, just after <see cref="Left"/>: a form with one field may send it off.</summary>
    public Observable<string> Entered => entered;

    public bool IsFocused => HasWoken && Typing.Of(World).Field == this;
    public bool IsComposing => edited.Composition != "";
    public bool TakesTouches { get; set; } = true;

    /// <summary>Of the frame, to the left and right of the text: touches there are meant for the text, too.</summary>
    public float Margin { get; init; }
    public bool Hits(Vector2 canvasPoint) => ((RectTransform)Transform).Contains(canvasPoint, Margin);

    /// <summary>Lets the player write here.</summary>
    public void Focus()
    {
        if (!IsRunning || IsFocused) return;
        edited.Replace(text);
        edited.Place(text.Length);
        Typing.Of(World).Enter(this);
        RestartBlinking();
    }

    internal void Leave()
    {
        edited.FinishComposition();
        Typing.Of(World).Forget(this);
        Tell();
        left.OnNext(text);
    }

    void Tell()
    {
        RestartBlinking();
        text = edited.Text;
        changes.Value = text;
    }

    internal void Take(InputEvent input)
    {
        switch (input)
        {
            case InputEvent.Text typed:
                composedInThisRun |= IsComposing;
                edited.Insert(typed.Value);
                Tell();
                break;
            case InputEvent.Composition composition:
                composedInThisRun |= IsComposing;
                edited.Compose(composition.Value, composition.Caret);
                Tell();
                break;
            case InputEvent.Key { Down: true } key when !IsComposing:
                Press(key.Code, key.Modifiers.HasFlag(KeyModifiers.Shift), key.Modifiers.HasFlag(KeyModifiers.Control));
                break;
            case InputEvent.Pointer { Action: PointerAction.Down } pointer when !Hits(CanvasPoint(pointer.Position)):
                Leave();
                break;
        }
    }

    void Press(KeyCode key, bool shift, bool control)
    {
        switch (key)
        {
            // Some systems also send the Enter that accepts a composition.
            case KeyCode.Enter when !composedInThisRun:
                Leave();
                entered.OnNext(text);
                return;
            case KeyCode.Tab: Neighbour(shift ? -1 : 1)?.Focus(); return;
            case KeyCode.Backspace: edited.Delete(forward: false); break;
            case KeyCode.Delete: edited.Delete(forward: true); break;
            case KeyCode.Left: edited.Step(forward: false, shift); break;
            case KeyCode.Right: edited.Step(forward: true, shift); break;
            case KeyCode.Home or KeyCode.Up: edited.Place(0, shift); break;
            case KeyCode.End or KeyCode.Down: edited.Place(int.MaxValue, shift); break;
            case KeyCode.A when control: edited.SelectAll(); break;
            case KeyCode.C when control: Copy(); break;
            case KeyCode.X when control && Copy(): edited.Delete(forward: true); break;
            case KeyCode.V when control && Typing.Of(World).Window is { } window: edited.Insert(window.Clipboard); break;
            default: return;
        }
        Tell();
    }

    /// <summary>The next field of the same form; after the last one comes the first.</summary>
    TextField? Neighbour(int step)
    {
        for (var form = Object.Parent; form != null; form = form.Parent)
            if (form.AllBelow<TextField>() is { Count: > 1 } fields) return fields[(fields.IndexOf(this) + step + fields.Count) % fields.Count];
        return null;
    }

    bool Copy()
    {
        if (edited.Selected == "" || Typing.Of(World).Window is not { } window) return false;
        window.Clipboard = edited.Selected;
        return true;
    }

    public void OnPointerDown(PointerEvent e)
    {
        // An input method would go on with what it holds, wherever the caret went.
        if (IsComposing || !CanvasGroup.LetsInteract(Object)) return;
        Focus();
        edited.Place(CharacterAt(e.Position));
        Tell();
    }

    public void OnDrag(PointerEvent e)
    {
        if (!IsFocused || IsComposing) return;
        edited.Place(CharacterAt(e.Position), select: true);
        RestartBlinking();
    }

    protected override void OnDisable()
    {
        if (!IsFocused) return;
        // A screen that is already being taken apart has nobody left to hear of it.
        if (Object.IsEnding) Typing.Of(World).Forget(this);
        else Leave();
    }
}
