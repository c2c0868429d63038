using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

public enum ButtonState { Idle, Pressed, Off, Selected }

/// <summary>Changes the surface of a button with its state, and moves what lies on it down with the surface.</summary>
public sealed class ButtonFace(Skin skin, RectTransform content, CanvasGroup group) : Component
{
    static readonly Color shaded = new(.93f, .91f, .9f, 1);

    string idle = skin.Sprite;
    ButtonState state;
    SceneObject? tick;

    /// <summary>The surface of the button at rest.</summary>
    public string Idle
    {
        set
        {
            idle = value;
            Show();
        }
    }

    /// <summary>The surface while the button is the chosen one of several; one without it gets a tick.</summary>
    public string? Selected { get; init; }

    /// <summary>Off, the button looks as it does at rest.</summary>
    public bool HidesOff { get; set; }

    public ButtonState State
    {
        get => state;
        set
        {
            if (HidesOff && value == ButtonState.Off) value = ButtonState.Idle;
            if (state == value) return;
            content.AnchoredPosition += new Vector2(0, DepthOf(state) - DepthOf(value));
            state = value;
            Show();
        }
    }

    void Show()
    {
        skin.Sprite = state switch
        {
            ButtonState.Pressed when Sprites.IsPill(idle) => Sprites.Pressed(idle),
            ButtonState.Off when Sprites.IsPill(idle) => Sprites.Off(idle),
            ButtonState.Selected => Selected ?? idle,
            _ => idle,
        };
        // Only the pills have pictures for these two.
        skin.Color = state == ButtonState.Pressed && !Sprites.IsPill(idle) ? shaded : Color.White;
        ShowTick(state == ButtonState.Selected && Selected == null);
        group.Alpha = state == ButtonState.Off && !Sprites.IsPill(idle) ? .5f : 1;
    }

    void ShowTick(bool isShown)
    {
        if (isShown && tick == null) Object.Add(tick = new SceneObject("Tick", Place.TopRight(8, 8, 52, 52)) { Pictures.Of(Sprites.Tick) });
        if (tick != null) tick.Active = isShown;
    }

    /// <summary>How far the surface lies below its usual place.</summary>
    float DepthOf(ButtonState state) => state == ButtonState.Pressed && Sprites.IsPill(idle) ? idle.StartsWith("btn_l_") ? 7 : 4 : 0;
}
