/*
 * Describes button motion as states, each with a clip that scales the Look object and sets the
 * state of its ButtonFace. Triggers report what the finger does, while the Enable and Selected
 * values decide where the button rests.
 */
using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Kit;

/// <summary>How every button of the kit moves: it gives way under the finger and springs back.</summary>
static class ButtonMotion
{
    /// <summary>
    /// Press ends at .955, where Hold, Exit and Click begin, so the scale doesn't jump between
    /// them; keep these numbers equal. Enable chooses between Press and OffPress, and OffPress
    /// returns to Off on a click. Selected is entered only from Idle, so a clicked button first
    /// swings to 1.035, settles at 1 after .24 s, passes Idle and then grows to 1.04.
    /// </summary>
    public static readonly AnimatorPlan Plan = new(
    [
        new("Idle", Pose("Idle", ButtonState.Idle)),
        new("Press", Show("Press", .07f, ButtonState.Pressed, (0, 1), (.07f, .955f))),
        new("Hold", Show("Hold", .5f, ButtonState.Pressed, loops: true, (0, .955f), (.25f, .93f), (.5f, .955f))),
        new("Exit", Show("Exit", .12f, ButtonState.Idle, (0, .955f), (.12f, 1))),
        new("Click", Show("Click", .24f, ButtonState.Idle, (0, .955f), (.11f, 1.035f), (.24f, 1))),
        new("Off", Pose("Off", ButtonState.Off)),
        new("OffPress", Show("Press", .07f, ButtonState.Off, (0, 1), (.07f, .975f))),
        new("Selected", Show("Selected", .2f, ButtonState.Selected, (0, 1), (.1f, 1.08f), (.2f, 1.04f))),
    ],
    [
        new(null, "Press") { Trigger = "Press", Bool = "Enable" }, new(null, "OffPress") { Trigger = "Press", Bool = "Enable", Is = false },
        new("OffPress", "Off") { Trigger = "Click" }, new("OffPress", "Off") { Trigger = "Exit" },
        new(null, "Click") { Trigger = "Click" }, new(null, "Click") { Trigger = "HoldPass" }, new("Press", "Hold") { Trigger = "Hold" },
        new("Press", "Exit") { Trigger = "Exit" }, new("Hold", "Exit") { Trigger = "Exit" },
        new("Press", "Off") { Bool = "Enable", Is = false }, new("Hold", "Off") { Bool = "Enable", Is = false },
        new("Exit", "Idle") { AtEnd = true }, new("Click", "Idle") { AtEnd = true },
        new("Idle", "Off") { Bool = "Enable", Is = false }, new("Selected", "Off") { Bool = "Enable", Is = false }, new("Off", "Idle") { Bool = "Enable" },
        new("Idle", "Selected") { Bool = "Selected" }, new("Selected", "Idle") { Bool = "Selected", Is = false },
    ]);

    /// <summary>
    /// A clip without length, whose single key holds the scale.
    /// </summary>
    static Clip Pose(string name, ButtonState state, float scale = 1) => Show(name, 0, state, (0, scale));

    static Clip Show(string name, float length, ButtonState state, params ReadOnlySpan<(float, float)> scale) => Show(name, length, state, loops: false, scale);

    /// <summary>
    /// The state travels as a number in a track with one key at the start and is cast back for the
    /// face, so the surface changes as the clip begins, not at its end.
    /// </summary>
    static Clip Show(string name, float length, ButtonState state, bool loops, params ReadOnlySpan<(float, float)> scale) => new(name, length, loops)
    {
        ClipTrack.Of<ButtonFace>("Look", (face, value) => face.State = (ButtonState)value, (0, (float)state)), ClipTrack.Scale("Look", scale),
    };
}
