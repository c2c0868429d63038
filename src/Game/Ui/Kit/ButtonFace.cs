using System.Numerics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Ui.Kit;

public enum ButtonState { Idle, Pressed, Off, Selected }

/// <summary>Changes the surface of a button with its state, and moves what lies on it down with the surface.</summary>
public sealed class ButtonFace(Skin skin, string idle, string off, string? selected = null) : Component
{
    ButtonState state;

    /// <summary>How far the surface goes down under a finger.</summary>
    public float Lip { get; init; } = 7;

    /// <summary>Lies on the surface.</summary>
    public Label? Label { get; init; }

    public ButtonState State
    {
        get => state;
        set
        {
            if (state == value) return;
            if (Label?.Transform is RectTransform place)
                place.AnchoredPosition += new Vector2(0, (state == ButtonState.Pressed ? Lip : 0) - (value == ButtonState.Pressed ? Lip : 0));
            if (Label != null) Label.Opacity = value == ButtonState.Off ? .75f : 1;
            state = value;
            skin.Sprite = value switch { ButtonState.Pressed => Sprites.Pressed(idle), ButtonState.Off => off, ButtonState.Selected => selected ?? idle, _ => idle };
        }
    }
}
